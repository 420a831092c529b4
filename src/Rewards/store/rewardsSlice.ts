import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { paymentNotesActions, type PaymentState } from 'src/shared/payments/paymentNotesSlice';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { OfferId } from './types';

/** "relaying": the fee widget is paying. "entering": anything else between the swipe and the end. */
export type EntryStage = 'relaying' | 'entering';

export interface RewardsState {
  /** Offers whose result the user has opened. */
  winLoseOpenedRewardIds: OfferId[];
  /** The intro has been closed. */
  isAlreadyVisited: boolean;
  phoneNumberOptInShown: boolean;
  /** When the draws were last held against the clock. Whatever depends on their end is worked out anew with it. */
  drawsCheckedAt: number;
  /** The draws that were read by themselves in this run of the app. */
  readDraws: Record<OfferId, true>;
  /** The entries that are under way. */
  entryStages: Record<OfferId, EntryStage>;
}

type EntryFees = Record<OfferId, PaymentState>;

/** Older builds kept the notes of entry fees here, and their records still hold them. */
export interface FormerEntryFees {
  entryFees?: EntryFees;
  payer?: number;
  leftFees?: Record<number, EntryFees>;
}

const initialState: RewardsState = {
  winLoseOpenedRewardIds: [],
  isAlreadyVisited: false,
  phoneNumberOptInShown: false,
  drawsCheckedAt: 0,
  readDraws: {},
  entryStages: {},
};

const slice = createSlice({
  name: 'rewards',
  initialState,
  reducers: {
    setVisited(state) {
      state.isAlreadyVisited = true;
    },
    setWinLoseOpened(state, { payload }: PayloadAction<OfferId | OfferId[]>) {
      state.winLoseOpenedRewardIds.push(...[payload].flat());
    },
    setPhoneNumberOptInShown(state) {
      state.phoneNumberOptInShown = true;
    },
    setDrawsCheckedAt(state, { payload }: PayloadAction<number>) {
      state.drawsCheckedAt = payload;
    },
    noteDrawRead(state, { payload }: PayloadAction<OfferId>) {
      state.readDraws[payload] = true;
    },
    setEntryStage(state, { payload: { id, stage } }: PayloadAction<{ id: OfferId; stage?: EntryStage }>) {
      if (stage) state.entryStages[id] = stage;
      else delete state.entryStages[id];
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(paymentNotesActions.takenOver, (state: RewardsState & FormerEntryFees) => {
        delete state.entryFees;
        delete state.payer;
        delete state.leftFees;
      }),
});

export const rewardsActions = slice.actions;

export const rewardsReducer = persistSlice<RewardsState>(
  { key: 'rewards', version: 1, blacklist: ['drawsCheckedAt', 'readDraws', 'entryStages'] },
  slice.reducer,
);

export const getWinLoseOpenedRewardIds = (state: RootState) => state.rewards.winLoseOpenedRewardIds;
export const getIsAlreadyVisited = (state: RootState) => state.rewards.isAlreadyVisited;
export const getPhoneNumberOptInShown = (state: RootState) => state.rewards.phoneNumberOptInShown;
export const getDrawsCheckedAt = (state: RootState) => state.rewards.drawsCheckedAt;
export const getWasDrawRead = (id: OfferId) => (state: RootState) => state.rewards.readDraws[id] === true;
export const getEntryStage = (id: OfferId) => (state: RootState) => state.rewards.entryStages[id];
