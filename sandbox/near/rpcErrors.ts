import type { Block } from '../chain/Chain';
import type { InvalidTransaction } from '../chain/failures';

interface Details {
  name: 'HANDLER_ERROR' | 'REQUEST_VALIDATION_ERROR';
  cause: { name: string; info: Record<string, unknown> };
  code: number;
  message: string;
  data: unknown;
}

/** What a node answers in place of a result. */
export class RpcError extends Error {
  constructor(readonly details: Details) {
    super(details.cause.name);
  }
}

const handlerError = (name: string, info: Record<string, unknown>, data: unknown) =>
  new RpcError({ name: 'HANDLER_ERROR', cause: { name, info }, code: -32000, message: 'Server error', data });

const validationError = (name: string, info: Record<string, unknown>, code: number, message: string) =>
  new RpcError({
    name: 'REQUEST_VALIDATION_ERROR',
    cause: { name, info },
    code,
    message,
    data: Object.values(info)[0],
  });

const at = ({ height, hash }: Block) => ({ block_height: height, block_hash: hash });

export const unknownMethod = (method: string) =>
  validationError('METHOD_NOT_FOUND', { method_name: method }, -32601, 'Method not found');

export const unreadable = (reason: string) =>
  validationError('PARSE_ERROR', { error_message: reason }, -32700, 'Parse error');

export const unknownAccount = (accountId: string, block: Block) =>
  handlerError(
    'UNKNOWN_ACCOUNT',
    { requested_account_id: accountId, ...at(block) },
    `account ${accountId} does not exist while viewing`,
  );

export const unknownKey = (publicKey: string, block: Block) =>
  handlerError(
    'UNKNOWN_ACCESS_KEY',
    { public_key: publicKey, ...at(block) },
    `access key ${publicKey} does not exist while viewing`,
  );

export const unknownBlock = (reference: unknown) =>
  handlerError(
    'UNKNOWN_BLOCK',
    { block_reference: reference },
    `DB Not Found Error: BLOCK: ${String(reference)}`,
  );

export const unknownTransaction = (hash: string) =>
  handlerError(
    'UNKNOWN_TRANSACTION',
    { requested_transaction_hash: hash },
    `Transaction ${hash} doesn't exist`,
  );

export const refusedTransaction = ({ reason }: InvalidTransaction) =>
  handlerError('INVALID_TRANSACTION', {}, { TxExecutionError: { InvalidTxError: reason } });
