import { emptyReducer } from 'src/shared/store/emptyReducer';

export const learnReducers = {
  learn: emptyReducer,
};
