/*
 * Builds the frozen table of connection events: CLICKED gives "ravovozod_connect_clicked",
 * CONNECT_CLICKED gives "ravovozod_connect_connect_clicked".
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const ravovozodConnectEvent = createAnalyticsEvents('ravovozod_connect', {
  CLICKED: 'clicked',
  REDIRECTED: 'redirected',
  DOWNLOAD_CLICKED: 'download_clicked',
  CONNECT_CLICKED: 'connect_clicked',
});
