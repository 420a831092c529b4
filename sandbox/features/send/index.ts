import type { Feature } from '../../world/Feature';

export const send: Feature = {};
