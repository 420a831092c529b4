import type { Feature } from '../../world/Feature';

export const learn: Feature = {};
