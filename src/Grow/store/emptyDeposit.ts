import type { RootState } from 'src/App/store/rootReducer';
import { changeOnce } from 'src/shared/api/changeOnce';
import { getCurrentBalances } from 'src/shared/chain/balances/balancesSelectors';
import { balanceActions, readBalancesAgain, readIfOvertaken } from 'src/shared/chain/balances/balancesSlice';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import type { AppDispatch } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getRozivAmount } from 'src/utils/amounts';
import { BN, toWireAmount, type Tokens } from 'src/utils/decimal';
import { getDepositAmount } from '../model/depositAmount';
import { DepositState, type LegacyDeposit } from '../model/records';
import { growApi } from './growApi';
import { readAfterRefusal, readDepositAgain } from './readsAfterPayment';

const PAID_STATES: DepositState[] = [DepositState.CLOSING_INITIATED, DepositState.CLOSED];

/** What a jar or deposit has paid out is in the balance at once, also while that can't be read. */
export const countPayout = (amount: Tokens) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!new BN(amount).isFinite()) return;
  const contract = getRozivTokenContractId(getState());
  const received = toWireAmount(getRozivAmount(amount).times(-1));
  dispatch(balanceActions.addPendingBalance({ contract, amount: received }));
};

/** Has the server pay out a legacy deposit. Gives the amount; empty when the server doesn't tell it. */
export const emptyDeposit =
  ({ id, state }: LegacyDeposit) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Tokens> => {
    const session = watchSession({ getState });
    const figuresBefore = getCurrentBalances(getState());
    const withdraw = growApi.endpoints.withdrawDeposit.initiate({ depositId: id }, { track: false });
    let isFound = false;
    const findPaid = async () => {
      const deposit = await dispatch(readDepositAgain(id));
      // Nobody has answered: it may be paid.
      if (!deposit) throw new Error('Network request failed');
      isFound = PAID_STATES.includes(deposit.state) && !PAID_STATES.includes(state);
      return isFound && deposit;
    };
    const answer = await changeOnce(session, () => dispatch(withdraw).unwrap(), findPaid).catch(
      (error: unknown) => {
        if (session.isCurrent()) dispatch(readAfterRefusal());
        throw error;
      },
    );

    session.ensureCurrent();
    // Without the record in its answer, the list still shows the deposit as open.
    const paid = answer ?? (await dispatch(readDepositAgain(id)));
    const amount = paid ? getDepositAmount(paid) : '';
    if (isFound) {
      // It may have been paid out long ago, and be in the balance already.
      dispatch(readBalancesAgain());
    } else {
      dispatch(countPayout(amount));
      dispatch(readIfOvertaken(figuresBefore));
    }
    return new BN(amount).isFinite() ? amount : '';
  };
