/*
 * Makes a looping strip loader in the given colours. The dot reaches a disc at frames 50, 100, 150
 * and 200, and the discs change size ahead of it, one shrinking over the same frames in which the
 * next grows. Both motions end as they began, so the loop closes without a jump. Timings in the
 * dot and the discs depend on each other and must be changed together.
 */
import { createDocument, ellipse, fill, keys, shapes, type Ease, type Key, type Point } from './builder';

const DART: Ease = [0.851, 0, 0.121, 1];
const SWELL: Ease = [0.864, 0, 0.195, 1];

interface Colors {
  dot: string;
  disc: string;
  /** Percent. */
  discOpacity: number;
}

/**
 * Two neighbouring steps of equal size make a pause. The left disc shrinks from 32 to 20 in frames
 * 20 to 40, stays at 20 until 170 and is back at 32 by 190.
 */
const disc = (x: number, { disc: color, discOpacity }: Colors, ...steps: [frame: number, size: number][]) => {
  const sizes = steps.map(([frame, size]): Key<Point> => [frame, [size, size], SWELL]);
  return shapes([ellipse(keys(...sizes)), fill(color)], {
    position: [x, 25],
    opacity: discOpacity,
  });
};

/** A dot darts between three discs; each disc swells to receive it. */
export const createStripLoader = (name: string, colors: Colors) =>
  createDocument({
    name,
    size: [150, 50],
    rate: 60,
    frames: [0, 200],
    layers: [
      shapes([ellipse([14, 14]), fill(colors.dot)], {
        scale: 80,
        position: keys(
          [0, [30, 25], DART],
          [50, [75.25, 25], DART],
          [100, [122.25, 25], DART],
          [150, [75.25, 25], DART],
          [200, [30, 25]],
        ),
      }),
      disc(30, colors, [20, 32], [40, 20], [170, 20], [190, 32]),
      disc(122, colors, [67, 20], [87, 32], [119, 32], [139, 20]),
      disc(75, colors, [20, 20], [40, 31], [67, 31], [87, 20], [119, 20], [139, 31], [170, 31], [190, 20]),
    ],
  });
