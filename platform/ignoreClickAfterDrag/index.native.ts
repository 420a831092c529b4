import type { IgnoreClickAfterDrag } from './types';

/** A phone's drag takes the touch away from the buttons. */
export const ignoreClickAfterDrag: IgnoreClickAfterDrag = () => undefined;
