import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';

export const getExternalNfts = (state: RootState) => state.nfts.externalNfts;
export const getRozivNfts = (state: RootState) => state.nfts.nfts;

/** All legs in the list's order: `nftActions` take places in it. */
export const getAllLegs = createSelector([getRozivNfts], (nfts) => nfts.map(({ meta }) => meta));

export const getSelectedLegsIndex = (state: RootState) => state.nfts.selectedLegsIndex;
export const getSelectedLegs = ({ nfts }: RootState) => nfts.nfts[nfts.selectedLegsIndex]?.meta;
