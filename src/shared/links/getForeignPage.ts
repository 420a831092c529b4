import { linkPrefixes } from './linkPrefixes';

/** An address that strangers may have written, if it leads to a web page and into no app, not even this one. */
export function getForeignPage(address: string | null | undefined): string | undefined {
  if (!address || !/^https?:\/\//i.test(address)) return undefined;
  try {
    return linkPrefixes.includes(`https://${new URL(address).hostname}`) ? undefined : address;
  } catch {
    return undefined;
  }
}
