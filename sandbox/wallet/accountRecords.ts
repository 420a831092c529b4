import type { AccountRecord } from '../../src/shared/api/appApi';
import { worldState, type World } from '../world/World';

/** The wallet's users by account id, each as its own app gets it. */
export const accountRecords = worldState(() => new Map<string, AccountRecord>());

export const findUser = (world: World, username: string): AccountRecord | undefined =>
  [...accountRecords(world).values()].find((user) => user.username.toLowerCase() === username.toLowerCase());
