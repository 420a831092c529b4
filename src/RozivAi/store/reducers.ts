/*
 * Fixes the key under which the slice's selectors find their state.
 */
import { rozivAiReducer } from './rozivAiSlice';

export const rozivAiReducers = {
  rozivAi: rozivAiReducer,
};
