import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from 'src/shared/store/hooks';
import { getHumanAmount } from 'src/utils/amounts';
import { BN } from 'src/utils/decimal';
import { getRozivDecimals } from '../balances/balancesSelectors';
import { getRozivPerStep } from './rozivNetworkSelectors';

const getStepsPerRoziv = createSelector([getRozivPerStep, getRozivDecimals], (perStep, decimals) => {
  const tokensPerStep = getHumanAmount(perStep ?? 0, decimals);
  return tokensPerStep.gt(0) ? new BN(1).div(tokensPerStep) : undefined;
});

/** The steps that earn one whole token, once the chain has told its rate. */
export const useStepsPerRoziv = (): BN | undefined => useAppSelector(getStepsPerRoziv);
