import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const tradeEvent = createAnalyticsEvents('swap', {
  PROMO_CARD_PRESSED: 'promo_card_pressed',
});
