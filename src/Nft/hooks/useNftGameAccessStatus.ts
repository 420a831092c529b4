import { device } from 'platform/device';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import {
  feature_hero_access,
  feature_nft_battle_min_version,
  feature_nft_maintenance_screen,
} from '../flags';
import { useNftBattle } from './useNftBattle';

export enum NftGameAccessStatus {
  GRANTED,
  UPDATE_REQUIRED,
  UNDER_MAINTENANCE,
  DENIED,
  DISABLED,
}

/** Whether this build is too old for the game. */
export const useBattleUpdateFeature = () =>
  useFeatureFlag(feature_nft_battle_min_version) > parseInt(device.buildNumber, 10);

export const useNftMaintenanceFeature = () => useFeatureFlag(feature_nft_maintenance_screen);

/** The one test of whether the user may play the Hero game. */
export function useNftGameAccessStatus(): NftGameAccessStatus {
  const exists = useNftBattle();
  const maintenance = useNftMaintenanceFeature();
  const isTooOld = useBattleUpdateFeature();
  const hasAccess = useFeatureFlag(feature_hero_access);

  if (!exists) return NftGameAccessStatus.DISABLED;
  if (maintenance) return NftGameAccessStatus.UNDER_MAINTENANCE;
  if (isTooOld) return NftGameAccessStatus.UPDATE_REQUIRED;
  return hasAccess ? NftGameAccessStatus.GRANTED : NftGameAccessStatus.DENIED;
}
