import type { Feature } from '../../world/Feature';

export const playHub: Feature = {};
