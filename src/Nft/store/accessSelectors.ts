import { device } from 'platform/device';
import type { RootState } from 'src/App/store/rootReducer';
import { feature_wallet_spin_the_wheel } from 'src/SpinTheWeel/flags';
import {
  feature_hero_access,
  feature_nft_ad_refill,
  feature_nft_battle,
  feature_nft_battle_min_version,
  feature_nft_maintenance_screen,
} from '../flags';

export enum NftGameAccessStatus {
  GRANTED,
  UPDATE_REQUIRED,
  UNDER_MAINTENANCE,
  DENIED,
  DISABLED,
}

/** The one test of whether the user may play the Hero game. */
export function getNftGameAccessStatus(state: RootState): NftGameAccessStatus {
  if (!feature_nft_battle.select(state)) return NftGameAccessStatus.DISABLED;
  if (feature_nft_maintenance_screen.select(state)) return NftGameAccessStatus.UNDER_MAINTENANCE;
  // A build without a number is never too old.
  const isTooOld = parseInt(device.buildNumber, 10) < feature_nft_battle_min_version.select(state);
  if (isTooOld) return NftGameAccessStatus.UPDATE_REQUIRED;
  return feature_hero_access.select(state) ? NftGameAccessStatus.GRANTED : NftGameAccessStatus.DENIED;
}

/** The ad network is set up while the game or the wheel of fortune shows ads. */
export const getAreAdsSetUp = (state: RootState) =>
  feature_nft_ad_refill.select(state) || feature_wallet_spin_the_wheel.select(state);

export const getMayPlay = (state: RootState) => getNftGameAccessStatus(state) === NftGameAccessStatus.GRANTED;
