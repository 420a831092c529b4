import im_00 from './im_00.webp';
import im_01 from './im_01.webp';
import im_02 from './im_02.webp';
import im_03 from './im_03.webp';
import im_04 from './im_04.webp';
import im_05 from './im_05.webp';

export const images = {
  'im_00.webp': im_00,
  'im_01.webp': im_01,
  'im_02.webp': im_02,
  'im_03.webp': im_03,
  'im_04.webp': im_04,
  'im_05.webp': im_05,
};
