import { createAsyncThunk } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { WalletStore } from 'src/shared/store/hooks';
import { getErrorBody } from './answers';

/**
 * An action that asks the wallet server through `httpClient`. It is rejected with the server's error body where there
 * is one, else with the error itself.
 */
export const createApiThunk = <Result, Argument = void>(
  name: `api/${string}`,
  run: (argument: Argument, store: WalletStore) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, { state: RootState }>(name, async (argument, thunk) => {
    try {
      return await run(argument, thunk);
    } catch (error) {
      const body = getErrorBody(error);
      if (body) return thunk.rejectWithValue(body);
      throw error;
    }
  });
