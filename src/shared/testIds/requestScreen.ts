export const requestScreen = {
  walletPanelImage: 'walletPanelImage',
  walletPanelContainer: 'walletPanelContainer',
  footerCaption: 'footerCaption',
  footerWalletAddress: 'footerWalletAddress',
  copyButton: 'copyButton',
  shareButton: 'shareButton',
  informationPopup: 'informationPopup',
  informationPopupScrollView: 'informationPopupScrollView',
} as const;
