import type { PictureCache } from './types';

/** Pictures stay in memory: they would fill the storage that holds the wallet's own records. */
export function openPictureCache(_id: string): PictureCache {
  const pictures = new Map<string, string>();
  return {
    getAllKeys: () => [...pictures.keys()],
    getString: (url) => pictures.get(url),
    set: (url, picture) => void pictures.set(url, picture),
    remove: (url) => void pictures.delete(url),
  };
}
