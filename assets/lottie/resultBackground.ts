/*
 * Assembles the full-screen animation behind a result, from pictures that partly depend on the
 * outcome. The caller gives the file names, the emblem's turn, its late breathing and optional
 * extra layers; the fall, the rays and the glowing ground are common to all results. Layers are
 * listed from front to back, so the order in the list decides what covers what. The mark has the
 * emblem as its parent and therefore follows its fall, spring and turn.
 */
import type { AnimationAsset } from 'platform/animation/types';

import {
  LINEAR,
  SMOOTH,
  createDocument,
  keys,
  picture,
  pictureAsset,
  solid,
  type Ease,
  type Key,
  type Keyed,
  type Layer,
  type Point,
} from './builder';

const SIZE: Point = [1016, 2200];
const FOLDER = 'roziv';
const TO_REST: Ease = [0.167, 0, 0.833, 1];
/**
 * Half the size that SIZES gives for "mark" and "emblem", so both turn and scale about their
 * centres. RAY and HAZE are likewise half of their pictures; a picture of another size needs both
 * values changed.
 */
const EMBLEM: Point = [325, 304.5];
const RAY: Point = [486.5, 430];
// The middle of the light, which is not the middle of its picture.
const GLOW: Point = [300.5, 373.5];
const HAZE: Point = [1035.5, 1107];

/** Keys that all move on in the same way. */
export const evenKeys = (ease: Ease, ...steps: [frame: number, value: number][]) =>
  keys(...steps.map(([frame, value]): Key<number> => [frame, value, ease]));

/** A ray that flashes outward and vanishes. */
const burst = (y: number, rotation: number, [start, peak, end]: [number, number, number], size: Point) =>
  picture('ray', {
    from: y === 900 ? 60 : 58,
    anchor: RAY,
    position: [476.5, y],
    rotation,
    scale: evenKeys(LINEAR, [start, size[0]], [end, size[1]]),
    opacity: evenKeys(LINEAR, [start, 0], [peak, 100], [end, 0]),
  });

/** A ray that stays and turns slowly. */
const lastingRay = (opacity: Keyed<number>) =>
  picture('ray', {
    from: 60,
    anchor: RAY,
    position: [476.5, 900],
    scale: 126,
    rotation: evenKeys(LINEAR, [60, 0], [659, -38]),
    opacity,
  });

/**
 * The short bursts are staggered: the one keyed 69, 91, 115 is invisible at 69, full at 91 and
 * gone at 115. Their layers begin at 58 or 60, before the first opacity key at 61, so none pops
 * in. The two lasting rays share one turn and differ in brightness until both settle at 43 percent
 * at frame 302. Their turn is keyed to 659, past the end at 600, so it is still moving, at about
 * -34 degrees, when the animation stops.
 */
const rays = [
  lastingRay(evenKeys(LINEAR, [60, 0], [120, 65], [178, 12], [302, 43])),
  burst(900, 170.414, [69, 91, 115], [126, 318]),
  burst(976, 390.414, [67, 98, 138], [169, 361]),
  burst(976, 390.414, [61, 73, 91], [169, 361]),
  burst(900, 170.414, [64, 79, 98], [126, 318]),
  lastingRay(evenKeys(LINEAR, [60, 0], [84, 100], [122, 12], [302, 43])),
];

/**
 * The solid fills the whole canvas and must stay last, or it would hide what comes after it. The
 * glows begin some frames before their first opacity key, whose value of 0 keeps them hidden until
 * then.
 */
