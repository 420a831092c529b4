import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { JarsInterest } from 'src/Grow/model/records';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { ZeroAmount, type RozivAmount } from 'src/utils/amounts';
import { tokenRewardsApi, type TokenReward } from './tokenRewardsApi';

export interface ClaimAllState {
  isClaimAllSuccess: boolean;
  /** The home screen's total is held at 0 while balances are read after a claim. */
  shouldFreezeBalance: boolean;
  tokenRewards: TokenReward[];
  /** Interest of the jars as it was when the sheet opened. Absent until it has been read. */
  claimableInterest?: RozivAmount;
  claimableJarsNumber: number;
  /** What the jars contract has paid out. */
  jarsClaimAmount?: JarsInterest;
  /** The claim sheet is open. */
  isClaimAllActive: boolean;
  isClaimAllLoading: boolean;
}

const initialState: ClaimAllState = {
  isClaimAllSuccess: false,
  shouldFreezeBalance: false,
  tokenRewards: [],
  claimableInterest: ZeroAmount,
  claimableJarsNumber: 0,
  isClaimAllActive: false,
  isClaimAllLoading: false,
};

const slice = createSlice({
  name: 'claimAll',
  initialState,
  reducers: {
    setIsClaimAllSuccess(state, action: PayloadAction<boolean>) {
      state.isClaimAllSuccess = action.payload;
    },
    setShouldFreezeBalance(state, action: PayloadAction<boolean>) {
      state.shouldFreezeBalance = action.payload;
    },
    setClaimableInterest(state, action: PayloadAction<RozivAmount | undefined>) {
      state.claimableInterest = action.payload;
    },
    setClaimableJarsNumber(state, action: PayloadAction<number>) {
      state.claimableJarsNumber = action.payload;
    },
    setJarsClaimAmount(state, action: PayloadAction<JarsInterest | undefined>) {
      state.jarsClaimAmount = action.payload;
    },
    setIsClaimAllActive(state, action: PayloadAction<boolean>) {
      state.isClaimAllActive = action.payload;
    },
    setIsClaimAllLoading(state, action: PayloadAction<boolean>) {
      state.isClaimAllLoading = action.payload;
    },
    tokenRewardsPaid(state) {
      state.tokenRewards = [];
    },
    /** Forgets a claim that is over, so that the next one starts from nothing. */
    resetClaimAll(state) {
      state.isClaimAllSuccess = false;
      state.claimableInterest = ZeroAmount;
      state.claimableJarsNumber = 0;
      delete state.jarsClaimAmount;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(tokenRewardsApi.endpoints.fetchTokenRewards.matchFulfilled, (state, { payload }) => {
        state.tokenRewards = payload.token_rewards;
      }),
});

export const claimAllActions = slice.actions;
export const claimAllReducer = persistSlice<ClaimAllState>(
  { key: 'claimAll', version: 1, whitelist: ['tokenRewards'] },
  slice.reducer,
);
