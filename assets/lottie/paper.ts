/*
 * Makes one piece of confetti from a planned flight and a source of chance. The dice choose its
 * shape, colour, size and turning, while the flight fixes when and where it starts, turns down and
 * ends.
 */
import {
  ellipse,
  fill,
  keys,
  outline,
  path,
  rectangle,
  shapes,
  stroke,
  type Ease,
  type Item,
  type Key,
  type Layer,
  type Point,
} from './builder';
import { pick, type Dice } from './dice';

const COLORS = ['#FF0D75', '#FF5CA2', '#FFC2DE', '#8E4DFF', '#5B2BE0', '#FFFFFF', '#FFC53D', '#38E1D0'];

const THROW: Ease = [0.08, 0.6, 0.4, 1];
const SPREAD: Ease = [0.1, 0.45, 0.5, 1];
const SWAY: Ease = [0.4, 0, 0.6, 1];
const DRIFT: Ease = [0.32, 0.04, 0.72, 0.74];
const FADE: Ease = [0.4, 0, 0.8, 1];

/**
 * Sizes are relative to one measure, so big and small pieces keep their proportions.
 */
const SHAPES: ((size: number, color: string) => Item[])[] = [
  (size, color) => [rectangle([size, size * 0.55], size * 0.08), fill(color)],
  (size, color) => [rectangle([size * 0.8, size * 0.8], size * 0.12), fill(color)],
  (size, color) => [ellipse([size * 0.7, size * 0.7]), fill(color)],
  (size, color) => [
    path(
      outline(
        'M-1.2 0C-0.9 -0.7 -0.5 -0.7 -0.3 0C-0.1 0.7 0.3 0.7 0.5 0C0.7 -0.7 1.1 -0.7 1.3 0',
        size * 0.8,
      ),
    ),
    stroke(color, size * 0.2),
  ],
];

/**
 * The sway ends 60 frames after turn, so end must lie later than that to keep the keys in order.
 */
export interface Flight {
  start: number;
  /** When it turns down. */
  turn: number;
  /** By then it has faded. */
  end: number;
  /** Where it leaves, turns down and is gone. */
  way: [Point, Point, Point];
}

/** Paper turns over and over as it falls. */
const tumble = ({ start, end }: Flight, dice: Dice) => {
  const period = dice(18, 32);
  // Rounding up and adding one key carries the tumbling to the end or past it: 150 frames at a
  // period of 20 give 9 keys, the last at 160.
  const count = Math.ceil((end - start) / period);
  return Array.from({ length: count + 1 }, (_, turn): Key<Point> => [
    Math.round(start + turn * period),
    [100, turn % 2 ? -100 : 100],
    [0.4, 0, 0.6, 1],
  ]);
};

/** A piece of confetti that is thrown up and flutters down. */
export const paper = (flight: Flight, dice: Dice): Layer => {
  const { start, turn, end } = flight;
  const [from, top, ground] = flight.way;
  // A few pieces are near, most are further away.
  const size = 20 + 26 * dice() ** 2;
  const rotation = dice(0, 360);
  const spin = dice(-1, 1) * 540;
  const sway = dice(-70, 70);
  // Pieces vanish up to 49 frames early so that they do not all go at once. With end 200 and a
  // draw of 12.7, this one fades from 138 to 188.
  const gone = end - Math.floor(dice(0, 50));
  return shapes(pick(SHAPES, dice)(size, pick(COLORS, dice)), {
    from: start,
    position: {
      x: keys(
        [start, from[0], SPREAD],
        [turn, top[0], SWAY],
        [turn + 60, top[0] + sway, SWAY],
        [end, ground[0]],
      ),
      y: keys([start, from[1], THROW], [turn, top[1], DRIFT], [end, ground[1]]),
    },
    rotation: keys([start, rotation, [0.1, 0.4, 0.6, 0.9]], [end, rotation + spin]),
    scale: keys(...tumble(flight, dice)),
    opacity: keys([gone - 50, 100, FADE], [gone, 0]),
  });
};
