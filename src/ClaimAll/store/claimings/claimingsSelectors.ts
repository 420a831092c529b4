import type { RootState } from 'src/App/store/rootReducer';

export const getClaimingProgress = (state: RootState) => state.claimings.progress;
export const getClaimingResults = (state: RootState) => state.claimings.claimingResults;
export const getClaimedAmount = (state: RootState) => state.claimings.claimedAmount;
export const getIsAmountOpen = (state: RootState) => state.claimings.isAmountOpen === true;
export const getGasFee = (state: RootState) => state.claimings.gasFee;
export const getBeforeClaim = (state: RootState) => state.claimings.beforeClaim;
