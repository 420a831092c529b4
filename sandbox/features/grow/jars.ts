/*
 * Serves the app's side of jars, whose state is kept by two contracts on the chain, the present
 * one and an earlier one. approveJar checks an order and answers with the token call that would
 * make the jar, without making it. addJar writes a jar straight into a contract's state, with an
 * age and interest already claimed, for tests and furnished worlds. The list of jars reads both
 * contracts, while orders and their limits look at the present one alone.
 */
import type { Jar } from '../../../src/Grow/model/records';
import type { JarApproval } from '../../../src/Grow/store/growApi';
import { storedBy } from '../../chain/contract';
import { roziv, rozivAmount, supply } from '../../chain/holdings';
import { sum } from '../../chain/sum';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { flags } from '../../wallet/config';
import { forUser } from '../../wallet/endpoints';
import { DAY } from '../../world/time';
import type { World } from '../../world/World';
import { earnedBy, termsOf } from './interest';
import { countOf, earlierJarsContract, jarsContract, jarsOf, openJar } from './jarsContract';
import { findObstacle, findTerms, listTerms, writeProduct } from './products';

/** In whole tokens: what all users together may lock, and what one jar may earn. */
const MOST_LOCKED = '5000000';
/**
 * Compared with the yield over the jar's full term, not with that of a year.
 */
const MOST_YIELD = '50000';

/** What the jars contract holds now, or the earlier one. */
export const jarsState = ({ chain }: World, contract = jarsContract) => storedBy(contract, chain.head.state);

/** The call on the token that makes a jar of the product with this server id, if the account may have it. */
export function approveJar(world: World, accountId: string, id: unknown, amount: unknown): JarApproval {
  // Searches only the products listed under the current flags, so one that isn't on offer cannot
  // be ordered. Ids are compared as texts, as one of them comes from the path.
  const terms = listTerms(flags(world)).find((product) => String(product.id) === String(id));
  if (!terms) throw new Refusal(404, 'product_not_found');
  // Digits only, in base units. BigInt would throw on `1.5`, and would take an empty text for 0
  // and `0x10` for 16.
  if (typeof amount !== 'string' || !/^\d+$/.test(amount)) throw new Refusal(422, 'invalid_amount');
  const obstacle = findObstacle(terms, BigInt(amount), countOf(jarsState(world), accountId, terms.productId));
  if (obstacle) throw new Refusal(422, obstacle);
  // Closed jars no longer lock anything. The sum covers the jars of all users, and the new amount
  // may fill the limit exactly but not exceed it.
  const locked = sum(jarsState(world).jars.map((jar) => (jar.isClosed ? 0n : jar.principal)));
  if (locked + BigInt(amount) > roziv.toUnits(MOST_LOCKED)) throw new Refusal(422, 'system_amount_exceeded');
  // Percent times days, over 100 × 365. At 12 % for 365 days, 416,666 tokens would earn 49,999.92
  // and pass, while 416,667 would earn 50,000.04 and be refused.
  const plannedYield = (BigInt(amount) * BigInt(terms.rate * terms.days)) / 36_500n;
  if (plannedYield > roziv.toUnits(MOST_YIELD)) throw new Refusal(422, 'planned_yield_amount_too_large');
  const msg = JSON.stringify({ product_id: terms.productId });
  // `ft_transfer_call` moves the tokens to the jars contract and hands it `msg`, which names the
  // product, so payment and order arrive together.
  return { method: 'ft_transfer_call', args: { receiver_id: jarsContract.accountId, amount, msg } };
}

export interface JarScene {
  productId: string;
  /** Whole tokens. */
  amount: string;
  /** May hold a fraction. */
  ageDays?: number;
  /** When its interest was last claimed; never, if absent. */
  claimedDaysAgo?: number;
  /** Takes the place of the next number: 0, which a contract's very first jar has. */
  index?: 0;
  isOnEarlierContract?: true;
}

/** Gives an account a jar that was made some time ago. */
export function addJar({ chain, clock }: World, owner: string, scene: JarScene): { id: number } {
  const { productId, amount, ageDays = 0, claimedDaysAgo } = scene;
  const contract = scene.isOnEarlierContract ? earlierJarsContract : jarsContract;
  // The product must be known, but need not be on offer, and the limits of approveJar do not
  // apply. A scene can thus hold a jar that the app could not order.
  if (!findTerms(productId)) throw new Refusal(404, 'product_not_found');
  // Ages may hold fractions, so the result is brought to a whole millisecond.
  const daysAgo = (days: number) => Math.floor(clock.now() - days * DAY);
  let id = 0;
  chain.change((state) => {
    const stored = storedBy(contract, state);
    // The jar is opened with its past date first, because earnedBy counts from `createdAt`. A
    // claim dated before the jar was made comes to 0.
    const jar = openJar(stored, owner, productId, roziv.toUnits(amount), daysAgo(ageDays));
    if (claimedDaysAgo !== undefined)
      jar.claimed = earnedBy(jar, stored.walkers.get(owner), daysAgo(claimedDaysAgo));
    supply(state, contract.accountId, jar.principal);
    // `??` and not `||`, as the index to be set is 0. The id is also passed out of the change, to
    // be given to the caller.
    id = jar.id = scene.index ?? jar.id;
  });
  return { id };
}

/**
 * The list puts the jars of both contracts together, newest first, closed ones marked as such, and
 * `contract` tells where each is held.
 */
export const jarEndpoints = [
  forUser('GET jar_products.json', ({ world, origin }) => ({
    products: listTerms(flags(world)).map((terms) => writeProduct(terms, origin, world.clock.now())),
  })),

  forUser('POST jar_products/:id/approvals.json', ({ world, user, parts, body }) =>
    approveJar(world, user.account_id, parts.id, fields<{ amount: string }>(body, 'amount').amount),
  ),

  forUser('GET jars.json', ({ world, user, origin }) => ({
    jars: [jarsContract, earlierJarsContract]
      .flatMap((contract) =>
        jarsOf(jarsState(world, contract), user.account_id).map((jar) => ({ jar, contract })),
      )
      .sort((a, b) => b.jar.createdAt - a.jar.createdAt)
      .map(({ jar, contract }): Jar => ({
        id: jar.id,
        jar_index: jar.id,
        product_id: jar.productId,
        contract_product_id: jar.productId,
        product: writeProduct(termsOf(jar), origin, world.clock.now()),
        contract: contract.accountId,
        state: jar.isClosed ? 'closed' : 'active',
        principal_amount: rozivAmount(jar.principal),
        claimed_balance_amount: rozivAmount(jar.claimed),
        created_at: jar.createdAt / 1000,
        created_at_ms: jar.createdAt,
      })),
  })),
];

/**
 * Goes to addJar and not through an approval, so no tokens of the account are spent on the jar.
 */
export const jarsControl = [
  steer(
    'POST jars/:account',
    'a jar, made so long ago: {productId, amount, ageDays?, claimedDaysAgo?, isOnEarlierContract?}',
    ({ world, parts, body }) => addJar(world, parts.account, fields<JarScene>(body, 'productId', 'amount')),
  ),
];
