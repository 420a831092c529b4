import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import type { NearError } from 'src/shared/chain/nearError';
import { runningPaymentsActions } from 'src/shared/payments/runningPaymentsSlice';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { saveNow } from 'src/shared/store/persistence';
import { syncPromises } from 'src/utils/syncPromises';
import { createAction } from './createAction';
import type { RequestedTransaction } from './instructions';

const kind = 'chain/signAndSendTransactions';

interface Request {
  transactions: readonly RequestedTransaction[];
  /** Hears of each transaction that was carried out. Those stay so when a later one fails. */
  onExecuted?: (hash: string) => void;
}

/**
 * Signs what a web app has asked for with the user's own key, one transaction after another, and gives their hashes.
 * Nothing is sent unless all of it can be built. The first failure ends it. @shared
 */
export const signAndSendTransactions = createChainThunk(
  kind,
  async (account, { transactions, onExecuted }: Request, { dispatch, requestId: id }): Promise<string[]> => {
    const client = await import('src/shared/chain/client');
    const built = transactions.map(({ receiverId, actions }) => ({
      receiverId,
      actions: actions.map((action) => createAction(client, action)),
    }));

    const send = async (transaction: (typeof built)[number], done: number) => {
      let hash = '';
      const onSigned = (signed: string) => {
        hash = signed;
        const steps = { done, count: built.length };
        dispatch(runningPaymentsActions.began({ id, kind, trace: { hash }, steps }));
        dispatch(saveNow());
      };
      try {
        await account.signAndSendTransaction({ ...transaction, onSigned });
      } catch (error) {
        // Nobody here knows what the contract has kept, so it can't be offered again as if nothing had happened.
        throw (error as Partial<NearError>).isLate ? new UnknownOutcomeError() : error;
      }
      onExecuted?.(hash);
      return hash;
    };
    const hashes = await syncPromises(built.map((transaction, done) => () => send(transaction, done)));
    dispatch(readBalancesAgain());
    return hashes;
  },
);
