/*
 * Animates a tab icon in which a wallet dips, swings up and settles while two cards duck towards
 * it and then leap out. The cards are children of the wallet's layer: they inherit its swing and
 * scale, and their own keys change only their outlines. They are back in their resting shapes at
 * frame 32, the wallet follows at 37, and the icon then holds still until 48.
 */
import {
  LINEAR,
  SMOOTH,
  createDocument,
  fill,
  keys,
  path,
  paths,
  polygon,
  shapes,
  type Ease,
} from './builder';

const SCALE = 27;
/**
 * Undoes the wallet layer's scale of 27 percent, so that the outlines can be written in canvas
 * units. The cards are drawn with it too, because they sit inside that scaled layer.
 */
const UNIT = 100 / SCALE;
const PINK = '#FF0D75';
/**
 * Starts at once and slows down gently; used where the wallet dips and where the cards reach the
 * top of their leap.
 */
const SETTLE: Ease = [0.167, 0.167, 0.667, 1];
/**
 * Starts slowly and arrives without braking; it takes the cards home from frame 24 and the wallet
 * from 28.
 */
const RETURN: Ease = [0.333, 0, 0.833, 0.833];

// The wallet with the bay in its right side, and the clasp in the bay.
const WALLET =
  'M11.34 16.52L28.66 16.52C30.07 16.52 31.21 17.66 31.21 19.07L31.21 20.98L29.19 20.98' +
  'C27.18 20.98 25.54 22.61 25.54 24.62C25.54 26.63 27.18 28.27 29.19 28.27L31.21 28.27L31.21 30.17' +
  'C31.21 31.58 30.07 32.72 28.66 32.72L11.34 32.72C9.93 32.72 8.79 31.58 8.79 30.17L8.79 19.07' +
  'C8.79 17.66 9.93 16.52 11.34 16.52Z' +
  'M29.32 22.19L31.21 22.19C32.55 22.19 33.64 23.28 33.64 24.62C33.64 25.96 32.55 27.05 31.21 27.05' +
  'L29.32 27.05C27.98 27.05 26.89 25.96 26.89 24.62C26.89 23.28 27.98 22.19 29.32 22.19Z';

/**
 * Taken from the parameter of "polygon" itself, so it follows a change there.
 */
type Corners = Parameters<typeof polygon>[0];
const card = (corners: Corners) => polygon(corners, UNIT);

/**
 * Serves as first and last key, so the card returns to exactly this shape. The poses between must
 * keep four corners in the same order, as corners move in pairs. The peak goes from 11.22 down to
 * 15.1 at frame 13, up to 7.3 at 24 and back.
 */
const rightRest = card([
  [18, 15.12, 0.2],
  [25.9, 11.22, 1],
  [28.1, 15.12, 0.2],
  [23, 15.12],
]);
/**
 * Has one more pose than the right card, at frame 19, on its way up. At 24 its lower edge is at
 * 12.5 and 11.6, well clear of the wallet's top at 16.52.
 */
const leftRest = card([
  [12.9, 15.12, 0.2],
  [18.6, 10.42, 0.9],
  [20.4, 12.4, 0.3],
  [16.2, 15.12, 0.2],
]);

/** The wallet swings up, and its cards jump out and slip back. */
export const tabPortfolio = createDocument({
  name: 'tab_portfolio',
  size: [42, 42],
  rate: 30,
  frames: [0, 48],
  layers: [
    shapes(
      [
        path(
          keys(
            [1, rightRest, LINEAR],
            [
              13,
              card([
                [23.6, 16.4, 0.1],
                [26.6, 15.1, 0.4],
                [27.4, 16.4, 0.1],
                [25, 16.4],
              ]),
              SETTLE,
            ],
            [
              24,
              card([
                [11.8, 15.4, 0.2],
                [25.6, 7.3, 1.2],
                [28.7, 15.4, 0.2],
                [20, 15.4],
              ]),
              RETURN,
            ],
            [32, rightRest],
          ),
        ),
        fill(PINK),
      ],
      { name: 'outlines 1', parent: 'outlines 3' },
    ),
    shapes(
      [
        path(
          keys(
            [0, leftRest, LINEAR],
            [
              13,
              card([
                [12.4, 16.5, 0.1],
                [16.8, 15, 0.4],
                [18.4, 15.6, 0.2],
                [15.4, 16.5, 0.1],
              ]),
              LINEAR,
            ],
            [
              19,
              card([
                [13.4, 15.6, 0.2],
                [17.6, 9.4, 0.9],
                [19.9, 10.8, 0.3],
                [16.6, 15.6, 0.2],
              ]),
              SETTLE,
            ],
            [
              24,
              card([
                [14.2, 12.5, 0.2],
                [16, 7.2, 0.8],
                [18, 8, 0.3],
                [16.6, 11.6, 0.2],
              ]),
              RETURN,
            ],
            [32, leftRest],
          ),
        ),
        fill(PINK),
      ],
      { name: 'outlines 2', parent: 'outlines 3' },
    ),
    shapes([...paths(WALLET, UNIT), fill(PINK)], {
      name: 'outlines 3',
      scale: SCALE,
      anchor: [-3.625 * UNIT, 24.365 * UNIT],
      position: keys(
        [1, [-3.625, 24.365], SETTLE],
        [9, [-4, 26.365], SMOOTH],
        [28, [-4, 26.365], RETURN],
        [37, [-3.625, 24.365]],
      ),
      rotation: keys([1, 0, SETTLE], [9, 8, SMOOTH], [17, -20, SMOOTH], [28, 4, SMOOTH], [37, 0]),
    }),
  ],
});
