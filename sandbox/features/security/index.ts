import type { Feature } from '../../world/Feature';

export const security: Feature = {};
