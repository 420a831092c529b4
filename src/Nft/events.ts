import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

export const nftEvent = {
  ...createAnalyticsEvents('nft_gallery', {
    NFT_GALLERY_ITEM_CLICKED: 'item_clicked',
    NFT_GALLERY_EXPLORE_CLICKED: 'explore_clicked',
  }),
  ...createAnalyticsEvents('khero', {
    NFT_BATTLE_HOMESCREEN_GETSTARTED: 'homescreen_getstarted',
    NFT_BATTLE_LEGSINFO_CLOSE_CLICK: 'legsinfo_close_click',
  }),
};
