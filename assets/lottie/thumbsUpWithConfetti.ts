import { SMOOTH, createDocument, keys, picture, pictureAsset, type Ease, type Layer } from './builder';
import { createDice, type Dice } from './dice';
import { paper } from './paper';

const MIDDLE = 500;
const LENGTH = 160;
const PIECES = 54;
const BURST: Ease = [0.1, 0.7, 0.3, 1];

/** Flies out from behind the hand. */
function confetti(index: number, dice: Dice): Layer {
  // Turning by the golden angle spreads the pieces evenly.
  const angle = index * 2.39996;
  const reach = dice(250, 460);
  const [x, y] = [MIDDLE + reach * Math.cos(angle), MIDDLE - 90 + reach * 0.85 * Math.sin(angle)];
  const start = 14 + (index % 6);
  return paper(
    {
      start,
      turn: start + Math.floor(dice(20, 34)),
      end: LENGTH,
      way: [
        [MIDDLE, MIDDLE],
        [x, y],
        [x + dice(-40, 40), y + dice(260, 420)],
      ],
    },
    dice,
  );
}

const createConfetti = () => {
  const dice = createDice(5);
  return Array.from({ length: PIECES }, (_, index) => confetti(index, dice));
};

/** A thumb that springs up and nods, in a burst of confetti. */
export const thumbsUpWithConfettiAnimation = createDocument({
  name: 'thumbs_up_with_confetti',
  size: [1000, 1000],
  rate: 60,
  frames: [0, LENGTH],
  assets: [pictureAsset('hand', 'thumbs_up_with_confetti', 'hand.webp', [510, 510])],
  layers: [
    picture('hand', {
      anchor: [255, 330],
      position: [MIDDLE, MIDDLE + 75],
      scale: keys([0, 0, BURST], [20, 114, SMOOTH], [34, 96, SMOOTH], [46, 100]),
      rotation: keys([0, 40, BURST], [22, -14, SMOOTH], [40, 6, SMOOTH], [58, 0]),
    }),
    ...createConfetti(),
  ],
});
