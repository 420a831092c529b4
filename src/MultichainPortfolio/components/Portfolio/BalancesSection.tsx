/*
 * Draws the heading of the asset list and, beneath it, one card per token symbol once the
 * portfolio reading is known, or the state of that reading until then.
 */
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { UnreadPage } from 'src/shared/ui/Unread';
import { usePortfolioReading } from '../../hooks/useMultichainToken';
import { getPortfolio } from '../../store/multichainSelectors';
import { MultichainToken } from './MultichainToken';
import { SectionHeader } from './SectionHeader';

export function BalancesSection() {
  const { symbols } = useAppSelector(getPortfolio);
  const reading = usePortfolioReading();
  // The Set drops repeated symbols and keeps the first place of each, because the symbol is also
  // the React key and keys must be unique among siblings.
  return (
    <View style={styles.section}>
      <SectionHeader />
      {reading.isKnown ? (
        [...new Set(symbols)].map((symbol) => <MultichainToken key={symbol} symbol={symbol} />)
      ) : (
        <UnreadPage reading={reading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: rem(8), paddingHorizontal: rem(16) },
});
