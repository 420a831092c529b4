import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const nftEvent = createAnalyticsEvents('khero', {
  NFT_BATTLE_HOMESCREEN_GETSTARTED: 'homescreen_getstarted',
});
