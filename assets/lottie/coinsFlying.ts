/*
 * Turns a list of coin flights into two animation documents, a short one and a tall one. `fly`
 * makes a picture layer of each entry, `assets` packs these layers into the composition `comp_0`,
 * and both documents show that composition at 55.556 %, which brings its width of 1080 down to
 * 600. The tall document takes the same list with `tallWays` laid over it by index.
 */
import {
  LINEAR,
  composition,
  compositionAsset,
  createDocument,
  keys,
  picture,
  pictureAsset,
  type Key,
  type Layer,
  type Point,
} from './builder';

/** Frames at which a coin leaves and arrives. Its turns and sizes change evenly in between. */
interface Coin {
  /**
   * Counted in frames of the composition, not of the document: with a stretch of 0.5, the
   * document's 67 frames run through 134 of these, past the last arrival at 117.
   */
  time: Point;
  from: Point;
  to: Point;
  turn: Point;
  /**
   * In percent of the picture: 26 makes its 833 about 217 wide in the composition and 120 in the
   * document.
   */
  size: Point;
  /** Opacity, by frame. */
  seen: Key<number>[];
  /** Leaves and arrives steeply, not on a straight way. */
  isSteep?: boolean;
}

/**
 * The layer outlasts the flight, so it is the last opacity key, set at the arrival, that hides the
 * coin. Tangents count from their own point: the steep coin leaves [278, 355] towards about [286,
 * 478].
 */
const fly = ({ time: [start, end], from, to, turn, size, seen, isSteep }: Coin): Layer =>
  picture('image_0', {
    anchor: [416.5, 412],
    from: start,
    to: start + 300,
    position: keys(
      [start, from, LINEAR, isSteep ? { to: [7.742, 123.331], ti: [-1.925, -30.669] } : undefined],
      [end, to],
    ),
    rotation: keys([start, turn[0]], [end, turn[1]]),
    scale: keys([start, size[0]], [end, size[1]]),
    opacity: keys(...seen),
  });

/**
 * `tallWays` is matched by index, so a coin added, moved or dropped here needs the same there. The
 * third coin leaves at -13 and has a seventh of its way behind it at frame 0, where it begins to
 * show.
 */
const coins: Coin[] = [
  {
    time: [28, 113],
    from: [814, 395],
    to: [616, 1719],
    turn: [-55, 385],
    size: [26, 25],
    seen: [
      [28, 0],
      [41, 100],
      [99, 100],
      [113, 0],
    ],
  },
  {
    time: [16, 117],
    from: [314, 435],
    to: [556, 1479],
    turn: [-361, -47],
    size: [26, 17],
    seen: [
      [16, 0],
      [29, 100],
      [109, 100],
      [117, 0],
    ],
  },
  {
    time: [-13, 78],
    from: [334, 515],
    to: [556, 1419],
    turn: [-190, -47],
    size: [26, 17],
    seen: [
      [0, 0],
      [9, 100],
      [70, 100],
      [78, 0],
    ],
  },
  {
    time: [11, 102],
    from: [574, 475],
    to: [556, 1439],
    turn: [0, -66],
    size: [26, 17],
    seen: [
      [11, 0],
      [25, 100],
      [90, 100],
      [102, 0],
    ],
  },
  {
    time: [0, 86],
    from: [899, 341],
    to: [536, 1519],
    turn: [0, -223],
    size: [25, 25],
    seen: [
      [0, 0],
      [14, 100],
      [67, 100],
      [86, 0],
    ],
  },
  {
    time: [7, 93],
    from: [278, 355],
    to: [536, 1539],
    turn: [0, 90],
    size: [25, 25],
    seen: [
      [7, 0],
      [21, 100],
      [67, 100],
      [93, 0],
    ],
    isSteep: true,
  },
  {
    time: [0, 79],
    from: [478, 455],
    to: [536, 1499],
    turn: [0, -198],
    size: [25, 25],
    seen: [
      [0, 0],
      [13, 100],
      [65, 100],
      [79, 0],
    ],
  },
];

/** The same coins on longer ways. The third one leaves later. */
const tallWays: (Pick<Coin, 'from' | 'to'> & Partial<Coin>)[] = [
  { from: [854, 95], to: [616, 2259] },
  { from: [314, 535], to: [556, 2019] },
  {
    from: [374, 495],
    to: [556, 1959],
    time: [0, 91],
    seen: [
      [13, 0],
      [22, 100],
      [83, 100],
      [91, 0],
    ],
  },
  { from: [574, 495], to: [556, 1979] },
  { from: [899, -39], to: [536, 2059] },
  { from: [278, 255], to: [536, 2079] },
  { from: [474, 275], to: [536, 2039] },
];

const assets = (flying: Coin[]) => [
  pictureAsset('image_0', 'bc_coins_flying', 'im_00.webp', [833, 824]),
  compositionAsset('comp_0', [0, 300], flying.map(fly)),
];

/** The user's stake flies in. */
export const coinsFlying = createDocument({
  name: 'bc_coins_flying',
  size: [600, 1066],
  rate: 60,
  frames: [0, 67],
  assets: assets(coins),
  layers: [
    composition('comp_0', [1080, 1920], {
      stretch: 0.5,
      anchor: [540, 960],
      position: [300, 533.333],
      scale: 55.556,
    }),
  ],
});

/** The rival's stake, from further above. */
export const coinsFlyingTall = createDocument({
  name: 'bc_coins_flying_tall',
  size: [600, 1800],
  rate: 60,
  frames: [0, 85],
  assets: assets(coins.map((coin, index) => ({ ...coin, ...tallWays[index] }))),
  layers: [
    composition('comp_0', [1080, 3000], {
      stretch: 0.7,
      anchor: [540, 1500],
      position: keys([0, [300, 904.333]], [84.999, [300, 1184.333]]),
      scale: 55.556,
    }),
  ],
});
