import type { UsePauseWhile } from './types';

/** On a phone an animation takes no time from a scroll. */
export const usePauseWhile: UsePauseWhile = () => undefined;