const ground = [
  picture('glow', {
    from: 28,
    anchor: GLOW,
    position: [192, 764],
    opacity: evenKeys(SMOOTH, [45, 0], [69, 100], [213, 4]),
    rotation: evenKeys(LINEAR, [28, 45], [393, 100]),
    scale: keys(
      [28, [225.606, 225.606], [0.167, 0.167, 0.667, 1]],
      [69, [537.628, 202.444], SMOOTH],
      [213, [230.624, 229.805], [0.333, 0, 0.833, 0.833]],
      [393, [243.606, 366.606]],
    ),
  }),
  picture('glow', {
    from: 26,
    anchor: GLOW,
    position: [732, 940],
    opacity: evenKeys(SMOOTH, [43, 0], [59, 100]),
    rotation: evenKeys(LINEAR, [26, 290], [443, 474.753]),
    scale: keys([59, [274.606, 222.606]], [243, [166.196, 191.069]], [443, [245.606, 217.606]]),
  }),
  picture('haze', {
    anchor: HAZE,
    position: [476, 764],
    opacity: keys([0, 0, SMOOTH], [60, 100, TO_REST], [193, 87]),
    rotation: evenKeys(LINEAR, [0, 60], [599, 50]),
    scale: evenKeys(LINEAR, [0, 100], [599, 131]),
  }),
  picture('haze', {
    anchor: HAZE,
    position: [288, 2204],
    opacity: evenKeys([0.333, 0, 0.833, 1], [0, 0], [83, 40]),
    rotation: evenKeys(LINEAR, [0, 0], [599, -44]),
    scale: 137,
  }),
  solid('#0A051C', SIZE),
];

/**
 * What differs between results. The keys in "breath" are appended to the emblem's scale after its
 * key at frame 243, so they must start later than 243 and run in ascending order.
 */
interface Result {
  name: string;
  /** Files of the pictures "mark", "ray", "glow" and, where it has one, "flash". */
  files: Record<string, string>;
  /**
   * Set on the emblem; the mark turns along as its child.
   */
  rotation: Keyed<number>;
  /** How the emblem breathes after it has settled. */
  breath: Key<number>[];
  /**
   * Goes between the mark and the emblem: behind the sign, in front of the coin.
   */
  echo?: Layer[];
  /**
   * The near one lies in front of the rays, the far one behind them but still before the ground.
   */
  flashes?: [near: Layer, far: Layer];
}

/**
 * Width and height by picture id. An id in "files" that has no entry here would still compile, but
 * get an undefined size.
 */
const SIZES: Record<string, Point> = {
  mark: [650, 609],
  emblem: [650, 609],
  flash: [1016, 1263],
  ray: [973, 860],
  glow: [703, 1019],
  haze: [2071, 2214],
};

/**
 * The emblem and haze are spread in last, so they are the same for each result and would replace
 * entries of those names in "files".
 */
const listPictures = (files: Record<string, string>): AnimationAsset[] =>
  Object.entries({ ...files, emblem: 'img_1_success.webp', haze: 'img_5_success.webp' }).map(([id, file]) =>
    pictureAsset(id, FOLDER, file, SIZES[id]!),
  );

/** A coin falls in, springs to its size and shows its mark, while light bursts out from behind it. */
export const createResultBackground = ({ name, files, rotation, breath, echo = [], flashes }: Result) =>
  createDocument({
    name,
    size: SIZE,
    rate: 60,
    frames: [0, 600],
    assets: listPictures(files),
    layers: [
      picture('mark', {
        name: 'mark',
        parent: 'emblem',
        from: 5,
        anchor: EMBLEM,
        position: [325, 300.5],
        opacity: evenKeys(LINEAR, [49, 0], [54, 100]),
      }),
      ...echo,
      picture('emblem', {
        name: 'emblem',
        anchor: EMBLEM,
        position: [512, 950],
        opacity: evenKeys(LINEAR, [0, 0], [5, 100]),
        rotation,
        scale: keys(
          [0, 254, [0.333, 0, 0.295, 0.977]],
          [45, 32, [0.032, 0.663, 0.667, 1]],
          [70, 110, [0.76, -0.078, 0.658, 0.984]],
          [97.795, 74.225, [0.522, 0.075, 0.35, 1]],
          [137, 83.421, TO_REST],
          [243, 77.421, [0.167, 0, 0.35, 1]],
          ...breath,
        ),
      }),
      ...(flashes ? [flashes[0]] : []),
      ...rays,
      ...(flashes ? [flashes[1]] : []),
      ...ground,
    ],
  });
