import { emptyReducer } from 'src/shared/store/emptyReducer';

export const growReducers = {
  jars: emptyReducer,
};
