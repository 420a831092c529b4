/*
 * Lets a player enter a stake, with the available balance and a MAX button beneath the field. It
 * keeps no state of its own: typed text leaves through onChange and is shown again once it comes
 * back as amountStringValue. Checking the stake is left to the owner too, and the error flag
 * merely recolours the card.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { cut } from 'src/utils/decimal';
import type { CoinInput } from '../../exchange/coins';

/**
 * Here coinName is the label above the balance, not the name of a coin. The balance format shows
 * at most two decimals and drops trailing zeros, so 1.5 stays 1.5. The balance goes through cut to
 * two decimals first, which leaves the format nothing to round.
 */
const messages = {
  coinName: { id: 'Nft.components.ChallengeStake.ChallengeStakeInput.coinName', defaultMessage: 'Available' },
  balance: {
    id: 'Nft.components.ChallengeStake.ChallengeStakeInput.balance',
    defaultMessage: '{balance, number, ::.##}',
  },
  max: { id: 'Nft.components.ChallengeStake.ChallengeStakeInput.max', defaultMessage: 'MAX' },
};

interface Props {
  /**
   * The amount is text and not a number, as a half-typed entry such as "1." would lose its point
   * in a number.
   */
  coinInput: CoinInput;
  /** This wager can't be set. */
  error: boolean;
  onChange: (text: string) => void;
  /**
   * Hands over no amount. The owner works out the largest stake and sends it back through
   * coinInput.
   */
  onMaxPress: () => void;
}

/** What a player puts at stake, over what there is. */
export const ChallengeStakeInput = ({
  coinInput: { coin, balance, amountStringValue },
  error,
  onChange,
  onMaxPress,
}: Props) => (
  <View style={[styles.card, error && styles.wrong]}>
    <AnimatedAmount
      autoFocus
      amount={amountStringValue}
      tokenSymbol={coin.code}
      inputStyle={AnimatedAmountStyle.CHALLENGE_STAKE}
      onRenderLeftView={(scale) => coin.logo(32 * scale)}
      onChange={onChange}
      style={styles.amount}
    />
    <View style={styles.divider} />
    <View style={styles.row}>
      <View>
        <TextStyles.Footnote style={styles.faint}>
          <FormattedMessage {...messages.coinName} />
        </TextStyles.Footnote>
        <View style={styles.balance}>
          {coin.logo(16)}
          <TextStyles.CalloutL>
            <FormattedMessage {...messages.balance} values={{ balance: cut(balance, 2).toNumber() }} />
          </TextStyles.CalloutL>
        </View>
      </View>
      <TouchableOpacity role="button" activeOpacity={0.7} onPress={onMaxPress} style={touchReach(rem(8))}>
        <View style={styles.max}>
          <TextStyles.CalloutM>
            <FormattedMessage {...messages.max} />
          </TextStyles.CalloutM>
        </View>
      </TouchableOpacity>
    </View>
  </View>
);

/**
 * The wrong style changes colours and leaves the border's width alone, so the layout doesn't shift
 * when an error comes or goes.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: rem(20),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
  wrong: { borderColor: Colors.pink60, backgroundColor: Colors.pink10 },
  amount: { justifyContent: 'center', paddingVertical: rem(29), paddingHorizontal: rem(16) },
  divider: { height: 1, backgroundColor: Colors.white10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: rem(16) },
  faint: { color: Colors.white60 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: rem(4), marginTop: rem(2) },
  max: {
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderRadius: rem(20),
    backgroundColor: Colors.white10,
  },
});
