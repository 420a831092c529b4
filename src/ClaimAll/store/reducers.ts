import { claimAllReducer } from './claimAllSlice';
import { claimingsReducer } from './claimings/claimingsSlice';

export const claimAllReducers = {
  claimings: claimingsReducer,
  claimAll: claimAllReducer,
};
