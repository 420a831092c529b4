/*
 * Draws a small vector mark beside the exchange's name, both in the one colour passed in, white by
 * default. The row is a single accessible element with its own label, so a screen reader reads the
 * name once and skips the parts.
 */
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/** The mark of the exchange behind the trades. */
export const OrderlyLogo = ({ color = Colors.white }: { color?: string }) => (
  <View accessible aria-label="Orderly Network" style={styles.row}>
    <ScalableSvg size={[14, 14]}>
      <Path d="M1 7a6 6 0 0 1 6-6v3.2A2.8 2.8 0 0 0 4.2 7Z" fill={color} />
      <Path d="M13 7a6 6 0 0 1-6 6V9.800A2.8 2.8 0 0 0 9.800 7Z" fill={color} />
      <Path
        d="M8.300 1.140A6 6 0 0 1 12.860 5.700H9.480A2.800 2.800 0 0 0 8.300 4.520Z"
        fill={color}
        opacity={0.6}
      />
      <Path
        d="M5.700 12.860A6 6 0 0 1 1.140 8.300H4.520A2.800 2.800 0 0 0 5.700 9.480Z"
        fill={color}
        opacity={0.6}
      />
    </ScalableSvg>
    <TextStyles.Footnote style={{ color }}>Orderly Network</TextStyles.Footnote>
  </View>
);

/**
 * The fixed direction keeps the mark to the left of the Latin name in right-to-left layouts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(4), direction: 'ltr' },
});
