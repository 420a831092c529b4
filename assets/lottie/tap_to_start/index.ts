// Written by scripts/animationPictures.
import img_0 from './img_0.webp';
import img_1 from './img_1.webp';
import img_2 from './img_2.webp';
import img_3 from './img_3.webp';

export const images = {
  'img_0.webp': img_0,
  'img_1.webp': img_1,
  'img_2.webp': img_2,
  'img_3.webp': img_3,
};
