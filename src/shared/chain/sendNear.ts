import { createChainThunk } from './chainThunk';

/** In NEAR. Gas is paid on top of what is sent, so this much stays behind. */
export const NEAR_GAS_RESERVE = '0.001';

/** Sends yoctoNEAR from the signed-in account. */
export const sendNear = createChainThunk(
  'chain/sendNear',
  async (account, { receiverId, amount }: { receiverId: string; amount: string }): Promise<void> => {
    const { actions } = await import('./client');
    await account.signAndSendTransaction({ receiverId, actions: [actions.transfer(BigInt(amount))] });
  },
);
