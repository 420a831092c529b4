/*
 * Mounts the promos reducer under the key that getIsPromoAvailable reads.
 */
import { promosReducer } from './promosSlice';

export const promosReducers = {
  promos: promosReducer,
};
