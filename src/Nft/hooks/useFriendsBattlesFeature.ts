import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { feature_nft_friends_battles } from '../flags';
import { getOnboardingStage } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';

/** Battles with friends open once a player has learnt the game. */
export function useFriendsBattlesFeature(): boolean {
  const isOn = useFeatureFlag(feature_nft_friends_battles);
  return useAppSelector(getOnboardingStage) > OnboardingStage.LIMITED_GAME_MODES && isOn;
}
