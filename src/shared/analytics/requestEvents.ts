/*
 * Builds the frozen table of request events, with separate names for copying a name and an
 * address.
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const requestEvent = createAnalyticsEvents('request', {
  NAME_COPY_CLICKED: 'name_copy_clicked',
  ADDRESS_COPY_CLICKED: 'address_copy_clicked',
  SHARE_CLICKED: 'share_clicked',
  WELCOME_OVERLAY_VIEWED: 'welcome_overlay_viewed',
});
