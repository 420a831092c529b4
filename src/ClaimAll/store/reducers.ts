import { emptyReducer } from 'src/shared/store/emptyReducer';
import { claimAllReducer } from './claimAllSlice';

export const claimAllReducers = {
  claimings: emptyReducer,
  claimAll: claimAllReducer,
};
