/*
 * Draws the card shared by the product and email rows of the checkout: a caption over a value,
 * with a slot at the end.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

interface Props {
  caption: MessageDescriptor;
  value: string;
  valueTestID: string;
  /** Stands at the card's end. */
  children: ReactNode;
}

/**
 * The caption is a message to translate, while the value is shown exactly as given.
 */
export const Info = ({ caption, value, valueTestID, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <TextStyles.Footnote style={styles.caption}>
        <FormattedMessage {...caption} />
      </TextStyles.Footnote>
      <TextStyles.CalloutL testID={valueTestID}>{value}</TextStyles.CalloutL>
    </View>
    {children}
  </View>
);

/**
 * The texts take all the free width, which pushes the children to the end and makes a long value
 * wrap.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  texts: { flex: 1, gap: rem(2) },
  caption: { color: Colors.white60 },
});
