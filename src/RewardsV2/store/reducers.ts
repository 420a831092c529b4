/*
 * Mounts the slice's persisted reducer under the key its selectors read.
 */
import { rewardsV2Reducer } from './rewardsV2Slice';

export const rewardsV2Reducers = {
  rewardsV2: rewardsV2Reducer,
};
