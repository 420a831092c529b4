import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

/** The portfolio of several chains takes the place of the plain one. */
export const feature_portfolio_l1_v2 = featureFlag('feature_portfolio_l1_v2', false);
const feature_portfolio_l1_detailed_cards = featureFlag('feature_portfolio_l1_detailed_cards', false);

export const usePortfolioConfig = () => ({
  isV2: useFeatureFlag(feature_portfolio_l1_v2),
  isDetailedCardsEnabled: useFeatureFlag(feature_portfolio_l1_detailed_cards),
});
