/*
 * Ties each flag's name to a default of false and hands out hooks that read them, so that
 * components needn't know the names.
 */
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

/**
 * Exported as a flag without a hook of its own: the purchase widget passes it to `useFeatureFlag`
 * to choose the top-up button's colour.
 */
export const topUpAlternativeStyle = featureFlag(
  'feature_redeemable_rewards_top_up_alternative_style',
  false,
);

const winTabFirst = featureFlag('feature_win_tab_first', false);
const oldTabName = featureFlag('feature_redeemable_offers_old_tab_name', false);
const hideComingSoon = featureFlag('feature_hide_coming_soon_buy_offers', false);
const verticalView = featureFlag('feature_redeemable_offers_vertical_view', false);
const ctaPink = featureFlag('feature_redeemable_offers_cta_pink', false);

export const useWinTabFirst = () => useFeatureFlag(winTabFirst);
export const useOldRewardsTabName = () => useFeatureFlag(oldTabName);
export const useHideComingSoonBuyOffers = () => useFeatureFlag(hideComingSoon);
export const useRedeemableOffersVerticalView = () => useFeatureFlag(verticalView);
export const useRedeemableOffersCTAPink = () => useFeatureFlag(ctaPink);
