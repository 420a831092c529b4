/*
 * Holds what the emoji have in common: the canvas, the yellow disc, the eyes and the document
 * around them. `createEmoji` adds the disc as the composition `face`, and a layer made by `face`
 * shows it by that id, so the two belong together.
 */
import {
  composition,
  compositionAsset,
  createDocument,
  ellipse,
  fill,
  gradientFill,
  shapes,
  type Layer,
  type Point,
  type Pose,
} from './builder';

const CANVAS: Point = [1080, 1080];

const disc = shapes(
  [
    ellipse([770, 770]),
    gradientFill({
      type: 'radial',
      from: [67.75, -74.477],
      to: [-291.227, 250.305],
      stops: [
        [0, '#FDD737'],
        [0.65, '#F4B945'],
        [0.884, '#EA9A52'],
        [0.952, '#F3B751'],
        [1, '#FBD450'],
      ],
    }),
  ],
  { position: [540, 540] },
);

/** The yellow disc under every emoji's features. */
export const face = (motion: Pose = {}) =>
  composition('face', CANVAS, { name: 'face', anchor: [540, 540], position: [540, 540], ...motion });

/** The right eye is the left one mirrored. */
export const eye = (side: 'left' | 'right', options: Pose & { parent?: string }) =>
  shapes([ellipse([51, 51]), fill('#000000')], {
    scale: [side === 'left' ? 122 : -122, 190],
    ...options,
  });

interface Emoji {
  name: string;
  length: number;
  compositions?: ReturnType<typeof compositionAsset>[];
  layers: Layer[];
}

/**
 * The disc lasts as long as the document. An emoji's own compositions need ids other than `face`,
 * and its layers must include `face()` for the disc to show.
 */
export const createEmoji = ({ name, length, compositions = [], layers }: Emoji) =>
  createDocument({
    name,
    size: CANVAS,
    rate: 60,
    frames: [0, length],
    assets: [...compositions, compositionAsset('face', [0, length], [disc])],
    layers,
  });
