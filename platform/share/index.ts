/*
 * Shares through the browser's share sheet and falls back by what the browser can do: the picture
 * with its text, the text alone, or an e-mail holding the text. Each call is noted in the journal
 * first.
 */
import { record } from '../journal';
import { links } from '../links';
import type { SharePicture, ShareText } from './types';

const share = (data: ShareData) =>
  navigator.share(data).catch((error: Error) => {
    // The browser reports a sheet that the user closed as an `AbortError`, which is no failure.
    if (error.name !== 'AbortError') throw error;
  });

/** A browser without a share sheet offers the text as an e-mail. */
export const shareText: ShareText = async (message) => {
  record({ service: 'share', call: 'shareText', details: { message } });
  if (!('share' in navigator)) return links.open(`mailto:?body=${encodeURIComponent(message)}`);
  await share({ text: message });
};

/** Where files can't be shared, the text goes alone. */
export const sharePicture: SharePicture = async (message, picture) => {
  record({ service: 'share', call: 'sharePicture', details: { message, size: picture.length } });
  // From `data:image/jpeg;base64,…` this takes `image/jpeg`, and the file becomes `picture.jpeg`.
  // An address of another kind counts as PNG.
  const [, type = 'image/png'] = /^data:([^;]*)/.exec(picture) ?? [];
  const blob = await (await fetch(picture)).blob();
  const files = [new File([blob], `picture.${type.split('/')[1]}`, { type })];
  if ('canShare' in navigator && navigator.canShare({ files })) return share({ text: message, files });
  if (!('share' in navigator)) return links.open(`mailto:?body=${encodeURIComponent(message)}`);
  await share({ text: message });
};
