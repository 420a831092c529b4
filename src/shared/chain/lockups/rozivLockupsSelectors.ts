import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { BN } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';

export const getRozivLockupContractId = (state: RootState) => state.rozivLockups.rozivContractId;

const getLockups = createSelector([(state: RootState) => state.rozivLockups.lockups.roziv], (lockups) =>
  Object.values(lockups),
);

/** Released and not yet claimed: what a claim would pay out now. */
export const getAvailableBalance = createSelector([getLockups], (lockups) =>
  sum(lockups, ({ unlocked_balance, claimed_balance }) => new BN(unlocked_balance).minus(claimed_balance)),
);

/** Everything that the contract still holds for the user. */
export const getLockedBalance = createSelector([getLockups], (lockups) =>
  sum(lockups, ({ total_balance, claimed_balance }) => new BN(total_balance).minus(claimed_balance)),
);

/** All that was ever claimed from them. */
export const getClaimedBalance = createSelector([getLockups], (lockups) =>
  sum(lockups, ({ claimed_balance }) => claimed_balance),
);

export const getTotalLockedBalance = createSelector([getLockups], (lockups) =>
  sum(lockups, ({ total_balance }) => total_balance),
);

export const getTotalUnlockedBalance = createSelector([getLockups], (lockups) =>
  sum(lockups, ({ unlocked_balance }) => unlocked_balance),
);
