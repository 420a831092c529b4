import { BN, toWireAmount, type Units, type UnitsValue } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';
import { getCurrentBalances } from './balances/balancesSelectors';
import { readIfOvertaken, updateBalances } from './balances/balancesSlice';
import type { FunctionCall, TransactionRequest } from './ChainAccount';
import { createChainThunk } from './chainThunk';
import { claimLockupsToCover } from './lockups/claimLockupsToCover';
import { inTime } from './patience';
import { getRozivTokenContractId } from './rozivNetwork/rozivNetworkSelectors';
import { getContract, ONE_YOCTO, storageDepositCall } from './tokenContract';

export const ContractTransferFunction = { SEND: 'ft_transfer', TRADE: 'ft_transfer_call' } as const;
export type ContractTransferFunction =
  (typeof ContractTransferFunction)[keyof typeof ContractTransferFunction];

/** In TGas. */
const TRANSFER_GAS: Record<ContractTransferFunction, number> = { ft_transfer: 14, ft_transfer_call: 50 };

export interface SendTokenRequest extends Pick<TransactionRequest, 'onSigned'> {
  /** The Roziv token when absent. */
  contractId?: string;
  amount: TransferAmount<Units>;
  /** Without it the transaction registers the receiver with the token first. */
  isWalletRegistered: boolean;
  transaction: { receiverId: string; memo?: string; broker_id?: string };
  feeTransaction?: { receiverId: string; memo?: string };
  sendMethodName?: ContractTransferFunction;
}

/**
 * Sends tokens in one transaction, whose parts succeed or fail together, and gives the token's contract. Unlocked
 * Roziv that are still in lock-ups are claimed first when the payment needs them.
 */
export const sendToken = createChainThunk(
  'chain/sendToken',
  async (account, request: SendTokenRequest, { state, getState, dispatch }): Promise<string> => {
    const { amount, transaction, feeTransaction, isWalletRegistered, onSigned } = request;
    const method = request.sendMethodName ?? ContractTransferFunction.SEND;
    const rozivContractId = getRozivTokenContractId(state);
    const contractId = request.contractId || rozivContractId;

    if (contractId === rozivContractId) await dispatch(claimLockupsToCover(amount.total));
    const figuresBefore = getCurrentBalances(getState());

    const calls: FunctionCall[] = [];
    if (!isWalletRegistered) {
      const { min, max } = await inTime(getContract(account, contractId).storage_balance_bounds());
      calls.push(storageDepositCall({ account_id: transaction.receiverId }, max ?? min));
    }
    const main = new BN(amount.clear).gt(0) ? [transferCall(method, amount.clear, transaction)] : [];
    const fee =
      feeTransaction && new BN(amount.fee).gt(0)
        ? [transferCall(ContractTransferFunction.SEND, amount.fee, feeTransaction)]
        : [];
    // A trade answers with the amount that its receiver has kept, and only the last call's answer is told.
    const isTrade = method === ContractTransferFunction.TRADE && main.length > 0;
    calls.push(...(isTrade ? [...fee, ...main] : [...main, ...fee]));

    const { value: kept } = await account.signAndSendTransaction({ receiverId: contractId, calls, onSigned });
    if (isTrade && typeof kept === 'string' && kept !== toWireAmount(amount.clear)) {
      void dispatch(updateBalances());
      if (kept === '0') throw new Error('The receiver has returned the tokens');
    }
    dispatch(readIfOvertaken(figuresBefore));
    return contractId;
  },
);

export const transferCall = (
  methodName: ContractTransferFunction,
  amount: UnitsValue,
  { receiverId, memo, broker_id }: SendTokenRequest['transaction'],
): FunctionCall => ({
  methodName,
  args: {
    receiver_id: receiverId,
    amount: toWireAmount(amount),
    memo,
    ...(broker_id && { msg: '', broker_id }),
  },
  gas: TRANSFER_GAS[methodName],
  deposit: ONE_YOCTO,
});
