import type { TextAlign } from './types';

// Phones follow the layout, and swap left and right with it.
export const textAlign: TextAlign = { end: { textAlign: 'right' } };
