/*
 * Throws pieces of paper up from both sides and lets them fall and fade. Each `Piece` names a
 * shape, a palette and a few points of its way; `draw` turns it into a layer, with `content` for
 * the looks and `bend` for the curve. Pieces set by hand come first, then 70 that `thrown` makes
 * up from seeded dice, so the result is the same on each run.
 */
import {
  composition,
  compositionAsset,
  createDocument,
  gradientFill,
  group,
  keys,
  outline,
  path,
  polygon,
  shapes,
  type Ease,
  type Item,
  type Key,
  type Layer,
  type Outline,
  type Point,
} from './builder';
import { createDice, pick, type Dice } from './dice';

const [WIDTH, HEIGHT] = [375, 550];
/**
 * The end frame itself is not shown, so ways finish at 119. The document starts at frame 1, when
 * the pieces have already left their first point.
 */
const LENGTH = 120;
const APEX = 17;
const SMALLER: Point = [100, 86.441];

/**
 * Three colours each, because `content` places them at 0, 0.5 and 1; a fourth would land at 1.5,
 * beyond the gradient.
 */
const PALETTES = {
  gold: ['#FC9512', '#FDC017', '#FFEB1C'],
  amber: ['#D76F2D', '#EBAA16', '#FFE400'],
  blue: ['#2850FF', '#396CFF', '#4987FF'],
};

/** A straight piece of paper, turned by degrees. */
const tile = (length: number, width: number, angle: number) => {
  // Both are halved here, so `corner` can take plain signs: for 7.2 by 5.2 at 53 degrees,
  // corner(1, -1) lies at about [4.24, 1.31].
  const [along, across] = [Math.cos((angle / 180) * Math.PI) / 2, Math.sin((angle / 180) * Math.PI) / 2];
  const corner = (x: number, y: number): Point => [
    x * length * along - y * width * across,
    x * length * across + y * width * along,
  ];
  // The corners go round in order; any other order would make the sides cross.
  return polygon([corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1)]);
};

/** Outlines around their middle, and how far they reach to the side. */
const SHAPES = {
  strip: outline(
    'M-4.7 -3.2C-1.8 -1 1.6 -2.2 4.7 -0.8C4.9 0.8 4.6 2 3.9 3.2C1.4 1.6 -1 2.4 -3.5 1.4C-3.4 -0.2 -3.9 -1.8 -4.7 -3.2Z',
  ),
  small: tile(7.2, 5.2, 53),
  large: tile(12.9, 9.5, -58),
  curved: outline(
    'M-0.6 -5.1C1.4 -2.6 3.2 -1.8 5.3 -1C4 1.4 2.6 2.6 0.9 5.1C-1.2 3 -3 1.8 -5.3 1.2C-3.6 -0.8 -2.4 -2.4 -0.6 -5.1Z',
  ),
  flat: polygon([
    [-3.87, -3.3],
    [3.87, -2.1],
    [3.87, 3.3],
    [-3.87, 2.1],
  ]),
} satisfies Record<string, Outline>;

interface Piece {
  shape: keyof typeof SHAPES;
  palette: keyof typeof PALETTES;
  scale?: number | Point;
  /** Where it is thrown, turns down, drifts and leaves. */
  way: Key<Point>[];
  /**
   * Fading takes 10 frames. The latest piece here starts at 70 and is gone by 80, so the end of a
   * way below the frame only gives the fall its direction and speed.
   */
  fadesAt: number;
}

const content = ({ shape, palette }: Piece): Item[] => {
  // Taken from the corner points alone, and mirrored for the other end, which suits outlines drawn
  // around their middle. The small tile gives about 4.24, so its gradient runs from -4.24 to 4.24.
  const reach = Math.max(...SHAPES[shape].v.map(([x]) => x));
  return [
    group([
      path(SHAPES[shape]),
      gradientFill({
        type: 'linear',
        from: [-reach, 0],
        to: [reach, 0],
        stops: PALETTES[palette].map((color, index) => [index / 2, color] as const),
      }),
    ]),
  ];
};

/** Thrown up sideways, over the top, and down: each corner of the way becomes a bend. */
const bend = (way: Key<Point>[]): Key<Point>[] =>
  way.map(([frame, at], index) => {
    // The last point has no next one and stands in for it, which makes its distances zero.
    const next = way[index + 1]?.[1] ?? at;
    // True for the point where the last stretch begins, not for the last point: with three points
    // that is the top itself.
    const isLast = index + 2 === way.length;
    const [dx, dy] = [next[0] - at[0], next[1] - at[1]];
    // The way comes into the top level, with no rise left. A throw from x 384.859 to 255.859 has a
    // dx of -129, so its tangent reaches back 52.89 to the right.
    if (index === 0) return [frame, at, [0.333, 0, 0.833, 0.92], { to: [0, 0], ti: [-dx * 0.41, 0] }];
    // Leaving the top, the tangent is level too, matching the one that came in, so there is no
    // kink. Later points head mostly downwards.
    const to: Point = index === 1 ? [dx * (isLast ? 0.9 : 0.6), 0] : [dx * 0.1, dy * 0.33];
    const ease: Ease = [
      ...((index === 1 ? [0.2, 0.17] : [0.3, 0.33]) as [number, number]),
      ...((isLast ? [0.667, 1] : [0.61, 0.7]) as [number, number]),
    ];
    // Between bends the piece comes in from above; on the last stretch it needs no curve at its
    // end.
    return [frame, at, ease, { to, ti: isLast ? [0, 0] : [-dx * 0.1, -dy * 0.4] }];
  });

