import { createDocument, picture, pictureAsset } from './builder';

const FRAMES = Array.from({ length: 60 }, (_, frame) => frame);

const fileOf = (frame: number) => `im_${String(frame).padStart(2, '0')}.webp`;

/** Coins burst out around a large one, which stays: one picture for each frame. */
export const thankYou = createDocument({
  name: 'thank_you',
  size: [512, 512],
  rate: 29,
  frames: [0, FRAMES.length],
  assets: FRAMES.map((frame) => pictureAsset(`im_${frame}`, 'thank_you', fileOf(frame), [512, 512])),
  layers: FRAMES.map((frame) => picture(`im_${frame}`, { from: frame, to: frame + 1 })),
});
