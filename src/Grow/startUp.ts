/*
 * Declares what this feature contributes when the app starts: hooks to run, queries to load ahead,
 * and titles for payments that were cut off. It starts nothing itself; the shared start-up and
 * payment code works through these exports.
 */
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useJarsInterestUpdating } from './hooks/useJarsInterestUpdating';
import { useJarsTotalInterest } from './hooks/useJarsTotalInterest';
import { STEPS_PERIODS } from './model/records';
import { growApi } from './store/growApi';

const messages = {
  newJar: { id: 'Grow.startUp.newJar', defaultMessage: 'Your new jar' },
  refill: { id: 'Grow.startUp.refill', defaultMessage: 'Your refill' },
  emptying: { id: 'Grow.startUp.emptying', defaultMessage: 'Emptying your jar' },
  claim: { id: 'Grow.startUp.claim', defaultMessage: 'Your claim' },
};

const { getDeposits, getJarProducts, getJars, getStepsHistory } = growApi.endpoints;

export const hooks: StartUpHook[] = [useJarsTotalInterest, useJarsInterestUpdating];

/**
 * The history is cached by its argument, so each period needs a request of its own, with the same
 * { period } shape that its readers use. Deposits are loaded ahead just when that is forced.
 */
export const warmUp: WarmUp[] = [
  warm(getDeposits, undefined, { onlyWhenForced: true }),
  warm(getJarProducts, undefined),
  warm(getJars, undefined),
  ...STEPS_PERIODS.map((period) => warm(getStepsHistory, { period })),
];

const newJar = { title: messages.newJar };
const refill = { title: messages.refill };
const emptying = { title: messages.emptying };

/**
 * Keys are the names under which payments are made, so renaming one there means renaming it here.
 * Different ways to make a jar share one title: jars_stake and chain/createJar both give "Your new
 * jar". With satisfies the type is checked while the exact keys stay known.
 */
export const payments = {
  jars_stake: newJar,
  jars_withdraw_all_and_stake: newJar,
  'chain/createJar': newJar,
  jars_restake: refill,
  jars_restake_all: refill,
  'chain/restakeJar': refill,
  jars_withdraw: emptying,
  'chain/withdrawJar': emptying,
  jars_claim_total: { title: messages.claim },
} satisfies CutOffPayments;
