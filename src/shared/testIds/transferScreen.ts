export const transferScreen = {
  barButtonFocused: 'barButton-true',
  barButtonNotFocused: 'barButton-false',
  barButtonTitle: 'barButtonTitle',
  bottomSheetTitle: 'transferBottomSheetTitle',
  recommendedTitle: 'recommendedTitle',
  recommendedTopUpButton: 'recommendedTopUpButton',
  recomendedProviderDescription: 'recomendedProviderDescription',
  otherProvider: 'otherProvider',
  otherOptionsTitle: 'otherOptionsTitle',
  otherOptionsDecsription: 'otherOptionsDecsription',
} as const;
