import { base64 } from '@scure/base';
import { openPictureCache } from 'platform/pictureCache';
import { registerResetHandler } from 'src/shared/store/resetHandlers';
import type { Legs } from './records';

const cache = openPictureCache('nftImageCache');
/** Counts log-outs: a download that one has overtaken is no longer kept. */
let session = 0;

registerResetHandler('legsImages', () => {
  session += 1;
  cache.getAllKeys().forEach((url) => cache.remove(url));
});

/** Leaves out the headers that tell the wallet's own servers who asks. */
async function download(url: string): Promise<string> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The picture was refused with ${answer.status}`);
  return base64.encode(new Uint8Array(await answer.arrayBuffer()));
}

/** Keeps the pictures of these legs at hand, for sharing, and no others. One that can't be had is left out. */
export async function cacheLegsNftImages(legs: readonly Legs[]): Promise<void> {
  const started = session;
  const urls = legs.map(({ url }) => url);
  const held = cache.getAllKeys();
  for (const url of urls) {
    if (!url || held.includes(url)) continue;
    try {
      const picture = await download(url);
      if (session !== started) return;
      cache.set(url, picture);
    } catch {
      // The next visit tries again.
    }
  }
  held.filter((url) => !urls.includes(url)).forEach((url) => cache.remove(url));
}

export const getCachedLegsNftImage = (url: string) => cache.getString(url);
