/*
 * Shows two lines for a trade: the amount received or refunded, and below it a note with what was
 * paid or how the trade failed. The status steers all of it: the amount, the currency, the colour
 * and the note. Both amounts are rounded to their token's precision before the messages format
 * them.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { BN, type Tokens } from 'src/utils/decimal';
import type { TradeHistoryItem } from '../../../store/feed/types';

/**
 * The number format shows at most six decimals and drops trailing zeros: 1.5 gives "+1.5" and
 * 1.23456789 gives "+1.234568".
 */
const messages = {
  receivedAmount: {
    id: 'Portfolio.components.Trade.History.TradeItemAmount.receivedAmount',
    defaultMessage: '+{value, number, ::.######}',
  },
  receivedAmountRoziv: {
    id: 'Portfolio.components.Trade.History.TradeItemAmount.receivedAmountRoziv',
    defaultMessage: '{roziv} +{value, number, ::.######}',
  },
  sentAmount: {
    id: 'Portfolio.components.Trade.History.TradeItemAmount.sentAmount',
    defaultMessage: '-{value, number, ::.######} {currency}',
  },
  sentAmountRoziv: {
    id: 'Portfolio.components.Trade.History.TradeItemAmount.sentAmountRoziv',
    defaultMessage: '{roziv} -{value, number, ::.######}',
  },
  failed: {
    id: 'Portfolio.components.Trade.History.TradeItemAmount.failed',
    defaultMessage: 'Refund pending',
  },
  refund: { id: 'Portfolio.components.Trade.History.TradeItemAmount.refund', defaultMessage: 'Refunded' },
};

const GREEN = 'rgb(68, 219, 94)';

/**
 * This is a hook, as it calls useTokenPrecision, so it must run unconditionally. A missing amount
 * counts as 0.
 */
const useShownAmount = (amount: Tokens | undefined, currency: string) =>
  new BN(amount ?? 0).decimalPlaces(useTokenPrecision(currency)).toNumber();

/** What a trade has brought, or will bring, and what was paid for it. */
export function TradeItemAmount({ item: { resource } }: { item: TradeHistoryItem }) {
  const { status, purchase_currency, purchase_amount, sell_currency, sell_amount } = resource;
  const isRefunded = status === 'refund';
  // A refund is shown in the currency it was paid back in. If that is not set, the purchase
  // currency is used.
  const currency = (isRefunded && resource.refund_currency) || purchase_currency;
  // The condition sits in the argument and not around the call, which keeps the order of hooks the
  // same for each status.
  const received = useShownAmount(isRefunded ? resource.refund_amount : purchase_amount, currency);
  const sent = useShownAmount(sell_amount, sell_currency);
  // ROZIV has its mark in front of the number, inside the message. Other currencies follow the
  // number in smaller text, joined by a no-break space.
  const isRoziv = currency === TokenSymbol.ROZIV;
  // Green means that the money has arrived, by trade or by refund. Pending and failed trades stay
  // grey.
  const color = isRefunded || status === 'completed' ? GREEN : Colors.white60;

  // Failed and refunded trades get a fixed text in place of the amount paid. Otherwise 2 NEAR
  // spent reads "-2 NEAR".
  const getNote = () => {
    if (status === 'failed') return <FormattedMessage {...messages.failed} />;
    if (isRefunded) return <FormattedMessage {...messages.refund} />;
    const message = sell_currency === TokenSymbol.ROZIV ? messages.sentAmountRoziv : messages.sentAmount;
    return <FormattedMessage {...message} values={{ value: sent, currency: sell_currency }} />;
  };

  return (
    <View style={styles.column}>
      <TextStyles.CalloutM style={{ color }}>
        <FormattedMessage
          {...(isRoziv ? messages.receivedAmountRoziv : messages.receivedAmount)}
          values={{ value: received }}
        />
        {!isRoziv && <TextStyles.Footnote style={{ color }}>{`\u00a0${currency}`}</TextStyles.Footnote>}
      </TextStyles.CalloutM>
      <TextStyles.Footnote style={styles.note}>{getNote()}</TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: rem(4), marginStart: 'auto', flexShrink: 0, maxWidth: '60%' },
  note: { color: Colors.white60, textAlign: 'right' },
});
