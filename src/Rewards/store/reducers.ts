import { emptyReducer } from 'src/shared/store/emptyReducer';

export const rewardsReducers = {
  rewards: emptyReducer,
};
