/*
 * Draws a small "Beta" pill, shifted from its place by fixed offsets, in brighter colours while
 * its tab is selected.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, cfs, rem } from 'src/shared/design';

const messages = {
  beta: { id: 'App.components.NftBattleBetaBadge.beta', defaultMessage: 'Beta' },
};

interface Props {
  isSelected: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Two equal colours make a flat fill, so both states can share one gradient element. The caller's
 * style comes last and wins over the pill's own.
 */
export const NftBattleBetaBadge = ({ isSelected, style }: Props) => (
  <LinearGradient
    colors={isSelected ? ['#ff57a0', Colors.pink] : [Colors.white60, Colors.white60]}
    style={[styles.pill, style]}
  >
    <TextStyles.CalloutM allowFontScaling={false} style={styles.text}>
      <FormattedMessage {...messages.beta} />
    </TextStyles.CalloutM>
  </LinearGradient>
);

/**
 * The hidden overflow cuts the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  pill: {
    top: -rem(2),
    start: rem(14),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: '#0d0521',
    overflow: 'hidden',
  },
  text: {
    marginVertical: rem(1),
    marginHorizontal: rem(3),
    color: '#0d0521',
    fontSize: cfs(7),
    lineHeight: cfs(8),
  },
});
