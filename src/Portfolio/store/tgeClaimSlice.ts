import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { Units } from 'src/utils/decimal';

/** The claim of tokens that were locked up at the token's generation. */
export interface TgeClaimState {
  /** Somebody asked for the sheet. It opens as soon as there is something to claim. */
  showTgeClaim: boolean;
  isClaimSuccess: boolean;
  /** What the last claim has paid, as the contract tells it. */
  claimedAmount?: Units;
  showUpsell: boolean;
  /** True until the sheet has been opened once. */
  showPortfolioBadge: boolean;
}

const initialState: TgeClaimState = {
  showTgeClaim: false,
  isClaimSuccess: false,
  showUpsell: false,
  showPortfolioBadge: true,
};

const slice = createSlice({
  name: 'tgeClaim',
  initialState,
  reducers: {
    showTgeClaim(state) {
      state.showTgeClaim = true;
    },
    hideTgeClaim(state) {
      state.showTgeClaim = false;
    },
    setIsClaimSuccess(state, action: PayloadAction<boolean>) {
      state.isClaimSuccess = action.payload;
    },
    setClaimedAmount(state, action: PayloadAction<Units | undefined>) {
      state.claimedAmount = action.payload;
    },
    showUpsell(state, action: PayloadAction<boolean>) {
      state.showUpsell = action.payload;
    },
    setShowPortfolioBadge(state, action: PayloadAction<boolean>) {
      state.showPortfolioBadge = action.payload;
    },
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const tgeClaimActions = slice.actions;
export const tgeClaimReducer = persistSlice<TgeClaimState>(
  { key: 'tgeClaim', version: 1, whitelist: ['showPortfolioBadge'] },
  slice.reducer,
);

export const getTgeClaimShow = (state: RootState) => state.tgeClaim.showTgeClaim;
export const getTgeClaimedAmount = (state: RootState) => state.tgeClaim.claimedAmount;
export const getTgeClaimSuccess = (state: RootState) => state.tgeClaim.isClaimSuccess;
export const getShowUpsell = (state: RootState) => state.tgeClaim.showUpsell;
export const getShowPortfolioBadge = (state: RootState) => state.tgeClaim.showPortfolioBadge;
