import { SMOOTH, keys, picture } from './builder';
import { createResultBackground, evenKeys } from './resultBackground';

const flash = ([start, peak, end]: [number, number, number]) =>
  picture('flash', {
    from: 62,
    anchor: [508, 631.5],
    position: [512, 854],
    opacity: evenKeys(SMOOTH, [start, 0], [peak, 30], [end, 0]),
    scale: evenKeys(SMOOTH, [start, 111], [end, 197]),
  });

/** The coin spins once and sends out an echo of its sign. It also stands behind work in progress, so it has no tick. */
export const rozivSuccess = createResultBackground({
  name: 'roziv_success',
  files: {
    mark: 'img_0_success.webp',
    flash: 'img_2_success.webp',
    ray: 'img_3_success.webp',
    glow: 'img_4_success.webp',
  },
  rotation: keys(
    [0, -44, SMOOTH],
    [29, 0],
    [49, 0, [0.167, 0, 0.833, 1]],
    [64, 360, [0.167, 0, 0.187, 1]],
    [70, 389, [0.167, 0, 0.667, 1]],
    [82, 360],
  ),
  breath: [[358, 83.421]],
  echo: [
    picture('mark', {
      parent: 'mark',
      from: 8,
      anchor: [325, 304.5],
      position: [323.094, 301.842],
      opacity: keys([52, 0, [0.167, 0.167, 0.667, 1]], [60, 50, SMOOTH], [76, 0]),
      scale: evenKeys(SMOOTH, [60, 100], [76, 230]),
    }),
  ],
  flashes: [flash([75, 102, 138]), flash([63, 82, 110])],
});
