/*
 * Plays 58 numbered pictures as a flip book, two seconds long at 29 frames per second. Each
 * picture's layer lasts exactly one frame, so one follows another without overlap or gap.
 */
import { createDocument, picture, pictureAsset } from './builder';

const FRAMES = Array.from({ length: 58 }, (_, frame) => frame);

/**
 * File names are padded to two digits but picture ids are not: frame 7 is "image_7" and comes from
 * "im_07.webp".
 */
const fileOf = (frame: number) => `im_${String(frame).padStart(2, '0')}.webp`;

/** The app's loading animation: one picture for each frame. */
export const rozivLoader = createDocument({
  name: 'roziv_loader',
  size: [300, 300],
  rate: 29,
  frames: [0, FRAMES.length],
  assets: FRAMES.map((frame) => pictureAsset(`image_${frame}`, 'roziv_loader', fileOf(frame), [300, 300])),
  layers: FRAMES.map((frame) => picture(`image_${frame}`, { from: frame, to: frame + 1 })),
});
