import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { listOffers } from './offerList';
import { rewardsApi } from './rewardsApi';
import type { OfferId, RewardOffer } from './types';

/**
 * What is known of an entry fee whose entry is still missing. "unknown": it was sent, and may have arrived.
 * "unconfirmed": the same, but the server has refused an entry without a further payment.
 */
export type EntryFeeNote = 'paid' | 'unknown' | 'unconfirmed';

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
  entryFees: Record<OfferId, EntryFeeNote>;
  /** The entries that are under way. */
  entryStages: Record<OfferId, EntryStage>;
}

const initialState: RewardsState = {
  winLoseOpenedRewardIds: [],
  isAlreadyVisited: false,
  phoneNumberOptInShown: false,
  drawsCheckedAt: 0,
  entryFees: {},
  entryStages: {},
};

const { getRewardOffers, getRewardOffer, optInReward } = rewardsApi.endpoints;

function dropUsedFees({ entryFees }: RewardsState, offers: (RewardOffer | null)[]): void {
  for (const offer of offers) if (offer?.reward) delete entryFees[offer.id];
}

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
    noteEntryFee(state, { payload: { id, note } }: PayloadAction<{ id: OfferId; note?: EntryFeeNote }>) {
      if (note) state.entryFees[id] = note;
      else delete state.entryFees[id];
    },
    setEntryStage(state, { payload: { id, stage } }: PayloadAction<{ id: OfferId; stage?: EntryStage }>) {
      if (stage) state.entryStages[id] = stage;
      else delete state.entryStages[id];
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(getRewardOffers.matchFulfilled, (state, { payload }) =>
        dropUsedFees(state, listOffers(payload)),
      )
      .addMatcher(isAnyOf(getRewardOffer.matchFulfilled, optInReward.matchFulfilled), (state, { payload }) =>
        dropUsedFees(state, [payload]),
      ),
});

export const rewardsActions = slice.actions;

export const rewardsReducer = persistSlice<RewardsState>(
  { key: 'rewards', version: 1, blacklist: ['drawsCheckedAt', 'entryStages'] },
  slice.reducer,
);

export const getWinLoseOpenedRewardIds = (state: RootState) => state.rewards.winLoseOpenedRewardIds;
export const getIsAlreadyVisited = (state: RootState) => state.rewards.isAlreadyVisited;
export const getPhoneNumberOptInShown = (state: RootState) => state.rewards.phoneNumberOptInShown;
export const getDrawsCheckedAt = (state: RootState) => state.rewards.drawsCheckedAt;
export const getEntryFeeNote = (id: OfferId) => (state: RootState) => state.rewards.entryFees[id];
export const getEntryStage = (id: OfferId) => (state: RootState) => state.rewards.entryStages[id];
