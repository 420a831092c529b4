/*
 * Lays out one line of the breakdown, with the title at the start and the amounts at the end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, TextStyles, rem } from 'src/shared/design';

interface Props {
  title: ReactNode;
  value: ReactNode;
  /**
   * When it is missing, no second line is rendered. The `!!` in the row also turns an empty string
   * into false, since React Native doesn't accept bare text in a View.
   */
  fiat?: ReactNode;
}

export const Row = ({ title, value, fiat }: Props) => (
  <View style={styles.row}>
    <TextStyles.BodyS style={styles.title}>{title}</TextStyles.BodyS>
    <View style={styles.amounts}>
      <FittedLine as={TextStyles.CalloutL}>{value}</FittedLine>
      {!!fiat && (
        <FittedLine as={TextStyles.Footnote} style={styles.fiat}>
          {fiat}
        </FittedLine>
      )}
    </View>
  </View>
);

/**
 * Both sides may shrink, and minWidth 0 lets the amounts become narrower than their content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(12) },
  title: { flexShrink: 1, color: Colors.white80 },
  amounts: { flexShrink: 1, minWidth: 0, alignItems: 'flex-end' },
  fiat: { color: Colors.white60 },
});
