/*
 * Prints the raw contents of a quote for testing, and draws nothing unless debug mode is on. The
 * check sits in a small outer component, so the panel's own hooks don't run while the mode is off.
 * The panel then joins two sources: the quote it is given and the pending sequence from the
 * relayer state, which may belong to an earlier quote.
 */
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useDeserialization } from 'src/shared/relayer/deserialization';
import type { Quote, TransactionSequence } from 'src/shared/relayer/metaApi';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { fillLeadingZeroes, getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import type { QuoteViewProps } from '../types';
import { useDebug } from '../settings';

type Props = Pick<QuoteViewProps, 'quote' | 'transactionId'> & Partial<Pick<QuoteViewProps, 'entity'>>;

/** Shows testers what a quote is made of. */
export const Debug = (props: Props) => (useDebug().isDebugMode ? <Panel {...props} /> : null);

/**
 * The text lines serve as their own keys, so no two lines of one list may be equal. The differing
 * labels at their starts see to that.
 */
function Panel({ quote, transactionId, entity }: Props) {
  const { transaction: accepted } = useMetaTransactions().pending;
  return (
    <View style={styles.panel}>
      {accepted && <Accepted sequence={accepted} />}
      {describe(quote, transactionId, entity?.type).map((line) => (
        <TextStyles.Footnote key={line}>{line}</TextStyles.Footnote>
      ))}
      <Transactions quote={quote} />
      {describeBalances(quote).map((line) => (
        <TextStyles.Footnote key={line} style={TextStyles.MonoRegularFont}>
          {line}
        </TextStyles.Footnote>
      ))}
    </View>
  );
}

const Accepted = ({ sequence: { id, fee_total, transactions } }: { sequence: TransactionSequence }) => (
  <View style={styles.accepted}>
    <TextStyles.Footnote>Accepted meta txn</TextStyles.Footnote>
    <TextStyles.Footnote>{`txn id: ${id}`}</TextStyles.Footnote>
    <TextStyles.Footnote>{`fee_total: ${fee_total.human}`}</TextStyles.Footnote>
    {transactions.map(({ position, status, receiver_id }) => (
      <TextStyles.Footnote
        key={position}
      >{`txn[${position}]: ${status} [${receiver_id}]`}</TextStyles.Footnote>
    ))}
  </View>
);

/**
 * Gives one row for each transaction: its index, the contract, then each call with its amount to
 * two decimals. A call without an amount counts as 0 and still prints "0.00". The index can be the
 * key because the rows hold no state.
 */
function Transactions({ quote: { transactions } }: { quote: Quote }) {
  const { deserializeTransactions } = useDeserialization();
  return deserializeTransactions(transactions).map(({ contract, actions }, index) => {
    const calls = actions.map(
      ({ methodName, args }) =>
        `${methodName}: ${getHumanAmount(args?.amount || 0, ROZIV_DECIMALS).toFixed(2)}`,
    );
    return (
      <TextStyles.Footnote key={index} style={styles.transaction}>
        <TextStyles.Footnote style={TextStyles.MonoThinFont}>{index}</TextStyles.Footnote>
        {` ${[contract, ...calls].join(' ')}`}
      </TextStyles.Footnote>
    );
  });
}

/**
 * The timestamp is in seconds and Date takes milliseconds, hence the factor of 1000. The clock
 * shows the device's local time without am or pm: 13:05:09 becomes 01:05:09, and hour 0 becomes
 * 12. A missing transaction id or entity type is printed as "undefined".
 */
const describe = (quote: Quote, transactionId?: string, entityType?: string) => [
  `quote id: ${quote.id}`,
  `ttl: ${quote.ttl_sec} / ${quote.timestamp} / ${toClockTime(new Date(quote.timestamp * 1000))}`,
  `ads=${quote.ad_views} / ${quote.maximum_ad_views}, tID=${transactionId}`,
  `entity type=${entityType}`,
];

/**
 * All three amounts use the same decimals and four places, so they can be compared directly.
 */
const describeBalances = (quote: Quote) => [
  `liquid=${getHumanAmount(quote.token_balance.roziv, ROZIV_DECIMALS).toFixed(4)}`,
  `tgeLockup=${getHumanAmount(quote.tge_lockup_claimable_amount.roziv, ROZIV_DECIMALS).toFixed(4)}`,
  `claim=${getHumanAmount(quote.claim_contract_claimable_amount.roziv, ROZIV_DECIMALS).toFixed(4)}`,
];

/** On the twelve-hour clock. */
const toClockTime = (date: Date): string =>
  [date.getHours() % 12 || 12, date.getMinutes(), date.getSeconds()]
    .map((part) => fillLeadingZeroes(part, 2))
    .join(':');

const styles = StyleSheet.create({
  panel: { padding: rem(12), gap: rem(4), borderRadius: rem(16), backgroundColor: Colors.red30 },
  accepted: { padding: rem(8), borderWidth: rem(2), borderRadius: rem(8), borderColor: Colors.red30 },
  transaction: { paddingHorizontal: rem(4), backgroundColor: Colors.white10 },
});
