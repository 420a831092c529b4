/*
 * Pops in a mint glass ball, draws a white tick on it and sends three rings out from behind. The
 * timeline starts at frame 71, not 0, and the keys count on that scale. Black discs with the
 * ball's own pose stand directly before other layers; in a ring that disc is the matte which keeps
 * the mint out of the ball's area, so the pair must stay together and in order.
 */
import { disc, glassBall, outerGlow, rimLight } from './ball';
import {
  createDocument,
  keys,
  outline,
  path,
  shapes,
  stroke,
  trim,
  type Ease,
  type Layer,
  type Point,
} from './builder';

const MINT = '#5AEAB2';
const MIDDLE: Point = [250, 250];
const OUT: Ease = [0.333, 0, 0.667, 1];
/**
 * Carries the fall back from an overshoot: the ball reaches 90 percent at frame 97 and settles at
 * 83 by 112.
 */
const BACK: Ease = [0.167, 0, 0.667, 1];
/**
 * A ring grows and fades with it: the first reaches 170 percent at frame 143 while its opacity
 * falls from 50 to 10 by 137, then it shrinks to 165 at 159.
 */
const SPREAD: Ease = [0.333, 0, 0.35, 1];

/**
 * Shared by the ball, its rim light and the black discs, so that the cut-outs match the ball's
 * size in each frame.
 */
const ball = { position: MIDDLE, scale: keys([71, 0, OUT], [97, 90, BACK], [112, 83]) };

/** A ring that spreads from behind the ball and settles around it. */
const ring = (
  to: number,
  [widest, rest]: Point,
  [start, end]: Point,
  opacity: number,
  back = BACK,
): Layer[] => [
  disc('#000000', ball),
  disc(MINT, {
    position: MIDDLE,
    matte: 'outside',
    scale: keys([71, 0, SPREAD], [start, widest, back], [end, rest]),
    opacity: keys([71, 50, SPREAD], [to, opacity]),
  }),
];

/** A mint ball pops in, and a tick draws itself on it. */
export const successTick = createDocument({
  name: 'tick',
  size: [500, 500],
  rate: 60,
  frames: [71, 241],
  layers: [
    shapes(
      [
        path(outline('M-26.5 -2.5L-7.267 17.5L26.5 -17.5')),
        trim(0, keys([80, 0, SPREAD], [98, 100])),
        stroke('#FFFFFF', 10),
      ],
      {
        position: [250, 252],
        scale: keys([71, 0, OUT], [98, 82]),
        rotation: keys([71, -60, [0.333, 0, 0.568, 1]], [98, 2, [0.167, 0, 0.394, 1]], [112, 0]),
      },
    ),
    disc('#000000', ball),
    rimLight(ball, 0.855),
    glassBall(MINT, [0.6, 0.8, 1], ball),
    disc('#000000', ball),
    outerGlow(MINT, {
      anchor: [0, -2.891],
      position: MIDDLE,
      scale: keys([71, [0, 0], OUT], [97, [104, 104], BACK], [112, [97.222, 100]]),
    }),
    ...ring(137, [170, 165], [143, 159], 10),
    ...ring(137, [252, 242], [137, 156], 5, OUT),
    ...ring(135, [330, 315], [135, 159], 5),
  ],
});
