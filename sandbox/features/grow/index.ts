import type { Feature } from '../../world/Feature';

export const grow: Feature = {};
