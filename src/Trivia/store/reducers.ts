import { triviaReducer } from './triviaSlice';

export const triviaReducers = {
  trivia: triviaReducer,
};
