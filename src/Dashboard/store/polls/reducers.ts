import { emptyReducer } from 'src/shared/store/emptyReducer';

export const pollsReducers = {
  polls: emptyReducer,
};
