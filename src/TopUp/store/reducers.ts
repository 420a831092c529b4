import { emptyReducer } from 'src/shared/store/emptyReducer';

export const topUpReducers = {
  topUp: emptyReducer,
};
