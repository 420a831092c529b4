import { createChainThunk } from 'src/shared/chain/chainThunk';
import { LAG_OF_NODES } from 'src/shared/chain/patience';
import { sleep } from 'src/utils/sleep';

/** Whether a key opens the signed-in account. Rejected when the chain gives no answer. */
export const hasAccessKey = createChainThunk('chain/hasAccessKey', (account, publicKey: string) =>
  account.hasAccessKey(publicKey),
);

/** The same of a key that a server may have added a moment ago. */
export const hasNewAccessKey = createChainThunk('chain/hasNewAccessKey', (account, publicKey: string) =>
  account.hasNewAccessKey(publicKey),
);

/**
 * True only on the word of nodes that know the account. It asks twice, as one that lags behind may lack a key which a server
 * has just added.
 */
export const isKeyGone = createChainThunk('chain/isKeyGone', async (account, publicKey: string) => {
  if (await account.hasAccessKey(publicKey)) return false;
  await account.state();
  await sleep(LAG_OF_NODES);
  return !(await account.hasAccessKey(publicKey));
});

/** Deletes a key of the signed-in account, which pays the gas. */
export const removeKey = createChainThunk('chain/removeKey', async (account, publicKey: string) => {
  const { actions, PublicKey } = await import('src/shared/chain/client');
  await account.signAndSendTransaction({
    receiverId: account.accountId,
    actions: [actions.deleteKey(PublicKey.fromString(publicKey))],
  });
});
