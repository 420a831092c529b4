import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Colors, pinkGradient, rem, TextStyles } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { growScreen } from 'src/shared/testIds';
import { JarIcon } from 'src/shared/ui/jarIcons';
import { GrowInIcon } from '../growIcons';
import { looks } from '../looks';

const messages = {
  title: { id: 'Grow.components.shared.GrowButton.index.title', defaultMessage: 'Grow available $ROZIV' },
  create: { id: 'Grow.components.shared.GrowButton.index.create', defaultMessage: 'Create a Jar' },
};

/** Starts a new jar. Its type comes from a flag: all but "primary" have the light look. */
export function GrowButton({ type }: { type?: string }) {
  const { createJar } = useDestinations();
  const press = () => {
    analytics.trackEvent(event.GROW_BUTTON_CLICK);
    createJar();
  };
  const isPrimary = type === 'primary';
  return (
    <TouchableOpacity role="button" activeOpacity={0.8} onPress={press} testID={growScreen.growButton}>
      <LinearGradient
        colors={isPrimary ? pinkGradient : WHITE}
        style={[styles.plate, isPrimary ? styles.primary : styles.light]}
      >
        {isPrimary ? <JarIcon /> : <GrowInIcon />}
        <TextStyles.CalloutL style={[looks.shrink, looks.centred, !isPrimary && looks.dark]}>
          <FormattedMessage {...(isPrimary ? messages.create : messages.title)} />
        </TextStyles.CalloutL>
      </LinearGradient>
    </TouchableOpacity>
  );
}

const WHITE = [Colors.white, Colors.white60] as const;

const styles = StyleSheet.create({
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(48),
    paddingHorizontal: rem(16),
    borderRadius: rem(16),
  },
  primary: { boxShadow: '0 0 10px rgba(255, 13, 117, 0.48)' },
  light: { borderWidth: 1, borderColor: Colors.white },
});
