import type { Feature } from '../../world/Feature';

export const wheel: Feature = {};
