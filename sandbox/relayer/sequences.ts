/*
 * Takes the signed transactions of a quote one at a time, holds each for a set delay and then
 * relays it to the chain. POST starts a sequence with the first transaction and PATCH adds the
 * next, which is accepted only after the one before has an outcome. `add` checks and stores a
 * transaction and sets a timer, while `carryOut` executes whatever is due. Requests that look up a
 * sequence run `carryOut` first, so their answers don't depend on the timer. Sequences stay in the
 * world's map after they end and can still be read.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { serialize } from 'borsh';
import { SCHEMA, type SignedDelegate } from 'near-api-js';
import type { AccountRecord } from '../../src/shared/api/appApi';
import type {
  Quote,
  SequenceSubmission,
  SequenceTransaction,
  TransactionSequence,
} from '../../src/shared/relayer/metaApi';
import { admitDelegateAction } from '../chain/delegateActions';
import { ActionFailure } from '../chain/failures';
import type { ReceiptOutcome } from '../chain/Execution';
import { readSignedDelegate, relay } from '../chain/relay';
import { fields, Refusal } from '../server/endpoint';
import { forUser } from '../wallet/endpoints';
import { worldState, type World } from '../world/World';
import { findValidQuote, spendQuote } from './quotes';
import { settings } from './settings';

interface HeldTransaction {
  signed: SignedDelegate;
  /** When it is carried out, by the world's clock. */
  dueAt: number;
  /** Absent until then. */
  outcome?: Pick<SequenceTransaction, 'transaction_hash' | 'failure_receipt_id' | 'success_value'>;
}

/**
 * Keeps its own reference to the quote, so the sequence can go on after the quote is spent,
 * expired or made anew under the same id.
 */
interface HeldSequence {
  accountId: string;
  quote: Quote;
  isCancelled: boolean;
  /** By position. */
  transactions: HeldTransaction[];
}

const sequences = worldState(() => new Map<string, HeldSequence>());

/**
 * A sequence ends by cancellation, by its first failure or when all quoted transactions have an
 * outcome. The lengths are compared because one executed transaction out of two would satisfy
 * `every` on its own.
 */
const isFinished = ({ isCancelled, quote, transactions }: HeldSequence): boolean =>
  isCancelled ||
  transactions.some(({ outcome }) => outcome?.failure_receipt_id) ||
  (transactions.length === quote.transactions.length && transactions.every(({ outcome }) => outcome));

/** What a called function returned: it may have passed the question on to another contract. */
function returnedBy(receipts: ReceiptOutcome[], { status }: ReceiptOutcome): string {
  if ('SuccessValue' in status) return status.SuccessValue;
  // Follows the receipt that holds the answer until one has a value. A failed status or a receipt
  // that isn't in the list gives an empty text.
  const next =
    'SuccessReceiptId' in status ? receipts.find(({ id }) => id === status.SuccessReceiptId) : undefined;
  return next ? returnedBy(receipts, next) : '';
}

/** Carries out what is due. Nobody has to ask for it: timers call this too. */
function carryOut(world: World): void {
  // Read anew on each run, so a changed `failAt` or `holdAt` also applies to transactions that are
  // already held.
  const { failAt, holdAt } = settings(world);
  for (const { isCancelled, transactions } of sequences(world).values()) {
    for (const [position, held] of transactions.entries()) {
      // The outcome marks a transaction as done, so the many calls from timers and requests relay
      // it once. This relies on the loop having no `await` between this check and the assignment
      // below.
      if (isCancelled || held.outcome || position === holdAt || held.dueAt > world.clock.now()) continue;
      const { hash, receipts, failed } = relay(
        world.chain,
        position === failAt ? spoilt(held.signed) : held.signed,
      );
      held.outcome = {
        transaction_hash: hash,
        failure_receipt_id: failed?.id,
        // The first receipt checks the signature, the second runs the actions.
        success_value: failed ? undefined : returnedBy(receipts, receipts[1]!),
      };
    }
  }
}

/** No longer what was signed: the chain refuses it. */
function spoilt(signed: SignedDelegate): SignedDelegate {
  const copy = structuredClone(signed);
  // The signature covers the nonce and no longer fits. Since this happens after `check`, the
  // submission is accepted and the failure shows only in the outcome.
  copy.delegateAction.nonce += 1n;
  return copy;
}

/** Looks at a signed action as the chain will do, and whether it is what was quoted: the relayer pays for nothing else. */
function check(
  world: World,
  accountId: string,
  signed: SignedDelegate,
  quoted: Quote['transactions'][number],
) {
  const { receiverId, actions } = signed.delegateAction;
  // Written the same way as `transaction` writes quotes, so equal actions give equal texts. Base64
  // has no commas, which keeps the joined lists unambiguous.
  const texts = actions.map((action) => Buffer.from(serialize(SCHEMA.Action, action)).toString('base64'));
  if (receiverId !== quoted.receiver_id || texts.join() !== quoted.actions.join()) {
    throw new Refusal(422, 'not_as_quoted', 'The signed transaction is not the quoted one');
  }
  const { state, height } = world.chain.head;
  try {
    // Works on a copy of the account, so that nothing the trial changes in it reaches the chain's
    // state.
    admitDelegateAction(signed, structuredClone(state.get(accountId)!), accountId, height);
  } catch (error) {
    // Only the chain's own refusals become an answer for the client; other errors pass through.
    if (!(error instanceof ActionFailure)) throw error;
    throw new Refusal(422, 'invalid_delegate_action', error.message);
  }
}

