import type { ChainAccount, FunctionCall } from './ChainAccount';

export interface StorageBounds {
  /** In yoctoNEAR. */
  min: string;
  /** Contracts without an upper bound leave it open. */
  max: string | null;
}

const STORAGE_DEPOSIT_GAS = 30;

/** A token contract as the given account sees it. */
export const getContract = (account: ChainAccount, contractId: string) => {
  const view =
    <Result, Args extends object | void = void>(method: string) =>
    (args: Args) =>
      account.view<Result>(contractId, method, { ...args });

  return {
    contractId,
    ft_balance_of: view<string, { account_id: string }>('ft_balance_of'),
    ft_total_supply: view<string>('ft_total_supply'),
    ft_metadata: view<Record<string, unknown>>('ft_metadata'),
    get_steps_since_tge: view<number>('get_steps_since_tge'),
    formula: view<string, { steps_since_tge: number; steps: number }>('formula'),
    storage_balance_of: view<object | null, { account_id: string }>('storage_balance_of'),
    storage_balance_bounds: view<StorageBounds>('storage_balance_bounds'),
    storage_deposit: (args: { account_id: string }, deposit: string) =>
      account.signAndSendTransaction({ receiverId: contractId, calls: [storageDepositCall(args, deposit)] }),
  };
};

/** Registers an account with a token, so that it can hold some. */
export const storageDepositCall = (args: { account_id: string }, deposit: string): FunctionCall => ({
  methodName: 'storage_deposit',
  args,
  gas: STORAGE_DEPOSIT_GAS,
  deposit,
});
