import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { keepOrder } from 'src/shared/ui/keepOrder';

interface Props {
  title: MessageDescriptor;
  /** Writes the amount as its `value`. */
  value: MessageDescriptor;
  amount: number;
  /** Sets the item off from the one before. */
  withBorder?: boolean;
}

export const ValueItem = ({ title, value, amount, withBorder = false }: Props) => (
  <View style={[styles.item, withBorder && styles.bordered]}>
    <TextStyles.Footnote style={styles.title}>
      <FormattedMessage {...title} />
    </TextStyles.Footnote>
    <TextStyles.TitleS maxFontSizeMultiplier={1.1} style={styles.value}>
      {keepOrder(useIntl().formatMessage(value, { value: amount }))}
    </TextStyles.TitleS>
  </View>
);

const styles = StyleSheet.create({
  // The first one's long title makes room for the others.
  item: { flexShrink: 1, justifyContent: 'flex-end' },
  bordered: { flexShrink: 0, paddingStart: rem(12), borderStartWidth: 1, borderColor: Colors.white10 },
  title: { color: Colors.white60 },
  value: { color: Colors.pink },
});
