export const securityScreen = {
  securityScreenScrollView: 'securityScreenScrollView',
  viewPrivateKeyOption: 'viewPrivateKeyOption',
} as const;
