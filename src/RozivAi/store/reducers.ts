import { emptyReducer } from 'src/shared/store/emptyReducer';

export const rozivAiReducers = {
  rozivAi: emptyReducer,
};
