/*
 * Groups the feedback slice's reducer under the key `feedback`.
 */
import { feedbackReducer } from './feedbackSlice';

export const feedbackReducers = {
  feedback: feedbackReducer,
};
