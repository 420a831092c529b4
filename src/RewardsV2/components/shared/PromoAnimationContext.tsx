import { createContext, use, useMemo, type ReactNode } from 'react';
import {
  clamp,
  makeMutable,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { useAppStore } from 'src/shared/store/hooks';
import { getIsPromoShown } from '../../store/rewardsV2Selectors';

/** 1 while the promo is open, 0 once it is folded away. */
const PromoAnimationContext = createContext({ animationSharedValue: makeMutable(1) as SharedValue<number> });

export const usePromoAnimationContext = () => use(PromoAnimationContext);

/** `hasPromo` is false for a screen that shows the lists without it. */
export function PromoAnimationProvider({
  hasPromo = true,
  children,
}: {
  hasPromo?: boolean;
  children: ReactNode;
}) {
  const store = useAppStore();
  const animationSharedValue = useSharedValue(hasPromo && !getIsPromoShown(store.getState()) ? 1 : 0);
  const value = useMemo(() => ({ animationSharedValue }), [animationSharedValue]);
  return <PromoAnimationContext value={value}>{children}</PromoAnimationContext>;
}

/** For what the open promo hides: it grows to its height as the promo folds. */
export function useUnfoldingStyle(height: number) {
  const { animationSharedValue } = usePromoAnimationContext();
  return useAnimatedStyle(() => {
    const share = clamp(1 - animationSharedValue.get(), 0, 1);
    return { height: share * height, opacity: share, overflow: 'hidden' };
  });
}
