import type { FC } from 'react';
import { Image } from 'react-native';
import type { PictureProps } from './types';

export const Picture = Image as unknown as FC<PictureProps>;
