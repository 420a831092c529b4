import user_0 from './user_0.webp';
import user_1 from './user_1.webp';
import user_2 from './user_2.webp';
import user_3 from './user_3.webp';
import user_4 from './user_4.webp';
import user_5 from './user_5.webp';
import user_6 from './user_6.webp';
import user_7 from './user_7.webp';

export const images = {
  'user_0.webp': user_0,
  'user_1.webp': user_1,
  'user_2.webp': user_2,
  'user_3.webp': user_3,
  'user_4.webp': user_4,
  'user_5.webp': user_5,
  'user_6.webp': user_6,
  'user_7.webp': user_7,
};
