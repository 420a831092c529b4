import { emptyReducer } from 'src/shared/store/emptyReducer';

export const feedbackReducers = {
  feedback: emptyReducer,
};
