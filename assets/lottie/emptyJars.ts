import { createDocument, keys, paths, shapes, SMOOTH, stroke, trim, type Pose } from './builder';

// A straight stroke that winds into a curl.
const GUST =
  'M-159.75 -75.131L48.119 -75.131C110 -75.131 154.8 -48 154.8 0C154.8 44 120 70.9 80 70.9' +
  'C42 70.9 14 48 14 16C14 -12 34 -27 54 -27C69 -27 80 -17 83.494 -3.188';

const sweep = (from: number) => keys([from, 0, SMOOTH], [from + 10, 100]);

/** Three strokes, a frame apart, merge into one that is widest at its head. */
const gust = (start: number, place: Pose) =>
  [20, 15, 10].map((width, delay) =>
    shapes(
      [...paths(GUST), trim(sweep(start + delay + 5), sweep(start + delay)), stroke('#FFFFFF', width)],
      place,
    ),
  );

/** Two gusts of wind blow through an empty jar. */
export const emptyJars = createDocument({
  name: 'empty_jars',
  size: [650, 650],
  rate: 25,
  frames: [0, 25],
  layers: [
    ...gust(0, { position: [327.374, 227.348], scale: [105.991, -105.991] }),
    ...gust(4, { position: [327.374, 419.348] }),
  ],
});
