/*
 * Warns in a yellow and orange panel that the balance is too small, and tells how much is
 * available. It only displays the amount it is given; the comparison with the price is the
 * caller's.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { Painted } from 'src/shared/ui/Painted';
import type { Tokens } from 'src/utils/decimal';

/**
 * The number skeleton shows at most four decimals and no trailing zeros: 12.34567 becomes 12.3457,
 * and 12.5 stays 12.5.
 */
const messages = {
  title: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.InsufficientBalance.title',
    defaultMessage: 'Insufficient balance',
  },
  available: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.InsufficientBalance.available',
    defaultMessage: 'Available: <Bold>{roziv}{amount, number, ::.####}</Bold>',
  },
};

/**
 * One style for the bold amount and the texts around it, so that all stay readable on the bright
 * paint.
 */
const dark = { color: Colors.darkPurple };
const Bold = chunk(TextStyles.CalloutM, dark);

export const InsufficientBalance = ({ amount }: { amount: Tokens }) => (
  <Painted
    paint={[Colors.yellow, '#FF9A3D']}
    style={styles.panel}
    testID={rewardsScreen.balanceAvailableContainer}
  >
    <TextStyles.CalloutM style={dark} testID={rewardsScreen.balanceAvailableTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
    <TextStyles.Footnote style={dark} testID={rewardsScreen.balanceAvailableTitle}>
      <FormattedMessage {...messages.available} values={{ amount, Bold }} />
    </TextStyles.Footnote>
  </Painted>
);

/**
 * Title and amount share a line if they fit. Otherwise the amount wraps to the next line.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: rem(8),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
    borderRadius: rem(12),
  },
});
