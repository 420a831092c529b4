import {
  SMOOTH,
  composition,
  compositionAsset,
  createDocument,
  ellipse,
  fill,
  group,
  guide,
  keys,
  picture,
  pictureAsset,
  shapes,
  stroke,
  type Ease,
  type Layer,
  type Point,
} from './builder';

const FOLDER = 'tap_to_start';
const FRAMES: Point = [0, 38];
const TALL: Point = [1016, 2200];
const HAND: Point = [554, 847];

/** A finger that presses one spot, in a ring that closes around it. */
const fingerTap: Layer[] = [
  guide({ name: 'rig', anchor: [0, 887], position: [820, 1564], rotation: -9 }),
  picture('image_0', {
    parent: 'rig',
    anchor: [277, 423.5],
    scale: 89.362,
    position: keys([3, [223, 1180], SMOOTH], [10.935, [173, 1180], SMOOTH], [18.21, [223, 1180]]),
    rotation: keys([3, -7.758, SMOOTH], [10.935, -16.758, SMOOTH], [18.21, -7.758]),
  }),
  composition('comp_1', HAND, {
    parent: 'rig',
    anchor: [277, 423.5],
    scale: 89.362,
    blend: 'soft light',
    position: keys([2, [153, 1230], SMOOTH], [11, [127, 1250], SMOOTH], [17.21, [153, 1230]]),
    rotation: keys([2, -7.758, SMOOTH], [10.935, -6.755, SMOOTH], [17.21, -7.758]),
    opacity: keys([2, 50, SMOOTH], [11, 70, SMOOTH], [17, 50]),
  }),
  shapes(
    [
      group([ellipse([332.5, 332.5], [-1.25, -0.25]), stroke('#FFFFFF', 11, 'butt')]),
      group([ellipse([260, 260]), fill('#FFFFFF')]),
    ],
    {
      position: [760.5, 1622],
      scale: keys([2, 139], [9.489, 86], [15.106, 24]),
      opacity: keys([2, 0], [9.489, 48], [15.106, 0]),
    },
  ),
];

const hands = (x: number, turn: 1 | -1): Layer[] => {
  const place = { anchor: [508, 1100], position: [x, 650], scale: [turn * 87.795, 100] } as const;
  return [
    composition('comp_0', TALL, { ...place, opacity: 30, blend: 'dodge' }),
    composition('comp_0', TALL, place),
  ];
};

/** Gives way under the finger. */
const button = (position: Point, turn: 1 | -1, back: Ease): Layer => {
  const scale = (percent: number): Point => [turn * percent, percent];
  return picture('image_2', {
    anchor: [285, 352],
    position,
    scale: keys([9, scale(68.182), SMOOTH], [12, scale(61.182), back], [16, scale(68.182)]),
  });
};

/** Two hands tap a button each, in time. */
export const tapToStart = createDocument({
  name: 'Tap_to_start_animation',
  size: [1016, 1750],
  rate: 29.97,
  frames: FRAMES,
  assets: [
    pictureAsset('image_0', FOLDER, 'img_0.webp', HAND),
    pictureAsset('image_1', FOLDER, 'img_1.webp', [508, 796]),
    pictureAsset('image_2', FOLDER, 'img_2.webp', [570, 704]),
    pictureAsset('image_3', FOLDER, 'img_3.webp', [1326, 643]),
    compositionAsset('comp_0', FRAMES, fingerTap),
    compositionAsset('comp_1', FRAMES, [picture('image_1', { anchor: [254, 398], position: [209, 357.5] })]),
  ],
  layers: [
    ...hands(444, -1),
    ...hands(572, 1),
    button([778, 1242], 1, [0.333, 0, 0.833, 1]),
    button([234, 1246], -1, SMOOTH),
    picture('image_3', {
      anchor: [663, 321.5],
      position: [508, 1188],
      scale: [94, 100],
      opacity: keys([0, 0, SMOOTH], [8, 60, SMOOTH], [15, 0]),
    }),
  ],
});
