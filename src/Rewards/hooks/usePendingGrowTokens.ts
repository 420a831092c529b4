import { createSelector } from '@reduxjs/toolkit';
import { getAllDeposits } from 'src/Grow/store/cacheSelectors';
import { DepositState } from 'src/Grow/model/records';
import { useAppSelector } from 'src/shared/store/hooks';
import { sum } from 'src/utils/lists';

const getPendingGrowTokens = createSelector([getAllDeposits], (deposits) =>
  sum(
    deposits.filter(({ state }) => state === DepositState.AWAITING_FUNDS),
    ({ principal_amount }) => principal_amount,
  ).toNumber(),
);

/** The sum of the legacy deposits whose funds have not arrived yet. */
export const usePendingGrowTokens = (): number => useAppSelector(getPendingGrowTokens);
