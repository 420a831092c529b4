import { authenticationReducer } from './authenticationSlice';

export const authenticationReducers = {
  authentication: authenticationReducer,
};
