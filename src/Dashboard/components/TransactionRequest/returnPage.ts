import { getForeignPage } from 'src/shared/links/getForeignPage';

/**
 * The page to which a web app wants its user back. Its address may just as well start a call or lead into this app:
 * nothing but a web page of somebody else counts, and none that a browser may read in another way than this app.
 */
export function getReturnPage(redirectUrl: string | undefined): string | undefined {
  const page = getForeignPage(redirectUrl);
  return page && /^https:\/\/[^\\\s]+$/i.test(page) ? page : undefined;
}

/** Tells the web app that its request was turned down. */
export function withRejection(page: string): string {
  const url = new URL(page);
  url.searchParams.append('errorCode', 'userRejected');
  url.searchParams.append('errorMessage', 'User rejected transaction');
  return url.href;
}
