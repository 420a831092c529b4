import { baseEncode, type Action, type AddKey, type DeleteKey, type FunctionCall } from 'near-api-js';
import { firstNonce, permissionOf } from './accessKeys';
import { findMethod, openCall, OutgoingCall, runMethod, type AnyContract, type CallResult } from './contract';
import { burntGas, depositOf } from './costs';
import { admitDelegateAction } from './delegateActions';
import { ActionFailure, noContract, noMethod, overdrawn } from './failures';
import { hashText, keyText } from './signatures';
import { missingForStorage, type ChainAccount, type ChainState } from './state';
import { sum } from './sum';

/** Actions on their way from one account to another. */
interface Receipt {
  predecessorId: string;
  receiverId: string;
  actions: Action[];
  /** Tells a callback how the call before it ended. */
  result?: CallResult;
}

export interface ReceiptOutcome extends Receipt {
  id: string;
  /** The receipts that this one led to. */
  children: string[];
  logs: string[];
  burntGas: bigint;
  status: { SuccessValue: string } | { SuccessReceiptId: string } | { Failure: object };
}

interface Surroundings {
  contracts: ReadonlyMap<string, AnyContract>;
  transactionHash: string;
  signerId: string;
  signerKey: string;
  /** The height of the block that the transaction will be in. */
  height: number;
  now: number;
}

/** What the actions of a receipt have in common while it runs. */
interface Run extends Receipt {
  /** Whoever may change the receiving account: its owner, or the maker of a new account. */
  actorId: string;
  logs: string[];
  outgoing: Pick<OutgoingCall, 'receiverId' | 'actions' | 'next'>[];
  /** What the last action returned. */
  value?: unknown;
}

const IMPLICIT_ACCOUNT = /^[0-9a-f]{64}$/;

/** Results travel as JSON in base64; nothing at all as an empty text. */
export const encodeValue = (value: unknown): string =>
  value === undefined ? '' : Buffer.from(JSON.stringify(value)).toString('base64');

/** Runs a transaction, one receipt after another, each with all of its actions or with none. */
export class Execution {
  readonly outcomes: ReceiptOutcome[] = [];

  constructor(
    public state: ChainState,
    private readonly surroundings: Surroundings,
  ) {}

  run(receipt: Receipt): CallResult {
    const outcome = this.note(receipt);
    const run: Run = { ...receipt, actorId: receipt.predecessorId, logs: outcome.logs, outgoing: [] };
    const before = this.state;
    this.state = structuredClone(before);

    let index = 0;
    try {
      for (const action of receipt.actions) {
        this.apply(action, run);
        index += 1;
      }
      this.checkStorage(receipt.receiverId);
    } catch (error) {
      if (!(error instanceof ActionFailure)) throw error;
      this.state = before;
      this.refund(receipt);
      const failure = { ActionError: { index, kind: error.kind } };
      outcome.status = { Failure: failure };
      return { ok: false, failure };
    }
    return this.follow(run, outcome);
  }

  private note(receipt: Receipt): ReceiptOutcome {
    const outcome: ReceiptOutcome = {
      ...receipt,
      id: hashText(`${this.surroundings.transactionHash}:${this.outcomes.length}`),
      children: [],
      logs: [],
      burntGas: burntGas(receipt.actions),
      status: { SuccessValue: '' },
    };
    this.outcomes.push(outcome);
    return outcome;
  }

  /** Carries out the calls that a receipt led to. The one that its method returned gives the answer. */
  private follow({ receiverId: predecessorId, outgoing, value }: Run, outcome: ReceiptOutcome): CallResult {
    let answer: CallResult = { ok: true, value };
    if (!(value instanceof OutgoingCall)) outcome.status = { SuccessValue: encodeValue(value) };

    for (const sent of outgoing) {
      let result: CallResult | undefined;
      let id = '';
      for (let call: Run['outgoing'][number] | undefined = sent; call; call = call.next) {
        const position = this.outcomes.length;
        result = this.run({ predecessorId, receiverId: call.receiverId, actions: call.actions, result });
        id = this.outcomes[position]!.id;
        outcome.children.push(id);
      }
      if (sent === value && result) {
        answer = result;
        outcome.status = { SuccessReceiptId: id };
      }
    }
    return answer;
  }

