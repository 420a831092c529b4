/*
 * Draws a bordered card in two stacked parts. The upper row puts the payment method's icon, symbol
 * and balance on one side and the amount to be paid on the other; the lower strip is a button that
 * reports the press and opens the fees screen. Nothing is calculated or stored here: the amount
 * comes in as a prop, the balance comes from useBalance, and purchaseToken serves the analytics
 * event alone.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { tradeScreen } from 'src/shared/testIds';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import { cut } from 'src/utils/decimal';
import { useBalance } from '../../hooks/Trade/useBalance';
import type { PaymentMethod, TradeToken } from '../../trade/records';
import { TokenIcon } from '../FT/TokenIcon';

/**
 * The pattern ::.###### prints up to six decimals and adds no trailing zeros: 1.5 stays 1.5, and
 * 0.12345678 becomes 0.123457.
 */
const messages = {
  balance: {
    id: 'Portfolio.components.Trade.SellTokenCard.balance',
    defaultMessage: 'Balance: {value, number, ::.######} {tokenSymbol}',
  },
  sellAmount: {
    id: 'Portfolio.components.Trade.SellTokenCard.sellAmount',
    defaultMessage: '{value, number, ::.######}',
  },
  quote: { id: 'Portfolio.components.Trade.SellTokenCard.quote', defaultMessage: 'Quote includes all fees' },
};

interface Props {
  paymentMethod: PaymentMethod;
  purchaseToken: TradeToken;
  /**
   * Handed to the formatter as it is, so its decimals are limited by the message pattern alone,
   * while the balance goes through cut first.
   */
  sellAmount: number;
}

/** What a trade costs, and what it is paid from. */
export function SellTokenCard({ paymentMethod, purchaseToken, sellAmount }: Props) {
  const { navigate } = useAppNavigation();
  const { symbol, icon_url } = paymentMethod.data;
  // The balance line is left out when this is an empty string. A balance of '0' passes that check
  // and is printed.
  const balance = useBalance(paymentMethod);
  const explainFees = () => {
    // Both symbols go into the event, so that presses can be told apart by the pair being traded.
    analytics.trackEvent(tradeEvent.FEES_EXPLANATION_PRESS, {
      paymentSymbol: symbol,
      purchaseSymbol: purchaseToken.symbol,
    });
    navigate('FeesExplanation');
  };
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.token}>
          <View style={styles.name}>
            <TokenIcon iconUrl={icon_url} size={24} testID={`tokenIcon-${symbol}`} />
            <TextStyles.CalloutL testID={tradeScreen.tokenName}>{symbol}</TextStyles.CalloutL>
          </View>
          {balance !== '' && (
            <TextStyles.Footnote style={styles.faint} testID={tradeScreen.tokenBalance}>
              <FormattedMessage
                {...messages.balance}
                values={{ value: cut(balance, 6).toNumber(), tokenSymbol: symbol }}
              />
            </TextStyles.Footnote>
          )}
        </View>
        <FittedLine as={TextStyles.TitleS} style={styles.amount} testID={tradeScreen.sellAmount}>
          <FormattedMessage {...messages.sellAmount} values={{ value: sellAmount }} />
        </FittedLine>
      </View>
      <TouchableOpacity
        role="button"
        onPress={explainFees}
        style={styles.fees}
        testID={tradeScreen.quoteButton}
      >
        <View testID={tradeScreen.infoIcon}>
          <InformationIcon width={rem(16)} height={rem(16)} />
        </View>
        <TextStyles.Footnote testID={tradeScreen.feesTitle}>
          <FormattedMessage {...messages.quote} />
        </TextStyles.Footnote>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Both sides of the row may shrink, so a long symbol and a long amount share the width, with at
 * least 30% kept for the amount. The card clips its overflow, which gives the fee strip the card's
 * rounded lower corners.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: rem(20), borderColor: Colors.white10, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    padding: rem(16),
    backgroundColor: Colors.white5,
  },
  token: { flexShrink: 1, gap: rem(6) },
  name: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  faint: { color: Colors.white60 },
  amount: { flexShrink: 1, minWidth: '30%', textAlign: 'right' },
  fees: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    minHeight: rem(44),
    backgroundColor: Colors.white10,
  },
});
