/*
 * Sorts failures of the chain, the network and the server into types and codes, and maps those to
 * translatable messages. There are two separate paths: `getNearErrorType` judges the shape of a
 * chain or HTTP failure, while `getErrorCode` reads a server's error list, and each has its own
 * message table. An unknown outcome is tested for ahead of the message lookup, so that it does not
 * get the ordinary timeout text. `serializeNearError` reduces a chain failure to plain fields that
 * the same classification still understands.
 */
import type { MessageDescriptor } from 'react-intl';
import { buildSettings } from 'platform/buildSettings';

/** How chain operations fail. The last three appear in analytics only. */
export const ErrorTypes = {
  NotEnoughNear: 'not_enough_near',
  LackOfBalance: 'lack_of_balance',
  Timeout: 'timeout',
  NetworkCongestion: 'network_congestion',
  SelfSend: 'self_send',
  ContractError: 'contract_error',
  NearError: 'near_error',
  Unknown: 'unknown',
} as const;
/**
 * The union of the string values, not of the keys.
 */
export type ErrorType = (typeof ErrorTypes)[keyof typeof ErrorTypes];

const messages = {
  lackOfBalanceError: {
    id: 'utils.nearErrorHelpers.lackOfBalanceError',
    defaultMessage: 'The account doesn’t have enough balance',
  },
  lackOfNearError: {
    id: 'utils.nearErrorHelpers.lackOfNearError',
    defaultMessage: 'You need to get more NEAR to pay for this transaction. Find out how <Link>here</Link>',
  },
  timeoutError: {
    id: 'utils.nearErrorHelpers.timeoutError',
    defaultMessage:
      'The transaction is taking too long, something is wrong, we’re not sure why. Try again later.',
  },
  unknownOutcome: {
    id: 'utils.nearErrorHelpers.unknownOutcome',
    defaultMessage:
      'We can’t tell yet whether this transaction went through. Check your balance before you try again.',
  },
  selfSendError: {
    id: 'utils.nearErrorHelpers.selfSendError',
    defaultMessage: 'You can’t send ROZIV to your own account',
  },
  errorPlannedYieldAmountTooLarge: {
    id: 'utils.nearErrorHelpers.errorPlannedYieldAmountTooLarge',
    defaultMessage: 'This Jar is too large, try a smaller amount',
  },
  errorPrincipalAmountTooLarge: {
    id: 'utils.nearErrorHelpers.errorPrincipalAmountTooLarge',
    defaultMessage: 'This Jar is too large, try a smaller amount',
  },
  errorAccountAmountExceeded: {
    id: 'utils.nearErrorHelpers.errorAccountAmountExceeded',
    defaultMessage: 'You can’t open any more Jars, please reach out to {email}',
  },
  errorSystemAmountExceeded: {
    id: 'utils.nearErrorHelpers.errorSystemAmountExceeded',
    defaultMessage: 'We can’t open any more Jars right now, please try again later',
  },
  errorDepositAwaitingFunds: {
    id: 'utils.nearErrorHelpers.errorDepositAwaitingFunds',
    defaultMessage: 'One Jar is in progress, try again later',
  },
} satisfies Record<string, MessageDescriptor>;

/** Whatever a chain client, an HTTP client or a server gives as the reason of a failure. */
interface Failure {
  name?: unknown;
  type?: unknown;
  message?: unknown;
  /**
   * Any truthy value makes the failure count as network congestion, unless a status of 504 or an
   * unknown outcome is found first.
   */
  request?: unknown;
  response?: { status?: number };
  kind?: { ExecutionError?: unknown };
  errors?: { code?: string }[];
}

/**
 * Lets the functions below destructure anything: null, undefined and primitives become an empty
 * object. The fields themselves are not checked.
 */
const asFailure = (error: unknown): Failure => (typeof error === 'object' && error !== null ? error : {});

/**
 * Its text is also a key of `executionErrorTypes`, so this object is classified as a timeout.
 */
export const timeoutFailure = { kind: { ExecutionError: 'Timeout exceeded' } };

/**
 * Compared as a plain string rather than by class, so the mark outlasts serialising.
 */
export const UNKNOWN_OUTCOME = 'UnknownOutcomeError';
export const unknownOutcomeMessage = messages.unknownOutcome;
/**
 * Whether a transaction, relayed or direct, was sent and nobody can say how it ended. It has not failed, and must not be
 * offered again as if it had. Holds also for what a thunk was rejected with.
 */
export const isUnknownOutcome = (error: unknown): boolean => asFailure(error).name === UNKNOWN_OUTCOME;

