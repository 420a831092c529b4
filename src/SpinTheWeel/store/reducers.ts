import { emptyReducer } from 'src/shared/store/emptyReducer';

export const wheelReducers = {
  wheel: emptyReducer,
};
