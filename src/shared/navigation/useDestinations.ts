import { useMemo } from 'react';
import type { OfferId } from 'src/Rewards/store/types';
import { rewardsHubFlag, rewardsV2Flag } from 'src/shared/store/config/sharedFlags';
import { useAppStore } from 'src/shared/store/hooks';
import { useAppNavigation } from './appNavigation';

/**
 * Places that several features lead to, and whose tab depends on the flags. Where the tab or the screen isn't there,
 * as jar creation isn't beside the hub, nothing happens.
 */
export function useDestinations() {
  const { navigate } = useAppNavigation();
  const store = useAppStore();
  return useMemo(
    () => ({
      createJar: () => navigate('GrowSelectDuration'),
      openGrow() {
        if (rewardsHubFlag.select(store.getState())) navigate('RewardsHub', { screen: 'Grow' });
        else navigate('Grow');
      },
      openPrizeDraw: (id: OfferId) => navigate('RewardDetails', { id }),
      /** The list of prize draws. */
      openRewards() {
        const state = store.getState();
        if (rewardsHubFlag.select(state)) navigate('RewardsHub', { screen: 'Rewards' });
        else if (rewardsV2Flag.select(state)) navigate('RewardsV2', { screen: 'Rewards' });
        else navigate('Rewards');
      },
    }),
    [navigate, store],
  );
}
