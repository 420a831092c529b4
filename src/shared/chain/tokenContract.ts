import { toWireAmount, type Units } from 'src/utils/decimal';
import type { ChainAccount, FunctionCall } from './ChainAccount';

/** What a registration costs in NEAR. */
export interface StorageBounds {
  min: Units;
  /** Contracts without an upper bound leave it open. */
  max: Units | null;
}

/** Contracts ask for this little NEAR where a call moves something of value. */
export const ONE_YOCTO = toWireAmount(1n);

const STORAGE_DEPOSIT_GAS = 30;

/** A token contract as the given account sees it. */
export const getContract = (account: ChainAccount, contractId: string) => {
  const view =
    <Result, Args extends object | void = void>(method: string) =>
    (args: Args) =>
      account.view<Result>(contractId, method, { ...args });

  return {
    contractId,
    ft_balance_of: view<Units, { account_id: string }>('ft_balance_of'),
    ft_total_supply: view<Units>('ft_total_supply'),
    ft_metadata: view<Record<string, unknown>>('ft_metadata'),
    get_steps_since_tge: view<number>('get_steps_since_tge'),
    formula: view<Units, { steps_since_tge: number; steps: number }>('formula'),
    storage_balance_of: view<object | null, { account_id: string }>('storage_balance_of'),
    storage_balance_bounds: view<StorageBounds>('storage_balance_bounds'),
    storage_deposit: (args: { account_id: string }, deposit: Units) =>
      account.signAndSendTransaction({ receiverId: contractId, calls: [storageDepositCall(args, deposit)] }),
  };
};

/** Registers an account with a token, so that it can hold some. */
export const storageDepositCall = (args: { account_id: string }, deposit: Units): FunctionCall => ({
  methodName: 'storage_deposit',
  args,
  gas: STORAGE_DEPOSIT_GAS,
  deposit,
});
