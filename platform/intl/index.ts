import type { CompleteIntl } from './types';

/** Browsers lack nothing. */
export const completeIntl: CompleteIntl = () => undefined;
