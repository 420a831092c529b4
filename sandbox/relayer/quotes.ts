/*
 * Prices an operation, adds the relayer's fee as the last transaction and keeps the quote for its
 * account until it is replaced or spent. POST gives the entity an id, remembers it and quotes it
 * under a fresh id; PATCH quotes an entity under the id in the address. A sequence later fetches
 * the quote with `findValidQuote` and, once its first transaction is accepted, removes it with
 * `spendQuote`. Nothing is reserved in between: the amounts are those of the moment of quoting.
 */
import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import type { AccountRecord } from '../../src/shared/api/appApi';
import type { RozivAmount } from '../../src/utils/amounts';
import type { Entity } from '../../src/shared/relayer/entityTypes';
import type { Quote, QuoteAnswer, QuoteRequest } from '../../src/shared/relayer/metaApi';
import { rozivToken } from '../chain/contracts/rozivToken';
import { roziv, rozivAmount } from '../chain/holdings';
import { serviceAccounts } from '../chain/serviceAccounts';
import { fields, Refusal } from '../server/endpoint';
import { forUser } from '../wallet/endpoints';
import { inSeconds } from '../world/time';
import { accountState, type World } from '../world/World';
import { adViewsOf, discountFor, MOST_AD_VIEWS, promotionOf } from './discounts';
import { ftTransfer, prepare, transaction, transactionsFor } from './operations';
import { settings } from './settings';

const quotes = accountState(() => new Map<string, Quote>());

/** Operations that the server has made itself, by their id. It takes them back only as it gave them. */
const madeEntities = accountState(() => new Map<string, Entity>());
const isServerMade = ({ type }: Entity) => type.startsWith('multichain/evm/');
const idOf = (entity: Entity) => ('id' in entity && entity.id) || '';

function checkEntity(world: World, accountId: string, entity: Entity): void {
  // Only types that the server makes are compared with what was stored, and in full: one changed
  // field or an unknown id is refused. Other entities pass this check as they came.
  const made = madeEntities(world, accountId).get(idOf(entity));
  if (isServerMade(entity) && !isDeepStrictEqual(made, entity)) throw new Refusal(422, 'unknown_entity');
}

function amount(units: bigint | string): RozivAmount {
  // `BigInt` alone would read '0x10' as 16 and throw a SyntaxError on 'abc', which is no
  // `Refusal`.
  if (!/^\d+$/.test(String(units))) throw new Refusal(422, 'invalid_amount', `${units} is not an amount`);
  return rozivAmount(BigInt(units));
}

/** Makes the quote with this id, or makes it anew: for the entity, balances and discounts of the moment. */
function makeQuote(world: World, user: AccountRecord, id: string, body: unknown): Quote {
  const request = fields<QuoteRequest>(
    body,
    'entity',
    'token_balance',
    'tge_lockup_claimable_amount',
    'claim_contract_claimable_amount',
  );

  checkEntity(world, user.account_id, request.entity);
  const order = { world, user, entity: request.entity };
  const operation = transactionsFor(order);
  // Two transactions at a fee of 0.8 make 1.6. The fee transfer itself and a claim that `prepare`
  // puts first are not counted.
  const subtotal = roziv.toUnits(settings(world).fee) * BigInt(operation.length);
  const promotion = promotionOf(world, user.account_id);
  const adViews = adViewsOf(world, id);
  // Multiplies before it divides, since 75n / 100n would be 0n. A discount of 25 turns 1.6 into
  // 1.2, and a fraction of a unit is dropped. The discount must be a whole number, because
  // `BigInt` throws on others.
  const feeAfter = (views: number) => (subtotal * BigInt(100 - discountFor(promotion, views))) / 100n;
  const fee = ftTransfer({
    receiver_id: serviceAccounts.relayer,
    amount: String(feeAfter(adViews)),
    memo: `kv:r:gas_payment:${id}`,
  });

  // The fee is tried out together with the operation: a balance that covers the transfer but not
  // the fee as well can still call for the claim.
  const quote: Quote = {
    id,
    timestamp: inSeconds(world.clock.now()),
    ttl_sec: settings(world).ttlSec,
    // The fee is for the operation alone.
    transactions: prepare(order, [...operation, transaction(rozivToken.accountId, fee)]),
    fee_subtotal: amount(subtotal),
    fee_total: amount(feeAfter(adViews)),
    fee_after_next_ad_view: amount(feeAfter(adViews + 1)),
    ad_views: adViews,
    maximum_ad_views: MOST_AD_VIEWS,
    left_promo_discounts: promotion.left,
    maximum_promo_discounts: promotion.maximum,
    promo_discount_percentage: promotion.percentage,
    token_balance: amount(request.token_balance),
    tge_lockup_claimable_amount: amount(request.tge_lockup_claimable_amount),
    claim_contract_claimable_amount: amount(request.claim_contract_claimable_amount),
  };
  quotes(world, user.account_id).set(id, quote);
  return quote;
}

/** The quote, if it can still be run. */
export function findValidQuote(world: World, accountId: string, id: string): Quote {
  const quote = quotes(world, accountId).get(id);
  if (!quote) throw new Refusal(404, 'quote_not_found');
  // The timestamp is in seconds and the clock in milliseconds. At the exact moment its time ends
  // the quote still counts.
  if (world.clock.now() > (quote.timestamp + quote.ttl_sec) * 1000) throw new Refusal(422, 'quote_expired');
  return quote;
}

/** Each quote runs once: whoever wants the same again asks for it anew. */
export function spendQuote(world: World, accountId: string, id: string): void {
  quotes(world, accountId).delete(id);
  const promotion = promotionOf(world, accountId);
  if (promotion.left > 0) promotion.left -= 1;
}

export const quoteEndpoints = [
  forUser('POST relayer/quotes.json', ({ world, user, body }): QuoteAnswer => {
    const request = fields<QuoteRequest>(body, 'entity');
    const entity = { ...request.entity, id: randomUUID() };
    // Must be stored before the quote is made, because `checkEntity` looks it up there. The new id
    // replaces one that the client may have sent.
    madeEntities(world, user.account_id).set(entity.id, entity);
    return { quote: makeQuote(world, user, randomUUID(), { ...request, entity }), entity };
  }),
  forUser('PATCH relayer/quotes/:id.json', ({ world, user, parts, body }) => ({
    quote: makeQuote(world, user, parts.id, body),
  })),
];
