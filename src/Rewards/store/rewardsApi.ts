import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import { findOffer, keyByOfferId, toOfferList, type OfferList } from './offerList';
import type { OfferId, RewardOffer, RewardOffersAnswer } from './types';

export type RewardOfferList = OfferList<RewardOffer> & Pick<RewardOffersAnswer, 'types'>;

interface OptIn {
  id: OfferId;
  email: string;
  phoneNumber?: string;
  minRequestExecutionTime?: number;
}

const listApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getRewardOffers: build.query<RewardOfferList, void>({
      query: () => path`reward_offers.json`,
      transformResponse: (answer: Partial<RewardOffersAnswer> | null) => ({
        ...toOfferList(answer?.items ?? []),
        types: answer?.types ?? {},
      }),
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
    getRewardOffer: build.query<RewardOffer, OfferId>({
      query: (id) => ({ url: path`reward_offers/${id}.json`, minRequestExecutionTime: 1000 }),
      serializeQueryArgs: keyByOfferId,
      keepUnusedDataFor: Infinity,
      async onQueryStarted(id, { dispatch, getState, queryFulfilled }) {
        const isEntered = () => {
          const { data: list } = selectList(getState());
          return Boolean(list && findOffer(list, id)?.reward);
        };
        const wasEntered = isEntered();
        const answer = await queryFulfilled.catch(() => undefined);
        // The user has entered since this read left: it knows nothing of that.
        const isOvertaken = !wasEntered && isEntered();
        if (answer?.data && !isOvertaken) dispatch(putIntoList(answer.data));
      },
    }),
    /** How many offers a total in jars unlocks. The total is in base units. */
    getStats: build.query<{ available: number }, string>({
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
