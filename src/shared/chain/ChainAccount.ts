import { base64 } from '@scure/base';
import {
  Account,
  JsonRpcProvider,
  KeyPairSigner,
  SignedTransaction,
  actions as nearActions,
  getTransactionLastResult,
  type Action,
  type KeyPairString,
} from 'near-api-js';
import {
  AccessKeyDoesNotExistError,
  AccountDoesNotExistError,
  InvalidNonceError,
  UnknownTransactionError,
} from 'near-api-js/rpc-errors';
import { toWireAmount, type Units } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { inTurn } from './keyQueue';
import type { Network } from './network';
import { describeFailure, toNearError, type NearError } from './nearError';
import { despiteLag, inTime, READING_TIME } from './patience';
import { ReadingProvider } from './ReadingProvider';
import { getHash, readOutcome, sendTransaction, type Outcome } from './sendTransaction';

const TERA_GAS = 10n ** 12n;
const SIGNING_ATTEMPTS = 3;

/** A call of a contract's method. */
export interface FunctionCall {
  methodName: string;
  args: Record<string, unknown>;
  /** In TGas. */
  gas: number;
  /** In yoctoNEAR. */
  deposit?: Units;
}

/** Calls are a shorthand for actions. `actions` and `PublicKey` of `./client` make the other kinds. */
export type TransactionRequest = {
  receiverId: string;
  /**
   * Hears of the transaction before it goes out. By its hash `findEnd` tells its end after a restart, and `resend` takes
   * its bytes.
   */
  onSigned?: (hash: string, bytes: string) => void;
} & ({ calls: FunctionCall[] } | { actions: Action[] });

export type TransactionResult<Value> = Outcome & {
  /** What the last call returned, read as JSON. Absent when it returned nothing that can be read. */
  value?: Value;
};

/** By public key. A node may lag behind, and equal transactions with one nonce would be one. */
const usedNonces = new Map<string, bigint>();

export interface AccountBalance {
  total: Units;
  available: Units;
  staked: Units;
}

export interface AccessKey {
  public_key: string;
  access_key: { nonce: number | bigint; permission: unknown };
}

/** An account on the chain. It signs with the key that the network's key store holds for it. */
export class ChainAccount {
  private readonly provider: ReadingProvider;
  /** Never repeats a request by itself: what a refusal means depends on whether it answers the first one. */
  private readonly sender: JsonRpcProvider;
  private readonly account: Account;
  /** How many transactions it has been asked to send. */
  private requests = 0;
  /** Called with the first transaction's hash. What follows it, such as a jar's fee, only pays for it. */
  onFirstSigned?: (hash: string) => void;

  constructor(
    readonly accountId: string,
    private readonly network: Network,
  ) {
    this.provider = new ReadingProvider(network, { retries: 3, wait: 500, backoff: 1.5 });
    this.sender = new JsonRpcProvider(this.provider.connection, { retries: 1, wait: 0, backoff: 1 });
    this.account = new Account(accountId, this.provider);
  }

  /** The result of a contract's view method. */
  view<Result>(contractId: string, method: string, args: Record<string, unknown> = {}): Promise<Result> {
    return read(this.provider.callFunction({ contractId, method, args }) as Promise<Result>);
  }

  /** Fails when the account does not exist. */
  state() {
    return read(this.account.getState());
  }

  async getAccountBalance(): Promise<AccountBalance> {
    const { total, available, locked } = (await this.state()).balance;
    // An account may take up more storage than its balance covers.
    return {
      total: toWireAmount(total),
      available: toWireAmount(available > 0n ? available : 0n),
      staked: toWireAmount(locked),
    };
  }

  /** When the last final block was made, in milliseconds: a clock that the phone's settings don't move. */
  async getChainTime(): Promise<number> {
    const { header } = await read(this.provider.viewBlock({ finality: 'final' }));
    return Math.floor(header.timestamp / 1e6);
  }

  /** The public keys that the account has in the last final block. */
  async getFinalPublicKeys(): Promise<string[]> {
    const request = { accountId: this.accountId, finalityQuery: { finality: 'final' } } as const;
    return (await read(this.provider.viewAccessKeyList(request))).keys.map(({ public_key }) => public_key);
  }

