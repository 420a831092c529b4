// Written by scripts/animationPictures.
import img_4 from '../common_box/img_9.webp';
import img_5 from '../common_box/img_10.webp';
import rays from '../common_box/rays.webp';
import img_6 from './img_6.webp';

/**
 * All pictures but img_6 are borrowed from the common_box folder under local names.
 */
export const images = {
  'img_4.webp': img_4,
  'img_5.webp': img_5,
  'rays.webp': rays,
  'img_6.webp': img_6,
};
