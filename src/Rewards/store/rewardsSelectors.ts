import { createSelector } from '@reduxjs/toolkit';
import { subDays } from 'date-fns/subDays';
import type { RootState } from 'src/App/store/rootReducer';
import { sortOffers } from 'src/utils/lists';
import { getDrawTime, isRewardExpired } from './drawTime';
import { expiredRewardsDaysLimit } from '../flags';
import { findOffer, listOffers } from './offerList';
import { rewardsApi, type RewardOfferList } from './rewardsApi';
import { getDrawsCheckedAt } from './rewardsSlice';
import { RewardOfferState, type OfferId, type RewardOffer } from './types';

const EMPTY_LIST: RewardOfferList = { ids: [], entities: {}, types: {} };

const selectList = rewardsApi.endpoints.getRewardOffers.select();
const getList = (state: RootState) => selectList(state).data ?? EMPTY_LIST;
const getOffers = createSelector([getList], listOffers<RewardOffer>);

const isComingSoon = ({ state }: RewardOffer) => state === RewardOfferState.COMING_SOON;

export const getRewardOfferById = (id: OfferId) => (state: RootState) => findOffer(getList(state), id);
/** Finds an offer before any list is there too, in the offer's own answer. */
export const getKnownRewardOffer = (id: OfferId) => (state: RootState) =>
  findOffer(getList(state), id) ?? rewardsApi.endpoints.getRewardOffer.select(id)(state).data;
export const getTypeNames = (state: RootState) => getList(state).types;

export const getComingSoonRewardOffers = createSelector([getOffers], (offers) => offers.filter(isComingSoon));
export const getOptedInOffers = createSelector([getOffers], (offers) =>
  offers.filter(({ reward }) => reward),
);

const getOpenOffers = createSelector([getOffers, getDrawsCheckedAt], (offers) =>
  offers.filter((offer) => !isComingSoon(offer) && !isRewardExpired(offer)),
);

function groupByType(offers: RewardOffer[]): Record<string, RewardOffer[]> {
  const groups = new Map<string, RewardOffer[]>();
  for (const offer of offers) groups.set(offer.type, [...(groups.get(offer.type) ?? []), offer]);
  return Object.fromEntries(groups);
}

export const getGroupedRewardOffers = createSelector([getOpenOffers], groupByType);

export const getGroupedOptInFilteredRewardOffers = createSelector([getOpenOffers], (offers) =>
  groupByType(offers.filter(({ reward }) => !reward)),
);

/** The draws of the last days, the latest first. */
export const getExpiredRewardOffers = createSelector(
  [getOffers, expiredRewardsDaysLimit.select, getDrawsCheckedAt],
  (offers, daysLimit) => {
    const earliest = subDays(Date.now(), daysLimit).getTime();
    const recent = offers.filter((offer) => isRewardExpired(offer) && (getDrawTime(offer) ?? 0) >= earliest);
    return sortOffers(recent, false);
  },
);

/** The first draw that was still ahead at the last check; nothing when there is none. */
export const getNextDrawTime = createSelector([getOffers, getDrawsCheckedAt], (offers, checkedAt) => {
  const ahead = offers.flatMap((offer) => getDrawTime(offer) ?? []).filter((time) => time >= checkedAt);
  return ahead.length > 0 ? Math.min(...ahead) : undefined;
});
