import { jarsReducer } from './jarsSlice';

export const growReducers = {
  jars: jarsReducer,
};
