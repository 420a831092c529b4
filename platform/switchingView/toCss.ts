/*
 * Fills in a pose's gaps: an empty one gives opacity 1, unmoved and unscaled.
 */
import type { Pose } from './types';

export const toCss = ({ opacity = 1, translateY = 0, scale = 1 }: Pose) => ({
  opacity,
  transform: `translateY(${translateY}px) scale(${scale})`,
});
