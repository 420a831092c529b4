import type { FeatureMap } from '../../src/shared/api/appApi';

/**
 * Flags that the server sends. The app leaves features off unless it is told otherwise, so whoever finishes one turns
 * it on here.
 */
export const builtFeatures: FeatureMap = {};
