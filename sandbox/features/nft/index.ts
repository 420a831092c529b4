import type { Feature } from '../../world/Feature';

export const nft: Feature = {};
