/*
 * Names the analytics events of the offers, in one group for each place they come from. Call sites
 * use the keys, so a string is written once. Several groups share strings such as 'viewed', and
 * the group's first argument is what tells them apart.
 */
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const screenEvent = createAnalyticsEvents('offers', {
  TAB_CLICKED: 'tab_clicked',
  ANCHOR_CLICKED: 'anchor_clicked',
  LIST_SWIPED: 'list_swiped',
  LIST_ITEM_CLICKED: 'list_item_clicked',
});

export const detailsScreenEvent = createAnalyticsEvents('offers_details', {
  PRODUCT_CLICKED: 'product_clicked',
  LINK_CLICKED: 'link_clicked',
});

/**
 * VIEWED is sent when the screen gains focus with the promo fully open, CLOSED however it is
 * folded, by a drag or a press.
 */
export const promoEvent = createAnalyticsEvents('offers_promo', {
  VIEWED: 'viewed',
  CLOSED: 'closed',
  WIN_CLICKED: 'win_clicked',
  BUY_CLICKED: 'buy_clicked',
});

/**
 * BUY_SWIPED goes out before the order is placed, so it counts attempts and not purchases.
 */
export const drawerEvent = createAnalyticsEvents('offers_drawer', {
  VIEWED: 'viewed',
  CLOSE_CLICKED: 'close_clicked',
  EMAIL_EDIT_CLICKED: 'email_edit_clicked',
  EMAIL_CONFIRM_CLICKED: 'email_confirm_clicked',
  EMAIL_CANCEL_CLICKED: 'email_cancel_clicked',
  BUY_SWIPED: 'buy_swiped',
  TOP_UP_CLICKED: 'top_up_clicked',
  // Sent by `handleError`.
  ERROR: 'error',
});

export const redeemEvent = createAnalyticsEvents('offers_redeem', {
  WEBSITE_CLICKED: 'website_clicked',
  CONTACT_US_CLICKED: 'contact_us_clicked',
  BACK_CLICKED: 'back_clicked',
  CODE_COPIED: 'code_copied',
});

export const backToRewardsEvent = createAnalyticsEvents('offers_back_to_rewards', {
  VIEWED: 'viewed',
  CLICKED: 'clicked',
});
