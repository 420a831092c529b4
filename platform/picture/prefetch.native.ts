import { Image } from 'react-native';

export async function prefetch(source: string | number): Promise<void> {
  // A phone has the app's own pictures.
  if (typeof source === 'string') await Image.prefetch(source);
}
