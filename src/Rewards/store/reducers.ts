import { rewardsReducer } from './rewardsSlice';

export const rewardsReducers = {
  rewards: rewardsReducer,
};
