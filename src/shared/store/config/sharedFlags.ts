import { DeviceSecurityLevel } from 'platform/deviceAuthentication/types';
import { OS } from 'platform/os';
import { featureFlag } from './featureFlag';

export const topUpEnabled = featureFlag('feature_top_up_enabled', false);
export const dashboardMintingPill = featureFlag('feature_dashboard_minting_pill', true);
/** The poll that the reminder asks about; empty: none. */
export const feature_cta_poll_id = featureFlag('feature_cta_poll_id', '');
/** The least time between two reminders of the same poll, in seconds. */
export const feature_vote_bothering_min_period = featureFlag('feature_vote_bothering_min_period', 86400);
export const screenLock = featureFlag('feature_screen_lock', true);
/** The least protection of the phone at which the screen lock asks for it. */
export const lockAuthenticationLevel = featureFlag<number>(
  'feature_lock_authentication_level',
  OS === 'ios' ? DeviceSecurityLevel.SECRET : DeviceSecurityLevel.BIOMETRIC_WEAK,
);
/** Whether a phone whose key is no longer one of the account's logs out. */
export const logoutIfKeyDoesntExist = featureFlag('feature_logout_if_key_doesnt_exist', true);
export const magicKeysMigrationMetatx = featureFlag('feature_magic_keys_migration_metatx', false);
