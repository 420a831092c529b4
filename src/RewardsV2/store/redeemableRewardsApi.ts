/*
 * Describes the requests for reward offers and purchases, and brings the answers into the form the
 * store relies on. Offers pass through correctOffer on arrival, in the list as well as singly, so
 * readers of the cache find the same corrected state and product order. A purchase goes through
 * makePurchase, then initiatePurchase just before it is paid, and redeemPurchase is a call of its
 * own. The history pages are merged by the slice, not here.
 */
import { keyByOfferId, toOfferList, type OfferList } from 'src/Rewards/store/offerList';
import type { OfferId } from 'src/Rewards/store/types';
import { readAfterChange } from 'src/shared/api/fresh';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import { correctOffer } from './offerState';
import {
  OfferType,
  type HistoryEntry,
  type Order,
  type PageCursor,
  type RedeemableRewardOffer,
  type RewardProduct,
  type RewardPurchase,
} from './types';

/**
 * One page as transformResponse leaves it: both fields are always set.
 */
interface PurchasesPage {
  purchases: HistoryEntry[];
  /** Null after the last page. */
  next_page: PageCursor | null;
}

/**
 * Injected on its own and first, so that the single offer's handler below can patch the list
 * through a typed listApi.
 */
const listApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getRedeemableRewardOffers: build.query<OfferList<RedeemableRewardOffer>, void>({
      query: () => ({ url: path`reward_offers_extended.json`, params: { types: OfferType.REDEEMABLE } }),
      // An answer that is null or has no offers gives an empty list instead of an error.
      transformResponse: (answer: { offers?: RedeemableRewardOffer[] } | null) =>
        toOfferList((answer?.offers ?? []).map(correctOffer)),
      keepUnusedDataFor: Infinity,
    }),
  }),
});

export const redeemableRewardsApi = listApi.injectEndpoints({
  endpoints: (build) => ({
    getRedeemableRewardOffer: build.query<{ offer: RedeemableRewardOffer }, OfferId>({
      query: (id) => ({ url: path`reward_offers_extended/${id}.json`, minRequestExecutionTime: 1000 }),
      transformResponse: ({ offer }: { offer: RedeemableRewardOffer }) => ({ offer: correctOffer(offer) }),
      serializeQueryArgs: keyByOfferId,
      keepUnusedDataFor: Infinity,
      // Carries a freshly read offer over into the cached list, so that list and detail don't
      // disagree.
      async onQueryStarted(_id, { dispatch, queryFulfilled }) {
        // A failed request becomes undefined here, and the list keeps the copy it had.
        const offer = (await queryFulfilled.catch(() => undefined))?.data.offer;
        if (!offer) return;
        dispatch(
          listApi.util.updateQueryData('getRedeemableRewardOffers', undefined, (list) => {
            // Just the entity is replaced; the order in ids stays. If the list has not been read
            // yet, there is no cache entry and the update does nothing.
            list.entities[offer.id] = offer;
          }),
        );
      },
    }),
    /** The answers fill the history in the `rewardsV2` slice. */
    getPurchases: build.query<PurchasesPage, { page?: PageCursor; per_page?: number } | void>({
      // The first page is asked for without a page parameter, and the slice tells it from later
      // ones by that. Ten entries come per page unless the caller says otherwise.
      query: (asked) => ({
        url: path`reward_offers_extended/purchases.json`,
        params: { per_page: asked?.per_page ?? 10, ...(asked?.page ? { page: asked.page } : {}) },
      }),
      // The purchases stand in the body, but the cursor comes from the meta of the base query. A
      // missing cursor becomes null, which marks the end of the history.
      transformResponse: (answer: Partial<PurchasesPage> | null, meta?: Partial<PurchasesPage>) => ({
        purchases: answer?.purchases ?? [],
        next_page: meta?.next_page || null,
      }),
    }),
    getPurchase: build.query<{ purchase: RewardPurchase; product: RewardProduct }, Order>({
      query: ({ offerId, purchaseId }) =>
        path`reward_offers_extended/${offerId}/purchases/${purchaseId}.json`,
    }),
    /** Makes a draft: nothing is paid yet. */
    makePurchase: build.mutation<
      { purchase: RewardPurchase },
      { offerId: OfferId; productId: OfferId; email: string }
    >({
      query: ({ offerId, productId, email }) => ({
        url: path`reward_offers_extended/${offerId}/purchases.json`,
        method: 'POST',
        data: { product_id: productId, contact_email: email },
      }),
    }),
    /** Goes out right before the payment. */
    initiatePurchase: build.mutation<unknown, Order>({
      // The purchase id alone makes up the address. The order's offerId is not sent.
      query: ({ purchaseId }) => ({
        url: path`reward_offers_extended/purchases/${purchaseId}/initiate.json`,
        method: 'POST',
      }),
    }),
    redeemPurchase: build.mutation<unknown, { purchaseId: OfferId }>({
      query: ({ purchaseId }) => ({
        url: path`reward_offers_extended/purchases/${purchaseId}/redeem.json`,
        method: 'POST',
      }),
    }),
  }),
});

/** Reads the first page of the history anew. */
export const reloadPurchases = () => readAfterChange(redeemableRewardsApi.endpoints.getPurchases, undefined);
