import type { Feature } from '../../world/Feature';

export const topUp: Feature = {};
