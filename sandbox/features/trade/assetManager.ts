/*
 * Models the exchange's contract: people pay for storage, announce access keys, set a trading key
 * for each, and deposit NEAR or tokens. Storage comes first, since keys, deposits and orders of an
 * unregistered account fail. Balances grow by deposits and change when the relayer's account
 * settles an order or pays out. Paying out a token takes two steps: pay_out lowers the balance,
 * and on_paid_out restores it if the transfer has failed.
 */
import { actions } from 'near-api-js';
import { amountFrom, ensure, TERA, type CallContext, type Contract } from '../../chain/contract';
import { sendAs, serviceAccounts } from '../../chain/serviceAccounts';
import type { World } from '../../world/World';

interface Member {
  /** What was paid for storage, in yoctoNEAR. */
  storage: bigint;
  /** Announced access keys, each with the trading key that was set for it, or an empty text. */
  keys: Map<string, string>;
  /** By token contract; "near" for NEAR. In base units. */
  balances: Map<string, bigint>;
  /** What has arrived, included in the balances, and when: the exchange sees it later. */
  deposits: { token: string; amount: bigint; time: number }[];
}

interface Members {
  members: Map<string, Member>;
}

const MILLI_NEAR = 10n ** 21n;
/**
 * One NEAR is 10^24 yoctoNEAR, so registering costs 0.009 NEAR, a key 0.004 and a token balance
 * 0.001.
 */
const price = { account: 9n * MILLI_NEAR, key: 4n * MILLI_NEAR, balance: MILLI_NEAR };

/**
 * What is left of the storage paid for. With 20 milliNEAR, two keys and one token, 20 - 9 - 8 - 1
 * leaves 2.
 */
const availableTo = ({ storage, keys, balances }: Member): bigint =>
  storage - price.account - BigInt(keys.size) * price.key - BigInt(balances.size) * price.balance;

const storageOf = (member: Member | undefined) =>
  member ? { total: String(member.storage), available: String(availableTo(member)) } : null;

function find({ members }: Members, accountId: string): Member {
  const member = members.get(accountId);
  ensure(member, `The account ${accountId} is not registered`);
  return member;
}

function credit(member: Member, token: string, amount: bigint): void {
  // Only the first amount of a token takes up storage. The entry stays when its balance falls to
  // zero, so it goes on counting.
  if (!member.balances.has(token)) {
    ensure(availableTo(member) >= price.balance, 'Not enough storage for another token');
  }
  member.balances.set(token, (member.balances.get(token) ?? 0n) + amount);
}

/**
 * Credits an amount and records its arrival. The return of a failed payout uses credit alone, so
 * it doesn't look like a new deposit.
 */
function deposit(state: Members, accountId: string, token: string, amount: bigint, time: number): void {
  const member = find(state, accountId);
  credit(member, token, amount);
  member.deposits.push({ token, amount, time });
}

const ensureOperator = ({ predecessorId }: CallContext) =>
  ensure(predecessorId === serviceAccounts.relayer, 'Only the operator may do this');

const near = 'near';

