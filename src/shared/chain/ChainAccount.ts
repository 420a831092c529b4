import { Account, JsonRpcProvider, KeyPairSigner, actions, type KeyPairString } from 'near-api-js';
import { InvalidNonceError } from 'near-api-js/rpc-errors';
import type { Network } from './network';
import { describeFailure, toNearError } from './nearError';
import { sendTransaction, type Outcome } from './sendTransaction';

const TERA_GAS = 10n ** 12n;
const SIGNING_ATTEMPTS = 3;

/** A call of a contract's method. Amounts are whole numbers in plain digits. */
export interface FunctionCall {
  methodName: string;
  args: Record<string, unknown>;
  /** In TGas. */
  gas: number;
  /** In yoctoNEAR. */
  deposit?: string;
}

export interface AccountBalance {
  total: string;
  available: string;
  staked: string;
}

export interface AccessKey {
  public_key: string;
  access_key: { nonce: number | bigint; permission: unknown };
}

/** An account on the chain. It signs with the key that the network's key store holds for it. */
export class ChainAccount {
  private readonly provider: JsonRpcProvider;
  /** Never repeats a request by itself: what a refusal means depends on whether it answers the first one. */
  private readonly sender: JsonRpcProvider;
  private readonly account: Account;

  constructor(
    readonly accountId: string,
    { nodeUrl, headers, networkId, keyStore }: Network,
  ) {
    const connection = { url: nodeUrl, headers };
    this.provider = new JsonRpcProvider(connection, { retries: 3, wait: 500, backoff: 1.5 });
    this.sender = new JsonRpcProvider(connection, { retries: 1, wait: 0, backoff: 1 });
    this.account = new Account(accountId, this.provider, createSigner(keyStore.getKey(networkId, accountId)));
  }

  /** The result of a contract's view method. */
  view<Result>(contractId: string, method: string, args: Record<string, unknown> = {}): Promise<Result> {
    return translated(this.provider.callFunction({ contractId, method, args }) as Promise<Result>);
  }

  /** Fails when the account does not exist. */
  state() {
    return translated(this.account.getState());
  }

  /** In yoctoNEAR. */
  async getAccountBalance(): Promise<AccountBalance> {
    const { total, available, locked } = (await this.state()).balance;
    return { total: String(total), available: String(available), staked: String(locked) };
  }

  async getAccessKeys(): Promise<AccessKey[]> {
    return (await translated(this.account.getAccessKeyList())).keys as AccessKey[];
  }

  /** Sends all calls as one transaction: they succeed or fail together. */
  signAndSendTransaction({
    receiverId,
    calls,
  }: {
    receiverId: string;
    calls: FunctionCall[];
  }): Promise<Outcome> {
    return translated(this.send(receiverId, calls));
  }

  private async send(receiverId: string, calls: FunctionCall[]): Promise<Outcome> {
    const functionCalls = calls.map(({ methodName, args, gas, deposit = '0' }) =>
      actions.functionCall(methodName, args, BigInt(gas) * TERA_GAS, BigInt(deposit)),
    );
    for (let attempt = 1; ; attempt++) {
      const signed = await this.account.createSignedTransaction({ receiverId, actions: functionCalls });
      try {
        const outcome = await sendTransaction(this.sender, signed);
        if (isFailure(outcome.status)) throw describeFailure(outcome.status.Failure);
        return outcome;
      } catch (error) {
        // Another transaction was faster. This one was refused at once, so it may be signed anew.
        if (!(error instanceof InvalidNonceError) || attempt === SIGNING_ATTEMPTS) throw error;
      }
    }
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

const isFailure = (status: unknown): status is { Failure: Parameters<typeof describeFailure>[0] } =>
  typeof status === 'object' && status !== null && 'Failure' in status;

async function translated<Result>(answer: Promise<Result>): Promise<Result> {
  try {
    return await answer;
  } catch (error) {
    throw toNearError(error);
  }
}
