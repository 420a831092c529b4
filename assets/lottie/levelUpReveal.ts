/*
 * Shows a pair of half-lit legs with dust clouds before and behind them. The screen size,
 * pictures, legs and ground are exported because levelUpRevealOnce builds on them, so a change
 * here changes that animation too.
 */
import { createDocument, picture, pictureAsset, solid, type Layer, type Point } from './builder';
import { dustClouds } from './dustClouds';

const RATE = 29.9700012207031;
export const SCREEN: Point = [750, 1624];
/**
 * The ids matter: the clouds use the first two and the legs the third.
 */
export const revealPictures = [
  pictureAsset('image_0', 'level_up_reveal', 'img_4.webp', [1500, 1500]),
  pictureAsset('image_1', 'level_up_reveal', 'img_5.webp', [1399, 1400]),
  pictureAsset('image_2', 'level_up_reveal', 'img_6.webp', [437, 800]),
];
/**
 * The anchor is the middle of the 437 by 800 picture, so position is where its centre stands.
 */
export const legs: Layer = picture('image_2', {
  anchor: [218.5, 400],
  position: [373, 844],
  scale: 75.166,
  opacity: 50,
});

export const ground = solid('#0A051C', SCREEN);
const clouds = dustClouds('image_0', 'image_1', RATE);

/** Legs that are only light yet, among clouds of dust. */
export const levelUpReveal = createDocument({
  name: 'level_up_reveal',
  size: SCREEN,
  rate: RATE,
  frames: [0, 958.00003902014],
  assets: revealPictures,
  layers: [clouds.turning, clouds.drifting, legs, clouds.swaying, clouds.still, ground],
});
