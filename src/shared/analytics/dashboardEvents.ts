/*
 * Joins two groups of event names into one table for the dashboard, each group with a prefix of
 * its own.
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

const own = createAnalyticsEvents('dashboard', {
  VIEWED: 'viewed',
  PROMO_CLICKED: 'promo_card_clicked',
  MAIN_CTA_CLICKED: 'main_cta_clicked',
  SECONDARY_CTA_CLICKED: 'secondary_cards_clicked',
  HIDE_BALANCE_CLICKED: 'hide_balance_clicked',
  VOTE_CLICKED: 'vote_clicked',
  GROW_CLICKED: 'grow_clicked',
  LEARN_CLICKED: 'learn_clicked',
  QUESTS_CLICKED: 'quests_clicked',
  SUBSCRIPTION_TO_TGE_NOTIFICATION: 'subscription_to_tge',
  MINTING_READMORE_CLICKED: 'mintingpage_readmore_clicked',
  PROFILE_CLICKED: 'profile_clicked',
  PORTFOLIO_CLICKED: 'portfolio_clicked',
  NOT_MINTING_POPUP_VIEWED: 'not_minting_popup_viewed',
  NOT_MINTING_POPUP_DISMISSED: 'not_minting_popup_dismissed',
  NOT_MINTING_POPUP_CLICKED: 'not_minting_popup_clicked',
  CLAIM_TOKENS_CLICKED: 'claim_tokens_clicked',
  CLAIM_UPSELL_VIEWED: 'claim_upsell_viewed',
  CLAIM_UPSELL_CTA_CLICKED: 'claim_upsell_cta_clicked',
  PARTNER_PROMO_CLICKED: 'partner_promo_clicked',
});

/**
 * The wallet key gives "wallet_vaz_premium_promo_clicked", without "dashboard" in it. Keys must
 * differ between the groups, as the later spread would replace an equal one. The spread also makes
 * a new object, which isn't frozen as its sources are.
 */
export const dashboardEvent = {
  ...own,
  ...createAnalyticsEvents('wallet', { WALLET_VAZ_PREMIUM_PROMO_CLICKED: 'vaz_premium_promo_clicked' }),
};
