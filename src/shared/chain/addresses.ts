import { getAccount } from './account';
import { createChainThunk } from './chainThunk';

/** Whether a text has the form of an account without a name. The chain knows those in lower case only. */
export const isWalletAddress = (text: string): boolean => /^[0-9a-f]{64}$/i.test(text);

/** Fails unless the chain has the account. */
export const isValidAddress = createChainThunk(
  'chain/isValidAddress',
  async (_, accountId: string, { state }): Promise<true> => {
    await (await getAccount(state, accountId)).state();
    return true;
  },
);

const KEPT_AT_EACH_END = 6;

export const shortenAddress = (address: string): string =>
  address.length > 2 * KEPT_AT_EACH_END
    ? `${address.slice(0, KEPT_AT_EACH_END)}...${address.slice(-KEPT_AT_EACH_END)}`
    : address;
