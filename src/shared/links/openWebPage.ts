import { openUrlInApp } from './inAppBrowser';

/** Opens an address that comes from outside. What is no web page, such as a link into an app, is left alone. */
export function openWebPage(address: string | undefined): void {
  if (address && /^https?:\/\//i.test(address)) void openUrlInApp(address);
}
