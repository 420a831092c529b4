/*
 * Gathers the two request slices under the state keys that their selectors read.
 */
import { oneClickConnectReducer } from './oneClickConnectSlice';
import { walletSelectorReducer } from './walletSelectorSlice';

export const transactionRequestsReducers = {
  oneClickConnect: oneClickConnectReducer,
  walletSelector: walletSelectorReducer,
};
