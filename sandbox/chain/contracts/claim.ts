/*
 * Keeps a dated list of mints and pays an owner's share out in tokens on request. The views and
 * the claim sift this list by the same owner and age tests, so a claim pays what the balance view
 * gives as available at that moment. It then drops the owner's entries and has the token contract
 * make the transfer.
 */
import { inSeconds } from '../../world/time';
import { ensure, type CallContext, type Contract, type ViewContext } from '../contract';
import { sum } from '../sum';
import { rozivToken } from './rozivToken';

interface Mint {
  owner: string;
  amount: bigint;
  /** In milliseconds since the epoch. */
  at: number;
}

interface ClaimState {
  mints: Mint[];
}

/** Seconds after which tokens that nobody claimed are lost. */
const BURN_PERIOD = 30 * 24 * 3600;

/**
 * The limit itself is excluded: a mint exactly 2,592,000,000 ms old, which is 30 days, no longer
 * counts.
 */
const isClaimable = ({ at }: Mint, now: number) => now - at < BURN_PERIOD * 1000;
const totalOf = (mints: Mint[]) => String(sum(mints.map(({ amount }) => amount)));

/** Holds what was minted for people's steps until they claim it. */
export const claim = {
  accountId: 'claim.roziv.near',
  initialState: (): ClaimState => ({ mints: [] }),

  views: {
    get_claimable_balance_for_account(
      { mints }: ClaimState,
      { account_id }: { account_id: string },
      { now }: ViewContext,
    ) {
      const own = mints.filter(({ owner }) => owner === account_id);
      return { total: totalOf(own), available: totalOf(own.filter((mint) => isClaimable(mint, now))) };
    },

    get_burn_status({ mints }: ClaimState, { account_id }: { account_id: string }, { now }: ViewContext) {
      const own = mints.filter(({ owner }) => owner === account_id);
      const claimable = own.filter((mint) => isClaimable(mint, now));
      // Including `now` keeps the minimum finite: for an empty list the answer is the present
      // moment, not Infinity.
      const oldest = (list: Mint[]) => inSeconds(Math.min(now, ...list.map(({ at }) => at)));
      return {
        burn_period: BURN_PERIOD,
        min_claimable_ts: claimable.length > 0 ? oldest(claimable) : 0,
        // A claim takes all mints away, and with the next one the period begins anew.
        claim_period_refreshed_at: oldest(own),
      };
    },
  },

  changes: {
    claim(state: ClaimState, _args: object, { predecessorId, now, call }: CallContext) {
      const total = totalOf(
        state.mints.filter((mint) => mint.owner === predecessorId && isClaimable(mint, now)),
      );
      ensure(total !== '0', 'Nothing to claim');
      // Expired mints go too, though they weren't paid. The total has to be taken before this, and
      // the new list has to be assigned on `state`, since a destructured `mints` would change only
      // a local variable.
      state.mints = state.mints.filter(({ owner }) => owner !== predecessorId);
      call(
        rozivToken.accountId,
        'ft_transfer',
        { receiver_id: predecessorId, amount: total },
        { deposit: 1n },
      );
      return { total };
    },
  },
} satisfies Contract<ClaimState>;
