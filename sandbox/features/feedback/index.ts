import type { Feature } from '../../world/Feature';

export const feedback: Feature = {};
