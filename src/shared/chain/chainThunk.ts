import { createAsyncThunk } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { AppDispatch } from 'src/shared/store/hooks';
import { isUnknownOutcome, serializeNearError } from 'src/utils/nearErrorHelpers';
import { getAccount } from './account';
import type { ChainAccount } from './ChainAccount';

interface ChainThunkApi {
  /** Of the moment at which the action started. */
  state: RootState;
  getState: () => RootState;
  dispatch: AppDispatch;
}

let unknownOutcomeHandler: ((dispatch: AppDispatch) => void) | undefined;

/** For the balances, which are built on this module. */
export const afterUnknownOutcome = (handler: typeof unknownOutcomeHandler) =>
  void (unknownOutcomeHandler = handler);

/**
 * An action of the signed-in account on the chain. It is rejected with the few fields by which a chain failure is
 * classified, or else with the error itself.
 */
export const createChainThunk = <Result, Argument = void>(
  name: `chain/${string}`,
  run: (account: ChainAccount, argument: Argument, api: ChainThunkApi) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, { state: RootState }>(name, async (argument, thunk) => {
    const state = thunk.getState();
    try {
      return await run(await getAccount(state), argument, { ...thunk, state });
    } catch (error) {
      if (isUnknownOutcome(error)) unknownOutcomeHandler?.(thunk.dispatch);
      const serialized = serializeNearError(error);
      if (serialized) return thunk.rejectWithValue(serialized);
      throw error;
    }
  });