const MISSING_NEAR_TYPES: unknown[] = ['LackBalanceForState', 'NotEnoughBalance'];
const NETWORK_MESSAGES: unknown[] = ['Network Error', 'Network request failed'];

/**
 * Keys are compared whole, so a text that differs by one character gives no type.
 */
const executionErrorTypes = new Map<unknown, ErrorType>([
  ["Smart contract panicked: The account doesn't have enough balance", ErrorTypes.LackOfBalance],
  [timeoutFailure.kind.ExecutionError, ErrorTypes.Timeout],
  ['Smart contract panicked: Sender and receiver should be different', ErrorTypes.SelfSend],
]);

export function getNearErrorType(error: unknown): ErrorType | undefined {
  const { response, request, message, type, kind } = asFailure(error);
  // Must precede the `request` test: a failure with status 504 and a `request` would otherwise
  // count as congestion, as one with status 500 does.
  if (response?.status === 504 || isUnknownOutcome(error)) return ErrorTypes.Timeout;
  if (request || NETWORK_MESSAGES.includes(message)) return ErrorTypes.NetworkCongestion;
  if (MISSING_NEAR_TYPES.includes(type)) return ErrorTypes.NotEnoughNear;
  // Without a `kind` the key is undefined, which the map does not hold, so the failure stays
  // unclassified.
  return executionErrorTypes.get(kind?.ExecutionError);
}

/**
 * Types without an entry, such as `NetworkCongestion`, make `getNearErrorMessage` return
 * undefined.
 */
const messagesByType: Partial<Record<ErrorType, MessageDescriptor>> = {
  [ErrorTypes.NotEnoughNear]: messages.lackOfNearError,
  [ErrorTypes.LackOfBalance]: messages.lackOfBalanceError,
  [ErrorTypes.Timeout]: messages.timeoutError,
  [ErrorTypes.SelfSend]: messages.selfSendError,
};

export function getNearErrorMessage(error: unknown): MessageDescriptor | undefined {
  // Must come before the type lookup: an unknown outcome has the type `Timeout`, whose text says
  // to try again later and not to check the balance first.
  if (isUnknownOutcome(error)) return messages.unknownOutcome;
  const type = getNearErrorType(error);
  return type && messagesByType[type];
}

export const SYSTEM_AMOUNT_EXCEEDED = 'system_amount_exceeded';

/** The server's refusal; that the whole system is full counts before what else it says. */
export function getErrorCode(error: unknown): string | undefined {
  const { errors } = asFailure(error);
  if (!Array.isArray(errors)) return undefined;
  // Codes "a" and "system_amount_exceeded" give the latter; "a" and "b" give "a"; an empty list
  // gives undefined.
  return errors.some((entry) => entry?.code === SYSTEM_AMOUNT_EXCEEDED)
    ? SYSTEM_AMOUNT_EXCEEDED
    : errors[0]?.code;
}

const messagesByCode = new Map<string | undefined, MessageDescriptor>([
  ['account_amount_exceeded', messages.errorAccountAmountExceeded],
  ['planned_yield_amount_too_large', messages.errorPlannedYieldAmountTooLarge],
  ['principal_amount_too_large', messages.errorPrincipalAmountTooLarge],
  [SYSTEM_AMOUNT_EXCEEDED, messages.errorSystemAmountExceeded],
  ['deposit_awaiting_funds', messages.errorDepositAwaitingFunds],
]);

/**
 * A missing or unlisted code gives undefined. The text for `account_amount_exceeded` has an
 * {email} placeholder, which `errorMessageValues` fills.
 */
export const getErrorMessageByCode = (code: string | undefined) => messagesByCode.get(code);

/** What the texts above may name. */
export const errorMessageValues = { email: buildSettings.supportEmail };

/** The fields of a chain failure by which it can still be classified after it has passed through the store. */
export function serializeNearError(
  error: unknown,
): { name?: string; kind: { ExecutionError: string } } | { type: string } | undefined {
  // Goes first so that the name is kept; with the `kind` alone, the failure would come back as an
  // ordinary timeout.
  if (isUnknownOutcome(error)) return { name: UNKNOWN_OUTCOME, ...timeoutFailure };
  const { kind, type } = asFailure(error);
  // `kind` wins when `type` is present too, and its reason is stored as text.
  if (kind?.ExecutionError) return { kind: { ExecutionError: String(kind.ExecutionError) } };
  // A failure known only by its `message`, `request` or `response` leaves nothing to store.
  return type ? { type: String(type) } : undefined;
}
