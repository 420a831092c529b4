/*
 * Animates a tab icon whose two links slide apart, make a half turn and slide together again by
 * frame 25, then rest until 61.
 */
import { SMOOTH, createDocument, keys, shapes } from './builder';
import { markLink } from './mark';

const SCALE = 8.813;

/**
 * The anchor lies 0.47 below the link's origin, so a half turn alone would lower the link. The
 * smaller final height makes up for it: the origin is at 21.524 - 0.47 = 21.054 before and 20.524
 * + 0.47 = 20.994 after.
 */
const link = (name: string, x: number, away: number, end: number) =>
  shapes([markLink('#FF0D75', 100 / SCALE)], {
    name,
    scale: SCALE,
    anchor: [0, 0.47 * (100 / SCALE)],
    position: keys([4, [x, 21.524], SMOOTH], [17.125, [away, 21.524], SMOOTH], [25, [x, end]]),
    rotation: keys([4, 0, SMOOTH], [25, 180]),
  });

/** The mark's links part, turn over and close again. */
export const tabHome = createDocument({
  name: 'tab_home',
  size: [42, 42],
  rate: 30,
  frames: [0, 61],
  layers: [link('outlines 2', 26.252, 28.373, 20.524), link('outlines 1', 15.853, 13.731, 20.556)],
});
