// Written by scripts/animationPictures.
import coin_1 from './coin_1.webp';
import coin_2 from './coin_2.webp';

/**
 * The keys are the file names that the picture assets ask for.
 */
export const images = {
  'coin_1.webp': coin_1,
  'coin_2.webp': coin_2,
};
