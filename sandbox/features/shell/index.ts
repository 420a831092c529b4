import type { Feature } from '../../world/Feature';

export const shell: Feature = {};
