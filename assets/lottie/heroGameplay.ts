/*
 * Builds a loop in which tiles fall onto a target line and a hand taps each one on arrival. The
 * list of beats drives it all: each beat yields a falling tile, a struck tile and a ring, and also
 * three keys for the hand. Layers that cross the end of the loop are cut in two, so the last frame
 * runs on into the first.
 */
import {
  SMOOTH,
  createDocument,
  ellipse,
  keys,
  picture,
  pictureAsset,
  rectangle,
  fill,
  shapes,
  stroke,
  type Ease,
  type Key,
  type Layer,
  type Point,
} from './builder';

const FOLDER = 'hero_gameplay';
const [WIDTH, HEIGHT] = [750, 1050];
/**
 * Beats are 44 frames apart, and the last one at 244 plus 44 is 288, which is frame 24 of the next
 * round. Changing the length or a beat without the other breaks the rhythm at the seam.
 */
const LENGTH = 264;
const FALL = 120;
const TARGET = 580;
/**
 * These are the lane centres at the target line. The middle one equals half the width, so
 * perspective does not move it.
 */
const LANES = [180, 375, 570] as const;

/** Which lane is tapped, and when. */
const BEATS: [lane: 0 | 1 | 2, frame: number][] = [
  [1, 24],
  [2, 68],
  [1, 112],
  [0, 156],
  [1, 200],
  [2, 244],
];

/**
 * The movement still has speed at its end, so a tile does not brake before it is hit.
 */
const FALLING: Ease = [0.35, 0, 1, 1];
const POP: Ease = [0.1, 0.7, 0.4, 1];

/** A layer whose life goes over the loop's end begins a second time. */
const looped = (layer: Layer & { from: number; to: number }, again: (shift: number) => Layer): Layer[] =>
  [-LENGTH, 0, LENGTH]
    .filter((shift) => layer.from + shift < LENGTH && layer.to + shift > 0)
    .map((shift) => ({
      ...again(shift),
      from: Math.max(layer.from + shift, 0),
      to: Math.min(layer.to + shift, LENGTH),
    }));

/** Lanes come apart towards the viewer. */
const xAt = (lane: number, y: number) =>
  WIDTH / 2 + (LANES[lane]! - WIDTH / 2) * (0.86 + 0.14 * (y / TARGET));

const TILE = { anchor: [285, 365] } as const;

/**
 * A tile in lane 0 starts at x 213, since 375 - 195 * 0.831 is about 213 at y -120, and reaches
 * 180 at the target. It grows on the way, as if coming closer.
 */
const tile = (lane: number, start: number, hit: number): Layer =>
  picture('tile', {
    ...TILE,
    position: keys([start, [xAt(lane, -120), -120], FALLING], [hit, [LANES[lane]!, TARGET]]),
    scale: keys([start, 40, FALLING], [hit, 50]),
  });

const struck = (lane: number, hit: number): Layer =>
  picture('tile_hit', {
    ...TILE,
    position: [LANES[lane]!, TARGET],
    scale: keys([hit, 45, POP], [hit + 10, 55, SMOOTH], [hit + 30, 52]),
    opacity: keys([hit + 12, 100], [hit + 30, 0]),
  });

const ring = (lane: number, hit: number): Layer =>
  shapes([ellipse([210, 150]), stroke('#C8FFF0', 7)], {
    position: [LANES[lane]!, TARGET],
    scale: keys([hit, 60, POP], [hit + 26, 175]),
    opacity: keys([hit, 100], [hit + 26, 0]),
  });

/**
 * The falling tile ends at the frame where the struck one starts, so they swap places. For the
 * beat at 24 the fall spans -96 to 24, and looped turns it into 0 to 24 plus 168 to 264. The keys
 * are shifted along with the life, otherwise the second part would show the wrong stretch of the
 * fall.
 */
const beat = ([lane, hit]: (typeof BEATS)[number]): Layer[] => [
  ...looped({ from: hit, to: hit + 26, ...ring(lane, hit) }, (shift) => ring(lane, hit + shift)),
  ...looped({ from: hit, to: hit + 30, ...struck(lane, hit) }, (shift) => struck(lane, hit + shift)),
  ...looped({ from: hit - FALL, to: hit, ...tile(lane, hit - FALL, hit) }, (shift) =>
    tile(lane, hit - FALL + shift, hit + shift),
  ),
];

/** The finger waits above a lane, comes down as its tile arrives, and moves on. */
const taps = BEATS.flatMap(([lane, hit]): Key<Point>[] => {
  const [x, y] = [LANES[lane] + 8, TARGET - 14];
  // Beats must lie more than 18 frames apart, or the keys of neighbouring taps would overlap.
  return [
    [hit - 9, [x + 34, y + 62], SMOOTH],
    [hit, [x, y], SMOOTH],
    [hit + 9, [x + 34, y + 62], SMOOTH],
  ];
});
/**
 * The hand holds this place from frame -3 to 15 and returns to it at the loop's end, so it does
 * not jump at the seam.
 */
const first = taps[0]!;

/** Lines on the road that run towards the viewer. */
const streak = (index: number): Layer[] => {
  // Starts are 44 frames apart and each run lasts 132, so three streaks are on their way at a
  // time. The last one, from 220 to 352, wraps round to fill frames 0 to 88.
  const start = (index / 6) * LENGTH;
  const run = (shift: number) =>
    shapes([rectangle([620, 3]), fill('#E9B8FF')], {
      position: keys(
        [start + shift, [WIDTH / 2, -10], FALLING],
        [start + 132 + shift, [WIDTH / 2, HEIGHT + 10]],
      ),
      scale: keys([start + shift, 98], [start + 132 + shift, 132]),
      opacity: keys([start + shift, 6], [start + 132 + shift, 30]),
    });
  return looped({ from: start, to: start + 132, ...run(0) }, run);
};

/** The game at play: tiles fall down a road, and a finger taps each in time. */
export const heroGameplay = createDocument({
  name: 'hero_gameplay',
  size: [WIDTH, HEIGHT],
  rate: 60,
  frames: [0, LENGTH],
  assets: [
    pictureAsset('hand', FOLDER, 'hand.webp', [800, 1000]),
    pictureAsset('tile', FOLDER, 'tile.webp', [570, 704]),
    pictureAsset('tile_hit', FOLDER, 'tile_hit.webp', [570, 704]),
    pictureAsset('road', FOLDER, 'road.webp', [WIDTH, HEIGHT]),
  ],
  layers: [
    picture('hand', {
      anchor: [251, 176],
      scale: 62,
      position: keys([first[0] - 2 * 9, first[1], SMOOTH], ...taps, [LENGTH, first[1]]),
    }),
    ...BEATS.flatMap(beat),
    ...Array.from({ length: 6 }, (_, index) => streak(index)).flat(),
    picture('road'),
  ],
});
