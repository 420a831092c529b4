/*
 * Lays out the scrolling part of the home screen and the header above it. Three measured heights
 * and the scroll offset live in shared values, from which two more are derived: how far the
 * balance card is scrolled, which goes to the header, and whether the deck of cards is unfolded,
 * which goes to the cards list. Pulling the list down reads the balances and the other figures
 * again.
 */
import { useScrollToTop } from '@react-navigation/native';
import { memo } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { laidOutAlone, paintedWhole } from 'platform/motion';
import { useScrollOffset } from 'platform/scrollOffset';
import { useClaimAllFeature } from 'src/ClaimAll/flags';
import { readJarsAgain } from 'src/Grow/store/readsAfterPayment';
import { getBurnStatus, getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { useAppDispatch } from 'src/shared/store/hooks';
import { homeScreen } from 'src/shared/testIds';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { DashboardContent } from '../components/Dashboard/DashboardContent';
import { DashboardHeader, HEADER_HEIGHT } from '../components/Dashboard/DashboardHeader';
import { HomeCardsList } from '../components/Dashboard/HomeCardsList';
import { NavigationButtons } from '../components/Dashboard/NavigationButtons';
import { repeatFailedReads } from '../store/home/repeatFailedReads';

const messages = {
  loader: { id: 'Dashboard.screens.HomeContent.loader', defaultMessage: 'Yep, yep. Loading for you.' },
};

/** The deck of cards unfolds beyond this share of the balance card's height. */
const UNFOLDING_POINT = 0.75;

/**
 * It has no props, so memo keeps a render of the parent from reaching it. Scrolling causes no
 * render either, because the children get the shared values themselves and not their current
 * numbers.
 */
export const HomeContent = memo(function HomeContent() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const bottom = useTabBarInset() + rem(19);
  const list = useAnimatedRef<Animated.ScrollView>();
  useScrollToTop(list);

  const offset = useScrollOffset(list);
  const cardHeight = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const windowHeight = useSharedValue(0);
  // It is a share of the card's height: an offset of 100 on a card of 400 gives 0.25. Before the
  // card is measured its height is 0, and the check avoids a division by it.
  const scrollPercent = useDerivedValue(() => (cardHeight.get() > 0 ? offset.get() / cardHeight.get() : 0));
  const isUnfolded = useDerivedValue(() => {
    // A list that can't be scrolled so far has no deck.
    const reach = contentHeight.get() - windowHeight.get();
    // With a card of 400 the deck unfolds beyond 300. Content of 1000 in a window of 720 scrolls
    // by 280 at most, so it could never get there and is unfolded from the start. Content of 1100
    // scrolls by 380 and waits. The 1 taken off also counts a list as short when it would pass the
    // point by a pixel or less. Both heights must be known, or the deck would unfold before the
    // first layout.
    const isShort =
      contentHeight.get() > 0 && windowHeight.get() > 0 && reach - 1 <= UNFOLDING_POINT * cardHeight.get();
    return isShort || scrollPercent.get() > UNFOLDING_POINT;
  });

  return (
    <>
      <View style={laidOutAlone}>
        <Animated.ScrollView
          ref={list}
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => windowHeight.set(nativeEvent.layout.height)}
          onContentSizeChange={(_, height) => contentHeight.set(height)}
          refreshControl={
            <PullToRefresh
              title={formatMessage(messages.loader)}
              titleColor="white"
              onRefresh={useRefresh()}
            />
          }
          showsVerticalScrollIndicator={false}
          style={[styles.list, { marginTop: top + HEADER_HEIGHT }]}
          contentContainerStyle={[paintedWhole, { paddingBottom: bottom }]}
          testID={homeScreen.homeScreenScrollView}
        >
          <DashboardContent onLayout={({ nativeEvent }) => cardHeight.set(nativeEvent.layout.height)} />
          <NavigationButtons />
          <HomeCardsList isUnfolded={isUnfolded} />
        </Animated.ScrollView>
      </View>
      <DashboardHeader scrollPercent={scrollPercent} />
    </>
  );
});

/** Ends with the balances; what can be claimed comes when it comes. */
function useRefresh() {
  const dispatch = useAppDispatch();
  const fetchBalance = useFetchBalance();
  const { isClaimAllEnabled } = useClaimAllFeature();
  // Only the balance read is returned, so the others can't hold up the end of the refresh. A new
  // read belongs before the return, with its promise dropped by void if nobody has to wait for it.
  return () => {
    // The claimable balance and the burn status are asked for only when the claim-all feature is
    // on.
    if (isClaimAllEnabled) {
      void dispatch(getClaimableBalanceForAccount());
      void dispatch(getBurnStatus());
    }
    dispatch(repeatFailedReads());
    void dispatch(readJarsAgain());
    return fetchBalance();
  };
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
