import { createChainThunk } from './chainThunk';

/** The public keys of the signed-in account. Fails for an account that is not on the chain yet. */
export const getAccessKeys = createChainThunk('chain/getAccessKeys', async (account) => {
  const keys = await account.getFinalPublicKeys();
  // Nodes also answer with an empty list for an account that they don't know.
  if (keys.length === 0) await account.state();
  return keys;
});
