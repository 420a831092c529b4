import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { useRewardsV2 } from '../../flags';
import { useUnfoldingStyle } from './PromoAnimationContext';

const PILLS_HEIGHT = rem(60);

/** Keeps a list's pills away while the promo is open. The first generation has no promo. */
export function PillsNavigationWrapper({ children }: { children: ReactNode }) {
  const unfolding = useUnfoldingStyle(PILLS_HEIGHT);
  return useRewardsV2() ? <Animated.View style={unfolding}>{children}</Animated.View> : children;
}
