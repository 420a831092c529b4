/*
 * Lays out the portfolio tab: a chart with actions in a header card, then the balances, all in one
 * scroll view under a bar that follows the scroll offset. It reads no portfolio data itself and
 * leaves that to the sections.
 */
import { useScrollToTop } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { Background } from 'src/shared/ui/Background/Background';
import { NavBarGradient } from 'src/shared/ui/NavBarGradient';
import { BalanceChart } from '../components/Portfolio/BalanceChart';
import { BalancesSection } from '../components/Portfolio/BalancesSection';
import { NavBar } from '../components/Portfolio/NavBar';
import { Actions } from '../components/shared/Actions';
import { HeaderCard } from '../components/shared/HeaderCard';
import { turned } from '../components/shared/turned';

/** The user's tokens on all networks. */
export function Portfolio() {
  const page = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(page);
  const paddingBottom = useTabBarInset() + rem(24);
  // A tap on the tab that is already open scrolls the page back up. The hook finds the list
  // through the same ref that feeds the offset, so both depend on it being attached.
  useScrollToTop(page);
  return (
    <View style={styles.screen}>
      <Background style={turned} />
      <NavBarGradient offset={offset}>
        <NavBar />
      </NavBarGradient>
      <Animated.ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <HeaderCard>
          <BalanceChart />
          <Actions />
        </HeaderCard>
        <BalancesSection />
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(10) },
});
