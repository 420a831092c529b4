import { securityReducer } from './securitySlice';

export const securityReducers = {
  security: securityReducer,
};
