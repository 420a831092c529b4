/*
 * Lists a transfer as rows of a label and a value: the amount with its symbol, the network's name
 * and the recipient. It works from its props alone, so it stays complete even when the portfolio
 * no longer lists the token. The address is given in full here, where the cards above shorten it.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { textAlign } from 'platform/textAlign';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Transfer } from './Transaction';

/**
 * The amount is rounded to six decimals for display, so 0.12345678 reads 0.123457 in English. The
 * transfer is built from the amount itself and not from this text.
 */
const messages = {
  amountLabel: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.TransactionDetails.amountLabel',
    defaultMessage: 'Amount',
  },
  amount: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.TransactionDetails.amount',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
  network: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.TransactionDetails.network',
    defaultMessage: 'Network',
  },
  sendingTo: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.TransactionDetails.sendingTo',
    defaultMessage: 'Sending to',
  },
};

export const TransactionDetails = ({ amount, symbol, network, address }: Transfer) => (
  <View style={styles.rows}>
    <Row label={messages.amountLabel}>
      <FormattedMessage {...messages.amount} values={{ amount, symbol }} />
    </Row>
    <Row label={messages.network}>{network.name}</Row>
    <Row label={messages.sendingTo} isAddress>
      {address}
    </Row>
  </View>
);

interface RowProps {
  label: MessageDescriptor;
  /**
   * Left out, it counts as false and the value may use the full width beside its label.
   */
  isAddress?: boolean;
  /**
   * Is put inside a text component, so plain strings are allowed.
   */
  children: ReactNode;
}

/**
 * For other rows the second entry of the style list is false, which React Native skips.
 */
const Row = ({ label, isAddress = false, children }: RowProps) => (
  <View style={styles.row}>
    <TextStyles.BodyS style={styles.label}>
      <FormattedMessage {...label} />
    </TextStyles.BodyS>
    <TextStyles.CalloutM style={[styles.value, isAddress && styles.address]}>{children}</TextStyles.CalloutM>
  </View>
);

/**
 * Labels keep their width and the values take the rest, so a long value wraps instead of squeezing
 * its label.
 */
const styles = StyleSheet.create({
  rows: { gap: rem(12) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: rem(16) },
  label: { flexShrink: 0, color: Colors.white60 },
  value: { flex: 1, minWidth: 0, ...textAlign.end },
  // Two lines of about the same length, in place of a last digit on a line of its own.
  address: { maxWidth: rem(210) },
});
