import {
  SMOOTH,
  createDocument,
  ellipse,
  fill,
  keys,
  picture,
  pictureAsset,
  rectangle,
  shapes,
  type Ease,
  type Layer,
  type Point,
} from './builder';

const MIDDLE = 500;
const LENGTH = 110;
const PIECES = 42;
const COLORS = ['#FF0D75', '#FFC53D', '#8E4DFF', '#FFFFFF', '#38E1D0', '#FF5CA2', '#C9A6FF'];
const BURST: Ease = [0.1, 0.7, 0.3, 1];

/** Flies out from behind the hand, sinks a little, and stays. */
function confetti(index: number): Layer {
  // Turning by the golden angle spreads the pieces evenly.
  const angle = index * 2.39996;
  const reach = 290 + (170 * ((index * 17) % PIECES)) / PIECES;
  const [x, y] = [MIDDLE + reach * Math.cos(angle), MIDDLE - 20 + reach * Math.sin(angle)];
  const start = 14 + (index % 6);
  const size: Point = index % 3 ? [14, 32] : [18, 18];
  return shapes([index % 3 ? rectangle(size, 4) : ellipse(size), fill(COLORS[index % COLORS.length]!)], {
    from: start,
    position: keys([start, [MIDDLE, MIDDLE], BURST], [start + 36, [x, y], SMOOTH], [LENGTH - 1, [x, y + 36]]),
    rotation: keys([start, 0, BURST], [LENGTH - 1, (index % 2 ? 1 : -1) * (300 + index * 23)]),
    scale: keys([start, 30, BURST], [start + 20, 100]),
  });
}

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
    ...Array.from({ length: PIECES }, (_, index) => confetti(index)),
  ],
});
