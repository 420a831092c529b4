import { randomUUID } from 'node:crypto';
import { baseEncode, encodeTransaction, type SignedTransaction, type Transaction } from 'near-api-js';
import type { Clock } from '../world/Clock';
import { firstNonce } from './accessKeys';
import { admit } from './admission';
import { findMethod, runMethod, type AnyContract, type CallResult } from './contract';
import { GAS_PRICE, prepaidGas } from './costs';
import { Execution, type ReceiptOutcome } from './Execution';
import { changeInView, InvalidTransaction, noContract, noMethod } from './failures';
import { hashText, keyText } from './signatures';
import type { ChainAccount, ChainState } from './state';
import { sum } from './sum';

export interface Block {
  height: number;
  hash: string;
  previousHash: string;
  /** Milliseconds since the epoch. */
  time: number;
  /** As the block left it; never changed afterwards. */
  state: ChainState;
}

export interface ExecutedTransaction {
  hash: string;
  signed: SignedTransaction;
  block: Block;
  receipts: ReceiptOutcome[];
  result: CallResult;
}

const FIRST_HEIGHT = 200_000_000;
const BLOCK_TIME = 1000;
const NEAR_OF_A_CONTRACT = 100n * 10n ** 24n;
/** How long a block can be looked at, and be named by a transaction. */
const REMEMBERED_BLOCKS = 20_000;

const accountOf = ({ initialState }: AnyContract): ChainAccount => ({
  amount: NEAR_OF_A_CONTRACT,
  locked: 0n,
  keys: new Map(),
  contractState: initialState(),
});

/**
 * One shard, one validator, no forks: a block is final as soon as it exists. Blocks come into being when somebody
 * looks or when something changes; heights follow the clock.
 */
export class Chain {
  private readonly blocks: Block[];
  private readonly contracts: ReadonlyMap<string, AnyContract>;
  private readonly transactions = new Map<string, ExecutedTransaction>();
  private readonly startedAt: number;
  /** Every node knows at once what was set up. */
  private lastSetUp = 0;

  constructor(
    private readonly clock: Clock,
    contracts: AnyContract[],
  ) {
    this.contracts = new Map(contracts.map((contract) => [contract.accountId, contract]));
    this.startedAt = clock.now();
    const state = new Map(contracts.map((contract) => [contract.accountId, accountOf(contract)]));
    // Random, so that a transaction made for another world names a block that this one doesn't know.
    const previousHash = hashText(randomUUID());
    this.blocks = [
      { height: FIRST_HEIGHT, hash: hashText(previousHash), previousHash, time: this.startedAt, state },
    ];
  }

  get head(): Block {
    const last = this.blocks.at(-1)!;
    return this.heightByClock() > last.height ? this.append(last.state) : last;
  }

  /** The newest block of a node that lags so many milliseconds behind. */
  headBehind(lag: number): Block {
    const time = Math.max(this.clock.now() - lag, this.lastSetUp);
    const block = this.blockAt(time);
    const next = this.blocks[this.blocks.indexOf(block) + 1];
    // Blocks in which nothing happens are made up here.
    const height = Math.min(this.heightByClock(time), (next?.height ?? Infinity) - 1);
    return { ...block, time, height: Math.max(block.height, height) };
  }

  findBlock(id: number | string): Block | undefined {
    return this.blocks.findLast(({ height, hash }) => height === id || hash === id);
  }

  /** The last block of that time or before. */
  blockAt(time: number): Block {
    return this.blocks.findLast((block) => block.time <= time) ?? this.blocks[0]!;
  }

  findTransaction(hash: string): ExecutedTransaction | undefined {
    return this.transactions.get(hash);
  }

  /** Every transaction that has run, oldest first. */
  get history(): ExecutedTransaction[] {
    return [...this.transactions.values()];
  }

  /** Changes accounts without a transaction, to set up a scene. */
  change(edit: (state: ChainState) => void): void {
    const state = structuredClone(this.head.state);
    edit(state);
    this.lastSetUp = this.append(state).time;
  }

  openAccount(accountId: string, publicKey: string): void {
    const nonce = firstNonce(this.head.height);
    this.change((state) => {
      state.set(accountId, {
        amount: 0n,
        locked: 0n,
        keys: new Map([[publicKey, { nonce, permission: 'FullAccess' }]]),
      });
    });
  }

  /** Answers a call that needs no transaction. */
  view(
    accountId: string,
    methodName: string,
    args: ArrayLike<number>,
    { state, time }: Block = this.head,
  ): unknown {
    const contract = this.contracts.get(accountId);
    if (!contract) throw noContract(accountId);
    const method = findMethod(contract.views, methodName);
    if (!method) throw findMethod(contract.changes, methodName) ? changeInView() : noMethod();
    return runMethod(method, state.get(accountId)?.contractState, args, { accountId, now: time });
  }

  /** Whether an account's transactions would all succeed now, one after another. Nothing is changed. */
  wouldSucceed(signerId: string, transactions: Pick<Transaction, 'receiverId' | 'actions'>[]): boolean {
    const execution = new Execution(structuredClone(this.head.state), {
      contracts: this.contracts,
      transactionHash: '',
      signerId,
      signerKey: '',
      height: this.nextHeight(),
      now: this.clock.now(),
    });
    for (const transaction of transactions) execution.run({ predecessorId: signerId, ...transaction });
    return !execution.outcomes.some(({ status }) => 'Failure' in status);
  }

  /** Runs a transaction at once. Sent again, it is answered with what came of it the first time. */
  send(signed: SignedTransaction): ExecutedTransaction {
    const { transaction } = signed;
    const hash = hashText(encodeTransaction(transaction));
    const known = this.transactions.get(hash);
    if (known) return known;
    const namedBlock = this.findBlock(baseEncode(Uint8Array.from(transaction.blockHash)));
    if (!namedBlock) throw new InvalidTransaction('Expired');

    const { signerId, receiverId, actions } = transaction;
    const state = structuredClone(this.head.state);
    const height = this.nextHeight();
    admit(signed, state, height);
    const signerKey = keyText(transaction.publicKey);
    const surroundings = {
      contracts: this.contracts,
      transactionHash: hash,
      signerId,
      signerKey,
      height,
    };
    const execution = new Execution(state, { ...surroundings, now: this.clock.now() });
    const result = execution.run({ predecessorId: signerId, receiverId, actions });
    const receipts = execution.outcomes;

    const unusedGas = prepaidGas(actions) - sum(receipts.map(({ burntGas }) => burntGas));
    execution.state.get(signerId)!.amount += unusedGas * GAS_PRICE;

    const executed = { hash, signed, block: this.append(execution.state), receipts, result };
    this.transactions.set(hash, executed);
    return executed;
  }

  private heightByClock(time = this.clock.now()): number {
    return FIRST_HEIGHT + Math.floor((time - this.startedAt) / BLOCK_TIME);
  }

  private nextHeight(): number {
    return Math.max(this.heightByClock(), this.blocks.at(-1)!.height + 1);
  }

  private append(state: ChainState): Block {
    const previousHash = this.blocks.at(-1)!.hash;
    const height = this.nextHeight();
    const block = {
      height,
      hash: hashText(previousHash + height),
      previousHash,
      time: this.clock.now(),
      state,
    };
    this.blocks.push(block);
    if (this.blocks.length > REMEMBERED_BLOCKS) this.blocks.shift();
    return block;
  }
}
