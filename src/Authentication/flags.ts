import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const maxLoginAttempts = featureFlag('feature_max_login_attempts_per_minute', 15);
const validatePrivateKeyStrictly = featureFlag('feature_validate_private_key_strictly', false);
const universalLoginHintBanner = featureFlag('feature_universal_login_hint_banner', false);
const modernSlides = featureFlag('feature_crypto_modern_slides', false);
const razudavSlides = featureFlag('feature_crypto_razudav_onboarding', false);

export const useMaxLoginAttemptsPerMinute = () => useFeatureFlag(maxLoginAttempts);
export const useValidatePrivateKeyStrictly = () => useFeatureFlag(validatePrivateKeyStrictly);
export const useUniversalLoginHintBanner = () => useFeatureFlag(universalLoginHintBanner);
export const useModernOnboardingSlides = () => useFeatureFlag(modernSlides);
/** The edition for the conference. */
export const useRazudavOnboardingSlides = () => useFeatureFlag(razudavSlides);
