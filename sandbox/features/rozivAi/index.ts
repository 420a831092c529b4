import type { Feature } from '../../world/Feature';

export const rozivAi: Feature = {};
