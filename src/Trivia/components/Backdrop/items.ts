import abstract from 'assets/images/trivia/items/item_abstract.webp';
import ball from 'assets/images/trivia/items/item_ball.webp';
import book from 'assets/images/trivia/items/item_book.webp';
import bookBlur from 'assets/images/trivia/items/item_book_blur.webp';
import controller from 'assets/images/trivia/items/item_controller.webp';
import cube from 'assets/images/trivia/items/item_cube.webp';
import cubeBlur from 'assets/images/trivia/items/item_cube_blur.webp';
import globe from 'assets/images/trivia/items/item_globe.webp';
import globeBlur from 'assets/images/trivia/items/item_globe_blur.webp';
import helmet from 'assets/images/trivia/items/item_helmet.webp';
import infinity from 'assets/images/trivia/items/item_infinity.webp';
import infinityBlur from 'assets/images/trivia/items/item_infinity_blur.webp';
import loupe from 'assets/images/trivia/items/item_loupe.webp';
import question from 'assets/images/trivia/items/item_question.webp';
import rocket from 'assets/images/trivia/items/item_rocket.webp';
import roziv from 'assets/images/trivia/items/item_roziv.webp';
import star from 'assets/images/trivia/items/item_star.webp';
import sword from 'assets/images/trivia/items/item_sword.webp';
import type { PictureProps } from 'platform/picture/types';

/** How far an item is from the top of the screen and from its side, as shares of the screen's height and width. */
type Place = readonly [top: number, side: number];

export interface PatternItem {
  source: PictureProps['source'];
  side: 'left' | 'right';
  /** The place from which the item flies in. */
  outside: Place;
  spread: Place;
  gathered: Place;
  size: readonly [width: number, height: number];
  /** How large the item is when the pattern is gathered. `opacity` and `turn` are those of that moment too. */
  scale: number;
  opacity: number;
  /** Degrees. */
  turn: number;
}

const ABOVE: Place = [-0.6, -0.6];
const BELOW: Place = [1.6, -0.6];

const item = (
  source: PatternItem['source'],
  side: PatternItem['side'],
  outside: Place,
  spread: Place,
  gathered: Place,
  size: PatternItem['size'],
  scale: number,
  { opacity = 1, turn = 0 } = {},
): PatternItem => ({ source, side, outside, spread, gathered, size, scale, opacity, turn });

const FADES = { opacity: 0 };

/** The pictures from back to front. Of two that lie on each other only the blurred one stays when they gather. */
export const items: readonly PatternItem[] = [
  item(loupe, 'right', ABOVE, [0.1, 0], [0.02, -0.1], [182, 214], 0.6),
  item(roziv, 'right', ABOVE, [0.35, -0.1], [0.17, -0.1], [126, 108], 0.5),
  item(cubeBlur, 'right', ABOVE, [0.05, 0.075], [0.05, 0], [46, 40], 1.2),
  item(cube, 'right', ABOVE, [0.05, 0.075], [0.05, 0], [46, 40], 1.2, FADES),
  item(ball, 'right', ABOVE, [0.26, 0.12], [0.11, 0.17], [84, 84], 1, FADES),
  item(controller, 'right', BELOW, [0.65, -0.05], [0.17, 0.08], [101, 95], 1),
  item(sword, 'right', BELOW, [0.7, -0.1], [0.17, -0.1], [186, 218], 0.4, { turn: -20 }),
  item(question, 'right', BELOW, [0.9, 0.15], [0.26, 0.23], [67, 67], 0.7),
  item(star, 'right', BELOW, [0.8, 0.27], [0.24, 0.37], [53, 56], 0.6),
  item(rocket, 'left', BELOW, [0.53, 0.15], [0.15, 0.17], [246, 177], 0.5, { turn: 10 }),
  item(globeBlur, 'left', BELOW, [0.7, -0.05], [0.22, -0.1], [128, 146], 0.6),
  item(globe, 'left', BELOW, [0.7, -0.05], [0.22, -0.1], [128, 146], 0.6, FADES),
  item(abstract, 'left', BELOW, [0.86, 0.27], [0.24, 0.18], [45, 45], 1),
  item(abstract, 'left', ABOVE, [0.2, 0.35], [0.14, 0.15], [45, 45], 0.6, { turn: 30 }),
  item(helmet, 'left', ABOVE, [0.08, 0.12], [0.04, 0.01], [108, 90], 0.6, { turn: 10 }),
  item(bookBlur, 'left', ABOVE, [0.19, -0.05], [0.11, -0.15], [139, 116], 0.7),
  item(book, 'left', ABOVE, [0.19, -0.05], [0.11, -0.15], [139, 116], 0.7, FADES),
  item(infinityBlur, 'left', ABOVE, [0.23, -0.05], [0.13, -0.17], [163, 168], 0.7),
  item(infinity, 'left', ABOVE, [0.23, -0.05], [0.13, -0.17], [163, 168], 0.7, FADES),
];
