import type { Feature } from '../../world/Feature';

export const polls: Feature = {};
