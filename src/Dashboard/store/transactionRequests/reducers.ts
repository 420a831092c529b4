import { emptyReducer } from 'src/shared/store/emptyReducer';

export const transactionRequestsReducers = {
  oneClickConnect: emptyReducer,
  walletSelector: emptyReducer,
};
