import type { Feature } from '../../world/Feature';

export const purchases: Feature = {};
