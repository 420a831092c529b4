/*
 * Loops two downward chevrons, a pale pink one above a white one, that slide 40 units down and
 * return. The white one sets off a frame later, which makes the movement ripple.
 */
import { SMOOTH, createDocument, keys, outline, path, shapes, stroke } from './builder';

const CHEVRON = outline('M 57.596 -26.956 L -0.001 26.956 L -57.597 -26.956');

/**
 * The three numbers are frames: when it leaves its rest, is farthest, and is back. The pink one
 * goes from 178 to 218 between frames 2 and 16.
 */
const chevron = (color: string, opacity: number, y: number, [rest, far, back]: [number, number, number]) =>
  shapes([path(CHEVRON), stroke(color, 30)], {
    opacity,
    position: keys([rest, [250, y], SMOOTH], [far, [250, y + 40], SMOOTH], [back, [250, y]]),
  });

/** Two chevrons that nudge forward, the way they point. */
export const swipeArrows = createDocument({
  name: 'swipe_arrows',
  size: [500, 500],
  rate: 30,
  frames: [0, 30],
  layers: [chevron('#F7BFD8', 50, 178, [2, 16, 30]), chevron('#FFFFFF', 80, 251, [3, 17, 32])],
});
