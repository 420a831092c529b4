import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';
import type { Units } from 'src/utils/decimal';
import { isUnknownOutcome, timeoutFailure } from 'src/utils/nearErrorHelpers';
import { getCurrentRozivBalance } from '../balances/balancesSelectors';
import { updateBalances } from '../balances/balancesSlice';
import { inTime } from '../patience';
import { getAvailableBalance } from './rozivLockupsSelectors';
import { claimRozivLockups } from './rozivLockupsSlice';

/** Claims what the lock-ups have released, when a payment needs it and can then be made. */
export const claimLockupsToCover =
  (total: Units) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const liquid = getCurrentRozivBalance(getState());
    if (liquid.gte(total) || liquid.plus(getAvailableBalance(getState())).lt(total)) return;
    try {
      await dispatch(claimRozivLockups()).unwrap();
    } catch (error) {
      // Whatever became of the claim, the payment has not been sent.
      throw isUnknownOutcome(error) ? timeoutFailure : error;
    }
    await inTime(dispatch(updateBalances()).unwrap());
  };
