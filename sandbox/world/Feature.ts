import type { FeatureMap } from '../../src/shared/api/appApi';
import type { AnyContract } from '../chain/contract';
import type { Operations } from '../relayer/operations';
import type { Endpoint } from '../server/endpoint';
import type { Service } from '../server/service';
import type { Switch } from '../server/steer';
import type { World } from './World';

/** What one feature of the app adds to the world. */
export interface Feature {
  /** What the wallet server answers. */
  endpoints?: Endpoint[];
  /** What the control address can do: all that only tests need to change. */
  control?: Switch[];
  /** Servers with an address of their own. */
  services?: Service[];
  contracts?: AnyContract[];
  /** What the relayer runs for it, by entity type. */
  operations?: Operations;
  /** What turns it on. Features that share a flag whose value is a record each name their own members. */
  flags?: FeatureMap;
  /** Hears of each ad that was watched to its end, with what the app has sent along. */
  payForAd?(world: World, told: Record<string, unknown>, placement: string | undefined): void;
  /** Gives a new world what the feature shows, and the demo wallet its belongings. */
  furnish?(world: World, demoAccountId: string): void;
}
