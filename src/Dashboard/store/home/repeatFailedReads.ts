import type { RootState } from 'src/App/store/rootReducer';
import { ROZIV_REWARDS, readTokenRewards, tokenRewardsApi } from 'src/ClaimAll/store/tokenRewardsApi';
import { getTotalInterest } from 'src/Grow/chain/interestReads';
import { growApi } from 'src/Grow/store/growApi';
import { getOnChainInterest } from 'src/Grow/store/jarsSelectors';
import { FRESH } from 'src/shared/api/fresh';
import type { AppDispatch } from 'src/shared/store/hooks';

const { getJars, getDeposits, getJarProducts } = growApi.endpoints;
const { fetchTokenRewards } = tokenRewardsApi.endpoints;

/** Asks again for failed answers without which the home screen shows no total, or not what can be claimed. */
export const repeatFailedReads = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  if (getJars.select()(state).isError) void dispatch(getJars.initiate(undefined, FRESH));
  if (getDeposits.select()(state).isError) void dispatch(getDeposits.initiate(undefined, FRESH));
  if (getJarProducts.select()(state).isError) void dispatch(getJarProducts.initiate(undefined, FRESH));
  if (fetchTokenRewards.select(ROZIV_REWARDS)(state).isError) void dispatch(readTokenRewards());
  if (!getOnChainInterest(state)) void dispatch(getTotalInterest());
};
