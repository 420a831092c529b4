/*
 * Reads the feature's data from two places: offers from the query cache, tabs and history from the
 * rewardsV2 slice. Selectors that build new arrays are memoised, so they return the same result
 * until their input changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { findOffer, listOffers, type OfferList } from 'src/Rewards/store/offerList';
import type { OfferId } from 'src/Rewards/store/types';
import { redeemableRewardsApi } from './redeemableRewardsApi';
import { OfferState, type RedeemableRewardOffer } from './types';

/**
 * One shared object, because a new one per call would defeat the memoising while no list is
 * loaded.
 */
const EMPTY_LIST: OfferList<RedeemableRewardOffer> = { ids: [], entities: {} };

/**
 * Selects the entry of the query without arguments.
 */
const selectList = redeemableRewardsApi.endpoints.getRedeemableRewardOffers.select();
const getList = (state: RootState) => selectList(state).data ?? EMPTY_LIST;

export const getIsPromoShown = (state: RootState) => state.rewardsV2.isPromoShown;
export const getSelectedTabName = (state: RootState) => state.rewardsV2.selectedTabName;
export const getHistoryPurchases = (state: RootState) => state.rewardsV2.historyPurchases;
export const getHistoryReading = (state: RootState) => state.rewardsV2.historyReading;
export const getHistoryNextPage = (state: RootState) => state.rewardsV2.historyNextPage;

export const getRedeemableRewardOfferById = (id: OfferId) => (state: RootState) =>
  findOffer(getList(state), id);

export const getRedeemableOffersByState = createSelector(
  [getList],
  (list): Record<OfferState, RedeemableRewardOffer[]> => {
    // Keeps the list's order within each state.
    const inState = (state: OfferState) => listOffers(list).filter(({ offer }) => offer.state === state);
    return {
      active: inState(OfferState.ACTIVE),
      coming_soon: inState(OfferState.COMING_SOON),
      finished: inState(OfferState.FINISHED),
    };
  },
);

/**
 * Entries have no id of their own. The purchase's is used, as one offer can be bought repeatedly.
 */
export const getHistoryRedeemableRewardOffers = createSelector([getHistoryPurchases], (entries) =>
  entries.map((entry) => ({ ...entry, id: entry.purchase.id })),
);
