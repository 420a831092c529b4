// Written by scripts/animationPictures.
import im_00 from './im_00.webp';

export const images = {
  'im_00.webp': im_00,
};
