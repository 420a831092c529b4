/*
 * Joins jars, legacy deposits and step counting into one feature, and furnishes the demo account
 * with jars at different stages of their terms.
 */
import { setBalances } from '../../chain/balances';
import type { Feature } from '../../world/Feature';
import { addDeposit, depositEndpoints, depositsControl } from './deposits';
import { addJar, jarEndpoints, jarsControl } from './jars';
import { earlierJarsContract, jarsContract } from './jarsContract';
import { setWalker, stepsControl, stepsEndpoints } from './steps';

/**
 * As a fraction of a day, since ages are given in days: 5 / 1440, about 0.0035.
 */
const FIVE_MINUTES = 5 / (24 * 60);

export const grow: Feature = {
  endpoints: [...jarEndpoints, ...depositEndpoints, ...stepsEndpoints],
  control: [...jarsControl, ...depositsControl, ...stepsControl],
  contracts: [jarsContract, earlierJarsContract],
  flags: {
    feature_grow_l1_v2: true,
    feature_jars_restake_all: true,
    feature_jars_stepper_product_id: 'steps_365d_20apy',
    feature_jars_zero_screen_onboarding: true,
  },
  furnish(world, demoAccountId) {
    // What the interest is paid from.
    setBalances(world, jarsContract.accountId, { ROZIV: '1000000' });
    // Comes before the jars, because addJar reckons the claimed interest of a jar that follows
    // steps from its owner's walker.
    setWalker(world, demoAccountId, { usual: 9200 });
    // The first jar is past its term, and the third gets there five minutes after the world
    // begins, so a tester can watch it happen.
    const jars = [
      { productId: '180d_6apy', amount: '500', ageDays: 186 },
      { productId: '365d_12apy', amount: '2500', ageDays: 120 },
      { productId: '90d_3apy', amount: '300', ageDays: 90 - FIVE_MINUTES },
      { productId: 'steps_365d_20apy', amount: '800', ageDays: 40 },
    ];
    // The interest up to nine days ago counts as claimed, and what came later is left to claim.
    // For the first jar, 186 days old with a term of 180, that is the interest of three days.
    for (const jar of jars) addJar(world, demoAccountId, { ...jar, claimedDaysAgo: 9 });
    // Older than its twelve months, so it can be withdrawn at once.
    addDeposit(world, demoAccountId, { name: 'Your First Jar', amount: '120', ageDays: 400 });
  },
};
