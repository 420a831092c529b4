/*
 * Keeps every account's jars in one list and moves tokens for them through the Roziv token
 * contract. A jar begins in ft_on_transfer, when tokens have arrived, and ends when restaking or
 * withdrawing sets isClosed; it stays in the list either way. Principal and interest go separate
 * ways: withdrawals and restakes leave `claimed` alone, and claim_total pays interest without
 * closing anything. The lookups by owner are shared by the views, the changes and the relayer's
 * operations, and walkers feed the interest calculation.
 */
import type { JarView, JarsInterest } from '../../../src/Grow/model/records';
import type { Units } from '../../../src/utils/decimal';
import { amountFrom, ensure, type CallContext, type Contract, type ViewContext } from '../../chain/contract';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { roziv } from '../../chain/holdings';
import { serviceAccounts } from '../../chain/serviceAccounts';
import { sum } from '../../chain/sum';
import { earnedBy, endOf, scoreAt, termsOf, type HeldJar } from './interest';
import { findObstacle, findTerms } from './products';
import type { Walker } from './walkers';

export interface JarsState {
  /** Closed ones too, so that an id is a place in this list, counted from 1. */
  jars: HeldJar[];
  /**
   * Keyed by account. An account without an entry is passed on as undefined to earnedBy and
   * scoreAt.
   */
  walkers: Map<string, Walker>;
}

interface Owner {
  account_id: string;
}

export const jarsOf = ({ jars }: JarsState, owner: string) => jars.filter((jar) => jar.owner === owner);

/**
 * Closed jars count as well, so one that was emptied still takes up its place in the product's
 * limit per account.
 */
export const countOf = (state: JarsState, owner: string, productId: string) =>
  jarsOf(state, owner).filter((jar) => jar.productId === productId).length;

/** Open jars whose term is over. */
export const idleJarsOf = (state: JarsState, owner: string, now: number) =>
  jarsOf(state, owner).filter((jar) => !jar.isClosed && endOf(jar) <= now);

export function openJar(
  state: JarsState,
  owner: string,
  productId: string,
  principal: bigint,
  createdAt: number,
) {
  // With three jars in the list the next id is 4. Taking a jar out of the list would let an id be
  // given twice, which is why jars are closed and not removed.
  const id = state.jars.length + 1;
  const jar: HeldJar = { id, owner, productId, principal, createdAt, claimed: 0n, isClosed: false };
  state.jars.push(jar);
  return jar;
}

/** Interest that is earned and not yet paid. */
export function interestOf(state: JarsState, owner: string, now: number): JarsInterest {
  // Closed jars are not left out here: what earnedBy gives for them beyond `claimed` is still owed
  // to the owner.
  const owed = jarsOf(state, owner)
    .map((jar) => [jar.id, earnedBy(jar, state.walkers.get(owner), now) - jar.claimed] as const)
    .filter(([, amount]) => amount > 0n);
  // Both parts come from the same filtered pairs, so the total is the sum of the details. A jar
  // that is owed nothing has no key in `detailed`.
  return {
    total: String(sum(owed.map(([, amount]) => amount))) as Units,
    detailed: Object.fromEntries(owed.map(([id, amount]) => [id, String(amount) as Units])),
  };
}

/**
 * Amounts leave as decimal strings, since JSON has no bigint. What was claimed stays inside.
 */
const viewOf = ({ id, productId, principal, createdAt }: HeldJar): JarView => ({
  id,
  product_id: productId,
  principal: String(principal) as Units,
  created_at: createdAt,
});

/**
 * The search covers only the caller's own open jars, so somebody else's id, a closed jar and an
 * unknown number all give the same message. A jar is mature from the very millisecond its term
 * ends.
 */
function findIdleJar(state: JarsState, id: number, { predecessorId, now }: CallContext): HeldJar {
  const jar = jarsOf(state, predecessorId).find((held) => held.id === id && !held.isClosed);
  // The id comes from the caller's arguments and may be of another type; JSON keeps the quotes of
  // "3", which tells it from 3.
  ensure(jar, `Jar ${JSON.stringify(id)} doesn't exist`);
  ensure(endOf(jar) <= now, 'The jar is not mature yet');
  return jar;
}

/** Marks interest that is paid. Principals come from here, too. */
export const INTEREST_MEMO = 'jars.claim';

/**
 * The token standard wants exactly one yoctoNEAR attached to ft_transfer. Nothing is sent for an
 * amount of zero, as with a product that charges no fee, because the standard allows only positive
 * transfers.
 */
function pay({ call }: CallContext, receiver_id: string, amount: bigint, memo: string): void {
  const args = { receiver_id, amount: String(amount), memo };
  if (amount > 0n) call(rozivToken.accountId, 'ft_transfer', args, { deposit: 1n });
}

/**
 * No tokens move: the principal passes to a new jar with a new id, a term that starts now and
 * nothing claimed. Restaking jar 2 of five closes it and opens jar 6, while jar 2 keeps its own
 * record of interest.
 */
function refill(state: JarsState, jar: HeldJar, productId: string, now: number): JarView {
  jar.isClosed = true;
  return viewOf(openJar(state, jar.owner, productId, jar.principal, now));
}

/**
 * `percent` is a fraction of one, despite its name: 0.001 becomes 1000 millionths, which is 0.1%.
 * With a fixed part of 0.1, a jar of 100 tokens is charged 0.1 + 0.1 = 0.2. Scaling to whole
 * millionths keeps the principal in bigint, and the division rounds the fee down to a unit.
 */
