import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import type { Units } from 'src/utils/decimal';

interface Transfer {
  receiverId: string;
  amount: Units | '';
}

/** Finds the transaction that moves the tokens. The fee and other steps don't count. @shared */
export const makesTransfer =
  ({ receiverId, amount }: Transfer) =>
  ({ actions }: DecodedTransaction) =>
    actions.some(({ args }) => args?.receiver_id === receiverId && args.amount === amount);
