/*
 * Animates a face with hearts for eyes and an open mouth that puckers and grins again. The guide
 * 'features' is a child of the face, and the mouth and both hearts are children of that guide, so
 * each adds its own movement to the one above it. The heart and the inside of the mouth are
 * compositions: one heart is placed twice, and the inside is masked by the same keyed outlines
 * that draw the mouth. The last keys bring the parts back to their resting values.
 */
import {
  composition,
  compositionAsset,
  ellipse,
  fill,
  gradientFill,
  group,
  guide,
  keys,
  moved,
  outline,
  path,
  shapes,
  type Ease,
  type Key,
  type Outline,
  type Point,
} from './builder';
import { createEmoji, face } from './emoji';

const DIP: Ease = [0.333, 0, 0.369, 1];
const POP: Ease = [0.333, 0, 0.37, 1];
const SINK: Ease = [0.506, 0, 0.37, 1];
const SWAY: Ease = [0.462, 0, 0.37, 1];
const ECHO: Ease = [0.167, 0, 0.37, 1];
const TUCK: Ease = [0.333, 0, 0.061, 1];
const SMOOTH: Ease = [0.333, 0, 0.667, 1];

/**
 * The two hearts morph into each other, so they need the same number of points in the same order.
 * A curve added to one must be added to the other.
 */
const HEART = outline(
  'M-0.75 -215C35 -293 198 -316 198 -165C198 -60 70 0 -0.75 76.73C-71.5 0 -199.5 -60 -199.5 -165' +
    'C-199.5 -316 -36.5 -293 -0.75 -215Z',
);
const FULL_HEART = outline(
  'M-0.75 -230.6C35 -303 209 -326 209 -172C209 -62 72 0 -0.75 76.73C-73.5 0 -210.5 -62 -210.5 -172' +
    'C-210.5 -326 -36.5 -303 -0.75 -230.6Z',
);

/**
 * The scale keys give two beats, one from frame 3 and a weaker one from 83, with a still moment
 * between 81 and 83. The rotation follows the first beat about five frames late (8, 21, 35 against
 * 3, 16, 30), so the heart seems to swing after it swells.
 */
const heart = shapes(
  [
    path(keys([16, HEART, POP], [30, FULL_HEART, SINK], [46, HEART])),
    gradientFill({
      type: 'radial',
      from: [68.924, -197],
      to: [-133.256, 1.659],
      stops: [
        [0, '#E53D3D'],
        [0.625, '#C02A2A'],
        [1, '#9A1717'],
      ],
    }),
  ],
  {
    anchor: [-0.75, -100.166],
    position: [249.394, 252.004],
    scale: keys(
      [3, 79.962, DIP],
      [16, 50, POP],
      [30, 90, SINK],
      [46, 74.101, SWAY],
      [63.189, 81.862, ECHO],
      [81, 79.962],
      [83, 79.962, ECHO],
      [94.816, 88.474, SINK],
      [106.635, 75.588, SWAY],
      [119.633, 81.055, ECHO],
      [132.633, 79.962],
    ),
    rotation: keys([8, 0, DIP], [21, 8, POP], [35, -4, SINK], [51, 2, SWAY], [68, 0]),
  },
);

/**
 * A circle flattened by its scale to about 590 by 288, its gradient squeezed along with it. Its
 * top lies near y 710, which is 170 below the mouth's origin at 540, so a nearly closed mouth
 * hides it.
 */
const tongue = group(
  [
    ellipse([995.6, 995.6]),
    gradientFill({
      type: 'radial',
      from: [4.761, -510.708],
      to: [5.623, -200.777],
      stops: [
        [0, '#E63E3E'],
        [0.746, '#BC2828'],
        [0.998, '#921313'],
      ],
    }),
  ],
  { position: [539.406, 854.436], scale: [59.214, 28.912] },
);
/**
 * The lower edge lies near y 556, just below the mouth's origin, and the mask cuts off the rest.
 */
const teeth = group([ellipse([1080, 250.73], [540, 430.893]), fill('#FFFFFF')]);

/** An open mouth: heights are counted from the mouth's origin. */
const mouth = (width: number, top: number, corner: number, bottom: number): Outline => {
  // The outline runs left corner, top, right corner, bottom. Every mouth gets the same four points
  // whatever its size, which lets one morph into another.
  const side = width / 2;
  // Handles are offsets from their points, with y growing downwards. For GRIN, up is (-20.6 -
  // 17.5) * 0.6 = -22.86 and down is (249.2 - 17.5) * 0.6 = 139.02, so the corners leave
  // vertically, gently above and steeply below.
  const up = (top - corner) * 0.6;
  const down = (bottom - corner) * 0.6;
  return {
    c: true,
    v: [
      [-side, corner],
      [0, top],
      [side, corner],
      [0, bottom],
    ],
    i: [
      [0, down],
      [-width * 0.34, 0],
      [0, up],
      [width * 0.28, 0],
    ],
    o: [
      [0, up],
      [width * 0.34, 0],
      [0, down],
      [-width * 0.28, 0],
    ],
  };
};

