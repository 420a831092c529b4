/*
 * Holds the event names around growing, with a table for each flow. The prefixes all begin with
 * "grow", and the longer ones keep equal short names apart: "success" becomes
 * "grow_claim_success", "grow_withdraw_success" or "grow_deposit_withdraw_success".
 */
import { createAnalyticsEventCreator, createAnalyticsEvents } from './createAnalyticsEventCreator';

/**
 * A name here must not begin with the rest of a longer prefix: "claim_success" would give the same
 * event as CLAIM_SUCCESS below.
 */
const growEvents = createAnalyticsEvents('grow', {
  JOURNEY_STARTED: 'journey_started',
  DURATION_SELECTED: 'duration_selected',
  PRODUCT_SELECTED: 'product_selected',
  AMOUNT_SELECTED: 'amount_selected',
  AMOUNT_ERROR_SHOWN: 'amount_error_shown',
  AMOUNT_MAX_USED: 'amount_max_used',
  TERMS_SWIPED: 'terms_swiped',
  REWARDS_PROMO_CLICKED: 'rewards_promo_card_clicked',
  JAR_TOKENS_SENT: 'jar_tokens_sent',
  JAR_LIST_SWIPED: 'jar_list_swiped',
  TERMS_JAR_LIABILITY_REJECTED: 'terms_jar_liability_rejected',
  UNSTAKE: 'jar_unstake',
  RESTAKE: 'jar_restake',
  NEW_USERS_ONBOARDING_CLICKED: 'new_users_onboarding_cta',
  JAR_SEND_FEE_FAILED: 'jar_send_fee_failed',
  ZERO_STATE_TOPUP: 'zero_state_topup',
  ZERO_STATE_START: 'zero_state_start',
  ZERO_STATE_REWARD: 'zero_state_reward',
  RESTAKE_WIDGET_GROW: 'restake_widget_grow',
  START_GROWING: 'start_growing',
  GROW_BUTTON_CLICK: 'grow_button_click',
  CATEGORY_CARD_CLICKED: 'category_card_clicked',
  PROMO_JAR_CLICKED: 'promo_jar_clicked',
  CATEGORY_PICKER_CHANGED: 'category_picker_changed',
  PRODUCT_CLICK: 'product_click',
  PRODUCT_SWIPED: 'product_swiped',
  JAR_WITHDRAW: 'jar_withdraw',
  CREATION_UPSELL_CLICKED: 'creation_upsell_clicked',
});

/**
 * The added key gives "grow_restake_all_terms_accordion_opened", which the "grow" prefix of the
 * other entries could not produce without repeating "restake_all" in the name.
 */
export const event = {
  ...growEvents,
  // The accordion was first part of refilling all jars; its event keeps that name.
  TERMS_ACCORDION_OPENED: createAnalyticsEventCreator('grow_restake_all')('terms_accordion_opened'),
};

export const claimEvent = createAnalyticsEvents('grow_claim', {
  WIDGET_BUTTON_CLICKED: 'widget_button_clicked',
  WIDGET_INFO_CLICKED: 'widget_info_clicked',
  CLAIM_CLICKED: 'button_clicked',
  CLAIM_SUCCESS: 'success',
  CLAIM_FAILURE: 'failure',
});

/**
 * The swipe is "grow_withdraw_button_swiped", whereas the table below has plain "swiped" after its
 * own prefix.
 */
export const withdrawEvent = createAnalyticsEvents('grow_withdraw', {
  WITHDRAW_SWIPED: 'button_swiped',
  WITHDRAW_SUCCESS: 'success',
  WITHDRAW_FAILURE: 'failure',
});

export const depositWithdrawEvent = createAnalyticsEvents('grow_deposit_withdraw', {
  BUTTON_CLICKED: 'clicked',
  BUTTON_SWIPED: 'swiped',
  SUCCESS: 'success',
  FAILURE: 'failure',
  BACK_BUTTON_CLICKED: 'back_clicked',
  CLOSE_BUTTON_CLICKED: 'close_clicked',
});

/**
 * Shared by both popups, so a name changed here changes an event of each: HAS_SEEN gives
 * "grow_restake_popup_has_seen" and "grow_promo_popup_has_seen".
 */
const popupNames = {
  CLOSE_BUTTON_CLICKED: 'close_button_clicked',
  CTA_BUTTON_CLICKED: 'cta_button_clicked',
  HAS_SEEN: 'has_seen',
  CLOSED: 'closed',
};
export const restakePopupEvent = createAnalyticsEvents('grow_restake_popup', popupNames);
export const promoPopupEvent = createAnalyticsEvents('grow_promo_popup', popupNames);

/**
 * Shares its prefix with TERMS_ACCORDION_OPENED above, so "terms_accordion_opened" is already
 * taken in this group.
 */
export const restakeAllEvent = createAnalyticsEvents('grow_restake_all', {
  WIDGET_CTA_CLICKED: 'widget_cta_clicked',
  JARS_BREAKDOWN_OPENED: 'jars_breakdown_opened',
  META_TXN_STARTED: 'meta_txn_started',
  META_FEE_PAID: 'meta_txn_fee_paid',
  META_TXN_FINISHED: 'meta_txn_finished',
});

/**
 * START_GROWING gives "grow_stepper_start_growing", a different event from "grow_start_growing"
 * under the same key above.
 */
export const stepperEvent = createAnalyticsEvents('grow_stepper', {
  START_GROWING: 'start_growing',
  PERIOD_CHANGED: 'period_changed',
  REFRESH_RATE_CLICKED: 'refresh_rate_clicked',
});
