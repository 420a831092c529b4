import type { Feature } from '../../world/Feature';

export const rewards: Feature = {};
