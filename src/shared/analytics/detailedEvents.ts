/*
 * Builds the frozen table of "detailed" events. A name can say more than its key: PROMO_CLICKED
 * gives "detailed_balance_promo_card_clicked".
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const detailedEvent = createAnalyticsEvents('detailed', {
  AVAILABLE_CARD_VIEWED: 'available_card_viewed',
  AVAILABLE_CARD_CLOSED: 'available_card_closed',
  INTRO_CARD_VIEWED: 'intro_card_viewed',
  INTRO_CARD_CLOSED: 'intro_card_closed',
  BALANCE_REFRESHED: 'balance_refreshed',
  PROMO_CLICKED: 'balance_promo_card_clicked',
  NOT_MINTING_CARD_VIEWED: 'bal_not_minting_card_viewed',
  NOT_MINTING_CARD_CLICKED: 'bal_not_minting_card_clicked',
});
