import { createSelector } from '@reduxjs/toolkit';
import { getCurrentRozivBalance, getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { getLockedBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { calculateTotalBalance, formatBalance, toRozivAmount } from 'src/utils/amounts';
import { getTotalActivePrincipalsSelector } from './jarListSelectors';

/** Tokens in the user's active jars. */
export const getStakedRozivBalance = createSelector([getTotalActivePrincipalsSelector], toRozivAmount);

/** All that the user has: liquid, locked up and in jars. */
export const getTotalRozivBalance = createSelector(
  [getCurrentRozivBalance, getLockedBalance, getStakedRozivBalance, getRozivDecimals],
  (current, locked, staked, decimals) =>
    formatBalance(calculateTotalBalance(current, locked, staked.roziv), decimals),
);
