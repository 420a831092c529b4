import { Chain } from '../chain/Chain';
import { contracts as sharedContracts } from '../chain/contracts';
import { Clock } from './Clock';
import type { Feature } from './Feature';

interface WorldOptions {
  clock?: Clock;
  features?: Feature[];
}

/**
 * Everything that the app can find out there. It holds the time and the chain; all other state stands in the module
 * that needs it, declared with `worldState` or `accountState`.
 */
export class World {
  readonly clock: Clock;
  readonly chain: Chain;
  readonly features: Feature[];

  constructor({ clock = new Clock(), features = [] }: WorldOptions = {}) {
    this.clock = clock;
    this.features = features;
    this.chain = new Chain(clock, [
      ...sharedContracts,
      ...features.flatMap(({ contracts = [] }) => contracts),
    ]);
  }
}

/** State that a module keeps in the world. A new world starts without it, so nothing needs to be cleared. */
export function worldState<State>(initial: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    const state = states.get(world) ?? initial(world);
    states.set(world, state);
    return state;
  };
}

/** State that a module keeps for each account of a world. */
export function accountState<State extends object>(
  initial: (world: World, accountId: string) => State,
): (world: World, accountId: string) => State {
  const states = worldState(() => new Map<string, State>());
  return (world, accountId) => {
    const state = states(world).get(accountId) ?? initial(world, accountId);
    states(world).set(accountId, state);
    return state;
  };
}
