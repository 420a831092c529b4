import { MaxParamaterLength } from 'src/shared/analytics/analytics';
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';
import type { OfferId } from './store/types';

export const listEvent = createAnalyticsEvents('rewards', {
  SCREEN_VIEWED: 'screen_viewed',
  LIST_SWIPED: 'list_swiped',
  LIST_ITEM_CLICKED: 'list_item_clicked',
  LIST_GROW_CLICKED: 'list_grow_clicked',
  GROW_POPUP_BUTTON_CLICKED: 'grow_popup_button_clicked',
});

export const detailedViewEvent = createAnalyticsEvents('rewards_detailed_view', {
  VIEW_VIEWED: 'viewed',
  BUTTON_CLICKED: 'button_clicked',
  LINK_CLICKED: 'link_clicked',
  RESULTS_CHECK_CLICKED: 'results_clicked',
  SECONDARY_CLICKED: 'secondary_clicked',
});

export const optInEvent = createAnalyticsEvents('rewards_opt_in', {
  CHANGE_CLICKED: 'change_email_clicked',
  EMAIL_UPDATED: 'optin_email_updated',
  OPTED_IN: 'opted_in',
});

export const introEvent = createAnalyticsEvents('rewards_intro', {
  SCREEN_VIEWED: 'screen_viewed',
  SCREEN_CLOSED: 'screen_closed',
});

export const winLoseEvent = createAnalyticsEvents('rewards_winlose', {
  FIND_CLICKED: 'findout_clicked',
  CLOSED: 'popup_closed',
});

/** How events name an offer of either kind. `state`: a prize draw's status, or a redeemable offer's state. */
export const getOfferParams = (
  { id, type, title }: { id: OfferId; type: string; title: string },
  state: string,
) => ({
  reward_type: type,
  reward_name: title.slice(0, MaxParamaterLength),
  reward_state: state,
  reward_offer_id: id,
});
