/*
 * Builds four picture layers of dust from two asset ids, which the caller must list among its
 * assets. Times are given in seconds and turned into frames by `rate`. After about 32 seconds the
 * moving clouds are back where they began, or have made a full turn, so a document of that length
 * can repeat.
 */
import { keys, picture, type Ease, type Layer } from './builder';

const SWAY: Ease = [0.167, 0.167, 0.667, 1];
const BACK: Ease = [0.333, 0, 0.833, 0.833];
const SHRINK: Ease = [0.329, 0, 0.683, 0.317];

/** Clouds of dust that fill the screen: one still, two that sway, and one that turns round and round. */
export const dustClouds = (pink: string, violet: string, rate: number) => {
  // Not rounded: 15.782 seconds at 60 give frame 946.92.
  const at = (seconds: number) => seconds * rate;
  return {
    still: picture(pink, {
      anchor: [750, 750],
      position: [302, 788],
      scale: [161, 166],
      rotation: -119.152,
      opacity: 69,
    }),
    swaying: picture(pink, {
      anchor: [750, 750],
      position: [248.284, 863.466],
      rotation: keys([0, 0, SWAY], [at(15.782), 31, BACK], [at(31.932), 0]),
      scale: keys([0, [159, 133.56], SWAY], [at(15.782), [162, 136.56], SHRINK], [at(31.932), [159, 133.56]]),
    }),
    drifting: picture(violet, {
      anchor: [699.5, 700],
      position: [448.284, 881.466],
      scale: [204, 157.08],
      rotation: keys([0, 0], [at(15.082), 50], [at(31.932), 0]),
      opacity: 69,
    }),
    turning: picture(pink, {
      anchor: [750, 750],
      position: [302, 688],
      scale: 121,
      rotation: keys([0, 0], [at(31.965), 360]),
    }),
  } satisfies Record<string, Layer>;
};
