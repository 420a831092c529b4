import { base64 } from '@scure/base';
import { openPictureCache } from 'platform/pictureCache';
import type { Legs } from './records';

const cache = openPictureCache('nftImageCache');

/** Without the headers that tell the wallet's own servers who asks. */
async function download(url: string): Promise<string> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The picture was refused with ${answer.status}`);
  return base64.encode(new Uint8Array(await answer.arrayBuffer()));
}

/** Keeps the pictures of these legs at hand, for sharing, and no others. One that can't be had is left out. */
export async function cacheLegsNftImages(legs: readonly Legs[]): Promise<void> {
  const urls = legs.map(({ url }) => url);
  const held = cache.getAllKeys();
  for (const url of urls) {
    if (!url || held.includes(url)) continue;
    try {
      cache.set(url, await download(url));
    } catch {
      // The next visit tries again.
    }
  }
  held.filter((url) => !urls.includes(url)).forEach(cache.remove);
}

export const getCachedLegsNftImage = (url: string) => cache.getString(url);
