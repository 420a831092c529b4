import type { Feature } from '../../world/Feature';

export const trivia: Feature = {};
