import { randomInt } from 'node:crypto';
import type { BuildSettings } from '../../platform/buildSettings/types';
import { balancesOf, setBalances, type Balances } from '../chain/balances';
import { companionControl } from '../companion';
import { demoWallet } from '../createWorld';
import { features } from '../features';
import { nearNodeControl } from '../near/query';
import { relayerControl } from '../relayer';
import { endpoint, fields } from '../server/endpoint';
import { plannedAnswersControl } from '../server/plannedAnswers';
import { requestLogControl } from '../server/requestLog';
import { bare, type Service } from '../server/service';
import { accountPreviewsControl } from '../wallet/accountPreviews';
import { accountsControl } from '../wallet/accounts';
import { flagsControl } from '../wallet/config';
import { sessionsControl } from '../wallet/sessions';
import { addWallet } from '../wallet/wallets';
import type { World } from '../world/World';
import { journalControl } from './journal';

/** What is to be seen at the moment: the world, and settings for the app's page over those that lead it here. */
export interface Stage {
  world: World;
  settings: Partial<BuildSettings>;
  reset(): void;
}

const clockControl = [
  endpoint('GET clock', ({ world }) => ({ now: world.clock.now() })),
  endpoint('POST clock', ({ world, body }) => {
    world.clock.advance(fields<{ advanceMs: number }>(body, 'advanceMs').advanceMs);
    return { now: world.clock.now() };
  }),
];

const walletsControl = [
  /** A fresh user, for a test of its own. Names and balances are free to choose. */
  endpoint('POST wallets', ({ world, body }) => {
    const { username = `user${randomInt(1e9)}`, balances } = fields<{
      username?: string;
      balances?: Balances;
    }>(body);
    return addWallet(world, username, balances);
  }),
  endpoint('GET balances/:accountId', ({ world, parts }) => balancesOf(world, parts.accountId)),
  endpoint('PATCH balances/:accountId', ({ world, parts, body }) => {
    setBalances(world, parts.accountId, fields<Balances>(body));
    return balancesOf(world, parts.accountId);
  }),
];

/** Lets tests and developers steer the world. A feature adds what its tests need beside its endpoints. */
export const createControl = (stage: Stage): Service => ({
  base: '/control/',
  format: bare,
  endpoints: [
    endpoint('POST reset', () => {
      stage.reset();
      return demoWallet;
    }),
    endpoint('PATCH settings', ({ body }) =>
      Object.assign(stage.settings, fields<Partial<BuildSettings>>(body)),
    ),
    ...accountPreviewsControl,
    ...accountsControl,
    ...clockControl,
    ...companionControl,
    ...flagsControl,
    ...journalControl,
    ...nearNodeControl,
    ...plannedAnswersControl,
    ...relayerControl,
    ...requestLogControl,
    ...sessionsControl,
    ...walletsControl,
    ...features.flatMap(({ control = [] }) => control),
  ],
});
