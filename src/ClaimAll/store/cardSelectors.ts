import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getAccount, getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { BN, type DecimalValue } from 'src/utils/decimal';
import { claimAllCards, isClaimGuarded } from '../flags';
import { getMintedAmount, getTokenRewardsMap } from './amountSelectors';
import { getClaimableInterest } from './claimAllSelectors';
import { ClaimingState, ClaimingType, getClaimingProgress } from './claimings';
import { RewardCause } from './tokenRewardsApi';

export const getIsFraudCheckPassed = (state: RootState) => getAccount(state)?.fraud_check_passed === true;

/** A user of the companion app whom the fraud check has yet to pass can't claim what it guards. */
export const getAreCardsLocked = (state: RootState) =>
  isClaimGuarded.select(state) && getIsRavovozodConnected(state) && !getIsFraudCheckPassed(state);

/** The cards of the sheet, in their order. The wheel is for verified users only. */
export const getClaimAllCards = createSelector(
  [claimAllCards.select, getIsFraudCheckPassed],
  (types, isVerified) => types.filter((type) => type !== ClaimingType.WHEEL || isVerified),
);

const UNGUARDED: readonly ClaimingType[] = [ClaimingType.JARS, ClaimingType.TG_GAME];

/** The sources that the user may not claim yet. */
export const getLockedCards = createSelector([getAreCardsLocked], (areLocked) =>
  Object.values(ClaimingType).filter((type) => areLocked && !UNGUARDED.includes(type)),
);

/** What each source owes. */
export const getOwed = createSelector(
  [getMintedAmount, getClaimableInterest, getTokenRewardsMap],
  (minted, interest, rewards): Record<ClaimingType, DecimalValue> => ({
    STEPS: minted.human,
    JARS: interest.human,
    LESSONS: rewards[RewardCause.LESSON],
    QUESTS: rewards[RewardCause.QUEST],
    WHEEL: rewards[RewardCause.WHEEL],
    TG_GAME: rewards[RewardCause.TELEGRAM],
  }),
);

/** The state of each card: that of a claim which has taken it along, or else what its source owes. */
export const getCardStates = createSelector(
  [getClaimAllCards, getClaimingProgress, getLockedCards, getOwed],
  (types, progress, locked, owed) => {
    const getState = (type: ClaimingType): ClaimingState => {
      const isOffered = new BN(owed[type] ?? 0).gt(0) && !locked.includes(type);
      return progress[type] ?? (isOffered ? ClaimingState.CLAIMABLE : ClaimingState.UNCLAIMABLE);
    };
    return Object.fromEntries(types.map((type) => [type, getState(type)])) as Partial<
      Record<ClaimingType, ClaimingState>
    >;
  },
);

/** The cards that take part in a claim. */
export const getClaimableCards = createSelector([getClaimAllCards, getCardStates], (types, states) =>
  types.filter((type) => states[type] !== ClaimingState.UNCLAIMABLE),
);
