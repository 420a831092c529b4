import type { World } from './types';

// Phones have the real world around them.
export const getWorld = (): Partial<World> => ({});
export const offerControl: (part: Partial<World>) => void = () => undefined;
