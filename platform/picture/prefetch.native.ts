import { Image } from 'react-native';

export async function prefetch(uri: string): Promise<void> {
  await Image.prefetch(uri);
}
