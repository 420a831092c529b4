import { getHasFastAuthRecovery } from 'src/Authentication/store/authenticationSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPublicKeyForSeedPhrase } from '../store/security/securitySelectors';

const changing = featureFlag('feature_seed_phrase_changing', true);
const changingPromo = featureFlag('feature_seed_phrase_changing_promo', true);
const changingPromoForce = featureFlag('feature_seed_phrase_changing_promo_force', false);

/** Whether the phrase can be replaced, and whether the user is urged to. */
export function useChangingSeedPhrase() {
  const isOn = useFeatureFlag(changing);
  const isPromoOn = useFeatureFlag(changingPromo);
  const hasRecovery = useAppSelector(getHasFastAuthRecovery);
  const publicKey = useAppSelector(getPublicKeyForSeedPhrase);
  return {
    isPromoEnabled: isPromoOn && isOn && !hasRecovery,
    isPromoForceEnabled: useFeatureFlag(changingPromoForce),
    isEnabled: isOn && Boolean(publicKey),
  };
}