const draw = (piece: Piece): Layer =>
  shapes(content(piece), {
    scale: piece.scale,
    position: keys(...bend(piece.way)),
    opacity: keys([piece.fadesAt, 100], [piece.fadesAt + 10, 0]),
  });

/**
 * Both a piece of its own and the base for others, which replace its way and sometimes its fading.
 * Changing the shape or palette here changes them all.
 */
const smallTile: Piece = {
  shape: 'small',
  palette: 'gold',
  way: [
    [0, [387.203, 440.391]],
    [APEX, [306.953, 289.141]],
    [41, [155.34, 370.174]],
    [119, [62.203, 767.641]],
  ],
  fadesAt: 68,
};

const pieces: Piece[] = [
  {
    shape: 'strip',
    palette: 'gold',
    way: [
      [0, [384.859, 441.176]],
      [APEX, [255.859, 291.301]],
      [119, [66.859, 768.676]],
    ],
    fadesAt: 50,
  },
  {
    ...smallTile,
    way: [
      [0, [-53.797, 489.391]],
      [APEX, [92.953, 312.141]],
      [41, [320.34, 386.174]],
      [119, [318.203, 767.641]],
    ],
  },
  smallTile,
  {
    shape: 'large',
    palette: 'gold',
    way: [
      [0, [-18.516, 444.75]],
      [APEX, [102.734, 240.625]],
      [119, [141.484, 770.875]],
    ],
    fadesAt: 45,
  },
  {
    ...smallTile,
    way: [
      [0, [456.203, 442.641]],
      [APEX, [232.703, 305.141]],
      [48, [68.67, 429.135]],
      [119, [59.203, 773.141]],
    ],
    fadesAt: 65,
  },
  {
    ...smallTile,
    way: [
      [0, [-13.797, 443.641]],
      [APEX, [141.703, 266.141]],
      [119, [181.203, 765.141]],
    ],
    fadesAt: 65,
  },
  {
    shape: 'curved',
    palette: 'gold',
    way: [
      [0, [387.422, 433.109]],
      [APEX, [189.047, 272.109]],
      [119, [38.922, 762.734]],
    ],
    fadesAt: 70,
  },
  {
    shape: 'large',
    palette: 'gold',
    scale: SMALLER,
    way: [
      [0, [455.484, 485.75]],
      [APEX, [322.734, 339.625]],
      [36, [102.181, 422.606]],
      [43, [85.225, 500.946]],
      [119, [79.484, 828.875]],
    ],
    fadesAt: 45,
  },
  {
    shape: 'large',
    palette: 'gold',
    scale: SMALLER,
    way: [
      [0, [455.484, 485.75]],
      [APEX, [322.734, 339.625]],
      [35, [202.499, 433.691]],
      [43, [196.225, 496.946]],
      [119, [217.484, 844.875]],
    ],
    fadesAt: 45,
  },
  {
    shape: 'flat',
    palette: 'amber',
    way: [
      [0, [-40.25, 546.406]],
      [APEX, [144.25, 322.656]],
      [25, [247.973, 329.405]],
      [42, [353.011, 505.558]],
      [119, [331.25, 874.281]],
    ],
    fadesAt: 65,
  },
  {
    shape: 'curved',
    palette: 'blue',
    scale: 119.692,
    way: [
      [0, [-17.578, 444.859]],
      [APEX, [187.797, 298.859]],
      [25, [304.77, 328.372]],
      [35, [348.925, 409.432]],
      [42, [353.544, 476.619]],
      [119, [332.922, 759.484]],
    ],
    fadesAt: 70,
  },
  {
    shape: 'curved',
    palette: 'blue',
    way: [
      [0, [-17.578, 444.859]],
      [APEX, [135.797, 295.859]],
      [25, [220.77, 325.372]],
      [42, [287.544, 491.619]],
      [119, [254.922, 761.484]],
    ],
    fadesAt: 70,
  },
];

/** One more piece that flies as those above do. */
function thrown(dice: Dice): Piece {
  const fromLeft = dice() < 0.5;
  // The power below 1 favours lower tops: a throw of 0.5 gives about 255, not the 230 halfway
  // between 120 and 340.
  const top: Point = [dice(40, 335), 120 + 220 * dice() ** 0.7];
  // It flies on towards the other side, though not out of the frame.
  const end = top[0] + (fromLeft ? 1 : -1) * dice(20, 190);
  // Names listed twice or more in `pick` come up more often. The end is held between 12 and 363: a
  // top at 300 with a drift of 190 would reach 490 and is set to 363.
  return {
    shape: pick(['strip', 'small', 'small', 'large', 'curved', 'flat'], dice),
    palette: pick(['gold', 'gold', 'gold', 'amber', 'blue', 'blue'], dice),
    scale: dice(80, 135),
    way: [
      [0, [fromLeft ? dice(-54, -22) : dice(397, 456), dice(433, 546)]],
      [APEX, top],
      [119, [Math.min(Math.max(end, 12), WIDTH - 12), dice(759, 874)]],
    ],
    fadesAt: pick([45, 50, 65, 68, 70], dice),
  };
}

/**
 * All thrown pieces draw from this one row of numbers, in the order the code asks. One more or one
 * fewer draw in `thrown` changes every piece after it.
 */
const dice = createDice(11);

/** A burst of confetti from both lower corners. */
export const confetti = createDocument({
  name: 'confetti',
  size: [WIDTH, HEIGHT],
  rate: 60,
  frames: [1, LENGTH],
  assets: [
    compositionAsset(
      'comp_0',
      [0, LENGTH],
      [...pieces, ...Array.from({ length: 70 }, () => thrown(dice))].map(draw),
    ),
  ],
  layers: [composition('comp_0', [WIDTH, HEIGHT], {})],
});
