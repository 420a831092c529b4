export const profileScreen = {
  username: 'username',
  logoutButton: 'logoutButton',
  logoutPopup: 'logoutPopup',
  confirmLogoutButton: 'confirmLogoutButton',
  linksContainer: 'linksContainer',
  securityItem: 'securityItem',
  replaceSecretPhraseOption: 'replaceSecretPhraseOption',
  addSecretPhraseOption: 'addSecretPhraseOption',
} as const;
