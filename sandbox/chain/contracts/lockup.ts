/*
 * Keeps lockups that release their tokens evenly over time, and reports or pays out what has been
 * released. The view and the claim both compute the released part afresh from the clock, so only
 * the claimed part is ever updated. Payouts go through the token contract.
 */
import type { Lockup } from '../../../src/shared/chain/lockups/rozivLockupsSlice';
import type { Units } from '../../../src/utils/decimal';
import { ensure, type CallContext, type Contract, type ViewContext } from '../contract';
import { rozivToken } from './rozivToken';

/** Tokens that become the owner's little by little between two moments, in milliseconds since the epoch. */
interface HeldLockup {
  owner: string;
  total: bigint;
  claimed: bigint;
  from: number;
  until: number;
}

interface LockupState {
  lockups: HeldLockup[];
}

/**
 * The share is clamped to 0 through 1 and rounded down to millionths, so that the rest is bigint
 * arithmetic. With a total of 1000 and a third of the time gone, that is 1000 * 333333 / 1000000 =
 * 333.
 */
function releasedOf({ total, from, until }: HeldLockup, now: number): bigint {
  const share = Math.min(Math.max((now - from) / (until - from), 0), 1);
  return (total * BigInt(Math.floor(share * 1e6))) / 1_000_000n;
}

/** Holds what was handed out at the start of the token, and pays out what it has released. */
export const lockup = {
  accountId: 'lockup.roziv.near',
  initialState: (): LockupState => ({ lockups: [] }),

  views: {
    // The id is the position in the whole list, not among the owner's own lockups.
    get_account_lockups: (
      { lockups }: LockupState,
      { account_id }: { account_id: string },
      { now }: ViewContext,
    ) =>
      lockups.flatMap((held, id): [number, Lockup][] =>
        held.owner === account_id
          ? [
              [
                id,
                {
                  total_balance: String(held.total) as Units,
                  unlocked_balance: String(releasedOf(held, now)) as Units,
                  claimed_balance: String(held.claimed) as Units,
                },
              ],
            ]
          : [],
      ),
  },

  changes: {
    claim({ lockups }: LockupState, _args: object, { predecessorId, now, call }: CallContext) {
      let due = 0n;
      for (const held of lockups.filter(({ owner }) => owner === predecessorId)) {
        const released = releasedOf(held, now);
        due += released - held.claimed;
        // Recording the full released amount makes the next claim pay only the growth since this
        // one.
        held.claimed = released;
      }
      ensure(due > 0n, 'Nothing to claim');
      return call(
        rozivToken.accountId,
        'ft_transfer',
        { receiver_id: predecessorId, amount: String(due) },
        { deposit: 1n },
      );
    },
  },
} satisfies Contract<LockupState>;
