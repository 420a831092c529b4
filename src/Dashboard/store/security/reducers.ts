import { emptyReducer } from 'src/shared/store/emptyReducer';

export const securityReducers = {
  security: emptyReducer,
};