const GRIN = mouth(590.1, -20.6, 17.5, 249.2);
const SMALLER_GRIN = mouth(519.4, -6.2, 24, 232.9);
/**
 * Shared by the visible mouth and by the mask of its inside; separate lists could drift apart and
 * let teeth or tongue spill over the edge. The mouth shrinks to 35.6 wide at frame 15 and holds
 * still from 47 to 74, where both keys have the same shape.
 */
const MOUTHS: Key<Outline>[] = [
  [2, GRIN, [0.167, 0.167, 0.31, 1]],
  [15, mouth(35.6, 101.6, 113, 124.3), [0.088, 0, 0, 1]],
  [47, SMALLER_GRIN],
  [74, SMALLER_GRIN, [0.341, 0, 0, 0.391]],
  [131, mouth(581.8, -18.9, 18, 249), [0.572, 0.348, 0.833, 0.833]],
  [141, GRIN],
];

/**
 * A mirror of -1 makes the horizontal scale negative, which flips the heart and its highlight.
 * Both hearts move towards the middle by frame 15, while the mouth is small, and are back at rest
 * by about frame 30.
 */
const eyeHeart = (mirror: number, rotation: number, rest: Point, tucked: Point) =>
  composition('heart', [500, 500], {
    parent: 'features',
    start: 2,
    anchor: [250, 250],
    scale: [103.191 * mirror, 103.191],
    rotation,
    position: keys([2, rest, TUCK], [15, tucked, SMOOTH], [30.076, rest]),
  });

/** The face ducks and pops up in love; its hearts beat twice. */
export const emojiHeartEyes = createEmoji({
  name: 'emoji_heart_eyes',
  length: 142,
  compositions: [
    // The hearts run two frames late and must show before their own start.
    compositionAsset('heart', [-2, 142], [heart]),
    compositionAsset('inside of the mouth', [0, 142], [shapes([tongue, teeth])]),
  ],
  layers: [
    guide({
      name: 'features',
      parent: 'face',
      position: keys(
        [2, [540, 561], TUCK],
        [15, [540, 827], SMOOTH],
        [28, [540, 557.998], [0.167, 0, 0.667, 1], { to: [0, -35.983], ti: [0, -9] }],
        [45, [540, 612]],
        [57, [540, 612], [0.638, 0, 0.109, 1]],
        [141, [540, 561]],
      ),
    }),
    eyeHeart(-1, 14.694, [179, -193], [126, -210]),
    eyeHeart(1, -9.268, [-194, -195], [-123, -212]),
    composition('inside of the mouth', [1080, 1080], {
      parent: 'mouth',
      anchor: [540, 540],
      mask: keys(
        ...MOUTHS.map(([frame, shape, ease]): Key<Outline> => [frame, moved(shape, [540, 540]), ease]),
      ),
    }),
    shapes(
      [
        path(keys(...MOUTHS)),
        gradientFill({
          type: 'linear',
          from: [0, 0],
          to: [3.647, 251.691],
          stops: [
            [0, '#2F2F2F'],
            [0.474, '#181818'],
            [0.996, '#000000'],
          ],
        }),
      ],
      {
        name: 'mouth',
        parent: 'features',
        position: keys(
          [2, [0, 0], [0.333, 0, 0.183, 1]],
          [15, [0, -162.211], [0.333, 0, 0.172, 1]],
          [30, [0, 0]],
        ),
      },
    ),
    face({
      position: keys(
        [0, [540, 540], DIP],
        [13, [540, 663.385], POP],
        [28, [540, 484.151], SINK],
        [44.076, [540, 550.5], SWAY],
        [61, [540, 535], [0.167, 0, 0.833, 1]],
        [79, [540, 540]],
      ),
      scale: keys(
        [2, 99.962, DIP],
        [15, 70, POP],
        [30, 103.562, SINK],
        [46.076, 89.508, SWAY],
        [63.076, 96.862, [0.336, 0, 0.37, 1]],
        [83, 94.962, [0.479, 0, 0.73, 0.885]],
        [98, 105, [0.203, -0.498, 0.238, 1]],
        [141, 100],
      ),
      rotation: keys(
        [4, 0, SMOOTH],
        [17, 12, SMOOTH],
        [32, -6, SMOOTH],
        [48, 3, [0.333, 0, 0.833, 1]],
        [65, -1.5, [0.167, 0, 0.833, 1]],
        [83, 0],
      ),
    }),
  ],
});
