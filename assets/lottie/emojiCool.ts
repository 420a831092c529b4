/*
 * Animates a pair of sunglasses and a mouth over a face that stays still. Lenses, bridge and both
 * glints hang on the layer named 'frame', which hangs with the mouth on the guide 'features', so
 * moving that one guide carries them all. The parent names must match those layer names exactly.
 * Layers are listed front to back: glints over lenses, lenses over rims, and the face last.
 */
import {
  fill,
  gradientFill,
  group,
  guide,
  keys,
  outline,
  path,
  rectangle,
  shapes,
  stroke,
  trim,
  type Ease,
  type Outline,
  type Point,
} from './builder';
import { createEmoji, face } from './emoji';

/**
 * Position and scale both use this ease from frame 0 to 33, and DROP from 33 to 56, so the lift
 * and the slight squash stay in step. An ease sits on the key where its movement starts.
 */
const RISE: Ease = [0.21, 0, 0.293, 1];
const DROP: Ease = [0.655, 0, 0.522, 1];

const FRAME_SCALE = 283;
/**
 * The 'frame' layer is drawn at a scale of 283 percent and passes that on to its children.
 * Outlines are therefore shrunk by 100 / 283 first, which brings them out at the size their path
 * data gives.
 */
const UNIT = 100 / FRAME_SCALE;

// Right lens and rim about the middle of the glasses.
const LENS = outline(
  'M66 -112.4L298 -112.4C322 -112.4 333 -97 329.6 -74C314 34 262 114.3 182 114.3' +
    'C104 114.3 58 48 48.2 -90C47.2 -104 54 -112.4 66 -112.4Z',
  UNIT,
);
const RIM = outline(
  'M44 -134.8L336 -134.8C364 -134.8 378 -116 373.4 -86C354 44 292 134.8 184 134.8' +
    'C90 134.8 32 58 21.8 -106C20.8 -124 30 -134.8 44 -134.8Z',
  UNIT,
);
const BRIDGE = outline('M-52 -112.7L52 -112.7L52 -26.2C44 -58 24 -72 0 -72C-24 -72 -44 -58 -52 -26.2Z', UNIT);

/**
 * Negating x in the points and in both sets of handles turns the right half into the left: a point
 * at [23, -40] becomes [-23, -40]. Flipping the points alone would bend the curves the wrong way.
 */
const mirrored = ({ c, v, i, o }: Outline): Outline => {
  const flip = (points: Point[]) => points.map(([x, y]): Point => [-x, y]);
  return { c, v: flip(v), i: flip(i), o: flip(o) };
};

/** Two bars of light slide over a lens. */
const glint = (lens: Outline, start: number, from = 0) =>
  shapes(
    [
      group(
        [rectangle([38.25, 418.9], 0, [19.7, 0]), rectangle([17, 418.9], 0, [-30.3, 0]), fill('#FFFFFF')],
        {
          rotation: 20,
          position: keys([start, [-192, 4], [0.49, 0, 0.067, 1]], [start + 74, [184, 4]]),
        },
      ),
    ],
    { parent: 'frame', mask: lens, from },
  );

/** Sunglasses rise and settle while light crosses them. */
export const emojiCool = createEmoji({
  name: 'emoji_cool',
  length: 114,
  layers: [
    guide({
      name: 'features',
      position: keys(
        [0, [540, 540], RISE],
        [33, [540, 505.2], DROP],
        [56, [540, 547.3], [0.167, 0, 0.463, 1]],
        [78, [540, 540]],
      ),
      scale: keys([0, [100, 100], RISE], [33, [100, 98], DROP], [56, [100, 100]]),
    }),
    glint(LENS, 1, 1),
    glint(mirrored(LENS), -3),
    shapes(
      [
        path(LENS),
        path(mirrored(LENS)),
        gradientFill({
          type: 'linear',
          from: [-6.135, -60.182],
          to: [-10.792, 39.609],
          stops: [
            [0, '#444444'],
            [0.748, '#2D2D2D'],
            [1, '#161616'],
          ],
        }),
      ],
      { parent: 'frame' },
    ),
    shapes([path(BRIDGE), fill('#000000')], { parent: 'frame' }),
    shapes([path(RIM), path(mirrored(RIM)), fill('#000000')], {
      name: 'frame',
      parent: 'features',
      position: [0, -74],
      scale: FRAME_SCALE,
    }),
    shapes(
      [
        path(outline('M154.6 117.8C124 164 66 196.5 0.1 196.5C-66 196.5 -124 164 -152.6 117.3')),
        trim(0, 57.6),
        stroke('#000000', 30),
      ],
      { parent: 'features' },
    ),
    face(),
  ],
});
