import { BN, type Units } from 'src/utils/decimal';
import { createChainThunk } from './chainThunk';
import { getContract } from './tokenContract';

interface Registration {
  /** The signed-in account, which also pays. */
  accountId: string;
  /** The token's contract. */
  contractId: string;
  /** In NEAR. Nothing is sent to a contract that asks for more. */
  limit?: Units;
}

/** Registers the user with a token, so that the account can receive some. */
export const storageDeposit = createChainThunk(
  'chain/storageDeposit',
  async (account, { accountId, contractId, limit }: Registration): Promise<void> => {
    const token = getContract(account, contractId);
    const { min, max } = await token.storage_balance_bounds();
    const deposit = max ?? min;
    if (limit && !new BN(deposit).lte(limit))
      throw new Error(`${contractId} asks ${deposit} for a registration`);
    await token.storage_deposit({ account_id: accountId }, deposit);
  },
);
