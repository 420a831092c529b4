import { createMMKV } from 'react-native-mmkv';
import type { PictureCache } from './types';

/** Outlasts the app's restart. */
export const openPictureCache = (id: string): PictureCache => createMMKV({ id });
