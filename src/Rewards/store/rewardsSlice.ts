import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { authenticationApi } from 'src/shared/api/authenticationApi';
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

type EntryFees = Record<OfferId, EntryFeeNote>;

export interface RewardsState {
  /** Offers whose result the user has opened. */
  winLoseOpenedRewardIds: OfferId[];
  /** The intro has been closed. */
  isAlreadyVisited: boolean;
  phoneNumberOptInShown: boolean;
  /** When the draws were last held against the clock. Whatever depends on their end is worked out anew with it. */
  drawsCheckedAt: number;
  entryFees: EntryFees;
  /** The mark of the account that `entryFees` are about. */
  payer?: number;
  /** The notes of those who have logged out, by their marks. Nobody else knows of these fees, so they wait for them. */
  leftFees: Record<number, EntryFees>;
  /** The entries that are under way. */
  entryStages: Record<OfferId, EntryStage>;
}

const initialState: RewardsState = {
  winLoseOpenedRewardIds: [],
  isAlreadyVisited: false,
  phoneNumberOptInShown: false,
  drawsCheckedAt: 0,
  entryFees: {},
  leftFees: {},
  entryStages: {},
};

const { getRewardOffers, getRewardOffer, optInReward } = rewardsApi.endpoints;

/** Tells an account when it comes back, without naming it to the next user of the phone. */
const getMark = (accountId: string) =>
  [...accountId].reduce((mark, sign) => Math.imul(mark ^ sign.charCodeAt(0), 0x01000193) >>> 0, 0x811c9dc5);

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
    noteEntryFee(state, action: PayloadAction<{ accountId: string; id: OfferId; note?: EntryFeeNote }>) {
      const { accountId, id, note } = action.payload;
      state.payer = getMark(accountId);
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
      .addCase(systemActions.resetState, ({ entryFees, payer, leftFees }) => {
        const hasFees = payer !== undefined && Object.keys(entryFees).length > 0;
        return { ...initialState, leftFees: hasFees ? { ...leftFees, [payer]: entryFees } : leftFees };
      })
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (state, { payload: { data } }) => {
        state.payer = getMark(data.account_id);
        Object.assign(state.entryFees, state.leftFees[state.payer]);
        delete state.leftFees[state.payer];
      })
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
