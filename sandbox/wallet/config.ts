/*
 * Merges the flags of all features into one map for each world, sends it to the app together with
 * the experiments, and lets control change it. Changes are made in the map itself, so they last as
 * long as the world.
 */
import type { ConfigMeta, ConfigRequest, FeatureMap } from '../../src/shared/api/appApi';
import { Answer, fields } from '../server/endpoint';
import { steer } from '../server/steer';
import { withFileHost } from '../server/withFileHost';
import { worldState } from '../world/World';
import { forEveryone } from './endpoints';

/**
 * Arrays don't count, so a list of flags is replaced as a whole instead of being spread into
 * numbered keys.
 */
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What the server sends. The app leaves features off unless it is told otherwise, so each turns itself on. */
export const flags = worldState(({ features }) => {
  const all: FeatureMap = {};
  // Cloned, so that no world changes the objects that the features declare.
  for (const [key, value] of features.flatMap(({ flags = {} }) => Object.entries(structuredClone(flags)))) {
    const known = all[key];
    // Merges one level deep: {a: 1} and {b: 2} under one key give {a: 1, b: 2}. In other cases the
    // later feature's value wins.
    all[key] = isRecord(known) && isRecord(value) ? { ...known, ...value } : value;
  }
  return all;
});

export const experiments: ConfigMeta = { experiments: [], experiment_set_id: 'sandbox' };

export const config = [
  forEveryone('POST config.json', ({ world, body, origin }) => {
    fields<ConfigRequest>(body, 'wallet.user_has_telegram_app');
    return new Answer(withFileHost(flags(world), origin), experiments);
  }),
];

export const flagsControl = [
  steer('GET flags', 'feature flags', ({ world }) => flags(world)),
  steer(
    'PATCH flags',
    "changes feature flags; null removes one, so that the app's own default counts",
    ({ world, body }) => {
      for (const [key, value] of Object.entries(fields<FeatureMap>(body))) {
        if (value === null) delete flags(world)[key];
        else flags(world)[key] = value;
      }
      return flags(world);
    },
  ),
];
