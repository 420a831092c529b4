/*
 * Shows a reward's amount beside its token mark, and next to it either the claim button or a
 * "Claimed" badge. The status alone decides this: it picks the button's label, disables the button
 * while a claim is running, and swaps it for the badge at the end. The row holds no state, so it
 * moves on only when the caller passes a new status.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Button, Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';
import type { Tokens } from 'src/utils/decimal';
import type { ClaimingStatus } from '../../../store/claimStatus';
import { LinearLogoSymbol } from './LinearLogoSymbol';

const messages = {
  reward: { id: 'Learn.components.Summary.ClaimRewardView.Winnings.reward', defaultMessage: 'Reward' },
  amount: {
    id: 'Learn.components.Summary.ClaimRewardView.Winnings.amount',
    defaultMessage: '{amount} {currency}',
  },
  button: { id: 'Learn.components.Summary.ClaimRewardView.Winnings.button', defaultMessage: 'Claim now' },
  buttonAgain: {
    id: 'Learn.components.Summary.ClaimRewardView.Winnings.buttonAgain',
    defaultMessage: 'Try again',
  },
  buttonClaiming: {
    id: 'Learn.components.Summary.ClaimRewardView.Winnings.buttonClaiming',
    defaultMessage: 'Claiming',
  },
  buttonClaimed: {
    id: 'Learn.components.Summary.ClaimRewardView.Winnings.buttonClaimed',
    defaultMessage: 'Claimed',
  },
};

/**
 * There is no entry for 'claimed', because that status draws the badge and never looks up a label.
 * A new status needs an entry here or a branch of its own below.
 */
const labels = {
  awaiting: messages.button,
  inDoubt: messages.buttonAgain,
  claiming: messages.buttonClaiming,
};

interface Props {
  /**
   * The message gives this no number format, so the amount is not rounded here, unlike the gas
   * fee.
   */
  amount: Tokens | number;
  currency: string;
  status: ClaimingStatus;
  onClaim: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The button can be pressed while 'awaiting' and again while 'inDoubt', when it reads "Try again".
 * Only 'claiming' blocks it, which keeps a second press from starting another claim meanwhile.
 */
export const Winnings = ({ amount, currency, status, onClaim, style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.reward}>
      <TextStyles.Footnote style={styles.caption}>
        <FormattedMessage {...messages.reward} />
      </TextStyles.Footnote>
      <View style={styles.amount}>
        <TokenMark currency={currency.toUpperCase()} />
        <TextStyles.TitleS style={styles.figure}>
          <FormattedMessage {...messages.amount} values={{ amount, currency }} />
        </TextStyles.TitleS>
      </View>
    </View>
    {status === 'claimed' ? (
      <View style={styles.claimed}>
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.buttonClaimed} />
        </TextStyles.CalloutL>
        <Icon type={IconType.TICK} color={Colors.tealGreen} />
      </View>
    ) : (
      <Button disabled={status === 'claiming'} onPress={onClaim} style={styles.button}>
        <FormattedMessage {...labels[status]} />
      </Button>
    )}
  </View>
);

/**
 * Expects the currency in upper case, as the caller above passes it, since the comparison is
 * exact. A currency that matches neither symbol gives false, which React draws as nothing, so the
 * amount then stands without a mark.
 */
function TokenMark({ currency }: { currency: string }) {
  if (currency === TokenSymbol.ROZIV) return <RozivLogoSymbol width={rem(24)} height={rem(24)} />;
  return currency === TokenSymbol.LNR && <LinearLogoSymbol />;
}

/**
 * The badge is as wide as the button's minimum, 140, so the row keeps its layout when one replaces
 * the other, unless a long label has widened the button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    padding: rem(16),
  },
  reward: { flexShrink: 1, gap: rem(4) },
  caption: { color: Colors.white60 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: rem(6) },
  figure: { flexShrink: 1, textTransform: 'uppercase' },
  button: { minWidth: rem(140) },
  claimed: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    width: rem(140),
    height: rem(48),
    borderWidth: 1,
    borderColor: Colors.tealGreen,
    borderRadius: rem(24),
  },
});
