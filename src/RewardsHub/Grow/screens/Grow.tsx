/*
 * Lays out the jars page as one vertical scroll: claimable total and balance close together, then
 * the growth options, then the recent transactions. No section gets props from here, so each finds
 * its own data.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePriceFetching } from 'src/Portfolio/hooks/usePriceFetching';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { BalanceInJars } from '../components/Grow/BalanceInJars';
import { ClaimableTotal } from '../components/Grow/ClaimableTotal';
import { GrowthOptions } from '../components/Grow/GrowthOptions/GrowthOptions';
import { RecentTransactions } from '../components/Grow/RecentTransactions';

/** The hub's page about jars. */
export function Grow() {
  // Called once for the page, above the sections, rather than in each of them.
  usePriceFetching();
  // The tab bar's inset becomes bottom padding, so the last card can be scrolled clear of the bar.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: useTabBarInset() }}
    >
      <View style={styles.page}>
        <View style={styles.totals}>
          <ClaimableTotal />
          <BalanceInJars />
        </View>
        <GrowthOptions />
        <RecentTransactions />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: rem(28), padding: rem(16) },
  totals: { gap: rem(8) },
});
