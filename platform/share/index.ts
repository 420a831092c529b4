import { record } from '../journal';
import { links } from '../links';
import type { ShareText } from './types';

/** A browser without a share sheet offers the text as an e-mail. */
export const shareText: ShareText = async (message) => {
  record({ service: 'share', call: 'shareText', details: { message } });
  if (!('share' in navigator)) return links.open(`mailto:?body=${encodeURIComponent(message)}`);
  await navigator.share({ text: message }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error;
  });
};
