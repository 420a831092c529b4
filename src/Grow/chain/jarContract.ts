import type { ChainAccount } from 'src/shared/chain/ChainAccount';
import { readReturnedValue } from 'src/shared/chain/returnedValue';
import { BN, type Units } from 'src/utils/decimal';
import type { JarView, JarsInterest } from '../model/records';

export interface WithdrawResult {
  withdrawn_amount: Units;
}

/** Whether a transfer with these arguments puts the whole amount into a jar. While the contract isn't known, none does. */
export const fillsJar = (contractId: string | undefined, units: Units, args: Record<string, unknown> = {}) =>
  contractId !== undefined &&
  args.receiver_id === contractId &&
  new BN(String(args.amount) as Units).eq(units);

/** A jars contract as the given account sees it. Gas is in TGas. */
export const getJarContract = (account: ChainAccount, contractId: string) => {
  const view =
    <Result>(method: string) =>
    (args: { account_id: string }) =>
      account.view<Result>(contractId, method, args);

  const change =
    <Result>(methodName: string) =>
    async (args: { jar_id: number }, gas: number) => {
      const calls = [{ methodName, args, gas }];
      const { status } = await account.signAndSendTransaction({ receiverId: contractId, calls });
      return readReturnedValue(status) as Result | undefined;
    };

  return {
    get_jars_for_account: view<JarView[]>('get_jars_for_account'),
    get_total_interest: view<{ amount: JarsInterest }>('get_total_interest'),
    get_score_interest: view<number | string>('get_score_interest'),
    restake: change<JarView>('restake'),
    withdraw: change<WithdrawResult>('withdraw'),
  };
};
