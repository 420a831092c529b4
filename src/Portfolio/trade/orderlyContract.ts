import type { ChainAccount, TransactionRequest } from 'src/shared/chain/ChainAccount';
import type { StorageBounds } from 'src/shared/chain/tokenContract';
import type { Units } from 'src/utils/decimal';

export interface OrderlyUser {
  /** Its names are the access keys that were announced for the user. */
  keys?: Record<string, unknown>;
  /** What the user has here, by token contract, and under "near" for NEAR. */
  token_balances?: Record<string, { balance: Units }>;
}

/** TGas for each call, as much as the chain's client gives by default. */
const GAS = 30;

/** The exchange's asset manager as an account sees it, which signs with its own network's key. */
export function getOrderlyContract(account: ChainAccount, contractId: string) {
  const view =
    <Result, Args extends object | void = void>(method: string) =>
    (args: Args) =>
      account.view<Result>(contractId, method, { ...args });
  const change =
    <Args extends object | void = void>(methodName: string) =>
    (args: Args, deposit?: Units, onSigned?: TransactionRequest['onSigned']) =>
      account.signAndSendTransaction({
        receiverId: contractId,
        onSigned,
        calls: [{ methodName, args: { ...args }, gas: GAS, deposit }],
      });

  return {
    storage_balance_bounds: view<StorageBounds>('storage_balance_bounds'),
    storage_balance_of: view<{ available: Units } | null, { account_id: string }>('storage_balance_of'),
    storage_cost_of_announce_key: view<Units>('storage_cost_of_announce_key'),
    storage_cost_of_token_balance: view<Units>('storage_cost_of_token_balance'),
    user_account_exists: view<boolean, { user: string }>('user_account_exists'),
    get_user_info: view<Record<string, OrderlyUser> | null, { account: string }>('get_user_info'),
    get_user_trading_key: view<string | null, { user: string; orderly_key: string }>('get_user_trading_key'),
    storage_deposit: change<{ account_id: string; registration_only: boolean }>('storage_deposit'),
    user_announce_key: change('user_announce_key'),
    user_request_set_trading_key: change<{ public_key: string; key: string }>('user_request_set_trading_key'),
    user_request_key_removal: change<{ public_key: string }>('user_request_key_removal'),
    user_deposit_native_token: change<{ amount: Units; broker_id: string }>('user_deposit_native_token'),
  };
}

/** What an access key may call. */
export const ACCESS_KEY_METHODS = ['user_announce_key', 'user_request_set_trading_key'];
