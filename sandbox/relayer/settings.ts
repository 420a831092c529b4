import { fields } from '../server/endpoint';
import { steer } from '../server/steer';
import { worldState } from '../world/World';

interface RelayerSettings {
  /** How long a quote can be used. */
  ttlSec: number;
  /** What each transaction of an operation costs, in whole Roziv. */
  fee: string;
  /** How long the relayer holds a signed action before it carries it out. */
  delayMs: number;
  /** Transactions at this position fail on the chain. */
  failAt: number | null;
  /** Transactions at this position wait, until this is changed. */
  holdAt: number | null;
}

export const settings = worldState<RelayerSettings>(() => ({
  ttlSec: 30,
  fee: '0.8',
  delayMs: 1000,
  failAt: null,
  holdAt: null,
}));

export const settingsControl = [
  steer(
    'PATCH relayer',
    'how long quotes last, the fee, how long execution takes, a position that fails or waits: {ttlSec?, fee?, delayMs?, failAt?, holdAt?}',
    ({ world, body }) => Object.assign(settings(world), fields<Partial<RelayerSettings>>(body)),
  ),
];
