import type { Feature } from '../../world/Feature';

export const authentication: Feature = {};
