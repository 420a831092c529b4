import type { RootState } from 'src/App/store/rootReducer';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import { growApi } from 'src/Grow/store/growApi';
import {
  getAreBalancesLoaded,
  getFormattedAvailableRozivBalance,
} from 'src/shared/chain/balances/balancesSelectors';
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import type { AppDispatch } from 'src/shared/store/hooks';

const { getJars, getDeposits, getJarProducts } = growApi.endpoints;

/** Notes the figures that the last run left, before the first answer changes a part of them. Says whether it left whole ones. */
export const keepSavedBalance = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const jarParts = [getJars.select()(state), getDeposits.select()(state), getJarProducts.select()(state)];
  if (!getAreBalancesLoaded(state) || !jarParts.every(({ data }) => data)) return false;
  const [total, available] = [getTotalRozivBalance(state), getFormattedAvailableRozivBalance(state)];
  dispatch(balanceActions.setSavedBalance({ total, available }));
  return true;
};
