import type { OfferId } from 'src/Rewards/store/types';
import type { Tokens, Units } from 'src/utils/decimal';

export const OfferType = { PRIZE_DRAW: 'prizedraw', REDEEMABLE: 'redeemable' } as const;
export type OfferType = (typeof OfferType)[keyof typeof OfferType];

export const OfferState = { ACTIVE: 'active', COMING_SOON: 'coming_soon', FINISHED: 'finished' } as const;
export type OfferState = (typeof OfferState)[keyof typeof OfferState];

export const ProductType = { PROMO_CODE: 'promo_code', PROMOTIONAL_LINK: 'promotional_link' } as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

export const RedeemingState = {
  PENDING: 'pending',
  WAITING_FOR_REDEEM: 'waiting_for_redeem',
  BOUGHT: 'bought',
} as const;
export type RedeemingState = (typeof RedeemingState)[keyof typeof RedeemingState];

export interface RedeemableOffer {
  id: OfferId;
  type: OfferType;
  state: OfferState;
  title: string;
  subtitle: string;
  description: string;
  image_url: string;
  /** Start and end of the sale, in seconds since the epoch. */
  available_from?: number | null;
  available_until?: number | null;
  how_it_works_text: string;
  how_it_works_link?: string | null;
  partner?: { title: string; web_link: string; image_url: string } | null;
}

export interface RewardProduct {
  id: OfferId;
  title: string;
  description: string;
  product_type: ProductType;
  price_roziv: { roziv: Units; human: Tokens | number };
  in_stock: boolean;
  /** Where a promo code is used. */
  link: string;
}

export interface RewardPurchase {
  id: OfferId;
  state: 'pending' | 'confirmed' | 'canceled';
  /** The promo code or the promotional link. */
  value?: string | null;
  redeemed_at?: string | number | null;
}

/** An offer with what can be bought of it, and the user's purchases, oldest first. */
export interface RedeemableRewardOffer {
  id: OfferId;
  offer: RedeemableOffer;
  products: RewardProduct[];
  purchases?: RewardPurchase[];
}

export interface HistoryEntry {
  purchase: RewardPurchase;
  offer: RedeemableOffer;
}

export type PageCursor = string | number;

export const OffersErrorCode = {
  OUT_OF_STOCK: 'out_of_stock',
  ALREADY_REDEEMED: 'already_redeemed',
  TOO_MANY_PENDING_PURCHASES: 'too_many_pending_purchases',
  PURCHASE_LIMIT_EXCEEDED: 'purchase_limit_exceeded',
  QUOTE_EXPIRED: 'quote_expired',
} as const;

/** What the server finds a purchase by. */
export interface Order {
  offerId: OfferId;
  purchaseId: OfferId;
}
