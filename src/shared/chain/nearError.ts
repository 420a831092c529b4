import {
  AccountDoesNotExistError,
  ContractExecutionError,
  LackBalanceForStateActionError,
  NotEnoughBalanceError,
  TransactionTimeoutError,
} from 'near-api-js/rpc-errors';

/** A failure of the chain in the form by which the app classifies it. */
export class NearError extends Error {
  /** The transaction's first step was carried out, and stays so. Only what followed from it has failed. */
  isLate = false;

  constructor(
    message: string,
    readonly type?: string,
    readonly kind?: { ExecutionError: string },
  ) {
    super(message);
    this.name = 'NearError';
  }
}

const executionError = (text: string) => new NearError(text, undefined, { ExecutionError: text });

/** Keeps what the app acts on of the client library's many errors. Other failures stay as they are. */
export function toNearError(error: unknown): unknown {
  if (error instanceof ContractExecutionError) return executionError(error.message);
  if (error instanceof TransactionTimeoutError) return executionError('Timeout exceeded');
  if (error instanceof LackBalanceForStateActionError)
    return new NearError(error.message, 'LackBalanceForState');
  if (error instanceof NotEnoughBalanceError) return new NearError(error.message, 'NotEnoughBalance');
  if (error instanceof AccountDoesNotExistError) {
    return new NearError(`Account ${error.accountId} does not exist while viewing`);
  }
  // For a lost connection browsers share only the error's name, and phones only how its message begins.
  const { name, message } = (error ?? {}) as Partial<Error>;
  const isOffline = name === 'TypeError' || message?.startsWith('fetch failed');
  return isOffline ? new Error('Network request failed', { cause: error }) : error;
}

type RawError = string | Record<string, unknown>;

/** Why a transaction that the chain executed has failed, as its outcome tells it. */
export function describeFailure(failure: {
  ActionError?: { kind?: RawError };
  InvalidTxError?: RawError;
}): NearError {
  const reason = failure.ActionError?.kind ?? failure.InvalidTxError ?? 'Unknown';
  if (typeof reason === 'string') return new NearError(reason, reason);
  const { ExecutionError } = (reason.FunctionCallError ?? {}) as { ExecutionError?: string };
  if (ExecutionError) return executionError(ExecutionError);
  const [type = 'Unknown'] = Object.keys(reason);
  return new NearError(type, type);
}
