/*
 * Asks `getWorld()` at each call; a referrer that isn't set becomes ''.
 */
import { getWorld } from '../control';
import type { GetInstallReferrer } from './types';

export const getInstallReferrer: GetInstallReferrer = async () => getWorld().installReferrer ?? '';
