/*
 * Draws a hand whose index finger and thumb close and reopen while two arrows move to the same
 * beat. One set of key frames times the finger, the palm with its thumb and both arrows; the other
 * fingers are a still layer. The last key lies at frame 32 of 38, so the open hand rests before
 * the loop repeats.
 */
import {
  createDocument,
  keys,
  outline,
  path,
  shapes,
  stroke,
  type Ease,
  type Key,
  type Layer,
  type Outline,
  type Point,
} from './builder';

const CLOSE: Ease = [0.333, 0, 0.667, 1];
/**
 * Leaves its key a little sooner than CLOSE. The hand reopens with it from frame 18, while the
 * arrows keep CLOSE both ways.
 */
const OPEN: Ease = [0.167, 0, 0.667, 1];

/** From an open hand to a closed one and back, with a rest after each. */
const pinch = <T>(open: T, closed: T, opening = CLOSE): Key<T>[] => [
  [0, open, CLOSE],
  [13, closed, CLOSE],
  [18, closed, opening],
  [32, open],
];

const white = (width: number, cap?: 'butt') => stroke('#FFFFFF', width, cap);

/**
 * Both poses have four curves and the same end points, 262 367 and 368 359.5. Equal counts let the
 * points move in pairs, and the fixed ends keep the finger joined to the palm and its neighbour.
 */
const indexFinger = pinch<Outline>(
  outline(
    'M262 367C300 326 372 262 440 196C462 172 492 178 498 198C503 214 494 226 484 236C444 276 404 318 368 359.5',
  ),
  outline(
    'M262 367C284 340 298 316 299 276C299 250 312 240 326 240C342 240 354 252 353 274C351 304 352 334 368 359.5',
  ),
  OPEN,
);

/** From the thumb around the palm to the little finger; "lean" bends the thumb over. */
const palm = (lean: number, rise: number) =>
  outline(
    `M262 367C${254 + lean * 0.3} 330 ${240 + lean} 280 ${232 + lean} 236C${228 + lean} 212 ${190 + lean} 210 ${186 + lean} 238` +
      `C${182 + lean * 0.8} 290 ${184 + lean * 0.3} ${350 - rise} 184 ${404 - rise}C184 470 210 508 236 540C256 564 262 590 262 622`,
  );

const ARROW_HEAD = 'M-44 -42L0 0L-44 42';
const TILT = 11.4;

/**
 * The shaft runs from -150 to the tip at 0, so the anchor at -75 turns the arrow about its middle.
 * Closing pulls it back against its own direction, and opening sends it the way it points.
 */
const arrow = (from: Point, to: Point, turn: number): Layer =>
  shapes([path(outline('M-150 0L0 0')), path(outline(ARROW_HEAD)), white(12)], {
    anchor: [-75, 0],
    rotation: turn,
    position: keys(...pinch(from, to)),
  });

/** Two fingers close and open again under arrows that show the way. */
export const pinchZoomHint = createDocument({
  name: 'pinch_zoom_hint',
  size: [700, 700],
  rate: 25,
  frames: [0, 38],
  layers: [
    shapes([path(keys(...indexFinger)), white(11)]),
    arrow([461.187, 111.801], [401.187, 123.801], -TILT),
    arrow([166.328, 185.964], [220.328, 177.964], 180 - TILT),
    shapes([path(keys(...pinch(palm(0, 0), palm(53, 30), OPEN))), white(12)]),
    shapes([
      path(outline('M368 359.5C392 336 428 346 434 376C436 390 432 400 424 410')),
      path(outline('M432 378C456 362 486 374 488 404C489 416 486 424 480 432')),
      path(outline('M488 404C512 396 534 412 532 442C530 500 500 540 478 566C464 584 460 600 460 622')),
      white(12),
    ]),
  ],
});
