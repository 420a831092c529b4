import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { feature_jars_promo_popup_deeplink, getShouldShowJarsPromo } from '../store/home/offerSelectors';

const feature_jars_promo_popup_image = featureFlag<string>('feature_jars_promo_popup_image');
const feature_jars_promo_popup_delay = featureFlag('feature_jars_promo_popup_delay', 1000);

/** What the server has configured of the offer, and whether to make it now. */
export const useJarsPromoBottomSheet = () => ({
  shouldShow: useAppSelector(getShouldShowJarsPromo),
  deeplink: useFeatureFlag(feature_jars_promo_popup_deeplink),
  imageUrl: useFeatureFlag(feature_jars_promo_popup_image),
  delay: useFeatureFlag(feature_jars_promo_popup_delay),
});
