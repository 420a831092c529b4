/*
 * Declares two groups of analytics events, one for the portfolio and one for the claim flow, each
 * built from a group name and a map of events.
 */
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

/**
 * Code refers to the keys, while the strings are the event names. They can differ, as in
 * `ALL_TRANSACTIONS_PRESSED`, so renaming a key leaves its event as it was.
 */
export const portfolioEvent = createAnalyticsEvents('portfolio', {
  TAB_PRESSED: 'tab_pressed',
  ALL_TRANSACTIONS_PRESSED: 'transactions_pressed',
  L1_ACTION_PRESSED: 'l1_action_pressed',
  L1_TOKEN_PRESSED: 'l1_token_pressed',
  L2_ACTION_PRESSED: 'l2_action_pressed',
  ADD_JARS_PRESSED: 'add_jars_pressed',
  BALANCE_BREAKDOWN_INFO_PRESSED: 'balance_breakdown_info_pressed',
  DESCRIPTION_TOGGLE: 'description_toggled',
});

export const tgeClaimEvent = createAnalyticsEvents('tge_claim', {
  BUTTON_CLICKED: 'button_clicked',
  DRAWER_VIEWED: 'drawer_viewed',
  DRAWER_CLOSED: 'drawer_closed',
  CLOSE_CLICKED: 'close_clicked',
  CLAIM_INIT: 'claim_init',
  CLAIM_SUCCESS: 'claim_success',
  CLAIM_FAILURE: 'claim_failure',
  PROMO_CLICKED: 'promo_clicked',
  BACK_TO_HOME_CLICKED: 'back_to_home_clicked',
});
