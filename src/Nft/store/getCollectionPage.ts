import { linkPrefixes } from 'src/shared/links/linkPrefixes';
import type { ExternalNftItem } from './records';

/** Anybody can send an NFT to a wallet: its link may lead to a web page, but into no app, not even this one. */
export function getCollectionPage({ collection_url: url }: Pick<ExternalNftItem, 'collection_url'>) {
  if (!url || !/^https?:\/\//i.test(url)) return undefined;
  try {
    return linkPrefixes.includes(`https://${new URL(url).hostname}`) ? undefined : url;
  } catch {
    return undefined;
  }
}
