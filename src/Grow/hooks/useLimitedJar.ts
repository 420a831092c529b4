import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const captionColor = featureFlag('feature_grow_limited_tariff_caption_color', '#FFD70C');
const titleColor = featureFlag('feature_grow_limited_tariff_title_color', '#FFD70C');
const timer = featureFlag('feature_grow_limited_tariff_timer', true);

/** The look of products that are offered for a limited time. */
export const useLimitedJar = () => ({
  titleColor: useFeatureFlag(titleColor),
  captionColor: useFeatureFlag(captionColor),
  showTimer: useFeatureFlag(timer),
});
