import { emptyReducer } from 'src/shared/store/emptyReducer';

export const multichainReducers = {
  multichain: emptyReducer,
};
