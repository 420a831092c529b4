/*
 * Lets a box with its lid hover and rock without end. The two pictures hang on an unseen guide
 * named `box`, so that only the guide has to move. Height and rotation are the same at frames 0
 * and 1915, which lets the animation repeat without a jump. The opening animation takes over the
 * screen size, pictures and both layers, and brings its own guide of the same name.
 */
import {
  SMOOTH,
  createDocument,
  guide,
  keys,
  picture,
  pictureAsset,
  type Ease,
  type Key,
  type Layer,
  type Point,
} from './builder';
import { dustClouds } from './dustClouds';

export const SCREEN: Point = [750, 1624];
/**
 * Layers find these by id, and their anchors are half of these sizes: 544 by 289 gives [272,
 * 144.5].
 */
export const boxPictures = [
  pictureAsset('image_0', 'common_box', 'img_2.webp', [544, 289]),
  pictureAsset('image_1', 'common_box', 'img_6.webp', [544, 371]),
  pictureAsset('image_2', 'common_box', 'img_9.webp', [1500, 1500]),
  pictureAsset('image_3', 'common_box', 'img_10.webp', [1399, 1400]),
];
export const lid: Layer = picture('image_0', { parent: 'box', position: [0, 16.092], anchor: [272, 144.5] });
export const box: Layer = picture('image_1', { parent: 'box', position: [0, 160], anchor: [272, 185.5] });

const EAGER: Ease = [0.167, 0, 0.667, 1];

/** Up, down and up again, five times. */
const FLOAT: [frame: number, y: number, ease?: Ease][] = [
  [0, 812],
  [198.311, 912],
  [390.121, 812, EAGER],
  [581.211, 912, EAGER],
  [767.486, 812],
  [965.797, 912],
  [1157.607, 812, EAGER],
  [1348.697, 912, EAGER],
  [1529.623, 812, EAGER],
  [1720.713, 912, EAGER],
  [1915, 812],
];

/** When the box rocks: each time it leans to one side, to the other and back. */
const ROCK = [
  [0, 100.254, 198.328, 298.584],
  [390.121, 483.154, 581.23, 681.484],
  [767.486, 867.742, 965.816, 1066.07],
  [1157.607, 1250.643, 1348.717, 1438.086],
  [1529.623, 1622.658, 1720.732, 1823.463],
];
/**
 * One angle for each of the four frames in a row of `ROCK`; a fifth frame would find none.
 */
const LEAN = [0, 2, -2, 2];
/**
 * The ease hangs on the exact number 681.484, so that number must change here and in `ROCK`
 * together.
 */
const rock = ROCK.flatMap((frames) =>
  frames.map((frame, index): Key<number> => [frame, LEAN[index]!, frame === 681.484 ? EAGER : SMOOTH]),
);

const clouds = dustClouds('image_2', 'image_3', 60);

/** The gift box floats before clouds of dust. */
export const commonBox = createDocument({
  name: 'common_box',
  size: SCREEN,
  rate: 60,
  frames: [0, 1915],
  assets: boxPictures,
  layers: [
    guide({
      name: 'box',
      anchor: [0, 133],
      scale: 91.996,
      position: keys(...FLOAT.map(([frame, y, ease = SMOOTH]): Key<Point> => [frame, [375, y], ease])),
      rotation: keys(...rock, [1915, 0]),
    }),
    lid,
    box,
    clouds.still,
    clouds.swaying,
    clouds.drifting,
    clouds.turning,
  ],
});
