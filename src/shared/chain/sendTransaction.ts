import { sha256 } from '@noble/hashes/sha2.js';
import { base58 } from '@scure/base';
import { encodeTransaction, type JsonRpcProvider, type SignedTransaction } from 'near-api-js';
import {
  InvalidNonceError,
  InvalidTransactionError,
  RequestValidationError,
  TransactionExecutionError,
  UnknownTransactionError,
} from 'near-api-js/rpc-errors';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { DEADLINE, inTime, keepTrying, PATIENCE } from './patience';

export type Outcome = Awaited<ReturnType<JsonRpcProvider['sendTransactionUntil']>>;

const PAUSE = 2000;

/** The node has turned the transaction down. After any other failure it may have passed it on all the same. */
const isRefusedByNode = (error: unknown) =>
  error instanceof TransactionExecutionError ||
  error instanceof InvalidTransactionError ||
  error instanceof RequestValidationError;

/**
 * Sends a signed transaction and waits for its outcome. When an answer is lost, the node is asked what became of
 * the transaction, and the same bytes go out again: the chain takes them only once. A new transaction is never
 * signed in place of one whose fate is not known. A repeat is one that may have gone out long ago: whatever the node says
 * against it, it may have been carried out.
 */
export async function sendTransaction(
  provider: JsonRpcProvider,
  signed: SignedTransaction,
  { isRepeat = false }: { isRepeat?: boolean } = {},
): Promise<Outcome> {
  let attempts = 0;
  const outcome = await keepTrying(
    async () => {
      const isFirst = ++attempts === 1;
      try {
        return await inTime(provider.sendTransactionUntil(signed, 'EXECUTED_OPTIMISTIC'));
      } catch (error) {
        const isRefused = isFirst && isRefusedByNode(error);
        // A used nonce may be this very transaction's: phones repeat a request by themselves when a connection breaks.
        if (isRefused && !isRepeat && !(error instanceof InvalidNonceError)) throw error;
        return inTime(readOutcome(provider, signed.transaction.signerId, getHash(signed))).catch(
          (readingError: unknown) => {
            if (isRefused && readingError instanceof UnknownTransactionError) throw error;
            return undefined;
          },
        );
      }
    },
    PAUSE,
    isRepeat ? DEADLINE : PATIENCE,
  );
  if (!outcome) throw new UnknownOutcomeError();
  return outcome;
}

export const getHash = ({ transaction }: SignedTransaction) =>
  base58.encode(sha256(encodeTransaction(transaction)));

export const readOutcome = (provider: JsonRpcProvider, accountId: string, txHash: string): Promise<Outcome> =>
  provider.viewTransactionStatus({ txHash, accountId, waitUntil: 'EXECUTED_OPTIMISTIC' });
