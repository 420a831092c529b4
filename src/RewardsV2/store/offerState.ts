import type { UnitsBN } from 'src/utils/decimal';
import {
  OfferState,
  RedeemingState,
  type RedeemableOffer,
  type RedeemableRewardOffer,
  type RewardProduct,
  type RewardPurchase,
} from './types';

type OnSale = Pick<RedeemableRewardOffer, 'offer' | 'products'>;

export const isOfferExpired = ({ available_until }: RedeemableOffer): boolean =>
  available_until ? Date.now() > available_until * 1000 : false;

export const isOutOfStock = (products: RewardProduct[]): boolean =>
  !products.some(({ in_stock }) => in_stock);

export const isOfferFinished = ({ offer, products }: OnSale): boolean =>
  isOfferExpired(offer) || isOutOfStock(products);

/** The server goes on calling an offer active that is past its end or sold out. */
export function getOfferRealState(onSale: OnSale): OfferState {
  const { state } = onSale.offer;
  return state !== OfferState.COMING_SOON && isOfferFinished(onSale) ? OfferState.FINISHED : state;
}

/** An offer as it is stored: with its real state, and the products in stock first. */
export const correctOffer = (received: RedeemableRewardOffer): RedeemableRewardOffer => ({
  ...received,
  offer: { ...received.offer, state: getOfferRealState(received) },
  products: [
    ...received.products.filter(({ in_stock }) => in_stock),
    ...received.products.filter(({ in_stock }) => !in_stock),
  ],
});

/** Null without a purchase, and for a cancelled one. */
export function getRedeemingState(purchase?: RewardPurchase): RedeemingState | null {
  if (purchase?.redeemed_at) return RedeemingState.BOUGHT;
  if (purchase?.state === 'confirmed') return RedeemingState.WAITING_FOR_REDEEM;
  return purchase?.state === 'pending' ? RedeemingState.PENDING : null;
}

/** Whether the server has handed out the code or link. */
export function isDelivered(purchase: RewardPurchase): boolean {
  const state = getRedeemingState(purchase);
  return state === RedeemingState.BOUGHT || state === RedeemingState.WAITING_FOR_REDEEM;
}

/** All three amounts in the same unit; the total includes the gas. */
export const canAffordPurchase = (balance: UnitsBN, total: UnitsBN, gas: UnitsBN) => ({
  canAffordTotal: balance.gte(total),
  canAffordWithoutGas: balance.gte(total.minus(gas)),
});
