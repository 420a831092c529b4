import type { RootState } from 'src/App/store/rootReducer';
import { ZeroAmount } from 'src/utils/amounts';

export const getIsClaimAllActive = (state: RootState) => state.claimAll.isClaimAllActive;
export const getIsClaimAllLoading = (state: RootState) => state.claimAll.isClaimAllLoading;
export const getIsClaimAllSuccess = (state: RootState) => state.claimAll.isClaimAllSuccess;
export const getShouldFreezeBalance = (state: RootState) => state.claimAll.shouldFreezeBalance;
export const getTokenRewards = (state: RootState) => state.claimAll.tokenRewards;
export const getClaimableInterest = (state: RootState) => state.claimAll.claimableInterest ?? ZeroAmount;
export const getClaimableJarsNumber = (state: RootState) => state.claimAll.claimableJarsNumber;
export const getJarsClaimAmount = (state: RootState) => state.claimAll.jarsClaimAmount;
