import { emptyReducer } from 'src/shared/store/emptyReducer';

export const rewardsV2Reducers = {
  rewardsV2: emptyReducer,
};
