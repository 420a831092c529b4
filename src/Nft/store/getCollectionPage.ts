import { getForeignPage } from 'src/shared/links/getForeignPage';
import type { ExternalNftItem } from './records';

/** Anybody can send an NFT to a wallet. */
export const getCollectionPage = ({ collection_url }: Pick<ExternalNftItem, 'collection_url'>) =>
  getForeignPage(collection_url);
