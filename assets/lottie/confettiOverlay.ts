import { createDocument } from './builder';
import { createDice, type Dice } from './dice';
import { paper, type Flight } from './paper';

const WIDTH = 1770;
const HEIGHT = 1000;
const LENGTH = 210;

/** Thrown up from the middle of the lower edge. */
const thrown = (dice: Dice): Flight => {
  const start = Math.floor(dice(0, 8));
  const side = dice(-1, 1);
  const x = WIDTH / 2 + Math.sign(side) * Math.abs(side) ** 1.8 * WIDTH * 0.52;
  const top = dice(60, 620) + Math.abs(side) * 120;
  return {
    start,
    turn: Math.floor(start + dice(34, 52)),
    end: LENGTH,
    way: [
      [WIDTH / 2 + side * 60, HEIGHT + 40],
      [x, top],
      [x + side * 90, top + dice(700, 1000)],
    ],
  };
};

/** Burst of confetti over the whole width, thrown up once, fluttering down and fading. */
const createConfetti = () => {
  const dice = createDice(7);
  return Array.from({ length: 90 }, () => paper(thrown(dice), dice));
};

export const confettiOverlay = createDocument({
  name: 'confetti_overlay',
  size: [WIDTH, HEIGHT],
  rate: 60,
  frames: [0, LENGTH],
  layers: createConfetti(),
});
