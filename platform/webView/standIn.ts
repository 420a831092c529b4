import { buildSettings } from '../buildSettings';

/** Hosts below ".example" exist nowhere: the sandbox has their pages. */
export const withStandIn = (url: string) =>
  url.replace(
    /^https:\/\/([\w.-]+\.example(?:\/[^?#]*[^?#/])?)\/?(.*)$/,
    `${buildSettings.apiHost}/files/pages/$1.html$2`,
  );

/** A page may share the app's address, and must not reach what the app has stored. */
export const RIGHTS = 'allow-scripts allow-forms allow-popups';
