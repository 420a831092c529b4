import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getAccount } from 'src/shared/store/account/accountSelectors';
import { ClaimingState, ClaimingType, getClaimingStates } from './claimings';
import { claimAllCards } from '../flags';

export const getIsFraudCheckPassed = (state: RootState) => getAccount(state)?.fraud_check_passed === true;

/** The cards of the sheet, in their order. The wheel is for verified users only. */
export const getClaimAllCards = createSelector(
  [claimAllCards.select, getIsFraudCheckPassed],
  (types, isVerified) => types.filter((type) => type !== ClaimingType.WHEEL || isVerified),
);

/** Those that take part in a claim. A type that this build doesn't know has no state, and takes none. */
export const getClaimableCards = createSelector([getClaimAllCards, getClaimingStates], (types, states) =>
  types.filter((type) => (states[type] ?? ClaimingState.UNCLAIMABLE) !== ClaimingState.UNCLAIMABLE),
);
