/*
 * Lists the e2e scenes of the Promo route, one of them in a narrow frame.
 */
import type { Scene } from '../../e2e/Scene';

/**
 * The wait outlasts the opening, whose footer settles after 1500 ms.
 */
export const scenes: Scene[] = [
  { route: 'Promo', waitMs: 1800 },
  { route: 'Promo', name: 'narrow', narrow: true, waitMs: 1800 },
];
