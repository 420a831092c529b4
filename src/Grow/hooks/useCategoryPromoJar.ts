import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getJarProducts } from '../store/cacheSelectors';

const promoJarId = featureFlag<string>('feature_jars_category_promo_jar_id');
const promoJarImage = featureFlag<string>('feature_jars_category_promo_jar_image');

/** The product that the headers of all categories promote, and the picture that they show in place of their own. */
export function useCategoryPromoJar() {
  const id = useFeatureFlag(promoJarId);
  const product = useAppSelector((state) => (id ? getJarProducts(state)[id] : undefined));
  return { isEnabled: Boolean(id), product, image: useFeatureFlag(promoJarImage) };
}
