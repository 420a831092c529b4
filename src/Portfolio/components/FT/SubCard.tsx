import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';
import { CardWithInset } from './CardWithInset';

interface Props {
  /** A label over a value. */
  children: ReactNode;
  /** Stands at the end of the row. */
  accessory: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const shade = <View style={[StyleSheet.absoluteFill, { backgroundColor: Colors.darkPurple30 }]} />;

/** A row of the balance breakdown. */
export const SubCard = ({ children, accessory, style, testID }: Props) => (
  <CardWithInset horizontalPadding={12} customBackground={shade} style={style} testID={testID}>
    <View style={styles.row} testID={portfolioScreen.subCard}>
      <View style={styles.texts} testID={portfolioScreen.subCardTexts}>
        {children}
      </View>
      <View style={styles.accessory}>{accessory}</View>
    </View>
  </CardWithInset>
);

export const { subCardLabel } = StyleSheet.create({ subCardLabel: { color: Colors.white60 } });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rem(8) },
  // A button that leaves less than this beside it goes to a line of its own, whole.
  texts: { flexGrow: 1, flexBasis: rem(84), maxWidth: '100%', gap: rem(2) },
  accessory: { maxWidth: '100%', marginStart: 'auto' },
});
