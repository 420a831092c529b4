import { inAppBrowser } from 'platform/inAppBrowser';
import type { InAppBrowserOptions } from 'platform/inAppBrowser/types';
import { links } from 'platform/links';
import { Colors } from 'src/shared/design/Colors';
import { openUrl } from './openUrl';

const DEFAULT_OPTIONS: InAppBrowserOptions = {
  toolbarColor: Colors.darkPurple,
  showInRecents: true,
};

const isAvailable = inAppBrowser.isAvailable().catch(() => false);

/** Opens a page without leaving the app where the phone allows it. Never fails. */
export async function openUrlInApp(url: string, options = DEFAULT_OPTIONS): Promise<unknown> {
  try {
    if (url.startsWith('/')) return await openUrl(url);
    if (await isAvailable) return await inAppBrowser.open(url, options);
    return await links.open(url);
  } catch {
    return undefined;
  }
}

/** Makes the next page open fast. */
export async function warmupInAppBrowser(): Promise<void> {
  if (await isAvailable) await inAppBrowser.warmUp().catch(() => undefined);
}
