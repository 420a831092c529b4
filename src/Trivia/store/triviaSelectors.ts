import type { RootState } from 'src/App/store/rootReducer';

export const getTriviaState = (state: RootState) => state.trivia;
export const getPool = (state: RootState) => state.trivia.pool;

const COLLECTED = ['got_prize', 'awaiting_prize'];
/** The prize is paid, or on its way. */
export const getHasPrize = ({ trivia }: RootState) => COLLECTED.includes(trivia.membership?.state ?? '');

const OVER = ['passed', 'failed', 'expired'];
export const getIsRoundOver = ({ trivia }: RootState) =>
  OVER.includes(trivia.membership?.quiz_progress?.state ?? '');
