import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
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

const listApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getRewardOffers: build.query<RewardOfferList, void>({
      query: () => path`reward_offers.json`,
      transformResponse: (answer: Partial<RewardOffersAnswer> | null) => ({
        ...toOfferList(answer?.items ?? []),
        types: answer?.types ?? {},
      }),
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const answer = await queryFulfilled.catch(() => undefined);
        if (answer) dispatch(settleFees(listOffers(answer.data)));
      },
      keepUnusedDataFor: Infinity,
    }),
  }),
});

const selectList = listApi.endpoints.getRewardOffers.select();

const putIntoList = (offer: RewardOffer) =>
  listApi.util.updateQueryData('getRewardOffers', undefined, (list) => {
    list.entities[offer.id] = offer;
  });

const readApi = listApi.injectEndpoints({
  endpoints: (build) => ({
    getRewardOffer: build.query<RewardOffer, OfferRead>({
      query(asked) {
        const { id, minRequestExecutionTime } = toRead(asked);
        return { url: path`reward_offers/${id}.json`, minRequestExecutionTime };
      },
      serializeQueryArgs: ({ queryArgs }) => keyByOfferId({ queryArgs: toRead(queryArgs).id }),
      keepUnusedDataFor: Infinity,
      async onQueryStarted(asked, { dispatch, getState, queryFulfilled }) {
        const { id } = toRead(asked);
        const isEntered = () => {
          const { data: list } = selectList(getState());
          return Boolean(list && findOffer(list, id)?.reward);
        };
        const wasEntered = isEntered();
        const answer = await queryFulfilled.catch(() => undefined);
        if (!answer) return;
        dispatch(settleFees([answer.data]));
        // The user has entered since this read left: it knows nothing of that.
        const isOvertaken = !wasEntered && isEntered();
        if (answer.data && !isOvertaken) dispatch(putIntoList(answer.data));
        dispatch(rewardsActions.noteDrawRead(id));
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
      async onQueryStarted({ id }, { dispatch, getState, queryFulfilled }) {
        const offer = (await queryFulfilled.catch(() => undefined))?.data;
        if (!offer) return;
        dispatch(settleFees([offer]));
        // A list that is still on its way would take the entry back.
        if (selectList(getState()).data) {
          dispatch(listApi.util.getRunningQueryThunk('getRewardOffers', undefined))?.abort();
        }
        dispatch(putIntoList(offer));
        dispatch(readApi.util.updateQueryData('getRewardOffer', id, () => offer));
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
