import { useLayoutEffect, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type Text } from 'react-native';
import { fitLine } from 'platform/fitLine';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { StepsIcon } from 'src/shared/ui/StepsIcon';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.NothingToClaim.title',
    defaultMessage: 'Earning $ROZIV is as easy as going for a walk. ',
  },
  subtitle: {
    id: 'ClaimAll.components.BottomSheet.NothingToClaim.subtitle',
    defaultMessage: 'Start earning now.',
  },
};

/** Stands in place of the swipe. */
export function NothingToClaim() {
  const title = useRef<Text>(null);
  useLayoutEffect(() => fitLine(title.current), []);
  return (
    <View style={styles.frame}>
      <LinearGradient colors={[Colors.violet, Colors.mediumPurple]} style={styles.panel}>
        <View style={styles.badge}>
          <StepsIcon aria-label="" />
        </View>
        <View style={styles.texts}>
          <TextStyles.CalloutM {...{ ref: title }} numberOfLines={1} adjustsFontSizeToFit>
            <FormattedMessage {...messages.title} />
          </TextStyles.CalloutM>
          <TextStyles.Footnote style={styles.subtitle}>
            <FormattedMessage {...messages.subtitle} />
          </TextStyles.Footnote>
        </View>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: rem(6), borderRadius: rem(20), backgroundColor: Colors.white5 },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    padding: rem(12),
    borderRadius: rem(14),
    borderWidth: 1,
    borderColor: Colors.pink60,
    boxShadow: `0 0 ${rem(16)}px ${Colors.pink30}`,
  },
  badge: {
    width: rem(44),
    height: rem(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(22),
    backgroundColor: Colors.pink30,
  },
  texts: { flex: 1 },
  subtitle: { color: Colors.white80 },
});
