import { sendToken } from 'src/shared/chain/sendToken';
import type { WalletStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { feeLess } from 'src/utils/transferAmount';
import type { GivenAnswer } from './records';
import { fetchPool, triviaApi } from './triviaApi';
import { getPool } from './triviaSelectors';

/** What the server needs to see a payment arrive. */
const CONFIRMATION_DELAY = 3000;

const { endpoints } = triviaApi;

/** What a user does in the pool that the store holds. Each runs to its end whatever becomes of its screen. */
export function createTriviaOperations({ dispatch, getState }: WalletStore) {
  const getPoolId = () => {
    const pool = getPool(getState());
    if (!pool) throw new Error('There is no trivia pool');
    return pool.id;
  };

  return {
    async refresh(): Promise<void> {
      await dispatch(fetchPool(getPoolId())).unwrap();
    },

    async askToJoin(): Promise<void> {
      const id = getPoolId();
      const { membership } = await dispatch(endpoints.askToJoin.initiate(id)).unwrap();
      if (!membership?.join_action) return;

      const { amount, receiver_account_id, memo } = membership.join_action;
      await dispatch(
        sendToken({
          isWalletRegistered: true,
          amount: feeLess(amount.roziv),
          transaction: { receiverId: receiver_account_id, memo },
        }),
      ).unwrap();

      // The fee is paid: the join has succeeded, whatever becomes of this read.
      await sleep(CONFIRMATION_DELAY);
      await dispatch(fetchPool(id));
    },

    async disconnect(): Promise<void> {
      const id = getPoolId();
      await dispatch(endpoints.askToDisconnect.initiate(id)).unwrap();
      await dispatch(fetchPool(id)).unwrap();
    },

    start: async () => dispatch(endpoints.start.initiate(getPoolId())).unwrap(),
    answer: async (data: GivenAnswer) =>
      dispatch(endpoints.answer.initiate({ id: getPoolId(), data })).unwrap(),
    claim: async () => dispatch(endpoints.claimPrize.initiate(getPoolId())).unwrap(),
  };
}
