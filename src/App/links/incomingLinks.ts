import { attribution } from 'platform/attribution';
import { dynamicLinks } from 'platform/dynamicLinks';
import { links } from 'platform/links';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { linkPrefixes } from 'src/shared/links/linkPrefixes';
import { DEEPLINK_BASE_URL, getRelativeUrl } from 'src/shared/links/openUrl';
import { withoutSecrets } from 'src/shared/links/withoutSecrets';

/** The parameters after a link's first question mark. */
export const getQuery = (url: string) => new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]);

/** Addresses of the Grow tab that older messages still carry. */
function fixedUrl(url: string): string {
  const path = getRelativeUrl(url, linkPrefixes);
  return path === '/grow' || path.startsWith('/grow/jars/') ? `${DEEPLINK_BASE_URL}grow/home` : url;
}

/** A link may only be the wrapper of the one that is meant. */
const getContinueUrlOrUrl = (url: string) => getQuery(url).get('continueUrl') || url;

/** The link that opened the app. Never fails. */
export async function getInitialLink(): Promise<string | null> {
  try {
    const [dynamicLink, systemLink] = await Promise.all([
      dynamicLinks.getInitialURL(),
      links.getInitialURL(),
    ]);
    const link = dynamicLink ? getContinueUrlOrUrl(dynamicLink) : systemLink;
    if (!link) return null;
    const url = fixedUrl(link);
    attribution.openUrl(withoutSecrets(url));
    return getContinueUrlOrUrl(url);
  } catch {
    return null;
  }
}

/** Hands on the links that arrive while the app runs. */
export function subscribeToLinks(listener: (url: string) => void): () => void {
  const receive = (url: string) => {
    analytics.trackEvent(event.DEEPLINK_RECEIVED, { url: withoutSecrets(url) });
    listener(fixedUrl(url));
  };
  const stops = [
    dynamicLinks.subscribe((url) => receive(getContinueUrlOrUrl(url))),
    links.subscribe(receive),
  ];
  return () => stops.forEach((stop) => stop());
}
