import { locales } from '../locales';
import type { TextAlign } from './types';

// A browser takes the start of a line from its first letter.
export const textAlign: TextAlign = locales.isRTL()
  ? { start: { textAlign: 'right' }, end: { textAlign: 'left' } }
  : { end: { textAlign: 'right' } };
