/*
 * Maps the state key polls to the reducer from daoSlice.
 */
import { pollsReducer } from './daoSlice';

export const pollsReducers = {
  polls: pollsReducer,
};
