import type { ConfigMeta, ConfigRequest, FeatureMap } from '../../src/shared/api/appApi';
import { Answer, endpoint, fields } from '../server/endpoint';
import { worldState } from '../world/World';
import { builtFeatures } from './builtFeatures';
import { forEveryone } from './endpoints';

export const flags = worldState<FeatureMap>(() => ({ ...builtFeatures }));

export const experiments: ConfigMeta = { experiments: [], experiment_set_id: 'sandbox' };

export const config = [
  forEveryone('POST config.json', ({ world, body }) => {
    fields<ConfigRequest>(body, 'wallet.user_has_telegram_app');
    return new Answer(flags(world), experiments);
  }),
];

export const flagsControl = [
  endpoint('GET flags', ({ world }) => flags(world)),
  /** Null removes a flag, so that the app's own default counts. */
  endpoint('PATCH flags', ({ world, body }) => {
    for (const [key, value] of Object.entries(fields<FeatureMap>(body))) {
      if (value === null) delete flags(world)[key];
      else flags(world)[key] = value;
    }
    return flags(world);
  }),
];
