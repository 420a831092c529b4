/*
 * Lists an amount, a network and a receiving address as three labelled rows. The amount and its
 * symbol pass through a message format, the network's name comes from a hook, and the address is
 * printed just as it was handed in. One small row component lays out all three, taking a message
 * for its label and any content as its value.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { textAlign } from 'platform/textAlign';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Tokens } from 'src/utils/decimal';
import { useNetwork } from '../../hooks/Send/useNetwork';

/**
 * The `::.######` pattern keeps at most six digits after the point and fills none up: in English
 * 1.5 stays 1.5, and 1.23456789 shows as 1.234568.
 */
const messages = {
  amountLabel: { id: 'Portfolio.components.FT.TransactionDetails.amountLabel', defaultMessage: 'Amount' },
  amount: {
    id: 'Portfolio.components.FT.TransactionDetails.amount',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
  networkLabel: { id: 'Portfolio.components.FT.TransactionDetails.networkLabel', defaultMessage: 'Network' },
  sendingToLabel: {
    id: 'Portfolio.components.FT.TransactionDetails.sendingToLabel',
    defaultMessage: 'Sending to',
  },
};

interface Props {
  amount: Tokens;
  symbol: string;
  address: string;
}

export function TransactionDetails({ amount, symbol, address }: Props) {
  const network = useNetwork();
  return (
    <View style={styles.rows}>
      <Detail label={messages.amountLabel}>
        <FormattedMessage {...messages.amount} values={{ amount, symbol }} />
      </Detail>
      <Detail label={messages.networkLabel}>{network.name}</Detail>
      <Detail label={messages.sendingToLabel}>{address}</Detail>
    </View>
  );
}

const Detail = ({ label, children }: { label: MessageDescriptor; children: ReactNode }) => (
  <View style={styles.row}>
    <TextStyles.Footnote style={styles.label}>
      <FormattedMessage {...label} />
    </TextStyles.Footnote>
    <TextStyles.CalloutS style={styles.value}>{children}</TextStyles.CalloutS>
  </View>
);

/**
 * Only the value gives way when a row is too narrow. Its `minWidth` of 0 lets a long address
 * shrink below its content's width, where it would otherwise push past the edge.
 */
const styles = StyleSheet.create({
  rows: { gap: rem(20) },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: rem(8) },
  label: { flexShrink: 0, color: Colors.white60 },
  value: { flexShrink: 1, minWidth: 0, ...textAlign.end },
});
