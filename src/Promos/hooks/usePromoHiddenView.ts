import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getIsPromoAvailable } from '../store/promosSelectors';

/** The height of the banner's row, which the home sheet uncovers. */
export const PROMO_OFFSET = rem(120);
const RADIUS = rem(24);
const DELAY = 2500;

const giftBanner = featureFlag('promo_txs_gift_banner', false);

/** Whether a gift waits behind the home sheet, and the style that moves the sheet off it. */
export function usePromoHiddenView() {
  const isAllowed = useFeatureFlag(giftBanner);
  const isPromoVisible = useAppSelector(getIsPromoAvailable) && isAllowed;
  const way = useSharedValue(0);

  useEffect(
    () => way.set(isPromoVisible ? withDelay(DELAY, withTiming(1)) : withTiming(0)),
    [isPromoVisible, way],
  );

  const animatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: PROMO_OFFSET * way.get() }],
    borderRadius: RADIUS * way.get(),
    // Keeps the end of the list within reach.
    marginBottom: way.get() === 1 ? PROMO_OFFSET : 0,
  }));
  return { isPromoVisible, animatedStyle };
}
