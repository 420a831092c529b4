/*
 * Puts the switches by which tests and developers steer the sandbox into one service under
 * `/control/`. createControl joins the switches made here, for resets, page settings, time,
 * wallets and balances, with those of other modules and of the features, and sets a listing of
 * them in front. The handlers work on the world that comes with each call, so the module keeps no
 * state of its own. Only the reset and the settings go through the Stage given to createControl.
 */
import { randomInt } from 'node:crypto';
import type { BuildSettings } from '../../platform/buildSettings/types';
import { balancesOf, setBalances, type Balances } from '../chain/balances';
import { companionControl } from '../companion';
import { demoWallet } from '../createWorld';
import { features } from '../features';
import { nearNodeControl } from '../near/nodes';
import { relayerControl } from '../relayer';
import { endpoint, fields } from '../server/endpoint';
import { latencyControl } from '../server/latency';
import { steer, type Switch } from '../server/steer';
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
  /**
   * Changed in place, never replaced: a PATCH adds or overwrites the keys it names and leaves the
   * others as they were.
   */
  settings: Partial<BuildSettings>;
  reset(): void;
}

const clockControl = [
  steer('GET clock', "the world's time", ({ world }) => ({ now: world.clock.now() })),
  steer('POST clock', 'moves time ahead, and the chain with it: {advanceMs}', ({ world, body }) => {
    world.clock.advance(fields<{ advanceMs: number }>(body, 'advanceMs').advanceMs);
    return { now: world.clock.now() };
  }),
];

const walletsControl = [
  steer(
    'POST wallets',
    'a fresh wallet, answered as by a reset: {username?, balances?}',
    ({ world, body }) => {
      // Without a username the wallet gets a random one, from `user0` to `user999999999`, so a
      // test that needs no certain name can leave it out.
      const { username = `user${randomInt(1e9)}`, balances } = fields<{
        username?: string;
        balances?: Balances;
      }>(body);
      return addWallet(world, username, balances);
    },
  ),
  steer('GET balances/:accountId', 'what an account has', ({ world, parts }) =>
    balancesOf(world, parts.accountId),
  ),
  steer(
    'PATCH balances/:accountId',
    'sets what an account has: {ROZIV?, NEAR?, …}, as texts',
    ({ world, parts, body }) => {
      setBalances(world, parts.accountId, fields<Balances>(body));
      // Read back from the world after the change, not echoed from the body.
      return balancesOf(world, parts.accountId);
    },
  ),
];

/**
 * Answers at the base path itself with an object of route to effect. Routes serve as keys, so of
 * two switches with the same route only the later would show.
 */
const listSwitches = (switches: Switch[]) =>
  endpoint('GET ', () => Object.fromEntries(switches.map(({ route, effect }) => [route, effect])));

/** Lets tests and developers steer the world. A feature adds what its tests need beside its endpoints. */
export function createControl(stage: Stage): Service {
  const switches: Switch[] = [
    steer('POST reset', 'a new world; answers with the demo wallet: phrase, accountId, username', () => {
      // The answer is the constant, not something read from the new world, so it holds only while
      // a reset builds a world with the demo wallet in it.
      stage.reset();
      return demoWallet;
    }),
    steer(
      'PATCH settings',
      `build settings of the app's page, from its next load: {isE2E: true}`,
      ({ body }) => Object.assign(stage.settings, fields<Partial<BuildSettings>>(body)),
    ),
    ...accountPreviewsControl,
    ...accountsControl,
    ...clockControl,
    ...companionControl,
    ...flagsControl,
    ...journalControl,
    ...latencyControl,
    ...nearNodeControl,
    ...plannedAnswersControl,
    ...relayerControl,
    ...requestLogControl,
    ...sessionsControl,
    ...walletsControl,
    ...features.flatMap(({ control = [] }) => control),
  ];
  // The listing is made from the finished array and is no part of it, so it doesn't list itself.
  return { base: '/control/', format: bare, endpoints: [listSwitches(switches), ...switches] };
}
