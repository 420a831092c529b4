import { wheelReducer } from './wheelSlice';

export const wheelReducers = {
  wheel: wheelReducer,
};
