import { linkPrefixes } from 'src/shared/links/linkPrefixes';

const ALLOWED = [...linkPrefixes, '/', 'https://', 'http://', 'tg:'];

/** The address comes from outside the app. Only paths of the app, web pages and Telegram itself are opened. */
export const readReturnUrl = (url = ''): string | undefined =>
  ALLOWED.some((start) => url.toLowerCase().startsWith(start)) ? url : undefined;
