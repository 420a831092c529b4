import im_00 from './im_00.webp';
import im_01 from '../bc_jar_part_1/im_00.webp';
import im_02 from './im_02.webp';
import im_03 from './im_03.webp';
import im_04 from './im_04.webp';
import im_05 from './im_05.webp';
import im_06 from './im_06.webp';
import im_07 from '../bc_jar_part_1/im_04.webp';
import im_08 from '../bc_jar_part_1/im_05.webp';
import im_09 from './im_09.webp';

export const images = {
  'im_00.webp': im_00,
  'im_01.webp': im_01,
  'im_02.webp': im_02,
  'im_03.webp': im_03,
  'im_04.webp': im_04,
  'im_05.webp': im_05,
  'im_06.webp': im_06,
  'im_07.webp': im_07,
  'im_08.webp': im_08,
  'im_09.webp': im_09,
};
