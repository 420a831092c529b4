// Written by scripts/animationPictures.
import img_0_success from './img_0_success.webp';
import img_0_failure from './img_0_failure.webp';
import img_1_success from './img_1_success.webp';
import img_2_success from './img_2_success.webp';
import img_2_failure from './img_2_failure.webp';
import img_3_success from './img_3_success.webp';
import img_3_failure from './img_3_failure.webp';
import img_4_success from './img_4_success.webp';
import img_5_success from './img_5_success.webp';

/**
 * Keyed by full file name, the form in which the result animations name their pictures. A number
 * has no fixed role: img_2 is the flash for success but the ray for failure, and img_1 and img_5
 * serve both.
 */
export const images = {
  'img_0_success.webp': img_0_success,
  'img_0_failure.webp': img_0_failure,
  'img_1_success.webp': img_1_success,
  'img_2_success.webp': img_2_success,
  'img_2_failure.webp': img_2_failure,
  'img_3_success.webp': img_3_success,
  'img_3_failure.webp': img_3_failure,
  'img_4_success.webp': img_4_success,
  'img_5_success.webp': img_5_success,
};
