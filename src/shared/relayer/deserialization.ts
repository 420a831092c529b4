import { createSelector } from '@reduxjs/toolkit';
import { base64 } from '@scure/base';
import { deserialize } from 'borsh';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { getClaimContractId, getJarsContractId } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN, type Units, type UnitsBN } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { safeJsonCast } from 'src/utils/safeJsonCast';
import type { Quote, QuoteTransaction } from './metaApi';

/** The contracts that a relayed transaction can move Roziv on. */
export interface Contracts {
  claim?: string;
  jars?: string;
  token?: string;
}

export interface DecodedAction {
  methodName: string;
  args?: { amount?: Units; memo?: string } & Record<string, unknown>;
}

export interface DecodedTransaction {
  /** Any other receiver has its account id. The dot has the compiler refuse the name of a feature, which none bears. */
  contract: keyof Contracts | `${string}.${string}`;
  /** The function calls among the actions. */
  actions: DecodedAction[];
}

/** The tag of a function call among the kinds of actions, and its form. */
export const FUNCTION_CALL = 2;
export const functionCall = {
  struct: { methodName: 'string', args: { array: { type: 'u8' } }, gas: 'u64', deposit: 'u128' },
} as const;

/**
 * Reads a function call for the screen. The chain client, which reads every kind of action, is large and loads only
 * for signing.
 */
export function deserializeAction(text: string): DecodedAction | undefined {
  const bytes = base64.decode(text);
  if (bytes.length === 0) throw new Error('Not an action');
  if (bytes[0] !== FUNCTION_CALL) return undefined;
  const { methodName, args } = deserialize(functionCall, bytes.subarray(1)) as {
    methodName: string;
    args: number[];
  };
  if (!methodName) return undefined;
  return { methodName, args: safeJsonCast(decodeText(Uint8Array.from(args))) };
}

export const decodeText = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);

const FEE_MEMO = 'kv:r:gas_payment:';

/** Whether a transaction pays the relayer, for whichever quote. */
export const isRelayerFee = ({ actions }: DecodedTransaction): boolean =>
  actions.some(({ args }) => String(args?.memo).startsWith(FEE_MEMO));

/** Finds the transaction that bears a memo: by it servers know what a transfer pays for. */
export const bearsMemo =
  (memo: string | undefined) =>
  ({ actions }: DecodedTransaction): boolean =>
    memo !== undefined && actions.some(({ args }) => args?.memo === memo);

/** No contract takes a negative amount: in a sum it would only hide others. */
const amountOf = ({ args }: DecodedAction): UnitsBN => {
  const amount = new BN(args?.amount || 0n);
  return amount.isNegative() ? new BN(0n) : amount;
};

/** What a quote's transactions do. Amounts are of Roziv. */
function createDeserialization(contracts: Contracts) {
  const names = Object.entries(contracts) as [keyof Contracts, string | undefined][];

  const deserializeTransaction = ({ receiver_id, actions }: QuoteTransaction): DecodedTransaction => ({
    contract: names.find(([, id]) => id === receiver_id)?.[0] ?? (receiver_id as `${string}.${string}`),
    actions: actions.map(deserializeAction).filter((action) => action !== undefined),
  });

  const deserializeTransactions = (transactions: readonly QuoteTransaction[]) =>
    transactions.map(deserializeTransaction);

  const deserializeTransactionAmount = (transaction: QuoteTransaction): UnitsBN =>
    names.some(([, id]) => id === transaction.receiver_id)
      ? sum(deserializeTransaction(transaction).actions, amountOf)
      : new BN(0n);

  const deserializeTotalAmount = (transactions: readonly QuoteTransaction[]): UnitsBN =>
    sum(transactions, deserializeTransactionAmount);

  /** The fee that the quote pays to the relayer. */
  const deserializeGasAmount = (quoteId: string, transactions: readonly QuoteTransaction[]): UnitsBN => {
    const memo = `${FEE_MEMO}${quoteId}`;
    const fee = deserializeTransactions(transactions)
      .filter(({ contract }) => contract === 'token')
      .flatMap(({ actions }) => actions)
      .find(({ methodName, args }) => methodName === 'ft_transfer' && args?.memo === memo);
    return fee ? amountOf(fee) : new BN(0n);
  };

  const paysFee = (transaction: QuoteTransaction) => isRelayerFee(deserializeTransaction(transaction));

  /** What a quote does besides paying its own fee. Its id tells that payment: what web apps ask for may bear the mark of a fee. */
  const withoutFee = ({ id, transactions }: Pick<Quote, 'id' | 'transactions'>) =>
    transactions.filter(
      (transaction) => transaction.actions.length > 1 || deserializeGasAmount(id, [transaction]).isZero(),
    );

  return {
    paysFee,
    withoutFee,
    deserializeAction,
    deserializeTransaction,
    deserializeTransactions,
    deserializeTransactionAmount,
    deserializeTotalAmount,
    deserializeGasAmount,
  };
}

export const getContracts = createSelector(
  [getClaimContractId, getJarsContractId, getRozivTokenContractId],
  (claim, jars, token): Contracts => ({ claim, jars, token }),
);

export const getDeserialization = createSelector([getContracts], createDeserialization);

export const useDeserialization = () => useAppSelector(getDeserialization);
