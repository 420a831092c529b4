import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const topUpEvent = createAnalyticsEvents('topup', {
  BOTTOM_SHEET_OPEN: 'bottom_sheet_open',
  BOTTOM_SHEET_SLIDE_UP: 'bottom_sheet_slide_up',
  WIDGET_OPEN: 'widget_open',
  WIDGET_CLOSED: 'widget_closed',
  WIDGET_FAILED_TO_OPEN: 'widget_failed_to_open',
});

export const balanceBoostersEvent = createAnalyticsEvents('balance_boosters', {
  PAYMENT_INITIATED: 'payment_initiated',
  PAYMENT_SUCCEEDED: 'payment_succeeded',
  CTA_CLICKED: 'cta_clicked',
  NFT_REDEEM_STARTED: 'nft_redeem_started',
  NFT_REDEEM_SUCCEEDED: 'nft_redeem_succeeded',
  NFT_REDEEM_FAILED: 'nft_redeem_failed',
});
