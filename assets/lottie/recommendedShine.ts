/*
 * Builds a small loop of three four-pointed stars that fade in while they drift up. They share one
 * path and differ in place, size, tilt and timing; the last one listed starts first, at frame 0,
 * and the first one listed starts last, at 26.4.
 */
import { createDocument, fill, group, keys, paths, shapes, type Point } from './builder';

/**
 * Half of the 13 by 18 canvas. As both anchor and final position it cancels out, so a sparkle's
 * own position reads in canvas units; the start at [7, 12] sets it 0.5 right and 3 down.
 */
const CENTRE: Point = [6.5, 9];

// Two units from point to point.
const STAR =
  'M0 -1L0.16 -0.52C0.22 -0.35 0.35 -0.22 0.52 -0.16L1 0L0.52 0.16C0.35 0.22 0.22 0.35 0.16 0.52L0 1' +
  'L-0.16 0.52C-0.22 0.35 -0.35 0.22 -0.52 0.16L-1 0L-0.52 -0.16C-0.35 -0.22 -0.22 -0.35 -0.16 -0.52Z';

/**
 * "rise" and "fade" are pairs of start and end frames. The star is 2 units wide and enlarged 50
 * times to 100, so a scale in percent equals its size: 3.36 gives a width of 3.36.
 */
const sparkle = (position: Point, [width, height]: Point, rotation: number, rise: Point, fade: Point) =>
  shapes([group([...paths(STAR, 50), fill('#FFDB5B')], { position, rotation, scale: [width, height] })], {
    anchor: CENTRE,
    position: keys([rise[0], [7, 12], [0.34, 0, 0, 1]], [rise[1], CENTRE]),
    opacity: keys([fade[0], 0, [0.5, 0, 0.5, 1]], [fade[1], 100]),
  });

/** Three sparkles rise into their places, one after another. */
export const recommendedShine = createDocument({
  name: 'recommended_shine',
  size: [13, 18],
  rate: 60,
  frames: [0, 60],
  layers: [
    sparkle([6.888, 2.801], [3.36, 3.14], 11, [26.4, 60], [30.699, 59]),
    sparkle([4.687, 8.243], [5.82, 6.64], -15, [14.4, 48.203], [14.867, 43.17]),
    sparkle([9.536, 11.97], [3.05, 2.85], -35, [0, 33.961], [0, 28.301]),
  ],
});