/** Takes the next transaction of a sequence. */
function add(world: World, sequence: HeldSequence, body: unknown): void {
  const [submitted] = fields<SequenceSubmission>(body, 'quote_id', 'transactions').transactions;
  const { position, signed_delegate_action } = submitted;
  const { accountId, quote, transactions } = sequence;
  const quoted = quote.transactions[position];
  // The position must equal the number of transactions held: with one of two held, only 1 is
  // accepted. This check comes first, so a repeated position is reported as wrong and not as too
  // early.
  if (!quoted || position !== transactions.length) {
    throw new Refusal(409, 'wrong_position', `Position ${transactions.length} comes next`);
  }
  // After a failure or a cancellation nothing more is taken, and so the fee, which is quoted last,
  // isn't charged either.
  if (isFinished(sequence) || transactions.some(({ outcome }) => !outcome)) {
    throw new Refusal(409, 'sequence_not_ready', 'The transaction before has not been executed');
  }
  const signed = readSignedDelegate(signed_delegate_action);
  if (!signed) throw new Refusal(422, 'invalid_delegate_action', 'This is no signed delegate action');
  check(world, accountId, signed, quoted);

  const dueAt = world.clock.now() + settings(world).delayMs;
  transactions.push({ signed, dueAt });
  // Not awaited: the request is answered while the transaction is still pending.
  void carryOutAt(world, dueAt);
}

/**
 * Waits by real time but compares with the world's clock. If that clock is moved forward, the
 * timer still sleeps, and the next request carries out what became due. The timer doesn't keep the
 * process alive.
 */
async function carryOutAt(world: World, dueAt: number): Promise<void> {
  do {
    // A timer counts from before the work that set it, and so rings early.
    await wait(dueAt - world.clock.now(), undefined, { ref: false });
  } while (world.clock.now() < dueAt);
  carryOut(world);
}

/**
 * The outcome is spread last, so its hash replaces the empty one. A failed transaction also counts
 * as "executed"; `failure_receipt_id` tells the difference.
 */
const write = (id: string, { quote, transactions }: HeldSequence): TransactionSequence => ({
  id,
  fee_total: quote.fee_total,
  transactions: transactions.map(({ outcome }, position) => ({
    position,
    status: outcome ? 'executed' : 'pending',
    ...quote.transactions[position]!,
    transaction_hash: '',
    ...outcome,
  })),
});

function findSequence(world: World, user: AccountRecord, id: string): HeldSequence {
  carryOut(world);
  const sequence = sequences(world).get(id);
  // An unknown id and a sequence of another account get the same answer.
  if (sequence?.accountId !== user.account_id) throw new Refusal(404, 'transaction_sequence_not_found');
  return sequence;
}

/**
 * There is at most one for each account, because a new sequence is refused while this finds one.
 */
function findUnfinished(world: World, { account_id }: AccountRecord) {
  carryOut(world);
  return [...sequences(world)].find(
    ([, sequence]) => sequence.accountId === account_id && !isFinished(sequence),
  );
}

export const sequenceEndpoints = [
  forUser('POST relayer/transaction_sequences.json', ({ world, user, body }) => {
    if (findUnfinished(world, user)) throw new Refusal(409, 'sequence_pending');
    const { quote_id } = fields<SequenceSubmission>(body, 'quote_id', 'transactions');
    const quote = findValidQuote(world, user.account_id, quote_id);
    const sequence = { accountId: user.account_id, quote, isCancelled: false, transactions: [] };
    // Comes before the quote is spent and the sequence stored, so a refused submission leaves both
    // as they were and can be tried again. The timer set here can't fire before the sequence is in
    // the map, since the steps up to there run without a pause.
    add(world, sequence, body);
    spendQuote(world, user.account_id, quote_id);
    const id = randomUUID();
    sequences(world).set(id, sequence);
    return { transaction_sequence: write(id, sequence) };
  }),

  forUser('PATCH relayer/transaction_sequences/:id.json', ({ world, user, parts, body }) => {
    const sequence = findSequence(world, user, parts.id);
    add(world, sequence, body);
    return { transaction_sequence: write(parts.id, sequence) };
  }),

  forUser('GET relayer/transaction_sequences/accepted.json', ({ world, user }) => {
    // The pattern of the `:id` route below matches "accepted" as well, so this route has to stay
    // ahead of it wherever the first match answers.
    const [id, sequence] = findUnfinished(world, user) ?? [];
    return { transaction_sequence: id && sequence ? write(id, sequence) : null };
  }),

  forUser('GET relayer/transaction_sequences/:id.json', ({ world, user, parts }) => ({
    transaction_sequence: write(parts.id, findSequence(world, user, parts.id)),
  })),

  forUser('DELETE relayer/transaction_sequences/:id.json', ({ world, user, parts }) => {
    // Looking the sequence up carries out what is due, so a cancellation stops only what is not
    // yet due or is held back. Transactions already executed stay so.
    const sequence = findSequence(world, user, parts.id);
    if (isFinished(sequence)) throw new Refusal(409, 'sequence_finished');
    sequence.isCancelled = true;
  }),
];