function feeOf(jar: HeldJar): bigint {
  const { percent = 0, fix = '0' } = termsOf(jar).withdrawalFee ?? {};
  return (jar.principal * BigInt(Math.round(percent * 1e6))) / 1_000_000n + roziv.toUnits(fix);
}

/** Pays back the principals, less what their products charge for it. */
function empty(jars: HeldJar[], context: CallContext) {
  // The fee is worked out jar by jar, so the fixed part is charged once for each jar and not once
  // for each withdrawal.
  const fee = sum(jars.map(feeOf));
  const amount = sum(jars.map(({ principal }) => principal)) - fee;
  // Closing keeps the jars out of later idle lists, so that their principals aren't paid a second
  // time.
  for (const jar of jars) jar.isClosed = true;
  pay(context, context.predecessorId, amount, 'jars.withdraw');
  pay(context, serviceAccounts.fees, fee, 'jars.withdrawal_fee');
  return { amount: String(amount), fee: String(fee) };
}

/** Locks tokens for a term, and pays interest on them as the world's clock runs. */
export const jarsContract = {
  accountId: 'jars.roziv.near',
  // Builds a new list and map on each call, since two contracts use this same function and must
  // not share jars.
  initialState: (): JarsState => ({ jars: [], walkers: new Map() }),

  views: {
    get_jars_for_account: (state: JarsState, { account_id }: Owner) =>
      jarsOf(state, account_id).flatMap((jar) => (jar.isClosed ? [] : viewOf(jar))),
    get_total_interest: (state: JarsState, { account_id }: Owner, { now }: ViewContext) => ({
      amount: interestOf(state, account_id, now),
      timestamp: now,
    }),
    get_score_interest: ({ walkers }: JarsState, { account_id }: Owner, { now }: ViewContext) =>
      String(scoreAt(walkers.get(account_id), now)),
  },

  changes: {
    /** Tokens that arrive with the name of a product become a jar. Those that are refused go back. */
    ft_on_transfer(
      state: JarsState,
      args: { sender_id: string; amount: string; msg: string },
      context: CallContext,
    ) {
      // The caller is the token contract, not the person: the owner is `sender_id`, which can be
      // believed only when it comes from that contract.
      ensure(context.predecessorId === rozivToken.accountId, 'Only Roziv can be locked');
      const terms = findTerms((JSON.parse(args.msg) as { product_id?: string }).product_id);
      ensure(terms, "The product doesn't exist");
      const principal = amountFrom(args.amount);
      // The limit is checked against the jars held before this one, so a product with a limit of 3
      // accepts a jar at 2 and refuses it at 3.
      const obstacle = findObstacle(terms, principal, countOf(state, args.sender_id, terms.productId));
      ensure(!obstacle, `The jar is refused: ${obstacle}`);
      openJar(state, args.sender_id, terms.productId, principal, context.now);
      // Under the token standard this is the amount to give back: zero keeps the whole transfer in
      // the jar.
      return '0';
    },

    claim_total(state: JarsState, _args: object, context: CallContext): JarsInterest {
      // Taken before `claimed` is raised, since interestOf subtracts it; afterwards the same call
      // would find nothing owed.
      const interest = interestOf(state, context.predecessorId, context.now);
      // Each jar goes up by just what the answer lists for it, so the sums marked and the sum paid
      // are the same. Jars that are owed nothing have no entry and go up by zero.
      for (const jar of jarsOf(state, context.predecessorId))
        jar.claimed += BigInt(interest.detailed[jar.id] ?? 0);
      pay(context, context.predecessorId, BigInt(interest.total), INTEREST_MEMO);
      return interest;
    },

    restake(state: JarsState, { jar_id }: { jar_id: number }, context: CallContext) {
      const jar = findIdleJar(state, jar_id, context);
      ensure(termsOf(jar).allowsRestaking, "The product doesn't support restaking");
      return refill(state, jar, jar.productId, context.now);
    },

    /** Each idle jar that allows it starts anew: in its own product, unless another is named. */
    restake_all(
      state: JarsState,
      { product_id }: { product_id?: string },
      { predecessorId, now }: CallContext,
    ) {
      // Checked before any jar is closed, so a wrong name changes nothing. Without a name each jar
      // keeps its product.
      ensure(product_id === undefined || findTerms(product_id), "The product doesn't exist");
      // The list of idle jars is complete before the first refill, so jars that are pushed on the
      // way are not visited.
      return idleJarsOf(state, predecessorId, now)
        .filter((jar) => termsOf(jar).allowsRestaking)
        .map((jar) => refill(state, jar, product_id ?? jar.productId, now));
    },

    withdraw(state: JarsState, { jar_id }: { jar_id: number }, context: CallContext) {
      const { amount, fee } = empty([findIdleJar(state, jar_id, context)], context);
      return { withdrawn_amount: amount, fee };
    },

    withdraw_all(state: JarsState, _args: object, context: CallContext) {
      // Jars still in their term are passed over, not refused.
      const { amount, fee } = empty(idleJarsOf(state, context.predecessorId, context.now), context);
      return { total_amount: amount, fee };
    },
  },
} satisfies Contract<JarsState>;

/** People still hold jars on it. It counts them anew, so that a number may stand for a jar on each. */
export const earlierJarsContract = { ...jarsContract, accountId: 'jars-v1.roziv.near' };