  /** Asks the latest block. False too where the node doesn't know the account; any other failure stays one. */
  async hasAccessKey(public_key: string): Promise<boolean> {
    try {
      const answer: object = await inTime(
        this.provider.query({
          request_type: 'view_access_key',
          finality: 'optimistic',
          account_id: this.accountId,
          public_key,
        }),
      );
      if ('error' in answer) throw new Error(String(answer.error));
      return 'nonce' in answer;
    } catch (error) {
      if (isMissingKey(error)) return false;
      throw toNearError(error);
    }
  }

  /** As `hasAccessKey`, for a key that a server may have added a moment ago. Once a node shows it, later readings hold it. */
  async hasNewAccessKey(publicKey: string): Promise<boolean> {
    const look = () => inTime(this.provider.viewAccessKey({ accountId: this.accountId, publicKey }));
    try {
      const { block_height } = await despiteLag(look, isMissingKey);
      this.provider.noteHeight(block_height);
      return true;
    } catch (error) {
      if (isMissingKey(error)) return false;
      throw toNearError(error);
    }
  }

  async getAccessKeys(): Promise<AccessKey[]> {
    return (await read(this.account.getAccessKeyList())).keys as AccessKey[];
  }

  /**
   * Sends one transaction, whose actions succeed or fail together, after all that the key has signed before. Each call
   * is a payment of its own: guard against double taps. `isUnknownOutcome` tells a lost outcome from a failure.
   */
  signAndSendTransaction<Value = unknown>(request: TransactionRequest): Promise<TransactionResult<Value>> {
    const isFirst = ++this.requests === 1;
    const send = async () => {
      const actions = 'calls' in request ? request.calls.map(toAction) : request.actions;
      const onSigned = (hash: string, bytes: string) => {
        if (isFirst) this.onFirstSigned?.(hash);
        request.onSigned?.(hash, bytes);
      };
      const outcome = await this.send({ ...request, onSigned }, actions);
      return { ...outcome, value: readValue<Value>(outcome) };
    };
    return translated(inTurn({ ...this.network, accountId: this.accountId }, send));
  }

  /** It has tried to change something on the chain. */
  get hasSigned(): boolean {
    return this.requests > 0;
  }

  /**
   * Sends the bytes of an earlier transaction again, which the chain carries out only once, and tells how it has ended.
   * "failed" also stands for one that the chain takes no more. Fails when nobody can say.
   */
  async resend(bytes: string): Promise<'done' | 'failed'> {
    const signed = SignedTransaction.decode(base64.decode(bytes));
    const send = () => sendTransaction(this.sender, signed, { isRepeat: true });
    try {
      const outcome = await inTurn({ ...this.network, accountId: this.accountId }, send);
      this.provider.noteOutcome(async () => outcome);
      return findFailure(outcome) ? 'failed' : 'done';
    } catch (error) {
      if (isUnknownOutcome(error)) throw error;
      return 'failed';
    }
  }

  /** How a transaction of this account has ended, or that the chain has none by this hash. Fails when the node can't tell. */
  async findEnd(hash: string): Promise<{ end: 'done' | 'missing' } | { end: 'failed'; error: NearError }> {
    try {
      const error = findFailure(await this.readOutcome(hash));
      return error ? { end: 'failed', error } : { end: 'done' };
    } catch (error) {
      if (error instanceof UnknownTransactionError) return { end: 'missing' };
      throw error;
    }
  }

  /**
   * Whether a transaction that a relayer sent for this account, and in which something failed, had carried out what the
   * account signed. Fails when the node can't tell.
   */
  async hasBegunRelayed(hash: string): Promise<boolean> {
    return hasBegunRelayed(await this.readOutcome(hash));
  }

  /** From now on readings hold what a transaction has done that a relayer has sent for this account. */
  noteRelayed(hash: string): void {
    this.provider.noteOutcome(() => readOutcome(this.sender, this.accountId, hash));
  }

  private async readOutcome(hash: string): Promise<Outcome> {
    const outcome = await inTime(readOutcome(this.sender, this.accountId, hash));
    this.provider.noteOutcome(async () => outcome);
    return outcome;
  }

