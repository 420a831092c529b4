import { Asset } from 'expo-asset';

/** Has a remote picture, or one of the app's own, at hand before a view asks for it. */
export async function prefetch(source: string | number): Promise<void> {
  const picture = new Image();
  picture.src = typeof source === 'string' ? source : Asset.fromModule(source).uri;
  await picture.decode();
}
