import { createContext, use, useMemo, useState, type ReactNode } from 'react';
import { makeMutable, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { useAppStore } from 'src/shared/store/hooks';
import { getIsPromoShown } from '../../store/rewardsV2Selectors';

const PromoAnimationContext = createContext({
  /** 1 while the promo is open, 0 once it is folded away. */
  animationSharedValue: makeMutable(1) as SharedValue<number>,
  /** Whether the screen began with the promo open. */
  hasPromo: true,
});

export const usePromoAnimationContext = () => use(PromoAnimationContext);

/** `hasPromo` is false for a screen that shows the lists without it. */
export function PromoAnimationProvider(props: { hasPromo?: boolean; children: ReactNode }) {
  const store = useAppStore();
  const [hasPromo] = useState(() => (props.hasPromo ?? true) && !getIsPromoShown(store.getState()));
  const animationSharedValue = useSharedValue(hasPromo ? 1 : 0);
  const value = useMemo(() => ({ animationSharedValue, hasPromo }), [animationSharedValue, hasPromo]);
  return <PromoAnimationContext value={value}>{props.children}</PromoAnimationContext>;
}
