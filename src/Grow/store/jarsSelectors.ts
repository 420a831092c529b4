import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getProcessing } from 'src/shared/relayer/metaSelectors';
import { toRozivAmount } from 'src/utils/amounts';
import { SCORE_PER_PERCENT } from '../model/maths';

export const getOnChainInterest = (state: RootState) => state.jars.onChainInterest;
/** What was last read. The action that reads it has the same name and stands in `chain/interestReads`. */
export const getTotalInterest = (state: RootState) => state.jars.totalInterest ?? '0';
export const getIsInterestRead = (state: RootState): boolean => state.jars.totalInterest !== undefined;
export const getHasInterestFailed = (state: RootState): boolean => Boolean(state.jars.hasInterestFailed);
export const getSelectedProductId = (state: RootState) => state.jars.selectedProductId;
export const getSelectedAmount = (state: RootState) => state.jars.selectedAmount;
export const getIsJarSending = (state: RootState): boolean => Boolean(state.jars.isSending);
/** It may be the same jar that a screen offers, whichever way it is paid. */
export const getIsJarOnItsWay = (state: RootState): boolean => getIsJarSending(state) || getProcessing(state);
export const getInterests = (state: RootState) => state.jars.interests;
export const getProgresses = (state: RootState) => state.jars.progresses;
export const getPromoPopupWasShown = (state: RootState) => state.jars.promoPopupWasShown;
export const getCalculatedClaimableInterest = (state: RootState) =>
  state.jars.calculatedClaimableInterest ?? '0';
/** Grows with every tick of the jars. */
export const getLiveInterest = createSelector([getCalculatedClaimableInterest], toRozivAmount);
export const getCalculatedNonClaimableInterest = (state: RootState) =>
  state.jars.calculatedNonClaimableInterest ?? '0';
export const getStepsHistory = (state: RootState) => state.jars.stepsHistory;
/** In percent a year. */
export const getStepsRate = (state: RootState) => state.jars.interestScore / SCORE_PER_PERCENT;
