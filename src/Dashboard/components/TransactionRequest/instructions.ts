import { base64 } from '@scure/base';
import { safeJsonCast } from 'src/utils/safeJsonCast';

/** An action as a web app writes it. `readAction` tells what is in it. @shared */
export interface RequestedAction {
  type?: unknown;
  params?: unknown;
}

export interface RequestedTransaction {
  receiverId: string;
  actions: readonly RequestedAction[];
}

/** What a web app asks the user to sign, and where it wants the user back. */
export interface Instructions {
  transactions?: readonly RequestedTransaction[];
  redirectUrl?: string;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isTransaction = (value: unknown): value is RequestedTransaction =>
  isObject(value) &&
  typeof value.receiverId === 'string' &&
  Array.isArray(value.actions) &&
  value.actions.every(isObject);

/** Nothing for a text that is no such document: a part of a request must not pass for the whole. */
export function decodeInstructions(text: string): Instructions | undefined {
  try {
    const document = safeJsonCast(new TextDecoder().decode(base64.decode(text)));
    if (!isObject(document)) return undefined;
    const { transactions, redirectUrl } = document;
    if (transactions !== undefined && !(Array.isArray(transactions) && transactions.every(isTransaction))) {
      return undefined;
    }
    return { transactions, redirectUrl: typeof redirectUrl === 'string' ? redirectUrl : undefined };
  } catch {
    return undefined;
  }
}

export type ReadAction =
  | { type: 'CreateAccount' }
  | { type: 'DeployContract'; code: Uint8Array }
  | {
      type: 'FunctionCall';
      methodName: string;
      args: Record<string, unknown>;
      gas: bigint;
      deposit: bigint;
    }
  | { type: 'Transfer'; deposit: bigint }
  | { type: 'Stake'; stake: bigint; publicKey: string }
  | { type: 'AddKey'; publicKey: string; permission: KeyPermission }
  | { type: 'DeleteKey'; publicKey: string }
  | { type: 'DeleteAccount'; beneficiaryId: string };

export type KeyPermission =
  'FullAccess' | { receiverId: string; methodNames: readonly string[]; allowance?: bigint };

function ensure(condition: boolean, what: string): asserts condition {
  if (!condition) throw new Error(`The request has no valid ${what}`);
}

function readText(value: unknown, what: string): string {
  ensure(typeof value === 'string' && value !== '', what);
  return value;
}

/** Whole numbers, mostly in texts. What is absent is 0. */
function readUnits(value: unknown, what: string): bigint {
  if (value === undefined || value === null) return 0n;
  const isWhole =
    (typeof value === 'string' || typeof value === 'number') && /^\d{0,39}$/.test(String(value));
  ensure(isWhole, what);
  const units = BigInt(value);
  // The chain's numbers hold no more, and would wrap around.
  ensure(units < 2n ** 128n, what);
  return units;
}

/** One spelling only, as keys are compared by their texts. */
function readKey(value: unknown): string {
  const key = readText(value, 'public key');
  ensure(/^ed25519:[1-9A-HJ-NP-Za-km-z]+$/.test(key), 'public key');
  return key;
}

function readPermission(value: unknown): KeyPermission {
  if (value === 'FullAccess') return value;
  ensure(isObject(value), 'permission');
  const { receiverId, methodNames = [], allowance } = value;
  ensure(Array.isArray(methodNames) && methodNames.every((name) => typeof name === 'string'), 'methods');
  return {
    receiverId: readText(receiverId, 'contract'),
    methodNames,
    ...(allowance !== undefined && allowance !== null && { allowance: readUnits(allowance, 'allowance') }),
  };
}

function readCode(value: unknown): Uint8Array {
  const isByte = (byte: unknown) => Number.isInteger(byte) && Number(byte) >= 0 && Number(byte) < 256;
  ensure(Array.isArray(value) && value.every(isByte), 'code');
  return Uint8Array.from(value as number[]);
}

/**
 * The one reading of an action, for what the user is shown and for what is signed, so that the two can't differ. Fails
 * on an unknown kind, and on one that can't be read beyond doubt.
 */
export function readAction({ type, params }: RequestedAction): ReadAction {
  const values = isObject(params) ? params : {};
  switch (type) {
    case 'CreateAccount':
      return { type };
    case 'DeployContract':
      return { type, code: readCode(values.code) };
    case 'FunctionCall': {
      const { methodName, args = {}, gas, deposit } = values;
      // Contracts would take a list for the same arguments, without their names.
      ensure(isObject(args), 'arguments');
      return {
        type,
        methodName: readText(methodName, 'method'),
        args,
        gas: readUnits(gas, 'gas'),
        deposit: readUnits(deposit, 'deposit'),
      };
    }
    case 'Transfer':
      return { type, deposit: readUnits(values.deposit, 'deposit') };
    case 'Stake':
      return { type, stake: readUnits(values.stake, 'stake'), publicKey: readKey(values.publicKey) };
    case 'AddKey': {
      const { accessKey } = values;
      const permission = readPermission(isObject(accessKey) ? accessKey.permission : undefined);
      return { type, publicKey: readKey(values.publicKey), permission };
    }
    case 'DeleteKey':
      return { type, publicKey: readKey(values.publicKey) };
    case 'DeleteAccount':
      return { type, beneficiaryId: readText(values.beneficiaryId, 'account') };
    default:
      throw new Error('Not supported action type');
  }
}

/** Whether all of a request can be read, and there is something in it. */
export function isReadable(transactions: readonly RequestedTransaction[] | undefined): boolean {
  try {
    return Boolean(transactions?.flatMap(({ actions }) => actions.map(readAction)).length);
  } catch {
    return false;
  }
}
