import { LINEAR, createDocument, fill, group, keys, paths, rectangle, shapes } from './builder';

const SCALE = 26.433;
const UNIT = 100 / SCALE;
const PINK = '#FF0D75';

const BOX =
  'M0.56 0.06L17.96 0.06C18.24 0.06 18.46 0.28 18.46 0.56L18.46 8.3C18.46 10.45 16.71 12.2 14.56 12.2' +
  'L3.96 12.2C1.81 12.2 0.06 10.45 0.06 8.3L0.06 0.56C0.06 0.28 0.28 0.06 0.56 0.06Z' +
  'M9.26 3.3C8.6 2.3 7.9 1.83 7.1 1.83C6 1.83 5.25 2.75 5.25 4C5.25 5.9 6.9 7.2 9.26 8.82' +
  'C11.62 7.2 13.28 5.9 13.28 4C13.28 2.75 12.5 1.83 11.4 1.83C10.6 1.83 9.9 2.3 9.26 3.3Z';

const LOOP =
  'M0 -3L-4.93 -3C-6.93 -3.1 -8.13 -4.5 -8.13 -6.2C-8.13 -8.1 -6.93 -9.36 -5.03 -9.36' +
  'C-2.73 -9.36 -0.73 -7.2 0 -3ZM-1.93 -3.95C-2.23 -6.4 -3.33 -7.95 -4.93 -7.95' +
  'C-5.93 -7.95 -6.53 -7.3 -6.53 -6.1C-6.53 -4.9 -5.93 -4 -4.93 -3.95Z';

const loop = (direction: number) =>
  group([...paths(LOOP, UNIT), fill(PINK)], { position: [0.13 * UNIT, 0], scale: [100 * direction, 100] });

/** The gift crouches and springs up under its lid, which lands with a wobble. */
export const tabRewards = createDocument({
  name: 'tab_rewards',
  size: [42, 42],
  rate: 30,
  frames: [0, 49],
  layers: [
    shapes(
      [
        loop(1),
        loop(-1),
        group([rectangle([20.55 * UNIT, 4.7 * UNIT], 1.15 * UNIT, [0.13 * UNIT, -1.44 * UNIT]), fill(PINK)]),
      ],
      {
        name: 'outlines 1',
        parent: 'outlines 2',
        position: keys(
          [0, [34.363, -6.867], [0.261, 0, 0.41, 1]],
          [15, [34.363, -30.867], [0.06, 0, 0.41, 1]],
          [19, [34.363, -6.867]],
        ),
        rotation: keys(
          [0, 0, LINEAR],
          [15, -5, LINEAR],
          [19, -5, LINEAR],
          [22, 7, LINEAR],
          [25, -4, LINEAR],
          [28, 0],
        ),
      },
    ),
    shapes([...paths(BOX, UNIT), fill(PINK)], {
      name: 'outlines 2',
      anchor: [9.23 * UNIT, 1.197 * UNIT],
      position: [21.027, 21.902],
      scale: keys(
        [0, 26.433, [0.04, 0, 0.667, 1]],
        [12, 16.821],
        [16, 16.821, [0.333, 0, 0.667, 1]],
        [20, 26.433],
      ),
    }),
  ],
});
