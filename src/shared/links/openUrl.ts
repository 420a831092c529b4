import { links } from 'platform/links';
import { OS } from 'platform/os';

/** What the app's own links begin with. Android needs the empty host. */
export const DEEPLINK_BASE_URL = OS === 'android' ? 'roziv:///' : 'roziv://';

/** An app path becomes a link of the app's own; any other link stays as it is. */
const getFixedUrl = (url: string) => (url.startsWith('/') ? `${DEEPLINK_BASE_URL}${url.slice(1)}` : url);

/** Hands a link to the phone's system. A link that can't be opened does nothing; `onOpened` runs only after success. */
export async function openUrl(url: string, onOpened?: () => void): Promise<void> {
  try {
    await links.open(getFixedUrl(url));
    onOpened?.();
  } catch {
    // Callers put what depends on success into `onOpened`.
  }
}

/** Turns an absolute link of the app's own into an app path. */
export function getRelativeUrl(url: string, prefixes: readonly string[]): string {
  const prefix = prefixes.find((candidate) => url.startsWith(candidate));
  if (prefix === undefined) return url;
  const rest = url.slice(prefix.length);
  return rest.startsWith('/') ? rest : `/${rest}`;
}
