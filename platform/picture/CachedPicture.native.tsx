import { Image } from 'expo-image';
import { fits } from './fits';
import type { PictureProps } from './types';

/** Keeps remote pictures on the phone. */
export const CachedPicture = ({ resizeMode = 'cover', source, ...props }: PictureProps) => (
  <Image {...props} source={source as number} contentFit={fits[resizeMode]} />
);
