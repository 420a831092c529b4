/*
 * Takes a purchase from draft to redeemed code over HTTP, and lets tests put one straight into the
 * history. Creating a purchase stores a draft, initiating it starts the time to pay, and redeeming
 * marks its code as used. No endpoint here confirms a payment: looking a purchase up settles it
 * against the chain first, so the states checked below are current.
 */
import { randomUUID } from 'node:crypto';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import type { World } from '../../world/World';
import { toProduct, toPurchase } from '../rewards/offers';
import { deliver, findProduct, findPurchase, orders, purchasesOf, settings, type Purchase } from './orders';

function ensureOnSale(world: World, accountId: string, purchase: Purchase): void {
  const { offer, product } = findProduct(world, purchase);
  // An offer without an end stays open, and one with an end is still on sale at that very
  // millisecond.
  if (offer.isComingSoon || world.clock.now() > (offer.until ?? Infinity)) {
    throw new Refusal(422, 'offer_closed', 'This offer is not on sale');
  }
  if (product.stock <= 0) throw new Refusal(422, 'out_of_stock', 'This product has sold out');
  // purchasesOf settles the orders first, so one that has been paid or has run out of time no
  // longer blocks. Drafts aren't in its list, so several may exist side by side.
  if (purchasesOf(world, accountId).some(({ state }) => state === 'pending')) {
    throw new Refusal(422, 'too_many_pending_purchases', 'Your last order is still open');
  }
}

export const purchaseEndpoints = [
  forUser('POST reward_offers_extended/:offerId/purchases.json', ({ world, user, parts, body }) => {
    const draft = fields<{ product_id: string; contact_email: string }>(body, 'product_id', 'contact_email');
    if (!draft.contact_email.includes('@')) throw new Refusal(422, 'invalid_email');
    const purchase: Purchase = {
      id: randomUUID(),
      state: 'pending',
      offerId: parts.offerId,
      productId: draft.product_id,
      email: draft.contact_email,
    };
    // Checked before the draft is stored, so that a refused order leaves nothing behind.
    ensureOnSale(world, user.account_id, purchase);
    orders(world, user.account_id).push(purchase);
    return { purchase: toPurchase(purchase) };
  }),

  forUser('POST reward_offers_extended/purchases/:id/initiate.json', ({ world, user, parts }) => {
    const purchase = findPurchase(world, user.account_id, parts.id);
    if (purchase.state !== 'pending') throw new Refusal(422, 'purchase_closed');
    if (purchase.initiatedAt !== undefined) throw new Refusal(422, 'already_initiated');
    // Asked again, because stock, closing time or another order may have changed since the draft.
    // It must come before initiatedAt is set, or the purchase would count as its own open order.
    ensureOnSale(world, user.account_id, purchase);
    purchase.initiatedAt = world.clock.now();
  }),

  forUser('GET reward_offers_extended/:offerId/purchases/:id.json', ({ world, user, parts }) => {
    const purchase = findPurchase(world, user.account_id, parts.id);
    // The id alone finds the purchase; a path that names another offer is treated as not found.
    if (purchase.offerId !== parts.offerId) throw new Refusal(404, 'purchase_not_found');
    const { offer, product } = findProduct(world, purchase);
    return { purchase: toPurchase(purchase), product: toProduct(product, offer) };
  }),

  forUser('POST reward_offers_extended/purchases/:id/redeem.json', ({ world, user, parts }) => {
    const purchase = findPurchase(world, user.account_id, parts.id);
    if (purchase.state !== 'confirmed') throw new Refusal(422, 'purchase_not_confirmed');
    // A second call is refused, so the first time of redeeming stands.
    if (purchase.redeemed_at) throw new Refusal(422, 'already_redeemed');
    purchase.redeemed_at = new Date(world.clock.now()).toISOString();
  }),
];

/**
 * The offer and product are required; any other field given replaces the default.
 */
type Bought = Pick<Purchase, 'offerId' | 'productId'> & Partial<Purchase>;

/** Puts a purchase into a user's history, without a payment. */
export function addPurchase(world: World, accountId: string, bought: Bought): Purchase {
  const purchase: Purchase = {
    id: randomUUID(),
    state: 'confirmed',
    initiatedAt: world.clock.now(),
    ...bought,
  };
  // Delivering takes one from the stock. A purchase that brings its own value, or isn't confirmed,
  // leaves the stock alone.
  if (purchase.state === 'confirmed' && !purchase.value) deliver(world, purchase);
  // Stored after delivery, so that an unknown product is refused before anything enters the
  // history.
  orders(world, accountId).push(purchase);
  return purchase;
}

export const purchasesControl = [
  steer(
    'PATCH purchases',
    'how long after its payment a purchase is confirmed: {confirmAfterMs}',
    ({ world, body }) => Object.assign(settings(world), fields<object>(body)),
  ),
  steer(
    'POST purchases/:accountId',
    'a purchase in the history: {offerId, productId, state?}',
    ({ world, parts, body }) =>
      addPurchase(world, parts.accountId, fields<Bought>(body, 'offerId', 'productId')),
  ),
];
