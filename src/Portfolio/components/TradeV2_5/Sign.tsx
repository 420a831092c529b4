import { StyleSheet, View } from 'react-native';
import { TextStyles, cfs, rem } from 'src/shared/design';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';

interface Props {
  sign: '+' | '-';
  /** The text's size at full scale, in design units. */
  size: number;
  /** The amount is drawn at this scale. */
  scale: number;
  hasMark: boolean;
}

/** Stands before an amount, and shrinks with it. */
export const Sign = ({ sign, size, scale, hasMark }: Props) => (
  <View style={styles.row}>
    <TextStyles.MainHeadline style={{ fontSize: cfs(size * scale), lineHeight: cfs(size * scale * 1.3) }}>
      {sign}
    </TextStyles.MainHeadline>
    {hasMark && <RozivLogoSymbol width={rem(0.92 * size * scale)} height={rem(0.66 * size * scale)} />}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: rem(4) } });
