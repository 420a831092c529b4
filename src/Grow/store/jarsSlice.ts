import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { Tokens, Units } from 'src/utils/decimal';
import { isEqual } from 'src/utils/isEqual';
import { getInterestScore, getTotalInterest } from '../chain/interestReads';
import type { JarsInterest, StepsItem, StepsPeriod } from '../model/records';
import { growApi } from './growApi';

export interface JarsState {
  /** Unclaimed interest as the cards show it, by `getJarKey`. */
  interests: Record<string, Units>;
  /** From 0 to 1, by `getJarKey`. */
  progresses: Record<string, number>;
  calculatedClaimableInterest?: Units;
  /** What legacy jars have earned. */
  calculatedNonClaimableInterest?: Units;
  /** What the contract owed when it was last asked. */
  onChainInterest?: JarsInterest;
  totalInterest?: Units;
  /** The last try to ask it has failed. */
  hasInterestFailed?: boolean;
  /** The contract's step score. */
  interestScore: number;
  stepsHistory: Record<StepsPeriod, StepsItem[]>;
  /** By the link that the popup leads to. */
  promoPopupWasShown: Record<string, true>;
  /** Chosen for a new jar. */
  selectedProductId?: string;
  selectedAmount?: Tokens;
  /** The phone itself is sending a transaction for a jar, whose screen may have been left. */
  isSending?: boolean;
}

const initialState: JarsState = {
  interests: {},
  progresses: {},
  promoPopupWasShown: {},
  interestScore: 0,
  stepsHistory: { weekly: [], monthly: [], yearly: [] },
};

const slice = createSlice({
  name: 'jars',
  initialState,
  reducers: {
    setSelectedJarProductId(state, action: PayloadAction<string | undefined>) {
      state.selectedProductId = action.payload;
    },
    setSelectedAmount(state, action: PayloadAction<Tokens | undefined>) {
      state.selectedAmount = action.payload;
    },
    setSending(state, action: PayloadAction<boolean>) {
      state.isSending = action.payload;
    },
    setInterests(state, action: PayloadAction<Record<string, Units>>) {
      if (!isEqual(state.interests, action.payload)) state.interests = action.payload;
    },
    setCalculatedInterests(state, { payload }: PayloadAction<{ claimable: Units; nonClaimable: Units }>) {
      state.calculatedClaimableInterest = payload.claimable;
      state.calculatedNonClaimableInterest = payload.nonClaimable;
    },
    setProgresses(state, action: PayloadAction<Record<string, number>>) {
      Object.assign(state.progresses, action.payload);
    },
    setPromoPopupWasShown(state, action: PayloadAction<string>) {
      state.promoPopupWasShown[action.payload] = true;
    },
    /** A claim has paid what the contract owed when it was last asked. */
    interestPaid(state) {
      state.onChainInterest = { total: '0', detailed: {} };
      state.totalInterest = '0';
    },
    /** A change that changes nothing, with which the ticker's figures are saved. */
    keepFigures: (state) => ({ ...state }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getInterestScore.fulfilled, (state, { payload }) => {
        state.interestScore = Number(payload);
      })
      .addCase(getTotalInterest.pending, (state) => {
        delete state.hasInterestFailed;
      })
      .addCase(getTotalInterest.rejected, (state) => {
        state.hasInterestFailed = true;
      })
      .addCase(getTotalInterest.fulfilled, (state, { payload }) => {
        state.onChainInterest = payload.amount;
        state.totalInterest = payload.amount.total;
      })
      .addMatcher(growApi.endpoints.getStepsHistory.matchFulfilled, (state, { payload, meta }) => {
        state.stepsHistory[meta.arg.originalArgs.period] = payload;
      }),
});

export const jarsActions = slice.actions;

export const jarsReducer = persistSlice<JarsState>(
  {
    key: 'jars',
    version: 1,
    blacklist: ['selectedProductId', 'selectedAmount', 'isSending', 'hasInterestFailed'],
    isPassing: isAnyOf(
      jarsActions.setInterests,
      jarsActions.setCalculatedInterests,
      jarsActions.setProgresses,
    ),
  },
  slice.reducer,
);
