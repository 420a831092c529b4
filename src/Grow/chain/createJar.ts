import { getCurrentBalances } from 'src/shared/chain/balances/balancesSelectors';
import { balanceActions, readIfOvertaken } from 'src/shared/chain/balances/balancesSlice';
import type { FunctionCall } from 'src/shared/chain/ChainAccount';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import { claimLockupsToCover } from 'src/shared/chain/lockups/claimLockupsToCover';
import { readReturnedValue } from 'src/shared/chain/returnedValue';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import type { Outcome } from 'src/shared/chain/sendTransaction';
import { ONE_YOCTO } from 'src/shared/chain/tokenContract';
import { getFeesAccountAddress } from 'src/shared/store/account/accountSelectors';
import { BN, type Units } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';
import type { JarApproval } from '../store/growApi';
import { createJarsFeeMemo, createJarsSendFeeAction, getJarsGasLimitConfig } from './jarFees';

/** Locks the principal as the server has approved it and pays the fee, in one transaction. Gives the token's contract. */
export const createJar = createChainThunk(
  'chain/createJar',
  async (
    account,
    { method, args, amount }: JarApproval & { amount: TransferAmount<Units> },
    { state, getState, dispatch },
  ) => {
    const contract = getRozivTokenContractId(state);
    await dispatch(claimLockupsToCover(amount.total));
    const figuresBefore = getCurrentBalances(getState());

    const memo = createJarsFeeMemo('stake', account.accountId);
    const gas = getJarsGasLimitConfig(state).create;
    const calls: FunctionCall[] = [{ methodName: method, args: { ...args, memo }, gas, deposit: ONE_YOCTO }];
    const hasFee = new BN(amount.fee).gt(0);
    if (hasFee) calls.push(createJarsSendFeeAction(getFeesAccountAddress(state)!, amount.fee, memo));

    const outcome = await account.signAndSendTransaction({ receiverId: contract, calls });
    if (cameBack(outcome, contract)) {
      if (hasFee) dispatch(balanceActions.addPendingBalance({ contract, amount: amount.fee }));
      const reason = 'The jars contract has refused the tokens';
      throw Object.assign(new Error(reason), { kind: { ExecutionError: reason } });
    }
    dispatch(readIfOvertaken(figuresBefore));
    return contract;
  },
);

/**
 * Tokens that the jars contract refuses return to the user while the transaction succeeds. The token contract settles
 * the transfer in a later receipt of its own, which tells how much was kept.
 */
const cameBack = ({ receipts_outcome }: Outcome, tokenContract: string): boolean =>
  receipts_outcome.some(
    ({ outcome }) => outcome.executor_id === tokenContract && readReturnedValue(outcome.status) === '0',
  );