  private apply(action: Action, run: Run): void {
    const { receiverId } = run;
    const { functionCall, transfer, addKey, deleteKey, signedDelegate } = action;
    run.value = undefined;
    if (action.createAccount) return this.createAccount(run);

    const account = this.state.get(receiverId) ?? this.openImplicitAccount(action, receiverId);
    if (transfer) {
      account.amount += transfer.deposit;
    } else if (functionCall) {
      account.amount += functionCall.deposit;
      this.callMethod(functionCall, account, run);
    } else if (signedDelegate) {
      admitDelegateAction(signedDelegate, account, receiverId, this.surroundings.height);
      run.outgoing.push(signedDelegate.delegateAction);
    } else if (run.actorId !== receiverId) {
      throw new ActionFailure({ ActorNoPermission: { account_id: receiverId, actor_id: run.actorId } });
    } else if (addKey) {
      this.addKey(addKey, account, receiverId);
    } else if (deleteKey) {
      this.deleteKey(deleteKey, account, receiverId);
    }
  }

  private createAccount(run: Run): void {
    const { receiverId, predecessorId } = run;
    if (this.state.has(receiverId)) {
      throw new ActionFailure({ AccountAlreadyExists: { account_id: receiverId } });
    }
    if (!receiverId.endsWith(`.${predecessorId}`)) {
      throw new ActionFailure({
        CreateAccountNotAllowed: { account_id: receiverId, predecessor_id: predecessorId },
      });
    }
    this.state.set(receiverId, { amount: 0n, locked: 0n, keys: new Map() });
    run.actorId = receiverId;
  }

  /** Accounts that are named after their key exist as soon as someone sends them NEAR. */
  private openImplicitAccount(action: Action, accountId: string): ChainAccount {
    if (!action.transfer || !IMPLICIT_ACCOUNT.test(accountId)) {
      throw new ActionFailure({ AccountDoesNotExist: { account_id: accountId } });
    }
    const key = `ed25519:${baseEncode(Buffer.from(accountId, 'hex'))}`;
    const account: ChainAccount = {
      amount: 0n,
      locked: 0n,
      keys: new Map([[key, { nonce: firstNonce(this.surroundings.height), permission: 'FullAccess' }]]),
    };
    this.state.set(accountId, account);
    return account;
  }

  private callMethod(
    { methodName, args, gas, deposit }: FunctionCall,
    account: ChainAccount,
    run: Run,
  ): void {
    const { contracts, now, signerId, signerKey } = this.surroundings;
    const { receiverId: accountId, predecessorId, result, logs } = run;
    const contract = contracts.get(accountId);
    if (!contract) throw noContract(accountId);
    const method = findMethod(contract.changes, methodName) ?? findMethod(contract.views, methodName);
    if (!method) throw noMethod();

    const { context, outgoing } = openCall(
      { accountId, now, predecessorId, signerId, signerKey, deposit, result },
      gas,
      logs,
    );
    run.value = runMethod(method, account.contractState, args, context);
    account.amount -= sum(outgoing.map((call) => depositOf(call.actions)));
    if (account.amount < 0n) throw overdrawn();
    run.outgoing.push(...outgoing);
  }

  private addKey({ publicKey, accessKey }: AddKey, account: ChainAccount, accountId: string): void {
    const text = keyText(publicKey);
    if (account.keys.has(text)) {
      throw new ActionFailure({ AddKeyAlreadyExists: { account_id: accountId, public_key: text } });
    }
    const nonce = firstNonce(this.surroundings.height);
    account.keys.set(text, { nonce, permission: permissionOf(accessKey) });
  }

  private deleteKey({ publicKey }: DeleteKey, account: ChainAccount, accountId: string): void {
    const text = keyText(publicKey);
    if (!account.keys.delete(text)) {
      throw new ActionFailure({ DeleteKeyDoesNotExist: { account_id: accountId, public_key: text } });
    }
  }

  private checkStorage(accountId: string): void {
    const missing = missingForStorage(this.state.get(accountId)!);
    if (missing > 0n) {
      throw new ActionFailure({ LackBalanceForState: { account_id: accountId, amount: String(missing) } });
    }
  }

  private refund({ predecessorId, actions }: Receipt): void {
    const sender = this.state.get(predecessorId);
    if (sender) sender.amount += depositOf(actions);
  }
}
