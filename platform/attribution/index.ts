import { record } from '../journal';
import type { Attribution } from './types';

const tell = (call: string, details: unknown) => record({ service: 'attribution', call, details });

/** Stands in for the vendor's service: its calls go to the journal. */
export const attribution: Attribution = {
  create: ({ environment, eventBuffering, logLevel }) =>
    tell('create', { environment, eventBuffering, logLevel }),
  // What follows the path may hold a sign-in key.
  openUrl: (url) => tell('openUrl', { url: url.split(/[?#]/)[0] }),
};
