/*
 * Puts together the home tab: the background, the scrolling content, the pause popups and, above
 * them, a promo view when one is visible. Until the onboarding slides have been shown, the slides
 * take the place of all that. The hooks at the top do the work around the picture: they report
 * that the dashboard was viewed, handle a link from the clipboard, and open the sheet named in the
 * route's parameters.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BeforeSlides } from 'src/Authentication/components/BeforeSlides';
import { useOpenOnboarding } from 'src/Authentication/hooks/useOpenOnboarding';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { feedbackActions } from 'src/Feedback/store/feedbackSlice';
import { PromoHiddenView } from 'src/Promos/PromoHiddenView';
import { usePromoHiddenView } from 'src/Promos/hooks/usePromoHiddenView';
import { getWheelModel } from 'src/SpinTheWeel/hooks/useSpinTheWheel';
import { wheelActions } from 'src/SpinTheWeel/store';
import { afterStart } from 'src/shared/afterStart';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getOnboardingShow } from 'src/shared/store/settings';
import { homeScreen } from 'src/shared/testIds';
import { Background } from 'src/shared/ui/Background/Background';
import { MintingPausePopups } from '../components/Dashboard/MintingPausePopups';
import { useHandleClipboardLink } from '../hooks/useHandleClipboardLink';
import { useTradeFeature } from '../hooks/useTradeFeature';
import { HomeContent } from './HomeContent';

export function Home({ route }: ScreenProps<'Home'>) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { isPromoVisible, animatedStyle } = usePromoHiddenView();
  const { onBetaBadgeAppear } = useTradeFeature();

  // The early return for the slides comes after the last hook, since React needs the same hooks in
  // the same order at each render. So the hooks below run while the slides are up, too.
  const areSlidesDue = !useAppSelector(getOnboardingShow);
  useOpenOnboarding();
  usePopupType(route.params);
  useHandleClipboardLink();
  useMount(() => afterStart(onBetaBadgeAppear));
  // The callback is memoized because useFocusEffect runs again whenever it gets a new function.
  // Without useCallback each render of a focused screen would count as another view.
  useFocusEffect(useCallback(() => afterStart(() => dispatch(feedbackActions.viewDashboard())), [dispatch]));

  // The slides come first: the home screen would show for a moment, with figures that are still on their way.
  if (areSlidesDue) return <BeforeSlides />;

  return (
    <View style={styles.screen}>
      {isPromoVisible && <PromoHiddenView onClick={() => navigate('Promo')} />}
      <Animated.View style={[styles.screen, animatedStyle]} testID={homeScreen.bottomSheetContainer}>
        <Background />
        <HomeContent />
        <MintingPausePopups />
      </Animated.View>
    </View>
  );
}

/** Opens the sheet that a link asks for, each time that it asks. */
function usePopupType(params: ScreenProps<'Home'>['route']['params']): void {
  const { dispatch, getState } = useAppStore();
  const { navigate } = useAppNavigation();
  const { showClaimAll } = useShowClaimAll();

  // An effect event reads the newest functions and store without being a dependency, so a render
  // alone doesn't open a sheet again. An unknown or absent popupType matches none of the cases and
  // does nothing.
  const open = useEffectEvent((popupType?: string) => {
    if (popupType === 'claim-all') showClaimAll();
    if (popupType === 'topup') navigate('TopUp');
    if (popupType === 'stw') {
      const { isEnabled, hasClaimedReward, canMakeASpin, section } = getWheelModel(getState());
      // The wheel stays closed once the reward is claimed, or when no spin is left and the
      // section's value is 0. With no spin left but a value of 5 it still opens, and so it does
      // when there is no section yet.
      const isOver = hasClaimedReward || (!canMakeASpin && section?.value === 0);
      if (isEnabled && !isOver) dispatch(wheelActions.setShown(true));
    }
  });
  // The dependency is the params object, not the popupType in it: a second link with 'topup'
  // brings a new object with an equal string, and must open the sheet again.
  useEffect(() => open(params?.popupType), [params]);
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
