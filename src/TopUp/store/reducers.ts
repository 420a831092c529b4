/*
 * Names the key under which the root state holds this slice.
 */
import { topUpReducer } from './topUpSlice';

export const topUpReducers = {
  topUp: topUpReducer,
};
