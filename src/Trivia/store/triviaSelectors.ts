import type { RootState } from 'src/App/store/rootReducer';

export const getTriviaState = (state: RootState) => state.trivia;
export const getPool = (state: RootState) => state.trivia.pool;
