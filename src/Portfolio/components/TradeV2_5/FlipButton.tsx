/*
 * Draws the pill that swaps the trade's two sides and reports the press to its parent, which does
 * the swap. While disabled it takes no presses and dims its background, icon and text together.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';

const messages = {
  flipAction: { id: 'Portfolio.components.TradeV2_5.FlipButton.flipAction', defaultMessage: 'Flip' },
};

/** Changes the two sides of the trade. */
export const FlipButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => (
  <TouchableOpacity
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.pill, disabled && styles.disabled, touchReach(rem(8))]}
  >
    <Icon type={IconType.SORT} color={disabled ? Colors.white60 : Colors.white} />
    <TextStyles.CalloutM style={disabled && styles.faint}>
      <FormattedMessage {...messages.flipAction} />
    </TextStyles.CalloutM>
  </TouchableOpacity>
);

/**
 * In the button's style list `disabled` follows `pill`, so its fainter background wins; in the
 * other order the pill would look the same in both states.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: rem(6),
    minHeight: rem(32),
    paddingHorizontal: rem(14),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  disabled: { backgroundColor: Colors.white5 },
  faint: { opacity: 0.5 },
});
