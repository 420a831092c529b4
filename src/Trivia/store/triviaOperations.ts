import { changeOnce } from 'src/shared/api/changeOnce';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { joinPool, lookUpFee } from './joinRun';
import type { GivenAnswer } from './records';
import { fetchPool, triviaApi } from './triviaApi';
import { getHasPrize, getIsRoundOver, getPool } from './triviaSelectors';
import { getQuestionIndex } from './triviaSlice';

const { endpoints } = triviaApi;

/** What a user does in the pool that the store holds. Each runs to its end whatever becomes of its screen. */
export function createTriviaOperations(store: WalletStore) {
  const { dispatch, getState } = store;
  const getCurrentPool = () => {
    const pool = getPool(getState());
    if (!pool) throw new Error('There is no trivia pool');
    return pool;
  };
  const getPoolId = () => getCurrentPool().id;
  const refresh = async ({ isTapped = false } = {}) => {
    await dispatch(fetchPool(getPoolId())).unwrap();
    await lookUpFee(store, isTapped);
  };
  const start = async () => dispatch(endpoints.start.initiate(getPoolId())).unwrap();

  return {
    refresh,

    askToJoin: async () => joinPool(store, getCurrentPool()),

    async disconnect(): Promise<void> {
      const id = getPoolId();
      await dispatch(endpoints.askToDisconnect.initiate(id)).unwrap();
      await dispatch(fetchPool(id)).unwrap();
    },

    start,
    /**
     * Follows a start or an answer whose reply was lost: brings the question that is open now, and its place, if it is
     * another one than was open before.
     */
    async catchUp(answeredIndex?: number): Promise<number | undefined> {
      await refresh();
      if (getIsRoundOver(getState()) || getQuestionIndex(getState().trivia.membership) === answeredIndex)
        return undefined;
      // A round that is under way goes on where it stands.
      return (await start()).membership.quiz_progress?.question_index;
    },
    answer: async (data: GivenAnswer) =>
      dispatch(endpoints.answer.initiate({ id: getPoolId(), data })).unwrap(),
    claim: async () => {
      const id = getPoolId();
      try {
        return await changeOnce(
          watchSession({ getState }),
          () => dispatch(endpoints.claimPrize.initiate(id)).unwrap(),
          async () => {
            const { membership } = await dispatch(fetchPool(id)).unwrap();
            return getHasPrize(getState()) && { membership };
          },
        );
      } finally {
        dispatch(readBalancesAgain());
      }
    },
  };
}
