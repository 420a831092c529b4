/*
 * Animates a tab icon that is sliced and put together again. The whole badge shows until frame 12,
 * the streak crosses it from 3 to 14, two halves take over from 12 to 46, and a second copy of the
 * badge bounces in from 44. These layer ranges overlap or meet so that the icon never vanishes; a
 * change to one needs a matching change to its neighbours.
 */
import {
  LINEAR,
  createDocument,
  fill,
  group,
  keys,
  path,
  polygon,
  shapes,
  type Ease,
  type Item,
  type Point,
  type Pose,
} from './builder';

const PINK = '#FF0D75';
const UNIT = 100 / 30;

type Corner = readonly [x: number, y: number, radius?: number];

const BADGE: Corner[] = [
  [-12.6, -12.6, 2.65],
  [5.46, -12.6, 0.4],
  [12.6, -5.46, 0.4],
  [12.6, 12.6, 2.65],
  [-5.46, 12.6, 0.4],
  [-12.6, 5.46, 0.4],
];
// Letters run the other way round than the badge, so they are cut out of it.
const LETTER_V: Corner[] = [
  [-9.7, -9.7, 0.3],
  [-7.5, 0.6, 0.4],
  [-4.3, 0.6, 0.4],
  [0.5, -9.7, 0.3],
  [-2.7, -9.7, 0.3],
  [-5.4, -3.6],
  [-6.5, -9.7, 0.3],
];
/**
 * Drawn upright from 0 to 10.6 in height, then slanted and moved into place below.
 */
const UPRIGHT_S: Corner[] = [
  [0, 0, 1.1],
  [0, 6.5, 1.1],
  [4.5, 6.5],
  [4.5, 8.1],
  [0, 8.1, 0.3],
  [0, 10.6, 0.3],
  [7.2, 10.6, 1.1],
  [7.2, 4.1, 1.1],
  [2.7, 4.1],
  [2.7, 2.5],
  [7.2, 2.5, 0.3],
  [7.2, 0, 0.3],
];
/**
 * Shifts a point sideways by 0.19 for each unit above the base line at 10.6. The top corner [0, 0]
 * becomes [1.914, -0.4], while [0, 10.6] at the foot becomes [-0.1, 10.2].
 */
const LETTER_S = UPRIGHT_S.map(([x, y, radius]): Corner => [x + 0.19 * (10.6 - y) - 0.1, y - 0.4, radius]);

// Half of the badge, beside the cut.
const HALF: Corner[] = [
  [-12.6, -12.6, 2.65],
  [3.7, -12.6, 0.3],
  [-5.3, 12.6, 0.2],
  [-12.6, 5.4, 0.4],
];

/**
 * The options are spread last, so they can replace the resting position and scale. The second
 * badge does so to squash from 18 by 30 through 36 by 23 to 30 by 30.
 */
const badge = (options: Pose & { name: string; from: number; to: number }) =>
  shapes([...[BADGE, LETTER_V, LETTER_S].map((corners) => path(polygon(corners, UNIT))), fill(PINK)], {
    position: [20.875, 20.953],
    scale: 30,
    ...options,
  });

/**
 * Both halves use one outline, since the badge looks the same after a half turn: one is drawn at 0
 * degrees, the other at 180. A half flies out by frame 24, waits until 39 and is home at 44. The
 * layer ends at 46, early in the growth that is keyed up to 49, as the whole badge is already
 * there.
 */
const piece = (name: string, rotation: number, home: Point, away: Point, leave: Ease, back: Ease) =>
  shapes([shape1(path(polygon(HALF)))], {
    name,
    rotation,
    from: 12,
    to: 46,
    position: keys([12, home, leave], [24, away], [39, away, back], [44, home]),
    scale: keys(
      [12, [105.44, 106.733], [0.167, 0.167, 0.667, 1]],
      [24, [55.058, 55.733]],
      [44, [55.058, 55.733], [0.167, 0, 0.833, 0.833]],
      [49, [105.44, 106.733]],
    ),
  });

/**
 * It may stand below its use in "piece", which is first called when the document at the end is
 * built.
 */
const shape1 = (item: Item) => group([item, fill(PINK)], {}, 'Shape 1');

/** A sliver between two points of the streak's way, from 0 to 1. */
const sliver = (from: number, to: number) => {
  // "part" runs from the lower left at [9, 38.875] to the upper right at [32, 2.875]. "aside"
  // steps square to that way, as [0.84, 0.54] is close to a unit vector at right angles to it.
  const along = (part: number, aside: number): Corner => [
    9 + 23 * part + 0.84 * aside,
    38.875 - 36 * part + 0.54 * aside,
  ];
  // The sliver is widest here, 2.3 units, and pointed at both ends. With four corners in each
  // pose, the streak can stretch from its start to full length and then draw in its tail.
  const middle = (from + to) / 2;
  return polygon([along(from, 0), along(middle, -1.15), along(to, 0), along(middle, 1.15)]);
};

/** A streak cuts the badge in two; the halves fly apart, rush back and join with a bounce. */
export const tabHero = createDocument({
  name: 'tab_hero',
  size: [42, 42],
  rate: 30,
  frames: [0, 60],
  layers: [
    piece(
      'Shape Layer 2',
      180,
      [20.579, 20.875],
      [31.454, 30.875],
      [0.73, 0, 0.77, 1],
      [0.73, 0, 0.833, 0.833],
    ),
    shapes([shape1(path(keys([3, sliver(0, 0.3)], [8, sliver(0, 1)], [13, sliver(0.66, 1)])))], {
      name: 'Shape Layer 3',
      from: 3,
      to: 14,
    }),
    piece('Shape Layer 1', 0, [21, 21], [11.125, 11], [0.68, 0, 0.78, 1], [0.68, 0, 0.833, 0.833]),
    badge({
      name: 'outlines 2',
      from: 44,
      to: 61,
      scale: keys([46, [18, 30], LINEAR], [49, [36, 23], LINEAR], [53, [30, 30]]),
    }),
    badge({ name: 'outlines 1', from: 0, to: 12 }),
  ],
});
