import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { entrance } from 'src/shared/ui/motion';

const messages = {
  title: {
    id: 'Authentication.components.Login.Preparing.title',
    defaultMessage: 'Preparing{br}your wallet',
  },
  body: {
    id: 'Authentication.components.Login.Preparing.body',
    defaultMessage: 'This can take a few seconds...',
  },
};

export const Preparing = () => (
  <Animated.View role="status" style={[styles.panel, fadeIn, { bottom: useSafeAreaInsets().bottom }]}>
    <TextStyles.TitleL style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleL>
    <TextStyles.BodyM style={styles.body}>
      <FormattedMessage {...messages.body} />
    </TextStyles.BodyM>
  </Animated.View>
);

const fadeIn = entrance();

const styles = StyleSheet.create({
  panel: { position: 'absolute', start: 0, end: 0, gap: rem(12), padding: rem(16), paddingBottom: rem(120) },
  title: { textAlign: 'center' },
  body: { color: Colors.white60, textAlign: 'center' },
});
