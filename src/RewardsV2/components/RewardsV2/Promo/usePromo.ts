import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, clamp, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreClickAfterDrag } from 'platform/ignoreClickAfterDrag';
import { promoEvent } from 'src/RewardsV2/events';
import { getIsPromoShown } from 'src/RewardsV2/store/rewardsV2Selectors';
import { rewardsV2Actions } from 'src/RewardsV2/store/rewardsV2Slice';
import type { RewardsV2Tab } from 'src/RewardsV2/store/tabs';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { usePromoAnimationContext } from '../../shared/PromoAnimationContext';

export const PROMO_HEIGHT = rem(400);
const CLOSING_TIME = 500;
/** The frames in which a drag ends have no time left for the store. */
const RELEASE_TIME = 50;

/** The ways in which the promo is closed, for good. */
export function usePromo() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { animationSharedValue: openness } = usePromoAnimationContext();
  const isDismissed = useAppSelector(getIsPromoShown);

  const wasViewed = useRef(false);
  const isFocused = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (!wasViewed.current && openness.get() === 1) {
        wasViewed.current = true;
        analytics.trackEvent(promoEvent.VIEWED);
      }
      isFocused.current = true;
      return () => {
        isFocused.current = false;
      };
    }, [openness]),
  );

  const dismiss = useCallback(() => {
    dispatch(rewardsV2Actions.setPromoShown());
    analytics.trackEvent(promoEvent.CLOSED);
  }, [dispatch]);

  const close = useCallback(() => {
    openness.set(withTiming(0, { duration: CLOSING_TIME, easing: Easing.out(Easing.cubic) }));
    dismiss();
  }, [dismiss, openness]);

  const closeAndOpen = useCallback(
    (screen: RewardsV2Tab, event: string) => {
      analytics.trackEvent(event);
      close();
      // A user who has gone elsewhere meanwhile is not pulled back.
      setTimeout(() => isFocused.current && navigate('RewardsV2', { screen }), CLOSING_TIME);
    },
    [close, navigate],
  );

  const dismissAfterRelease = () => void setTimeout(dismiss, RELEASE_TIME);

  const drag = Gesture.Pan()
    .enabled(!isDismissed)
    .onUpdate(({ translationY }) => {
      openness.set(clamp((translationY + PROMO_HEIGHT) / PROMO_HEIGHT, 0, 1));
    })
    .onEnd(() => {
      const isClosing = openness.get() < 0.5;
      openness.set(withSpring(isClosing ? 0 : 1));
      scheduleOnRN(ignoreClickAfterDrag);
      if (isClosing) scheduleOnRN(dismissAfterRelease);
    });

  return { openness, isDismissed, drag, close, closeAndOpen };
}
