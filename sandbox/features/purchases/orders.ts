/*
 * Holds each user's purchases and works out their state from the transfers on the chain. Nothing
 * runs on a timer: purchasesOf and findPurchase call settle, which delivers, cancels or refunds
 * whatever has become due by the world's clock. Read purchases through these two, as the raw list
 * may be out of date.
 */
import { randomInt } from 'node:crypto';
import type { RewardPurchase } from '../../../src/RewardsV2/store/types';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { sendAs, serviceAccounts } from '../../chain/serviceAccounts';
import { transfersTo } from '../../chain/transfers';
import { ftTransfer } from '../../relayer/operations';
import { Refusal } from '../../server/endpoint';
import { accountState, worldState, type World } from '../../world/World';
import { toUnits } from '../rewards/draws';
import { findOffer } from '../rewards/offerCatalogue';

export interface Purchase extends RewardPurchase {
  id: string;
  offerId: string;
  productId: string;
  email?: string;
  /** Milliseconds since the epoch. A draft has none, and stands in no list. */
  initiatedAt?: number;
  /** How many of its payments have been dealt with. */
  paymentsSeen?: number;
}

/**
 * Milliseconds, counted from initiatedAt and not from the draft.
 */
const TIME_TO_PAY = 120_000;
/**
 * Leaves out I, O, 0 and 1, which are easily mistaken for one another.
 */
const CODE_SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

export const settings = worldState(() => ({ confirmAfterMs: 2500 }));
/** A user's drafts and purchases, oldest first. */
export const orders = accountState<Purchase[]>(() => []);

export function findProduct(world: World, { offerId, productId }: Pick<Purchase, 'offerId' | 'productId'>) {
  const offer = findOffer(world, offerId);
  const product = offer.products.find(({ id }) => id === productId);
  if (!product) throw new Refusal(404, 'product_not_found');
  return { offer, product };
}

/** The transfer that pays for a purchase. */
export const getPayment = (world: World, purchase: Purchase) => ({
  amount: String(toUnits(findProduct(world, purchase).product.price)),
  memo: `purchase:${purchase.id}`,
});

/** Gives a purchase its code or link. */
export function deliver(world: World, purchase: Purchase): void {
  const { offer, product } = findProduct(world, purchase);
  const block = () => Array.from({ length: 4 }, () => CODE_SIGNS[randomInt(CODE_SIGNS.length)]).join('');
  const partner = offer.partner.replace(' ', '');
  // Not checked here: settle makes sure beforehand that some stock is left.
  product.stock -= 1;
  purchase.state = 'confirmed';
  // A partner named 'Blue Moon' gives a code that starts with BLUEMO, followed by two blocks of
  // four signs.
  purchase.value = product.isLink
    ? `https://${partner.toLowerCase()}.example/gift/${block()}${block()}`
    : `${partner.slice(0, 6).toUpperCase()}-${block()}-${block()}`;
}

/** A payment that buys nothing goes back: the product has run out, or the purchase was over when it came. */
function settle(world: World, accountId: string, purchase: Purchase): void {
  if (purchase.initiatedAt === undefined) return;
  const now = world.clock.now();
  const { amount, memo } = getPayment(world, purchase);
  // The chain returns old payments on every call, so paymentsSeen marks how many to skip; while it
  // is undefined, slice keeps them all.
  const payments = transfersTo(world, serviceAccounts.rewards).filter(
    (transfer) => transfer.symbol === 'ROZIV' && transfer.senderId === accountId && transfer.memo === memo,
  );

  for (const payment of payments.slice(purchase.paymentsSeen)) {
    // Returning also skips the time limit below. An order started at 0 and paid at 119,000 isn't
    // canceled at 121,000, and its payment counts from 121,500.
    if (now < payment.time + settings(world).confirmAfterMs) return;
    // Counted before it is acted on, so that no later call delivers or refunds the same payment
    // again.
    purchase.paymentsSeen = (purchase.paymentsSeen ?? 0) + 1;

    const isAwaited = purchase.state === 'pending';
    // Less than the price doesn't buy: the order is canceled and the whole amount goes back.
    if (isAwaited && payment.amount >= BigInt(amount) && findProduct(world, purchase).product.stock > 0) {
      deliver(world, purchase);
      continue;
    }
    // A further payment for a confirmed purchase is refunded too, but the purchase keeps its state
    // and code.
    if (isAwaited) purchase.state = 'canceled';
    const refund = ftTransfer({ receiver_id: accountId, amount: String(payment.amount), memo: 'refund' });
    sendAs(world.chain, serviceAccounts.rewards, rozivToken.accountId, [refund]);
  }
  // Reached once no payment is waiting to be counted; exactly 120 seconds after the start the
  // order is still open.
  if (purchase.state === 'pending' && now > purchase.initiatedAt + TIME_TO_PAY) purchase.state = 'canceled';
}

/** A user's purchases as they stand now, oldest first. */
export function purchasesOf(world: World, accountId: string): Purchase[] {
  for (const purchase of orders(world, accountId)) settle(world, accountId, purchase);
  return orders(world, accountId).filter(({ initiatedAt }) => initiatedAt !== undefined);
}

/**
 * Finds drafts too, unlike purchasesOf, since a draft must be found to be initiated. It searches
 * one account's list, so another user's id gives a 404.
 */
export function findPurchase(world: World, accountId: string, id?: string): Purchase {
  const purchase = orders(world, accountId).find((known) => known.id === id);
  if (!purchase) throw new Refusal(404, 'purchase_not_found');
  settle(world, accountId, purchase);
  return purchase;
}
