import type { NextLevel } from './records';

/** How far the next level is reached, from 0 to 1. Where nothing is asked for, nothing is reached. */
export const getLevelFraction = ({ progress, threshold }: NextLevel) =>
  progress > 0 ? Math.min(progress / threshold, 1) : 0;
