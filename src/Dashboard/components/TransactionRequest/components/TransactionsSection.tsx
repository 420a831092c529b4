/*
 * Lists the rows of a request under a title, each in a box of its own. A dangerous row gets a red
 * background here, while its text is coloured by the item itself.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { DisplayRow } from '../hooks/useTransactionRequestFormattedTransactions';
import { TransactionItem } from './TransactionItem';

const messages = {
  title: {
    id: 'Dashboard.components.TransactionRequest.components.TransactionsSection.title',
    defaultMessage: 'This app would like to:',
  },
};

interface Props {
  items: readonly DisplayRow[];
  style?: StyleProp<ViewStyle>;
}

/**
 * Rows have no id and two of them may be alike, so the position serves as the key. An empty list
 * leaves the title standing alone.
 */
export const TransactionsSection = ({ items, style }: Props) => (
  <View style={[styles.section, style]}>
    <TextStyles.Footnote style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.Footnote>
    {items.map((item, index) => (
      <View key={index} style={[styles.item, item.isDangerous && styles.dangerous]}>
        <TransactionItem text={item} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: rem(8) },
  title: { color: Colors.white60 },
  item: {
    paddingHorizontal: rem(14),
    paddingVertical: rem(10),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  dangerous: { backgroundColor: Colors.red30 },
});
