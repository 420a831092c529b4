/*
 * Puts together the fee card of a NEAR transfer: the fee, the band about a shortage, and an
 * outline on the same condition as that band, so the two should change together. The outline lies
 * over the content and therefore lets touches through.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rem } from 'src/shared/design';
import type { Tokens } from 'src/utils/decimal';
import { FeeCard } from '../../FeeableAction/Quote/FeeCard';
import { useBalance } from '../useBalance';
import { CompactContent } from './CompactContent';
import { Footer } from './Footer';

export function GasFees({ amount, style }: { amount: Tokens; style?: StyleProp<ViewStyle> }) {
  const { reading, isEnoughBalance } = useBalance();
  return (
    <FeeCard style={style}>
      <CompactContent />
      <Footer amount={amount} />
      {reading.isKnown && !isEnoughBalance(amount) && <View style={styles.outline} />}
    </FeeCard>
  );
}

const styles = StyleSheet.create({
  outline: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: 'rgb(247, 207, 81)',
    pointerEvents: 'none',
  },
});
