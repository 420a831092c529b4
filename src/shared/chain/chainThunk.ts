import { createAsyncThunk } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';
import { serializeNearError } from 'src/utils/nearErrorHelpers';
import type { ChainPayment } from 'src/shared/payments/paymentKinds';
import { runningPaymentsActions } from 'src/shared/payments/runningPaymentsSlice';
import { saveNow } from 'src/shared/store/persistence';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { getAccount } from './account';
import type { ChainAccount } from './ChainAccount';

interface ChainThunkApi {
  /** The state in which the action started. */
  state: RootState;
  getState: () => RootState;
  dispatch: AppDispatch;
  /** Names the note by which the next start tells what the end of the app has cut off. */
  requestId: string;
}

let failedPaymentHandler: ((dispatch: AppDispatch) => void) | undefined;

/** For the balances, which are built on this module: what was refused for lack of tokens belies the shown figure. */
export const afterFailedPayment = (handler: typeof failedPaymentHandler) =>
  void (failedPaymentHandler = handler);

/** Names that promise to sign nothing. */
type ReadName =
  | `chain/${'' | 'orderly/'}${'fetch' | 'get' | 'has' | 'is'}${Capitalize<string>}`
  | `chain/${string}Exists`
  | `chain/update${string}Balance${string}`;

/**
 * An action of the signed-in account on the chain. It is rejected with the few fields by which a chain failure is
 * classified, or else with the error itself. It is rejected, too, once its user has logged out: what it has found or
 * moved is nothing of the next one's.
 * What signs is a `ChainPayment`, of which the next start tells.
 */
export const createChainThunk = <Result, Argument = void>(
  name: ReadName | ChainPayment,
  run: (account: ChainAccount, argument: Argument, api: ChainThunkApi) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, { state: RootState }>(name, async (argument, thunk) => {
    const state = thunk.getState();
    const ownId = getAccountId(state);
    const hasLoggedOut = () => ownId !== undefined && getAccountId(thunk.getState()) !== ownId;
    let account: ChainAccount | undefined;
    try {
      account = await getAccount(state);
      account.onFirstSigned = (hash) => {
        const kind = name as ChainPayment;
        thunk.dispatch(runningPaymentsActions.began({ id: thunk.requestId, kind, trace: { hash } }));
        thunk.dispatch(saveNow());
      };
      const result = await run(account, argument, { ...thunk, state });
      if (hasLoggedOut()) throw new Error('The user has logged out');
      return result;
    } catch (error) {
      if (account?.hasSigned && !hasLoggedOut()) failedPaymentHandler?.(thunk.dispatch);
      const serialized = serializeNearError(error);
      if (serialized) return thunk.rejectWithValue(serialized);
      throw error;
    } finally {
      if (account?.hasSigned) {
        thunk.dispatch(runningPaymentsActions.ended(thunk.requestId));
        thunk.dispatch(saveNow());
      }
    }
  });
