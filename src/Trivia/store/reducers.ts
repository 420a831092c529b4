import { emptyReducer } from 'src/shared/store/emptyReducer';

export const triviaReducers = {
  trivia: emptyReducer,
};
