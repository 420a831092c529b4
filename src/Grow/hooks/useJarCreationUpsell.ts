import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const upsellProductId = featureFlag<string>('feature_jar_creation_upsell_product_id');
const upsellUrl = featureFlag<string>('feature_jar_creation_upsell_url');
const upsellImageUrl = featureFlag<string>('feature_jar_creation_upsell_image_url');

/** What is promoted to those who have just made a jar of this product. */
export function useJarCreationUpsell(productId?: string): { url?: string; imageUrl?: string } {
  const onlyFor = useFeatureFlag(upsellProductId);
  const upsell = { url: useFeatureFlag(upsellUrl), imageUrl: useFeatureFlag(upsellImageUrl) };
  return !onlyFor || onlyFor === productId ? upsell : {};
}
