/*
 * Supplies the shared result background with the pictures, head shake and breathing for a failure,
 * leaving out the echo and flashes.
 */
import { SMOOTH, keys, type Ease } from './builder';
import { createResultBackground } from './resultBackground';

/**
 * Flat at both ends, so the coin slows to a stop at each turning point before it swings back, as
 * from 10.468 to -6.569 degrees.
 */
const SHAKE: Ease = [0.167, 0, 0.833, 1];

/** The coin shakes its head and comes to rest at a tilt. */
export const rozivFailure = createResultBackground({
  name: 'roziv_failure',
  files: { mark: 'img_0_failure.webp', ray: 'img_2_failure.webp', glow: 'img_3_failure.webp' },
  rotation: keys(
    [0, -44, SMOOTH],
    [29, 0, SHAKE],
    [49, 4.816, SHAKE],
    [53, 0, SHAKE],
    [57.223, 10.468, SHAKE],
    [63, -6.569, SHAKE],
    [70, 4.816, SHAKE],
    [103.406, -10.212],
  ),
  breath: [
    [358, 83.421, SHAKE],
    [463, 77.421, [0.167, 0, 0.35, 1]],
    [599, 83.421],
  ],
});
