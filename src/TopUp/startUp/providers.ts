/*
 * Registers the provider links to be warmed at start-up, if several providers are enabled.
 */
import { warm, type WarmUp } from 'src/shared/startUp';
import { feature_multiple_top_up_providers } from '../flags';
import { topUpApi } from '../store/topUpApi';

export const warmUp: WarmUp[] = [
  warm(topUpApi.endpoints.getProviderLinks, undefined, { when: feature_multiple_top_up_providers.select }),
];
