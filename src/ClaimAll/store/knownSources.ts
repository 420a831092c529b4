import type { RootState } from 'src/App/store/rootReducer';
import { growApi } from 'src/Grow/store/growApi';
import { getHasStepJar } from 'src/Grow/store/jarListSelectors';
import { getOnChainInterest } from 'src/Grow/store/jarsSelectors';
import { getAvailableMintedAmount } from 'src/shared/chain/balances/balancesSelectors';
import { ClaimingType } from './claimings';
import { ROZIV_REWARDS, tokenRewardsApi } from './tokenRewardsApi';

const getJarsRead = growApi.endpoints.getJars.select();
const getRewardsRead = tokenRewardsApi.endpoints.fetchTokenRewards.select(ROZIV_REWARDS);

/** Whether a source has told what it owes, in this run or an earlier one. Until then that is not nothing. */
export const getIsSourceKnown =
  (type: ClaimingType) =>
  (state: RootState): boolean => {
    if (type === ClaimingType.STEPS) return getAvailableMintedAmount(state) !== undefined;
    if (type === ClaimingType.JARS)
      return Boolean(getJarsRead(state).data && (getOnChainInterest(state) || !getHasStepJar(state)));
    return getRewardsRead(state).data !== undefined;
  };

/** Whether the sheet can tell what a source owes. What it offers of the jars stands still. */
export const getIsOfferKnown =
  (type: ClaimingType) =>
  (state: RootState): boolean =>
    type === ClaimingType.JARS
      ? state.claimAll.claimableInterest !== undefined
      : getIsSourceKnown(type)(state);

/** Whether the relayer can be told what the contracts owe. It knows the other sources itself. */
export const getAreAmountsKnown = (state: RootState): boolean =>
  [ClaimingType.STEPS, ClaimingType.JARS].every((type) => getIsOfferKnown(type)(state));
