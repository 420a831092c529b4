import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { defaultConfig } from './config';

/** The hub takes the place of the Hero game's tab, and holds the other games too. */
export const feature_play_hub = featureFlag('feature_play_hub', false);
export const feature_play_hub_promo = featureFlag('feature_play_hub_promo', false);
export const feature_play_hub_config = featureFlag('feature_play_hub_config', defaultConfig);
export const feature_rozu_game_card_play_hub = featureFlag('feature_rozu_game_card_play_hub', false);
export const feature_show_playhub_badge = featureFlag('feature_show_playhub_badge', false);

export const usePlayHub = () => useFeatureFlag(feature_play_hub);
export const usePlayHubConfig = () => useFeatureFlag(feature_play_hub_config);
export const useRozuGameCard = () => useFeatureFlag(feature_rozu_game_card_play_hub);

/** Whether the home screen has a card for the hub. */
export function usePlayHubPromo(): boolean {
  const isPromoted = useFeatureFlag(feature_play_hub_promo);
  return usePlayHub() && isPromoted;
}
