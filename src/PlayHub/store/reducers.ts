/*
 * Ties the store key `playHub` to the reducer that handles it.
 */
import { playHubReducer } from './playHubSlice';

export const playHubReducers = {
  playHub: playHubReducer,
};
