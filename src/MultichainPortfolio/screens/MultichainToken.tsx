/*
 * Shows one token, chosen by the symbol in the route: its chart and actions first, then how the
 * balance is spread and what the token is. The chart and the actions are rendered at once, while
 * the lower part waits for the portfolio and gives way to UnreadPage until it is known. The bar
 * above the page follows the scroll offset of the list below it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import type { ScreenProps } from 'src/shared/navigation/types';
import { Background } from 'src/shared/ui/Background/Background';
import { NavBarGradient } from 'src/shared/ui/NavBarGradient';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { About } from '../components/MultichainToken/About';
import { BalanceBreakdown } from '../components/MultichainToken/BalanceBreakdown';
import { BalanceChart } from '../components/MultichainToken/BalanceChart';
import { NavBarContent } from '../components/MultichainToken/NavBarContent';
import { Actions } from '../components/shared/Actions';
import { HeaderCard } from '../components/shared/HeaderCard';
import { turned } from '../components/shared/turned';
import { usePortfolioReading } from '../hooks/useMultichainToken';

/** One of the user's tokens: what it costs, and where how much of it lies. */
export function MultichainToken({ route }: ScreenProps<'MultichainToken'>) {
  const { symbol } = route.params;
  const { goBack } = useAppNavigation();
  // The ref must sit on the Animated.ScrollView below, or the offset would stay at 0 and the
  // gradient would not react to scrolling.
  const page = useAnimatedRef<Animated.ScrollView>();
  // This is a shared value: it changes while the user scrolls without rendering the screen again.
  const offset = useScrollOffset(page);
  // The tab bar's inset is part of the padding, so the last section can be scrolled clear of the
  // bar.
  const paddingBottom = useTabBarInset() + rem(24);
  const reading = usePortfolioReading();
  return (
    <View style={styles.screen}>
      <Background style={turned} />
      <NavBarGradient offset={offset}>
        <NavigationBar
          leftButtonType={LeftButtonType.BACK}
          onLeftButtonPress={goBack}
          titleComponent={<NavBarContent symbol={symbol} />}
        />
      </NavBarGradient>
      <Animated.ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <HeaderCard>
          <BalanceChart symbol={symbol} />
          <Actions symbol={symbol} />
        </HeaderCard>
        {reading.isKnown ? (
          <>
            <BalanceBreakdown symbol={symbol} />
            <About symbol={symbol} />
          </>
        ) : (
          <UnreadPage reading={reading} />
        )}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * The screen fills its parent, so the scroll view has a bounded height to scroll in.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(30) },
});
