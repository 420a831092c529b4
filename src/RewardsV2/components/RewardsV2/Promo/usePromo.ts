/*
 * Drives the promo by one shared number, openness, which the bars beneath it follow as well: 1 is
 * open, 0 is folded. A drag sets it directly, and a release or a close animates it to its end.
 * Both ways of closing set isClosed and then reach dismiss, so whichever comes first shuts out the
 * other, and the promo is marked as shown and reported as closed a single time.
 */
import { useFocusEffect } from '@react-navigation/native';
import { startTransition, useCallback, useRef, useState } from 'react';
import { Easing, clamp, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { inSpareTime } from 'platform/spareTime';
import { promoEvent } from '../../../events';
import { rewardsV2Actions } from '../../../store/rewardsV2Slice';
import type { RewardsV2Tab } from '../../../store/tabs';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { usePromoAnimationContext } from '../../shared/PromoAnimationContext';

export const PROMO_HEIGHT = rem(400);
const CLOSING_TIME = 500;
/** A drag that has folded more than this share of it folds the rest. */
const FOLDING_SHARE = 0.5;

/** The ways in which the promo is closed, for good. */
export function usePromo() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { animationSharedValue: openness } = usePromoAnimationContext();
  const isClosed = useSharedValue(false);
  const [isGone, setGone] = useState(false);

  // A ref, so that coming back to the screen doesn't report the view again. A screen that begins
  // without the promo has an openness of 0 and reports nothing.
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

  /** Done in pieces, as the promo is folding meanwhile. */
  const dismiss = useCallback(() => {
    inSpareTime(() => dispatch(rewardsV2Actions.setPromoShown()));
    inSpareTime(() => analytics.trackEvent(promoEvent.CLOSED));
    setTimeout(() => inSpareTime(() => startTransition(() => setGone(true))), CLOSING_TIME);
  }, [dispatch]);

  const close = useCallback(() => {
    if (isClosed.get()) return;
    isClosed.set(true);
    openness.set(withTiming(0, { duration: CLOSING_TIME, easing: Easing.out(Easing.cubic) }));
    dismiss();
  }, [dismiss, isClosed, openness]);

  const closeAndOpen = useCallback(
    (screen: RewardsV2Tab, event: string) => {
      // Checked here as well as in `close`, or a second tap would send its event and set off
      // another navigation.
      if (isClosed.get()) return;
      analytics.trackEvent(event);
      close();
      // A user who has gone elsewhere meanwhile is not pulled back.
      setTimeout(() => isFocused.current && navigate('RewardsV2', { screen }), CLOSING_TIME);
    },
    [close, isClosed, navigate],
  );

  const drag = useCallback(
    (distance: number) => {
      'worklet';
      // A negative distance folds: a quarter of the height gives (-0.25 h + h) / h = 0.75. A
      // positive one is clamped to 1.
      if (!isClosed.get()) openness.set(clamp((distance + PROMO_HEIGHT) / PROMO_HEIGHT, 0, 1));
    },
    [isClosed, openness],
  );

  const release = useCallback(() => {
    'worklet';
    if (isClosed.get()) return;
    // At 0.4 the promo goes on to 0. At exactly 0.5 it springs back to 1 and can be dragged again.
    const isClosing = openness.get() < 1 - FOLDING_SHARE;
    isClosed.set(isClosing);
    openness.set(withSpring(isClosing ? 0 : 1));
    // `dismiss` uses the store and timers, which live on the RN runtime, so a worklet has to
    // schedule it there.
    if (isClosing) scheduleOnRN(dismiss);
  }, [dismiss, isClosed, openness]);

  return { openness, isGone, drag, release, close, closeAndOpen };
}
