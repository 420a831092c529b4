import {
  SMOOTH,
  createDocument,
  ellipse,
  gradientFill,
  group,
  keys,
  outline,
  path,
  shapes,
  stroke,
  type Ease,
  type Layer,
  type Point,
} from './builder';

const [WIDTH, HEIGHT] = [374, 454];
const LENGTH = 180;
const MIDDLE = WIDTH / 2;
const [TOP, FLOOR] = [52, 396];
const SPREAD: Ease = [0.2, 0.4, 0.6, 1];

/** A ring that spreads over the floor. Each is drawn twice, as the loop cuts its life in two. */
const ripple = (start: number): Layer[] =>
  [start - LENGTH, start].map((from) =>
    shapes([ellipse([300, 74]), stroke('#E9B8FF', 3)], {
      from: Math.max(from, 0),
      to: Math.min(from + 120, LENGTH),
      position: [MIDDLE, FLOOR],
      scale: keys([from, 12, SPREAD], [from + 120, 112]),
      opacity: keys([from, 0], [from + 14, 75], [from + 120, 0]),
    }),
  );

const corner = (x: number, y: number): Layer =>
  shapes([path(outline('M0 26L0 10C0 4 4 0 10 0L26 0')), stroke('#FFFFFF', 4)], {
    position: [MIDDLE + x * 142, (TOP + FLOOR) / 2 + y * 176],
    scale: [-x * 100, -y * 100],
    opacity: keys([0, 35, SMOOTH], [45, 95, SMOOTH], [90, 35, SMOOTH], [135, 95, SMOOTH], [LENGTH, 35]),
  });

const HALF = outline('M-150 0C-150 -83 -83 -150 0 -150C83 -150 150 -83 150 0Z');

/** Gone at the rim of a circle as wide as the beam. */
const fading = (color: string, rim: string) =>
  gradientFill({
    type: 'radial',
    from: [0, 0],
    to: [150, 0],
    stops: [
      [0, color, 0.95],
      [0.5, rim, 0.4],
      [1, rim, 0],
    ],
  });

/** A line of light with its trail above it. */
const beam = (from: number, to: number, start: number, turn: 1 | -1): Layer =>
  shapes(
    [
      group([ellipse([300, 300]), fading('#FFFFFF', '#FFD9F0')], { scale: [100, 2.2] }),
      group([ellipse([300, 300]), fading('#FF5CA2', '#FF0D75')], { scale: [100, 14] }),
      group([path(HALF), fading('#FF0D75', '#7A2CFF')], { scale: [100, 80] }),
    ],
    {
      from: start,
      to: start + 90,
      position: keys([start, [MIDDLE, from], SMOOTH], [start + 90, [MIDDLE, to]]),
      scale: keys(
        [start, [100, 0], SMOOTH],
        [start + 30, [100, turn * 100], SMOOTH],
        [start + 60, [100, turn * 100], SMOOTH],
        [start + 90, [100, 0]],
      ),
      opacity: keys([start, 0], [start + 14, 100], [start + 76, 100], [start + 90, 0]),
    },
  );

const corners: Point[] = [
  [-1, -1],
  [1, -1],
  [-1, 1],
  [1, 1],
];

/** Light that looks for somebody: up and down between four corners, and out over the floor. */
export const rivalSearch = createDocument({
  name: 'rival_search',
  size: [WIDTH, HEIGHT],
  rate: 60,
  frames: [0, LENGTH],
  layers: [
    ...corners.map(([x, y]) => corner(x, y)),
    beam(TOP, FLOOR, 0, 1),
    beam(FLOOR, TOP, 90, -1),
    ...[0, 60, 120].flatMap(ripple),
  ],
});
