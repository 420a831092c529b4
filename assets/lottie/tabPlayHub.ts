/*
 * Animates a tab icon of four tiles that shrink, spring past their size and settle. The tiles
 * share one builder and differ in their step tables, whose lowest points fall at frames 7, 13, 17
 * and 23. In each table the first and last sizes are equal, so the loop closes smoothly, and the
 * tiles are at rest from frame 39 to 50.
 */
import {
  createDocument,
  fill,
  group,
  keys,
  rectangle,
  shapes,
  type Ease,
  type Key,
  type Point,
} from './builder';

const FIRST: Ease = [0.333, 0, 0.833, 1];
const MIDDLE: Ease = [0.167, 0, 0.833, 1];
const LAST: Ease = [0.167, 0, 0.667, 1];

/**
 * Sizes are percentages of the tile's rectangle. Without a height the width counts for both, so
 * [7, 0] makes the tile vanish.
 */
type Step = readonly [frame: number, width: number, height?: number];

/**
 * An ease shapes the way to the next key, so the last movement belongs to the key before the last.
 * With seven steps, index 0 gets FIRST, index 5 gets LAST and the others get MIDDLE.
 */
const easeOf = (index: number, count: number) => (index === 0 ? FIRST : index === count - 2 ? LAST : MIDDLE);

/**
 * Width 11.211 at 130 percent shows as about 14.6 units, and 9.211 at 77 percent as about 7.1.
 */
const tile = (name: string, position: Point, width: number, steps: Step[]) =>
  shapes([group([rectangle([width, 10.64], 2)], {}, 'Rectangle 1'), fill('#FF0D75')], {
    name,
    position,
    scale: keys(
      ...steps.map(([frame, x, y = x], index): Key<Point> => [frame, [x, y], easeOf(index, steps.length)]),
    ),
  });

/** Four tiles shrink away and burst back one after another. */
export const tabPlayHub = createDocument({
  name: 'tab_play_hub',
  size: [42, 42],
  rate: 25,
  frames: [0, 50],
  layers: [
    tile('Shape Layer 3', [25.63, 14.51], 11.211, [
      [0, 130, 102],
      [7, 29.314, 23],
      [17, 8.922, 7],
      [22, 186.078, 146],
      [27, 112.157, 88],
      [30, 137.647, 108],
      [34, 130, 102],
    ]),
    tile('Shape Layer 4', [12.86, 14.52], 9.211, [
      [0, 77, 102],
      [7, 0],
      [11, 118, 144],
      [16, 77.847, 95],
      [19, 83.583, 102],
      [22, 77, 102],
    ]),
    tile('Shape Layer 1', [14.89, 27.45], 11.211, [
      [0, 100],
      [8, 35],
      [23, 8],
      [28, 154],
      [32, 94],
      [35, 114],
      [39, 100],
    ]),
    tile('Shape Layer 2', [28.33, 27.45], 9.211, [
      [0, 100],
      [7, 31],
      [13, 6],
      [18, 151],
      [22, 93],
      [26, 119],
      [30, 100],
    ]),
  ],
});
