import { createChainThunk } from 'src/shared/chain/chainThunk';
import { getJarsContractId } from 'src/shared/store/account/accountSelectors';
import type { Units } from 'src/utils/decimal';
import { getJarContract } from './jarContract';
import { createJarsFeeMemo, getJarsGasLimitConfig, sendJarsFee } from './jarFees';

/** Reads the user's open jars from the contract. */
export const getJars = createChainThunk('chain/getJars', (account, _: void, { state }) =>
  getJarContract(account, getJarsContractId(state)!).get_jars_for_account({ account_id: account.accountId }),
);

interface JarOrder {
  /** The jar's own contract, which may be an earlier one. */
  jarContractId?: string;
  index: number;
  /** Paid in a transaction of its own once the contract has done its part. */
  fee: Units;
}

/** Puts an idle jar's principal into a new jar of the same product. */
export const restakeJar = createChainThunk(
  'chain/restakeJar',
  async (account, { jarContractId, index, fee }: JarOrder, { state }) => {
    const contract = getJarContract(account, jarContractId || getJarsContractId(state)!);
    const made = await contract.restake({ jar_id: index }, getJarsGasLimitConfig(state).restake);
    await sendJarsFee(state, account, fee, createJarsFeeMemo('restake', account.accountId), 'restake', index);
    return made;
  },
);

/** Empties an idle jar. It is empty also when the answer is absent. */
export const withdrawJar = createChainThunk(
  'chain/withdrawJar',
  async (account, { jarContractId, index, fee }: JarOrder, { state }) => {
    const contract = getJarContract(account, jarContractId || getJarsContractId(state)!);
    const result = await contract.withdraw({ jar_id: index }, getJarsGasLimitConfig(state).withdraw);
    await sendJarsFee(state, account, fee, createJarsFeeMemo('unstake', account.accountId), 'unstake', index);
    return result;
  },
);
