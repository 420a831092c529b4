import { YEAR } from '../../world/time';
import { TERA, type CallContext, type Contract, type ViewContext } from '../contract';
import { fungibleToken, type TokenState } from './fungibleToken';

const token = fungibleToken('token.roziv.near', { symbol: 'ROZIV', name: 'Roziv', decimals: 18 });

/** Holds the rewards that wait to be claimed. */
export const PAYOUTS_ACCOUNT = 'payouts.roziv.near';

/** When the first tokens were minted. */
const START = Date.UTC(2024, 0, 1);
const STEPS_PER_YEAR = 50_000_000_000_000;
const STEPS_PER_ROZIV_AT_START = 1000;
const STEPS_PER_ROZIV_ADDED_PER_YEAR = 1600;

/** How many steps mint one token at that time. */
export const stepsPerRozivAt = (now: number) =>
  STEPS_PER_ROZIV_AT_START + ((now - START) / YEAR) * STEPS_PER_ROZIV_ADDED_PER_YEAR;

/** Mints for steps: the more steps have been made since the start, the less one is worth. */
export const rozivToken = {
  ...token,
  views: {
    ...token.views,
    get_steps_since_tge: (_state: TokenState, _args: object, { now }: ViewContext) =>
      Math.floor(((now - START) / YEAR) * STEPS_PER_YEAR),
    formula(_state: TokenState, { steps_since_tge, steps }: { steps_since_tge: number; steps: number }) {
      const added = (steps_since_tge / STEPS_PER_YEAR) * STEPS_PER_ROZIV_ADDED_PER_YEAR;
      const stepsPerRoziv = STEPS_PER_ROZIV_AT_START + added;
      return String((BigInt(steps) * 10n ** 24n) / BigInt(Math.round(stepsPerRoziv * 1e6)));
    },
  },
  changes: {
    ...token.changes,
    /** Has the rewards that the memo names paid to the caller. */
    claim_rewards: (_state: TokenState, { memo }: { memo: string }, { predecessorId, call }: CallContext) =>
      call(PAYOUTS_ACCOUNT, 'pay_rewards', { owner: predecessorId, memo }, { gas: 20n * TERA }),
  },
} satisfies Contract<TokenState>;
