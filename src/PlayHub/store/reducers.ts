import { emptyReducer } from 'src/shared/store/emptyReducer';

export const playHubReducers = {
  playHub: emptyReducer,
};
