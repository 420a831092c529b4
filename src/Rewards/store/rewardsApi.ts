import { original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { keepChange } from 'src/shared/api/fresh';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import { mayServerLag } from 'src/shared/api/serverLag';
import { paymentNotesActions } from 'src/shared/payments/paymentNotesSlice';
import type { Units } from 'src/utils/decimal';
import { findOffer, keyByOfferId, listOffers, toOfferList, type OfferList } from './offerList';
import { rewardsActions } from './rewardsSlice';
import type { OfferId, RewardOffer, RewardOffersAnswer } from './types';

export type RewardOfferList = OfferList<RewardOffer> & Pick<RewardOffersAnswer, 'types'>;

interface OptIn {
  id: OfferId;
  email: string;
  phoneNumber?: string;
  minRequestExecutionTime?: number;
}

/** How an offer is read. The least time is for a screen whose loading face is to be seen. */
type OfferRead = OfferId | { id: OfferId; minRequestExecutionTime: number };

const toRead = (asked: OfferRead) =>
  typeof asked === 'object' ? asked : { id: asked, minRequestExecutionTime: 1000 };

/** The purpose under which the fee for an entry is noted. */
export const getEntryFeePurpose = (id: OfferId) => `draw/${id}` as const;

/** Whoever is in has no use for a note of the fee any more. */
const settleFees = (offers: (RewardOffer | null)[]) =>
  paymentNotesActions.settled(
    offers.flatMap((offer) => (offer?.reward ? [getEntryFeePurpose(offer.id)] : [])),
  );

/** An answer from before the entry would have the user enter, and pay, once more. */
function keepEntry(offer: RewardOffer, known: RewardOffer | undefined, now: number): RewardOffer {
  const { reward, enteredAt } = known ?? {};
  if (!reward) return offer.reward ? { ...offer, enteredAt: now } : offer;
  return mayServerLag(enteredAt, now) ? { ...offer, reward: offer.reward ?? reward, enteredAt } : offer;
}

const listApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getRewardOffers: build.query<RewardOfferList, void>({
      query: () => path`reward_offers.json`,
      transformResponse: (answer: Partial<RewardOffersAnswer> | null) => ({
        ...toOfferList(answer?.items ?? []),
        types: answer?.types ?? {},
      }),
      merge(cached, listed, { fulfilledTimeStamp }) {
        const known = original(cached)!;
        const offers = listOffers(listed).map((offer) =>
          keepEntry(offer, findOffer(known, offer.id), fulfilledTimeStamp),
        );
        return copyWithStructuralSharing(known, { ...listed, ...toOfferList(offers) });
      },
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const answer = await queryFulfilled.catch(() => undefined);
        if (answer) dispatch(settleFees(listOffers(answer.data)));
      },
      keepUnusedDataFor: Infinity,
    }),
  }),
});

const putIntoList = (offer: RewardOffer) =>
  listApi.util.updateQueryData('getRewardOffers', undefined, (list) => {
    list.entities[offer.id] = keepEntry(offer, findOffer(list, offer.id), Date.now());
  });

const readApi = listApi.injectEndpoints({
  endpoints: (build) => ({
    getRewardOffer: build.query<RewardOffer, OfferRead>({
      query(asked) {
        const { id, minRequestExecutionTime } = toRead(asked);
        return { url: path`reward_offers/${id}.json`, minRequestExecutionTime };
      },
      serializeQueryArgs: ({ queryArgs }) => keyByOfferId({ queryArgs: toRead(queryArgs).id }),
      // Without a list, this answer alone decides whether a fee is paid.
      merge: (known, offer, { fulfilledTimeStamp }) => offer && keepEntry(offer, known, fulfilledTimeStamp),
      keepUnusedDataFor: Infinity,
      async onQueryStarted(asked, { dispatch, queryFulfilled }) {
        const answer = await queryFulfilled.catch(() => undefined);
        if (!answer) return;
        dispatch(settleFees([answer.data]));
        if (answer.data) dispatch(putIntoList(answer.data));
        dispatch(rewardsActions.noteDrawRead(toRead(asked).id));
      },
    }),
    /** How many offers a total in jars unlocks. */
    getStats: build.query<{ available: number }, Units>({
      query: (total) => path`reward_offers/stats.json?total_roziv=${total}`,
    }),
  }),
});

export const rewardsApi = readApi.injectEndpoints({
  endpoints: (build) => ({
    optInReward: build.mutation<RewardOffer, OptIn>({
      query: ({ id, email, phoneNumber, minRequestExecutionTime }) => ({
        url: path`reward_offers/${id}/optin.json`,
        method: 'POST',
        data: { email, phone_number: phoneNumber || undefined },
        minRequestExecutionTime,
      }),
      async onQueryStarted({ id }, { dispatch, queryFulfilled }) {
        const offer = (await queryFulfilled.catch(() => undefined))?.data;
        if (!offer) return;
        dispatch(settleFees([offer]));
        // The first list may still be on its way, and from before the entry.
        void dispatch(
          keepChange(listApi.endpoints.getRewardOffers, undefined, () => dispatch(putIntoList(offer))),
        );
        dispatch(
          readApi.util.updateQueryData('getRewardOffer', id, (known) => keepEntry(offer, known, Date.now())),
        );
      },
    }),
    /** The id is that of the entry, not of its offer. */
    updateRewardPhoneNumber: build.mutation<unknown, { id: OfferId; phoneNumber: string }>({
      query: ({ id, phoneNumber }) => ({
        url: path`rewards/${id}`,
        method: 'PATCH',
        data: { phone_number: phoneNumber },
      }),
      invalidatesTags: ['Account'],
    }),
  }),
});
