import { featureFlag } from 'src/shared/store/config/featureFlag';

export const feature_app_rating = featureFlag('feature_app_rating', false);

/** How often the user has done a thing when the app asks for a rating. */
export const feature_app_rating_dashboard_views = featureFlag('feature_app_rating_dashboard_views', 5);
export const feature_app_rating_growth_creations = featureFlag('feature_app_rating_growth_creations', 1);
export const feature_app_rating_tokens_transferring = featureFlag(
  'feature_app_rating_tokens_transferring',
  1,
);

/** The least time between two questions. */
export const feature_app_rating_minimum_seconds = featureFlag('feature_app_rating_minimum_seconds', 864_000);

/** Asks again and again, for trying the question out. */
export const feature_app_rating_ignore_attempts = featureFlag('feature_app_rating_ignore_attempts', false);
