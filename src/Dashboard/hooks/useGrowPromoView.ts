import { useJarProductIdAvailability } from 'src/Grow/hooks/useJarProductAvailability';
import { getJarProducts } from 'src/Grow/store/cacheSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';

const flags = {
  isEnabled: featureFlag<boolean>('feature_grow_promo_card'),
  isEnabledOnGrow: featureFlag<boolean>('feature_grow_l1_promo_card'),
  imageUrl: featureFlag<string>('feature_grow_promo_image_url'),
  deeplink: featureFlag<string>('feature_grow_promo_deeplink'),
  tillDate: featureFlag<number>('feature_grow_promo_till_date'),
  upTo: featureFlag('feature_grow_promo_up_to', false),
  apy: featureFlag<number>('feature_grow_promo_apy'),
  limited: featureFlag<boolean>('feature_grow_promo_limited'),
};

/** The promotion of one jar product. The last part of its link names the product. */
export function useGrowPromoView() {
  const deeplink = useFeatureFlag(flags.deeplink);
  return {
    isEnabled: useFeatureFlag(flags.isEnabled),
    isEnabledOnGrow: useFeatureFlag(flags.isEnabledOnGrow),
    imageUrl: useFeatureFlag(flags.imageUrl),
    deeplink,
    /** Seconds since the epoch. */
    tillDateTimestamp: useFeatureFlag(flags.tillDate),
    isProductAvailable: useJarProductIdAvailability(
      String(deeplink ?? '')
        .split('/')
        .at(-1),
    ),
    upTo: useFeatureFlag(flags.upTo),
    apyValue: useFeatureFlag(flags.apy),
    limited: useFeatureFlag(flags.limited),
  };
}

/** The best yearly rate of all products, and whether that product has an end. Of equal ones the later counts. */
export const usePromo = () =>
  Object.values(useAppSelector(getJarProducts)).reduce(
    (best, product) =>
      product && product.annual_rate_percents >= best.percents
        ? { percents: product.annual_rate_percents, limited: Boolean(product.available_till) }
        : best,
    { percents: 0, limited: false },
  );
