import { actions, type Action } from 'near-api-js';
import { ActionFailure, noGasLeft, panic } from './failures';
import type { ChainState } from './state';

export const TERA = 10n ** 12n;
/** Gas that running one method takes from what is attached to the call. */
export const METHOD_GAS = 2n * TERA;
/** Gas that any action takes, whoever pays for it. */
export const ACTION_GAS = TERA / 4n;

export interface ViewContext {
  /** The contract's own account. */
  accountId: string;
  /** Milliseconds since the epoch. */
  now: number;
}

/** How a call ended that a contract had made on another. */
export type CallResult = { ok: true; value: unknown } | { ok: false; failure: object };

/** What a method knows of the call that it answers, and what it can do besides changing its own state. */
export interface CallContext extends ViewContext {
  /** Who makes this call: the signer's account or another contract. */
  predecessorId: string;
  signerId: string;
  /** The public key that signed the transaction, in its text form. */
  signerKey: string;
  /** Attached yoctoNEAR; it is on the contract's account already. */
  deposit: bigint;
  /** Tells a callback how the call before it ended. */
  result?: CallResult;
  log(text: string): void;
  /** Sends NEAR from the contract's account. */
  pay(receiverId: string, amount: bigint): void;
  /** Calls another contract once this method has ended well, as on the real chain. */
  call(
    receiverId: string,
    method: string,
    args: object,
    attached?: { gas?: bigint; deposit?: bigint },
  ): OutgoingCall;
}

/**
 * A smart contract. Arguments and results are JSON, and amounts in them are texts of base units. A method that throws
 * has changed nothing: the message is the contract's panic.
 */
export interface Contract<State> extends Methods<State> {
  accountId: string;
  /** Plain data, Maps and bigints: the chain copies it to be able to go back. */
  initialState: () => State;
}

interface Methods<State> {
  /** Can be called without a transaction. */
  views: Record<string, (state: State, args: never, context: ViewContext) => unknown>;
  /** Need a transaction. Returning an outgoing call answers with what that one gives. */
  changes: Record<string, (state: State, args: never, context: CallContext) => unknown>;
}

/** A contract whose state is its own affair. */
export type AnyContract = Methods<never> & { accountId: string; initialState: () => unknown };

/** What a contract has stored, to look at it or to set up a scene with `chain.change`. */
export const storedBy = <State>({ accountId }: Contract<State>, state: ChainState): State =>
  state.get(accountId)!.contractState as State;

/** Refuses a call in the contract's own words. */
export function ensure(condition: unknown, message: string): asserts condition {
  if (!condition) throw new Error(message);
}

/** Reads an amount as contracts do: plain digits, so that "1e+21" and "0.5" are refused. */
export function amountFrom(text: unknown): bigint {
  const isAmount = typeof text === 'string' && /^\d+$/.test(text);
  ensure(isAmount, 'Failed to deserialize input from JSON.: invalid digit found in string');
  return BigInt(text);
}

type Method<Context> = (state: never, args: never, context: Context) => unknown;

/** Names come from outside: only a contract's own methods count. */
export const findMethod = <Context>(methods: Record<string, Method<Context>>, name: string) =>
  Object.hasOwn(methods, name) ? methods[name] : undefined;

/** Runs a method with arguments as they came, in JSON. Whatever it throws is a panic of the contract. */
export function runMethod<Context>(
  method: Method<Context>,
  state: unknown,
  args: ArrayLike<number>,
  context: Context,
) {
  try {
    const text = new TextDecoder().decode(Uint8Array.from(args));
    return method(state as never, (text ? JSON.parse(text) : {}) as never, context);
  } catch (error) {
    throw error instanceof ActionFailure ? error : panic((error as Error).message);
  }
}

export class OutgoingCall {
  next?: OutgoingCall;

  constructor(
    readonly receiverId: string,
    readonly actions: Action[],
    private readonly callSelf: (method: string, args: object, gas: bigint) => OutgoingCall,
  ) {}

  /** Calls a method of the calling contract with how this call ended: its `context.result`. */
  callback(method: string, args: object, gas = 5n * TERA): this {
    this.next = this.callSelf(method, args, gas);
    return this;
  }
}

/** The context for one run of a method, with what the method asks for. */
export function openCall(
  setting: Omit<CallContext, 'log' | 'pay' | 'call'>,
  attachedGas: bigint,
  logs: string[],
) {
  let gasLeft = attachedGas;
  const spend = (gas: bigint) => {
    if (gas > gasLeft) throw noGasLeft();
    gasLeft -= gas;
  };
  spend(METHOD_GAS);

  const outgoing: OutgoingCall[] = [];
  const callSelf = (method: string, args: object, gas: bigint) =>
    prepare(setting.accountId, method, args, gas, 0n);
  const prepare = (receiverId: string, method: string, args: object, gas: bigint, deposit: bigint) => {
    spend(gas + ACTION_GAS);
    return new OutgoingCall(receiverId, [actions.functionCall(method, args, gas, deposit)], callSelf);
  };

  const context: CallContext = {
    ...setting,
    log: (text) => void logs.push(text),
    pay: (receiverId, amount) =>
      void outgoing.push(new OutgoingCall(receiverId, [actions.transfer(amount)], callSelf)),
    call(receiverId, method, args, { gas = 10n * TERA, deposit = 0n } = {}) {
      const call = prepare(receiverId, method, args, gas, deposit);
      outgoing.push(call);
      return call;
    },
  };
  return { context, outgoing };
}
