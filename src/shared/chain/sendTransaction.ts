import { sha256 } from '@noble/hashes/sha2.js';
import { base58 } from '@scure/base';
import { encodeTransaction, type JsonRpcProvider, type SignedTransaction } from 'near-api-js';
import {
  AccessKeyNotFoundActionError,
  InvalidNonceError,
  InvalidTransactionError,
  RequestValidationError,
  SignerDoesNotExistError,
  TransactionExecutionError,
  TransactionExpiredError,
  UnknownTransactionError,
} from 'near-api-js/rpc-errors';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { DEADLINE, despiteLag, inTime, keepTrying, PATIENCE } from './patience';

export type Outcome = Awaited<ReturnType<JsonRpcProvider['sendTransactionUntil']>>;

const PAUSE = 2000;

/** The node has turned the transaction down. After any other failure it may have passed it on all the same. */
const isRefusedByNode = (error: unknown) =>
  error instanceof TransactionExecutionError ||
  error instanceof InvalidTransactionError ||
  error instanceof RequestValidationError;

/** What a node doesn't know yet that lags behind: a new key, a new account, or the block that the transaction names. */
const isUnseen = (error: unknown) =>
  error instanceof AccessKeyNotFoundActionError ||
  error instanceof SignerDoesNotExistError ||
  error instanceof TransactionExpiredError;

const isUnknown = (error: unknown) => error instanceof UnknownTransactionError;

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
  const send = () => inTime(provider.sendTransactionUntil(signed, 'EXECUTED_OPTIMISTIC'));
  const find = () => inTime(readOutcome(provider, signed.transaction.signerId, getHash(signed)));
  let attempts = 0;
  const outcome = await keepTrying(
    async () => {
      const isFirst = ++attempts === 1;
      try {
        return await despiteLag(send, isUnseen);
      } catch (error) {
        const isRefused = isFirst && isRefusedByNode(error);
        // A used nonce may be this very transaction's: phones repeat a request by themselves when a connection breaks.
        if (isRefused && !isRepeat && !(error instanceof InvalidNonceError)) throw error;
        // What isn't found is signed anew, so that the word of one node that may lag behind doesn't do.
        return (isRefused ? despiteLag(find, isUnknown) : find()).catch((readingError: unknown) => {
          if (isRefused && isUnknown(readingError)) throw error;
          return undefined;
        });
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
