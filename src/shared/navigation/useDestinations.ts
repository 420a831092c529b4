import { useMemo } from 'react';
import type { OfferId } from 'src/Rewards/store/types';
import { rewardsHubFlag, rewardsV2Flag } from 'src/shared/store/config/sharedFlags';
import { useAppStore } from 'src/shared/store/hooks';
import { useAppNavigation } from './appNavigation';

/** Places that several features lead to, and whose tab depends on the flags. Without that tab nothing happens. */
export function useDestinations() {
  const { navigate } = useAppNavigation();
  const store = useAppStore();
  return useMemo(() => {
    const hasHub = () => rewardsHubFlag.select(store.getState());
    const openGrow = () => (hasHub() ? navigate('RewardsHub', { screen: 'Grow' }) : navigate('Grow'));
    return {
      openGrow,
      /** The hub makes no jars, and shows its ways to grow instead. During maintenance the Grow tab says why there are none. */
      createJar() {
        if (hasHub() || !navigate('GrowSelectDuration')) openGrow();
      },
      openPrizeDraw: (id: OfferId) => navigate('RewardDetails', { id }),
      /** The list of prize draws. */
      openRewards() {
        if (hasHub()) navigate('RewardsHub', { screen: 'Rewards' });
        else if (rewardsV2Flag.select(store.getState())) navigate('RewardsV2', { screen: 'Rewards' });
        else navigate('Rewards');
      },
    };
  }, [navigate, store]);
}
