import type { Feature } from '../../world/Feature';

export const telegram: Feature = {};
