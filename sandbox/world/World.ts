import { Chain } from '../chain/Chain';
import type { AnyContract } from '../chain/contract';
import { contracts as builtContracts } from '../chain/contracts';
import { Clock } from './Clock';

interface WorldOptions {
  clock?: Clock;
  contracts?: AnyContract[];
}

/**
 * Everything that the app can find out there. It holds the time and the chain; all other state stands in the module
 * that needs it, declared with `worldState` or `accountState`.
 */
export class World {
  readonly clock: Clock;
  readonly chain: Chain;

  constructor({ clock = new Clock(), contracts = builtContracts }: WorldOptions = {}) {
    this.clock = clock;
    this.chain = new Chain(clock, contracts);
  }
}

/** State that a module keeps in the world. A new world starts without it, so nothing needs to be cleared. */
export function worldState<State>(initial: () => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    const state = states.get(world) ?? initial();
    states.set(world, state);
    return state;
  };
}

/** The same for each account. */
export function accountState<State extends object>(
  initial: () => State,
): (world: World, accountId: string) => State {
  const states = worldState(() => new Map<string, State>());
  return (world, accountId) => {
    const state = states(world).get(accountId) ?? initial();
    states(world).set(accountId, state);
    return state;
  };
}
