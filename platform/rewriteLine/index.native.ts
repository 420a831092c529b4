import type { RewriteLine } from './types';

/** On a phone only a drawing changes a text, and it costs no frame. */
export const rewriteLine: RewriteLine = () => false;
