import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { OfferId } from './types';

export interface RewardsState {
  /** Offers whose result the user has opened. */
  winLoseOpenedRewardIds: OfferId[];
  /** The intro has been closed. */
  isAlreadyVisited: boolean;
  phoneNumberOptInShown: boolean;
  /** When the draws were last held against the clock. Whatever depends on their end is worked out anew with it. */
  drawsCheckedAt: number;
}

const initialState: RewardsState = {
  winLoseOpenedRewardIds: [],
  isAlreadyVisited: false,
  phoneNumberOptInShown: false,
  drawsCheckedAt: 0,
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
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const rewardsActions = slice.actions;

export const rewardsReducer = persistSlice<RewardsState>(
  { key: 'rewards', version: 1, blacklist: ['drawsCheckedAt'] },
  slice.reducer,
);

export const getWinLoseOpenedRewardIds = (state: RootState) => state.rewards.winLoseOpenedRewardIds;
export const getIsAlreadyVisited = (state: RootState) => state.rewards.isAlreadyVisited;
export const getPhoneNumberOptInShown = (state: RootState) => state.rewards.phoneNumberOptInShown;
export const getDrawsCheckedAt = (state: RootState) => state.rewards.drawsCheckedAt;
