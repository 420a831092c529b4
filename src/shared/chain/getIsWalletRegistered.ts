import { createChainThunk } from './chainThunk';
import { getRozivTokenContractId } from './rozivNetwork/rozivNetworkSelectors';
import { getContract } from './tokenContract';

interface Question {
  receiverId: string;
  /** The Roziv token when absent. */
  contractId?: string;
}

/** Whether an account can hold a token already. If not, whoever sends it some registers it first. */
export const getIsWalletRegistered = createChainThunk(
  'chain/getIsWalletRegistered',
  async (account, { receiverId, contractId }: Question, { state }): Promise<boolean> => {
    const token = getContract(account, contractId || getRozivTokenContractId(state));
    return Boolean(await token.storage_balance_of({ account_id: receiverId }));
  },
);
