/*
 * Builds the frozen table of Telegram events. Connecting and initiating have separate success
 * names, "telegram_connect_success" and "telegram_initiate_success", but only connecting has a
 * failure.
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const telegramEvent = createAnalyticsEvents('telegram', {
  CONNECT_DRAWER_OPENED: 'connect_drawer_opened',
  CONNECT_DRAWER_CLOSED: 'connect_drawer_closed',
  CONNECT_BUTTON_PRESSED: 'connect_button_pressed',
  CANCEL_BUTTON_PRESSED: 'cancel_button_pressed',
  CONNECT_SUCCESS: 'connect_success',
  CONNECT_FAILURE: 'connect_failure',
  INITIATE_SUCCESS: 'initiate_success',
  GAME_CARD_PRESSED: 'game_card_pressed',
});
