import type { Feature } from '../../world/Feature';

export const jarOperations: Feature = {};
