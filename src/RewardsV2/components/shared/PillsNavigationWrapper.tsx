import type { ReactNode } from 'react';
import { useRewardsV2 } from 'src/shared/store/config/sharedFlags';
import { PILLS_HEIGHT, Unfolding } from './Unfolding';

/** Keeps a list's pills away while the promo is open. The first generation has no promo. */
export function PillsNavigationWrapper({ children }: { children: ReactNode }) {
  return useRewardsV2() ? <Unfolding height={PILLS_HEIGHT}>{children}</Unfolding> : children;
}
