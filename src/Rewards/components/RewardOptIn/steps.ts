export enum RewardOptInBottomSheetState {
  OPT_IN = 0,
  EDIT_EMAIL = 1,
  LOADING = 2,
  CONGRATS = 3,
}

/** The portal host that lies over the sheet. */
export const OVERLAY_HOST = 'RewardOffer';
