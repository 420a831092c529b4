import { sha256 } from '@noble/hashes/sha2.js';
import { base58 } from '@scure/base';
import { encodeTransaction, type JsonRpcProvider, type SignedTransaction } from 'near-api-js';
import { RpcError, TransactionTimeoutError, UnknownTransactionError } from 'near-api-js/rpc-errors';
import { sleep } from 'src/utils/sleep';
import { timeoutError } from './nearError';

export type Outcome = Awaited<ReturnType<JsonRpcProvider['sendTransactionUntil']>>;

const ATTEMPTS = 8;
const PAUSE = 2000;

/**
 * Sends a signed transaction and waits for its outcome. When an answer is lost, the node is asked what became of
 * the transaction, and the same bytes go out again: the chain takes them only once. A new transaction is never
 * signed in place of one whose fate is not known.
 */
export async function sendTransaction(
  provider: JsonRpcProvider,
  signed: SignedTransaction,
): Promise<Outcome> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await provider.sendTransactionUntil(signed, 'EXECUTED_OPTIMISTIC');
    } catch (error) {
      const isRefused = error instanceof RpcError && !(error instanceof TransactionTimeoutError);
      if (isRefused && attempt === 1) throw error;
      const outcome = await findOutcome(provider, signed);
      if (outcome) return outcome;
      if (attempt === ATTEMPTS) throw timeoutError();
      await sleep(PAUSE);
    }
  }
}

async function findOutcome(
  provider: JsonRpcProvider,
  { transaction }: SignedTransaction,
): Promise<Outcome | null> {
  try {
    return await provider.viewTransactionStatus({
      txHash: base58.encode(sha256(encodeTransaction(transaction))),
      accountId: transaction.signerId,
      waitUntil: 'EXECUTED_OPTIMISTIC',
    });
  } catch (error) {
    if (error instanceof UnknownTransactionError || !(error instanceof RpcError)) return null;
    throw error;
  }
}
