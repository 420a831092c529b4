import { DeviceSecurityLevel } from 'platform/deviceAuthentication/types';
import { OS } from 'platform/os';
import { featureFlag, useFeatureFlag } from './featureFlag';

// Flags that several features read. Those of a single one stand in its own folder.

export const topUpEnabled = featureFlag('feature_top_up_enabled', false);
export const dashboardMintingPill = featureFlag('feature_dashboard_minting_pill', true);
export const screenLock = featureFlag('feature_screen_lock', true);
/** The least protection of the phone at which the screen lock asks for it. */
export const lockAuthenticationLevel = featureFlag<number>(
  'feature_lock_authentication_level',
  OS === 'ios' ? DeviceSecurityLevel.SECRET : DeviceSecurityLevel.BIOMETRIC_WEAK,
);
/** Whether a phone whose key is no longer one of the account's logs out. */
export const logoutIfKeyDoesntExist = featureFlag('feature_logout_if_key_doesnt_exist', true);
export const magicKeysMigrationMetatx = featureFlag('feature_magic_keys_migration_metatx', false);

export const rewardsHubFlag = featureFlag('feature_rewards_hub', false);
export const useRewardsHub = () => useFeatureFlag(rewardsHubFlag);

export const rewardsV2Flag = featureFlag('feature_reward_offers_v2_enabled', false);
export const useRewardsV2 = () => useFeatureFlag(rewardsV2Flag);

const rewardsImprovedFlow = featureFlag<boolean>('feature_rewards_small_ui_improvements');
export const useRewardsImprovedFlow = () => Boolean(useFeatureFlag(rewardsImprovedFlow));

const minimumStakingAmount = featureFlag('feature_grow_minimum_staking_amount', 1);
/** The least available balance with which a jar can be created. */
export const useMinimumStakingAmount = () => useFeatureFlag(minimumStakingAmount);
