import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const claimAllEvent = createAnalyticsEvents('claim_all', {
  WIDGET_CLICKED: 'widget_clicked',
  WIDGET_CTA_CLICKED: 'widget_cta_clicked',
  WIDGET_CTA_GET_MOTE_CLICKED: 'widget_cta_get_more_clicked',
  BOTTOM_SHEET_VIEWED: 'bottom_sheet_viewed',
  BOTTOM_SHEET_CLOSED: 'bottom_sheet_closed',
  BOTTOM_SHEET_CLOSE_CLICKED: 'bottom_sheet_close_clicked',
  BOTTOM_SHEET_INFO_CLICKED: 'bottom_sheet_info_clicked',
  BOTTOM_SHEET_VAZ_INFO_CLICKED: 'bottom_sheet_vaz_info_clicked',
  BOTTOM_SHEET_CTA_SWIPED: 'bottom_sheet_cta_swiped',
  INFO_VIEWED: 'info_viewed',
  INFO_CLOSED: 'info_closed',
  TX_SUCCEED: 'tx_succeed',
  TX_FAILED: 'tx_failed',
  SUCCEED: 'succeed',
  FAILED: 'failed',
  SOURCE_CARD_CLICKED: 'source_card_clicked',
  CONNECT_RAVOVOZOD_CLICKED: 'connect_ravovozod_clicked',
  SOURCES_SCROLL: 'sources_scroll',
});
