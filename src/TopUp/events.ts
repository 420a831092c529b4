import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const balanceBoostersEvent = createAnalyticsEvents('balance_boosters', {
  PAYMENT_INITIATED: 'payment_initiated',
  PAYMENT_SUCCEEDED: 'payment_succeeded',
  CTA_CLICKED: 'cta_clicked',
  NFT_REDEEM_STARTED: 'nft_redeem_started',
  NFT_REDEEM_SUCCEEDED: 'nft_redeem_succeeded',
  NFT_REDEEM_FAILED: 'nft_redeem_failed',
});
