import type { Feature } from '../../world/Feature';

export const trade: Feature = {};
