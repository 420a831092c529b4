import type { Units } from 'src/utils/decimal';
import type { TransactionRequest } from './ChainAccount';
import { createChainThunk } from './chainThunk';

type Transfer = Pick<TransactionRequest, 'receiverId' | 'onSigned'> & { amount: Units };

/** In NEAR. Gas is paid on top of what is sent, so this much stays behind. */
export const NEAR_GAS_RESERVE = '0.001';

/** Sends NEAR from the signed-in account. */
export const sendNear = createChainThunk(
  'chain/sendNear',
  async (account, { amount, ...request }: Transfer): Promise<void> => {
    const { actions } = await import('./client');
    await account.signAndSendTransaction({ ...request, actions: [actions.transfer(BigInt(amount))] });
  },
);
