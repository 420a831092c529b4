import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { ClaimingState, type ClaimingType } from './types';

export const getClaimingStates = (state: RootState) => state.claimings.claimingStates;
export const getClaimingByType = (state: RootState, type: ClaimingType) => getClaimingStates(state)[type];
export const getClaimingResults = (state: RootState) => state.claimings.claimingResults;
export const getClaimedAmount = (state: RootState) => state.claimings.claimedAmount;
export const getGasFee = (state: RootState) => state.claimings.gasFee;
export const getBeforeClaim = (state: RootState) => state.claimings.beforeClaim;

/** How many sources take part in the claim. */
export const getClaimingsCount = createSelector(
  [getClaimingStates],
  (states) => Object.values(states).filter((state) => state !== ClaimingState.UNCLAIMABLE).length,
);
