/*
 * Assembles the portfolio's endpoints, controls and flags, and furnishes the demo account with a
 * lock-up, balances and a past.
 */
import { setBalances } from '../../chain/balances';
import { addLockup } from '../../chain/holdings';
import { flags } from '../../wallet/config';
import type { Feature } from '../../world/Feature';
import { inSeconds } from '../../world/time';
import { feed, feedControl } from './feed';
import { addHistory } from './history';
import { rates } from './rates';

/**
 * In seconds, like the timestamp it is subtracted from.
 */
const HALF_A_YEAR = 185 * 24 * 3600;

export const portfolio: Feature = {
  endpoints: [...rates, ...feed],
  control: feedControl,
  flags: { feature_tge_claim_button: true },
  furnish(world, demoAccountId) {
    // The token came into being half a year ago, and lock-ups unlock over two.
    flags(world).feature_tge_timestamp = inSeconds(world.clock.now()) - HALF_A_YEAR;
    addLockup(world, demoAccountId, '600', 0.25, 1.5);
    setBalances(world, demoAccountId, { USDC: '120', 'USDC.e': '36.25' });
    // Reads the Roziv balance, jars and unclaimed mints as they are now, so whatever changes them
    // must be furnished earlier.
    addHistory(world, demoAccountId);
  },
};
