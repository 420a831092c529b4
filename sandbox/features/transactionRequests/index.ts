import type { Feature } from '../../world/Feature';

export const transactionRequests: Feature = {};