  private async send({ receiverId, onSigned }: TransactionRequest, actions: Action[]): Promise<Outcome> {
    for (let attempt = 1; ; attempt++) {
      const signed = await inTime(this.sign(receiverId, actions));
      onSigned?.(getHash(signed), base64.encode(signed.encode()));
      try {
        const outcome = await sendTransaction(this.sender, signed);
        this.provider.noteOutcome(async () => outcome);
        usedNonces.set(signed.transaction.publicKey.toString(), signed.transaction.nonce);
        const failure = findFailure(outcome);
        if (failure) throw failure;
        return outcome;
      } catch (error) {
        // Another transaction was faster. This one was refused at once, so it may be signed anew.
        if (!(error instanceof InvalidNonceError) || attempt === SIGNING_ATTEMPTS) throw error;
      }
    }
  }

  private async sign(receiverId: string, actions: Action[]) {
    // Only now: the user may have logged out while this waited for its turn.
    const signer = createSigner(this.network.keyStore.getKey(this.network.networkId, this.accountId));
    if (!signer) throw new Error('There is no key on this device to sign with');
    const publicKey = await signer.getPublicKey();
    // An account of the library counts nonces by itself, blind to what others sign: a new one reads the chain's.
    const account = new Account(this.accountId, this.provider);
    const prepare = () => account.createTransaction({ receiverId, actions, publicKey });
    // A server may have added the key a moment ago.
    const transaction = await despiteLag(prepare, isMissingKey);
    const used = usedNonces.get(publicKey.toString()) ?? 0n;
    if (transaction.nonce <= used) transaction.nonce = used + 1n;
    return (await signer.signTransaction(transaction)).signedTransaction;
  }
}

const toAction = ({ methodName, args, gas, deposit = '0' }: FunctionCall): Action =>
  nearActions.functionCall(methodName, args, BigInt(gas) * TERA_GAS, BigInt(deposit));

/** The transaction has been carried out: an unreadable detail changes nothing about that. */
function readValue<Value>(outcome: Outcome): Value | undefined {
  try {
    const value = getTransactionLastResult(outcome);
    return value === null || value === '' ? undefined : (value as Value);
  } catch {
    return undefined;
  }
}

/** With a key that cannot be read the account is like one without: it can be looked at. */
function createSigner(key: string | undefined): KeyPairSigner | undefined {
  try {
    return key ? KeyPairSigner.fromSecretKey(key as KeyPairString) : undefined;
  } catch {
    return undefined;
  }
}

const isMissingKey = (error: unknown) =>
  error instanceof AccessKeyDoesNotExistError ||
  error instanceof AccountDoesNotExistError ||
  /does not exist while viewing|has never been observed on the node/.test(String(error));

const isFailure = (status: unknown): status is { Failure: Parameters<typeof describeFailure>[0] } =>
  typeof status === 'object' && status !== null && 'Failure' in status;

/** Contracts call each other one after another: what the first has done isn't undone when a later one fails. */
function hasBegun(outcome: Outcome): boolean {
  const first = findNext(outcome, outcome.transaction_outcome);
  return first !== undefined && !isFailure(first.outcome.status);
}

/** Here the first receipt only checks the signature, and the second does what was signed. */
function hasBegunRelayed(outcome: Outcome): boolean {
  const check = findNext(outcome, outcome.transaction_outcome);
  // A failed one may still lead to a refund.
  if (check && isFailure(check.outcome.status)) return false;
  const first = check && findNext(outcome, check);
  if (!first) throw new Error('The node has left receipts out');
  return !isFailure(first.outcome.status);
}

const findNext = ({ receipts_outcome }: Outcome, { outcome }: Outcome['transaction_outcome']) =>
  receipts_outcome.find(({ id }) => id === outcome.receipt_ids[0]);

const findFailure = (outcome: Outcome): NearError | undefined =>
  isFailure(outcome.status)
    ? Object.assign(describeFailure(outcome.status.Failure), { isLate: hasBegun(outcome) })
    : undefined;

async function translated<Result>(answer: Promise<Result>): Promise<Result> {
  try {
    return await answer;
  } catch (error) {
    throw toNearError(error);
  }
}

/** For what changes nothing: without an answer it has failed. */
const read = <Result>(answer: Promise<Result>) => translated(inTime(answer, READING_TIME));
