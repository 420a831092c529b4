/*
 * Builds the frozen table of profile events, such as "profile_item_clicked".
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const profileEvent = createAnalyticsEvents('profile', {
  ITEM_CLICKED: 'item_clicked',
  PRIVATEKEY_COPIED: 'privatekey_copied',
});
