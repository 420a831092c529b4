import { Image } from 'expo-image';
import type { PictureProps } from './types';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down' } as const;

/** Keeps remote pictures on the phone. */
export const CachedPicture = ({ resizeMode = 'cover', source, ...props }: PictureProps) => (
  <Image {...props} source={source as number} contentFit={fits[resizeMode]} />
);
