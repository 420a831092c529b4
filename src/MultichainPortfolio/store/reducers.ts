/*
 * Puts the slice under multichain, the key its selectors read.
 */
import { multichainReducer } from './multichainSlice';

export const multichainReducers = {
  multichain: multichainReducer,
};
