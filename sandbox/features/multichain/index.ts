import type { Feature } from '../../world/Feature';

export const multichain: Feature = {};
