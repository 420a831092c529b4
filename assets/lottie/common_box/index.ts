// Written by scripts/animationPictures.
import img_2 from './img_2.webp';
import img_6 from './img_6.webp';
import rays from './rays.webp';
import img_9 from './img_9.webp';
import img_10 from './img_10.webp';

/**
 * The keys are the file names, endings included, that `boxPictures` and `raysPicture` give their
 * assets.
 */
export const images = {
  'img_2.webp': img_2,
  'img_6.webp': img_6,
  'rays.webp': rays,
  'img_9.webp': img_9,
  'img_10.webp': img_10,
};
