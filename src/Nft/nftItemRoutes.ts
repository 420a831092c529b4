/*
 * Ties two NFT screens to their parameters and adds these to React Navigation's global parameter
 * list; a screen's code is imported only once its `load` is called.
 */
import { slideUp } from 'src/shared/navigation/transitions';
import type { Routes } from 'src/shared/navigation/types';
import type { LegsItem } from './store/nftsSlice';
import type { ExternalNftItem, Legs } from './store/records';

export type NftItemParams = {
  NftItemDetails: { item: ExternalNftItem | LegsItem };
  RozivNftViewer: { nft: Legs };
};

/**
 * Interfaces of one name merge, so entries declared elsewhere stay beside these.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends NftItemParams {}
  }
}

/** An NFT and its picture: in the portfolio, and in the game. */
export const nftItemRoutes: Routes<NftItemParams> = {
  NftItemDetails: { load: () => import('./components/NftItemDetails'), options: slideUp },
  RozivNftViewer: { load: () => import('./screens/RozivNftViewer'), options: slideUp },
};
