import { createChainThunk } from 'src/shared/chain/chainThunk';

/** Whether a key opens the signed-in account. Rejected when the chain gives no answer. */
export const hasAccessKey = createChainThunk('chain/hasAccessKey', (account, publicKey: string) =>
  account.hasAccessKey(publicKey),
);

/** True only on the word of a node that knows the account. */
export const isKeyGone = createChainThunk('chain/isKeyGone', async (account, publicKey: string) => {
  if (await account.hasAccessKey(publicKey)) return false;
  await account.state();
  return true;
});

/** Deletes a key of the signed-in account, which pays the gas. */
export const removeKey = createChainThunk('chain/removeKey', async (account, publicKey: string) => {
  const { actions, PublicKey } = await import('src/shared/chain/client');
  await account.signAndSendTransaction({
    receiverId: account.accountId,
    actions: [actions.deleteKey(PublicKey.fromString(publicKey))],
  });
});
