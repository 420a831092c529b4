/*
 * Mounts the reducer under `learn`, the key that the selectors read.
 */
import { learnReducer } from './learnSlice';

export const learnReducers = {
  learn: learnReducer,
};
