import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';
import { getCurrentRozivBalance } from '../balances/balancesSelectors';
import { updateBalances } from '../balances/balancesSlice';
import { getAvailableBalance } from './rozivLockupsSelectors';
import { claimRozivLockups, fetchRozivLockups } from './rozivLockupsSlice';

/** Claims what the lock-ups have released, when a payment of these base units needs it and can then be made. */
export const claimLockupsToCover =
  (total: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const liquid = getCurrentRozivBalance(getState());
    if (liquid.gte(total) || liquid.plus(getAvailableBalance(getState())).lt(total)) return;
    await dispatch(claimRozivLockups()).unwrap();
    await dispatch(fetchRozivLockups()).unwrap();
    await dispatch(updateBalances()).unwrap();
  };
