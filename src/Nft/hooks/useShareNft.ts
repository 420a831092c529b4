import { sharePicture } from 'platform/share';
import { getCachedLegsNftImage } from '../store/legsImages';
import type { Legs } from '../store/records';

const TEXT =
  'Check out my hot new legs from #RozivHero, the free NFT game.\n' +
  'To battle me, download your #RozivWallet.';

/** Shares the picture of a pair, once it is at hand. */
export const useShareNft = (legs: Legs | undefined) => async () => {
  const picture = legs && getCachedLegsNftImage(legs.url);
  if (!picture) return;
  // A share that fails changes nothing.
  await sharePicture(TEXT, `data:image/png;base64,${picture}`).catch(() => undefined);
};
