import type { RootState } from 'src/App/store/rootReducer';
import { getIsClaimAllActive } from 'src/ClaimAll/store/claimAllSelectors';
import { getIsFeedbackDue } from 'src/Feedback/store/feedbackSelectors';
import { isProductAvailableForCreation, getJarProductById } from 'src/Grow/store/productSelectors';
import { getAreJarsKnown } from 'src/Grow/store/cacheSelectors';
import { getPromoPopupWasShown } from 'src/Grow/store/jarsSelectors';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { getOnboardingShow } from 'src/shared/store/settings/settingsSelectors';
import { getRestakePopupWasShown } from './restakePopupSlice';

const feature_restake_popup = featureFlag('feature_restake_popup', false);
const feature_jars_promo_popup = featureFlag('feature_jars_promo_popup', false);
export const feature_jars_promo_popup_deeplink = featureFlag(
  'feature_jars_promo_popup_deeplink',
  '/grow/product/365d_24apy_premium',
);

/** Asking for a rating and claiming go before offers. */
const isFreeForOffers = (state: RootState) => !getIsFeedbackDue(state) && !getIsClaimAllActive(state);

export const getShouldShowRestakePopup = (state: RootState): boolean =>
  feature_restake_popup.select(state) && !getRestakePopupWasShown(state) && isFreeForOffers(state);

/** Whether to offer the promoted jar, whose id ends the configured link. */
export function getShouldShowJarsPromo(state: RootState): boolean {
  if (!feature_jars_promo_popup.select(state)) return false;
  const link = feature_jars_promo_popup_deeplink.select(state);
  const product = getJarProductById(link.slice(link.lastIndexOf('/') + 1))(state);
  return (
    getAreJarsKnown(state) &&
    isProductAvailableForCreation(product)(state) &&
    !getPromoPopupWasShown(state)[link] &&
    isFreeForOffers(state) &&
    getOnboardingShow(state)
  );
}
