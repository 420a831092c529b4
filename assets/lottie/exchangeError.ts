/*
 * Draws a pulsing glass ball with an exclamation mark and a ring that spreads as the ball shrinks
 * again. Time runs from frame 101 to 301, so the keys start at 101 rather than 0.
 */
import { disc, glassBall, outerGlow, rimLight } from './ball';
import { createDocument, ellipse, fill, keys, rectangle, shapes, type Ease, type Point } from './builder';

const MIDDLE: Point = [55, 50];
const SWELL: Ease = [0.5, 0, 0.5, 1];
/**
 * Children inherit the ball's scale. The mark's own 250 therefore gives its drawn size when the
 * ball is at 40 percent (2.5 * 0.4 = 1), and 1.125 times that at 45.
 */
const onBall = { parent: 'ball' };

/** An exclamation mark on a glass ball that breathes, and sends out a faint ring. */
export const exchangeError = createDocument({
  name: 'exchange_error',
  size: [110, 100],
  rate: 60,
  frames: [101, 301],
  layers: [
    shapes([rectangle([4, 25], 2, [0, -5.5]), ellipse([6, 6], [0, 15]), fill('#FFFFFF')], {
      ...onBall,
      scale: 250,
    }),
    disc('#000000', onBall),
    rimLight(onBall),
    glassBall('#FFFFFF', [0.3, 0.45, 0.6], {
      name: 'ball',
      position: MIDDLE,
      scale: keys([101, 40, SWELL], [200, 45, SWELL], [300, 40]),
    }),
    disc('#000000', onBall),
    outerGlow('#FFFFFF', { ...onBall, anchor: [0, -2.891], position: [0, -0.017], scale: 117.5 }),
    disc('#000000', onBall),
    disc('#FFFFFF', {
      position: MIDDLE,
      matte: 'outside',
      scale: keys([200, 0, SWELL], [300, 69]),
      opacity: keys([200, 60, [0, 0, 0, 1]], [300, 0]),
    }),
  ],
});
