/*
 * Draws three dots in a row that run the same pulse five frames apart.
 */
import { createDocument, ellipse, fill, keys, shapes, type Ease } from './builder';

const PULSE: Ease = [0.85, 0, 0.15, 1];

/**
 * The three frames must rise and lie between 0 and 120. Full size at both ends hides the seam.
 */
const dot = (x: number, ...[empty, full, emptyAgain]: [number, number, number]) =>
  shapes([ellipse([22.77, 22.77]), fill('#FFFFFF')], {
    position: [x, 269.576],
    scale: keys([0, 100, PULSE], [empty, 0, PULSE], [full, 100, PULSE], [emptyAgain, 0, PULSE], [120, 100]),
  });

/** Three dots that shrink and grow in turn. */
export const loadingDots = createDocument({
  name: 'loading_dots',
  size: [540, 540],
  rate: 30,
  frames: [0, 120],
  layers: [dot(230, 30, 60, 90), dot(270, 35, 65, 95), dot(310, 40, 70, 100)],
});
