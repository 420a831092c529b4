/*
 * Draws the text of one row, in red if the action is dangerous; a style from the caller comes last
 * and can override that colour.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import type { DisplayRow } from '../hooks/useTransactionRequestFormattedTransactions';

interface Props {
  text: DisplayRow;
  style?: StyleProp<TextStyle>;
}

export const TransactionItem = ({ text: { text, isDangerous }, style }: Props) => (
  <TextStyles.BodyM style={[isDangerous && styles.dangerous, style]} testID="requestedAction">
    {text}
  </TextStyles.BodyM>
);

const styles = StyleSheet.create({ dangerous: { color: Colors.lightRed } });
