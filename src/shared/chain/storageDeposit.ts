import { createChainThunk } from './chainThunk';
import { getContract } from './tokenContract';

interface Registration {
  /** The signed-in account, which also pays. */
  accountId: string;
  /** Of the token. */
  contractId: string;
}

/** Registers the user with a token, so that the account can receive some. */
export const storageDeposit = createChainThunk(
  'chain/storageDeposit',
  async (account, { accountId, contractId }: Registration): Promise<void> => {
    const token = getContract(account, contractId);
    const { min, max } = await token.storage_balance_bounds();
    await token.storage_deposit({ account_id: accountId }, max ?? min);
  },
);