/** Holds what people have moved onto the exchange, and the keys that may trade with it. */
export const assetManager = {
  accountId: 'asset-manager.orderly-network.near',
  initialState: (): Members => ({ members: new Map() }),

  views: {
    storage_balance_bounds: () => ({ min: String(price.account), max: null }),
    storage_balance_of: ({ members }: Members, { account_id }: { account_id: string }) =>
      storageOf(members.get(account_id)),
    storage_cost_of_announce_key: () => String(price.key),
    storage_cost_of_token_balance: () => String(price.balance),
    user_account_exists: ({ members }: Members, { user }: { user: string }) => members.has(user),
    // Answers null alike for an unknown user, a key that isn't announced and a key that has no
    // trading key yet.
    get_user_trading_key: (
      { members }: Members,
      { user, orderly_key }: { user: string; orderly_key: string },
    ) => members.get(user)?.keys.get(orderly_key) || null,
    get_user_info({ members }: Members, { account }: { account: string }) {
      const member = members.get(account);
      // An unknown account gives an empty object, not an error as in the changes.
      if (!member) return {};
      const keys = [...member.keys].map(([key, trading_key]) => [key, { trading_key }]);
      const balances = [...member.balances].map(([token, balance]) => [token, { balance: String(balance) }]);
      return {
        [account]: { keys: Object.fromEntries(keys), token_balances: Object.fromEntries(balances) },
      };
    },
  },

  changes: {
    storage_deposit(
      { members }: Members,
      { account_id, registration_only }: { account_id?: string; registration_only?: boolean },
      { predecessorId, deposit, pay }: CallContext,
    ) {
      const accountId = account_id ?? predecessorId;
      const known = members.get(accountId);
      // The minimum holds for newcomers only; a member may add any amount.
      ensure(
        known || deposit >= price.account,
        'The attached deposit is less than the minimum storage balance',
      );
      // With registration_only a newcomer pays just the price of an account and a member nothing.
      // A newcomer who attaches 30 milliNEAR then keeps 9 here and gets 21 back; without the flag
      // all 30 stay.
      const kept = registration_only ? (known ? 0n : price.account) : deposit;
      const member = known ?? { storage: 0n, keys: new Map(), balances: new Map(), deposits: [] };
      member.storage += kept;
      members.set(accountId, member);
      // The change goes to whoever paid, who may have registered somebody else.
      if (deposit > kept) pay(predecessorId, deposit - kept);
      return storageOf(member);
    },

    user_announce_key(state: Members, _: object, { predecessorId, signerKey }: CallContext) {
      const member = find(state, predecessorId);
      ensure(!member.keys.has(signerKey), 'The key is announced already');
      ensure(availableTo(member) >= price.key, 'Not enough storage for another key');
      // The key is reserved without a trading key, which user_request_set_trading_key fills in
      // later.
      member.keys.set(signerKey, '');
    },

    user_request_set_trading_key(
      state: Members,
      { public_key, key }: { public_key: string; key: string },
      { predecessorId, signerKey }: CallContext,
    ) {
      const { keys } = find(state, predecessorId);
      ensure(keys.has(public_key), 'The key is not announced');
      ensure(signerKey === public_key, 'A trading key is set by the access key itself');
      keys.set(public_key, key);
    },

    user_request_key_removal(
      state: Members,
      { public_key }: { public_key: string },
      { predecessorId, deposit }: CallContext,
    ) {
      // On NEAR a function-call access key can't attach a deposit, so this single unit means that
      // a full access key has signed.
      ensure(deposit === 1n, 'Requires attached deposit of exactly 1 yoctoNEAR');
      // delete tells whether the key was there, so one call both removes and checks it.
      ensure(find(state, predecessorId).keys.delete(public_key), 'The key is not announced');
    },

    user_deposit_native_token(
      state: Members,
      { amount }: { amount: string; broker_id: string },
      { predecessorId, deposit: attached, now }: CallContext,
    ) {
      // The amount in the arguments has to be what was really attached, and more than nothing.
      ensure(amountFrom(amount) === attached && attached > 0n, 'The attached deposit is not the amount');
      deposit(state, predecessorId, near, attached, now);
    },

    ft_on_transfer(
      state: Members,
      { sender_id, amount }: { sender_id: string; amount: string },
      { predecessorId, now }: CallContext,
    ) {
      // The token's contract makes this call during ft_transfer_call, so the predecessor is the
      // token and sender_id the member.
      deposit(state, sender_id, predecessorId, amountFrom(amount), now);
      // The part that wasn't used: with zero the token's contract gives nothing back to the
      // sender.
      return '0';
    },

    /** What an order has changed: amounts in base units, negative for what was spent. */
    settle(
      state: Members,
      { user, changes }: { user: string; changes: Record<string, string> },
      context: CallContext,
    ) {
      ensureOperator(context);
      const member = find(state, user);
      for (const [token, change] of Object.entries(changes)) {
        // A change is added with its sign: 100 with "-30" leaves 70, while "-150" fails. A token
        // without an entry counts as zero.
        const balance = (member.balances.get(token) ?? 0n) + BigInt(change);
        ensure(balance >= 0n, 'The order is not covered');
        member.balances.set(token, balance);
      }
    },

    pay_out(
      state: Members,
      { user, token, amount }: { user: string; token: string; amount: string },
      context: CallContext,
    ) {
      ensureOperator(context);
      const { balances } = find(state, user);
      const left = (balances.get(token) ?? 0n) - amountFrom(amount);
      ensure(left >= 0n, 'The account has less than that');
      // Lowered before the transfer starts, so the same amount can't be paid out again while the
      // transfer is under way.
      balances.set(token, left);
      // NEAR is paid by the contract itself, so no token contract can refuse it and no callback is
      // needed.
      if (token === near) return context.pay(user, amountFrom(amount));
      return context
        .call(token, 'ft_transfer', { receiver_id: user, amount }, { deposit: 1n })
        .callback('on_paid_out', { user, token, amount });
    },

    /** Who isn't registered with a token can't receive it. */
    on_paid_out(
      state: Members,
      { user, token, amount }: { user: string; token: string; amount: string },
      { accountId, predecessorId, result }: CallContext,
    ) {
      // This method can raise a balance, so only the contract's own callback gets through.
      ensure(predecessorId === accountId, 'Method on_paid_out is private');
      if (!result?.ok) credit(find(state, user), token, amountFrom(amount));
      return Boolean(result?.ok);
    },
  },
} satisfies Contract<Members>;

/** What only the exchange itself may do. Tells whether it has worked. */
export function operate({ chain }: World, method: 'settle' | 'pay_out', args: object): boolean {
  const call = actions.functionCall(method, args, 60n * TERA, 0n);
  const { result } = sendAs(chain, serviceAccounts.relayer, assetManager.accountId, [call]);
  // A token transfer that failed still ends in a successful callback, which returns false, so ok
  // alone isn't enough. settle returns no value, which counts as success.
  return result.ok && result.value !== false;
}
