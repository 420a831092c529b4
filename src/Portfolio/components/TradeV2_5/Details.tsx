/*
 * Sets out a previewed trade as rows of label and figure: what comes in, what goes out, the rate
 * and a word on fees, followed by a note that nothing happens yet. The component only formats.
 * Symbols come from the two chosen options, and the amounts and the rate from the caller, so these
 * have to belong to the same quote to agree with each other.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { textAlign } from 'platform/textAlign';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import type { TradePreview } from '../../tradeRoutes';

/**
 * The plus and minus signs are part of the messages, so the amounts have to come in without a
 * sign. A spent 7 reads as - 7.
 */
const messages = {
  buying: { id: 'Portfolio.components.TradeV2_5.Details.buying', defaultMessage: 'Buying' },
  buyingAmount: {
    id: 'Portfolio.components.TradeV2_5.Details.buyingAmount',
    defaultMessage: '+ {value, number, ::.######} {currency}',
  },
  spending: { id: 'Portfolio.components.TradeV2_5.Details.spending', defaultMessage: 'Spending' },
  spendingAmount: {
    id: 'Portfolio.components.TradeV2_5.Details.spendingAmount',
    defaultMessage: '- {value, number, ::.######} {currency}',
  },
  exchangeRate: {
    id: 'Portfolio.components.TradeV2_5.Details.exchangeRate',
    defaultMessage: 'Exchange rate',
  },
  exchangeRateValue: {
    id: 'Portfolio.components.TradeV2_5.Details.exchangeRateValue',
    defaultMessage: '1 {buyCurrency} = {value, number, ::.######} {payCurrency}',
  },
  fees: { id: 'Portfolio.components.TradeV2_5.Details.fees', defaultMessage: 'Quote includes trade fees' },
  preview: {
    id: 'Portfolio.components.TradeV2_5.Details.preview',
    defaultMessage: 'This is a preview: nothing is bought, and nothing leaves your wallet.',
  },
};

/**
 * One row, with the label at the start and whatever it is given at the end; that may be a figure
 * or, for the fees, an icon.
 */
const Detail = ({ label, children }: { label: MessageDescriptor; children: ReactNode }) => (
  <View style={styles.row}>
    <TextStyles.CalloutM style={styles.label}>
      <FormattedMessage {...label} />
    </TextStyles.CalloutM>
    {children}
  </View>
);

/**
 * The cast satisfies the type that the message component expects, and the compiler checks nothing
 * beyond it. Pass just strings and numbers, under the names that the message uses.
 */
const Value = ({ message, values }: { message: MessageDescriptor; values: Record<string, unknown> }) => (
  <TextStyles.CalloutM style={[styles.value, textAlign.end]}>
    <FormattedMessage {...message} values={values as Record<string, string | number>} />
  </TextStyles.CalloutM>
);

interface Props extends TradePreview {
  /** What one token costs, in what is paid with. */
  exchangeRate: number;
}

/** A trade in figures, and that it is none yet. */
export function Details({ buyAmount, payAmount, buyOption, payOption, exchangeRate }: Props) {
  const buyCurrency = buyOption.data.symbol;
  const payCurrency = payOption.data.symbol;
  // The amounts become numbers because the messages format them as such, with up to six decimals:
  // 0.1234567 reads as 0.123457. The rate is shown as given and isn't worked out from the amounts,
  // so a rate of 3.5 reads as one bought token for 3.5 of the paying currency.
  return (
    <View style={styles.column}>
      <View style={styles.line} />
      <Detail label={messages.buying}>
        <Value message={messages.buyingAmount} values={{ value: Number(buyAmount), currency: buyCurrency }} />
      </Detail>
      <Detail label={messages.spending}>
        <Value
          message={messages.spendingAmount}
          values={{ value: Number(payAmount), currency: payCurrency }}
        />
      </Detail>
      <Detail label={messages.exchangeRate}>
        <Value
          message={messages.exchangeRateValue}
          values={{ value: exchangeRate, buyCurrency, payCurrency }}
        />
      </Detail>
      <Detail label={messages.fees}>
        <Icon type={IconType.INFO} />
      </Detail>
      <TextStyles.Footnote style={styles.preview}>
        <FormattedMessage {...messages.preview} />
      </TextStyles.Footnote>
    </View>
  );
}

/**
 * Label and figure may both shrink, so a long amount or translation wraps within its row instead
 * of pushing the other out. The column grows to fill the height that its parent has to spare.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: rem(14) },
  line: { height: 1, backgroundColor: Colors.white5 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(12) },
  label: { flexShrink: 1, color: Colors.white80 },
  value: { flexShrink: 1 },
  preview: {
    padding: rem(12),
    borderRadius: rem(12),
    textAlign: 'center',
    color: Colors.white80,
    backgroundColor: Colors.white10,
    overflow: 'hidden',
  },
});
