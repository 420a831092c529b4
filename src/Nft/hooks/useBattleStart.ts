/*
 * Gates the way into arena and friends battles on the energy of the NFT's legs and the player's
 * battle coins. Both start functions share one check, build a battle player whose mode fits the
 * battle, and navigate with it. When the check fails, no screen opens and `onLack` hears a single
 * reason.
 */
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { BattleMode } from '../store/enums';
import { getLegs } from '../store/heroRequests';
import {
  getBattleConfigs,
  getFriendsBattleOnboardingShown,
  getOnboardingStage,
} from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';
import type { Arena, BattlePlayer } from '../store/records';
import { useLegsEnergy } from './useLegs';
import { useBattleCoinsBalance } from './usePlayer';

/** Leads to the battle that the player has chosen, or tells what is lacking for it. */
export function useBattleStart(
  { player, nft }: Pick<BattlePlayer, 'player' | 'nft'>,
  onLack: (lack: 'energy' | 'coins') => void,
) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isTraining = useAppSelector(getOnboardingStage) === OnboardingStage.ARENA_TRAINING;
  const hasSeenFriendsPager = useAppSelector(getFriendsBattleOnboardingShown);
  const leastFriendsStake = useAppSelector(getBattleConfigs)?.challenge_stake_min ?? 0;
  const battleCoins = useBattleCoinsBalance();
  const { hasEnoughEnergy, hasPaidRun } = useLegsEnergy(nft.id);
  const battlePlayerForMode = (mode: BattleMode): BattlePlayer => ({ player, nft, mode });

  // Reports the lack as a side effect, so one call per tap is enough. Energy comes first: with
  // neither energy nor coins, the caller hears 'energy' alone. A null stake counts as 0, so coins
  // cannot hold that battle back.
  const canPlay = (stake: number | null) => {
    if (hasEnoughEnergy && battleCoins >= (stake ?? 0)) return true;
    // Some energy may have come back since it was read: the next tap knows.
    if (!hasEnoughEnergy) void dispatch(getLegs({ id: nft.id }));
    onLack(hasEnoughEnergy ? 'coins' : 'energy');
    return false;
  };

  return {
    startArenaBattle(arena: Arena) {
      if (!canPlay(arena.stake)) return;
      const battlePlayer = battlePlayerForMode(isTraining ? BattleMode.ARENA_TRAINING : BattleMode.ARENA);
      navigate('RivalSearch', { battlePlayer, arena });
    },
    startFriendsBattle() {
      // A run that is already paid for skips the whole check, energy as well as coins.
      if (!hasPaidRun && !canPlay(leastFriendsStake)) return;
      const battlePlayer = battlePlayerForMode(BattleMode.FRIENDS_CREATE);
      navigate(hasSeenFriendsPager ? 'NftGameplay' : 'FriendsBattleOnboarding', { battlePlayer });
    },
  };
}
