import { base64 } from '@scure/base';
import { triggerHaptic } from 'platform/haptics';
import { getCurrentBalances } from 'src/shared/chain/balances/balancesSelectors';
import {
  balanceActions,
  readBalancesAgain,
  readIfOvertaken,
  updateBalances,
} from 'src/shared/chain/balances/balancesSlice';
import { inTurn } from 'src/shared/chain/keyQueue';
import { keyStore } from 'src/shared/chain/keyStores';
import { getNetworkString } from 'src/shared/chain/network';
import { inTime, PATIENCE } from 'src/shared/chain/patience';
import { ErrorReporter } from 'src/shared/errorReporter';
import type { PaymentTrace } from 'src/shared/payments/paymentNotesSlice';
import { runningPaymentsActions } from 'src/shared/payments/runningPaymentsSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import type { UnitsBN } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { sleep } from 'src/utils/sleep';
import { syncPromises } from 'src/utils/syncPromises';
import { findsAddedClaim, findsPurpose } from './addedClaim';
import { describePaid, findOutWhatMoved } from './aftermath';
import { decodeText, getDeserialization, type DecodedTransaction } from './deserialization';
import type { MetaTransactionEntityType } from './entityTypes';
import { generateSDAs } from './generateSDAs';
import type { Quote, SequenceTransaction } from './metaApi';
import { getAftermath, getProcessing, getQuotedEntity } from './metaSelectors';
import { metaActions, type Aftermath } from './metaSlice';
import { BusyError, UnknownOutcomeError } from './RunError';
import {
  findFormerSequence,
  follow,
  isPaid,
  isSequenceIntact,
  submit,
  type Connection,
} from './sequenceRequests';

/** What became of one transaction. */
export interface TransactionOutcome {
  position: number;
  transaction: DecodedTransaction;
  /** What the called function returned, as text. */
  response?: string;
  transaction_hash: string;
}

/** How far a run has come that did not complete. Features have it judged by `judgeRun`. */
export interface RunProgress {
  /** The transactions that were executed without failure: what they moved stays moved. */
  completed: TransactionOutcome[];
  /** More was sent, and nobody knows how it ended. */
  isUnknown: boolean;
}

/** A step of the feature that the run waits for: a promise, or a function that gives one. */
type Step = void | Promise<unknown> | (() => Promise<unknown>);

/**
 * How a feature follows a run, whose transactions go out one after another. Mind the one letter between what is told of the
 * run and of each of its transactions.
 */
export interface RunCallbacks {
  /** Once, before anything is signed. A failure here ends the run: nothing has been paid then. */
  onTransactionsBeforeStarted?: () => Step;
  /** Once, whatever its name says: the run begins. */
  onTransactionStarted?: () => void;
  /** Once: the relayer has taken the first transaction. By this id it tells of the run, also after a restart. */
  onSequenceAccepted?: (id: string) => void;
  /** For each transaction that was carried out, the fee's too, but not for a claim that the relayer has added. */
  onTransactionCompleted?: (outcome: TransactionOutcome) => void;
  /** For the one transaction that has failed. None follows it. */
  onTransactionFailed?: (outcome: TransactionOutcome) => void;
  /** Once, before the end is told; without a total after a failed transaction. */
  onTransactionsPreFinally?: (result?: { total: UnitsBN }) => Step;
  /** Once: all transactions were carried out. */
  onTransactionsCompleted?: (result: { total: UnitsBN }) => void;
  /**
   * Once, in place of the last: the run did not complete. `judgeRun` tells from its progress what has become of the
   * payment. A swipe that is turned down before `onTransactionsBeforeStarted` is no run: the feature hears nothing of it.
   */
  onTransactionsFailed?: (error: unknown, progress: RunProgress) => void;
}

export interface RunOptions {
  /** Counts what each transaction moves on the shown balance at once. */
  shouldUpdateBalanceImmediately?: boolean;
  /** Asked for at each step, so that a feature's latest functions are called. */
  getCallbacks: () => RunCallbacks;
  onSequence?: (id: string) => void;
  /** Right before the signing: a quote may run out while the feature prepares. Fails if the new one costs more. */
  renewQuote?: () => Promise<Quote>;
}

interface Run extends WalletStore, Connection, RunOptions {
  quote: Quote;
  type: MetaTransactionEntityType;
  accountId: string;
  sequenceId?: string;
  figuresBefore: ReturnType<typeof getCurrentBalances>;
  /** The sequence's transactions, as they were executed. */
  entries: SequenceTransaction[];
}

const STEP_TIME = 30_000;

export const settleStep = async (step: Step) => (typeof step === 'function' ? step() : step);

/**
 * A fault in how a feature shows a payment must not change how the payment goes on, nor may it last for ever. Only steps
 * before an end are waited for. After a log-out the feature hears nothing more: whoever has the phone then has paid nothing.
 */
async function tell({ isSignedIn }: Run, step: () => Step): Promise<void> {
  if (!isSignedIn()) return;
  try {
    await Promise.race([settleStep(step()), sleep(STEP_TIME)]);
  } catch (error) {
    ErrorReporter.reportException(error);
  }
}

/**
 * Signs the quote and has the relayer execute it, one transaction after another. It belongs to the app, not to the screen
 * on which it began. Fails with the first error, after the feature has been told; no later transaction is submitted then.
 */
export async function runQuote(
  { dispatch, getState }: WalletStore,
  quote: Quote,
  options: RunOptions,
): Promise<void> {
  const { getCallbacks } = options;
  const accountId = getAccountId(getState()) ?? '';
  const isSignedIn = () => getAccountId(getState()) === accountId;
  const type = getQuotedEntity(quote.id)(getState())?.type ?? 'custom_transaction_sequence';
  const run: Run = {
    ...options,
    dispatch,
    getState,
    isSignedIn,
    quote,
    type,
    accountId,
    figuresBefore: getCurrentBalances(getState()),
    entries: [],
  };
  // The other run may be this very payment, and the relayer takes one sequence at a time.
  const ensureIdle = () => {
    if (getProcessing(getState()) || getAftermath(type)(getState())?.isAsking) throw new BusyError();
  };

  ensureIdle();
  try {
    await settleStep(getCallbacks().onTransactionsBeforeStarted?.());
    if (options.renewQuote) run.quote = await options.renewQuote();
    ensureIdle();
    dispatch(metaActions.setProcessing(true));
    try {
      void tell(run, () => getCallbacks().onTransactionStarted?.());
      await execute(run);
      await finish(run);
    } finally {
      dispatch(metaActions.setProcessing(false));
      dispatch(runningPaymentsActions.ended(quote.id));
      dispatch(saveNow());
    }
  } catch (error) {
    // The shown balance may be why it was refused.
    if (run.isSignedIn()) dispatch(readBalancesAgain());
    tellFailed(run, error);
    throw error;
  }
}

async function execute(run: Run): Promise<void> {
  const { getState, getCallbacks, accountId, entries } = run;
  try {
    await inTurn({ keyStore, networkId: getNetworkString(getState()), accountId }, () => submitAll(run));
  } catch (error) {
    noteAftermath(run, error);
    // The key is free again: the feature may sign here.
    if (!entries.every(isPaid)) await tell(run, () => getCallbacks().onTransactionsPreFinally?.());
    throw error;
  }
}

async function submitAll(run: Run): Promise<void> {
  const { dispatch, getState, quote } = run;
  if (!run.isSignedIn()) throw new Error('There is no key on this device to sign with');
  const signed = await inTime(generateSDAs(getState(), quote), PATIENCE);
  const formerId = await findFormerSequence(run);
  noteRunning(run);

  const runTransaction = async (signedDelegateAction: string, position: number) => {
    if (!run.isSignedIn()) throw new UnknownOutcomeError();
    const { sequenceId } = run;
    const id = await submit(run, { quote, position, signedDelegateAction, sequenceId, formerId });
    if (sequenceId === undefined) {
      run.sequenceId = id;
      dispatch(metaActions.sequenceBegan({ id, type: run.type }));
      setAftermath(run, undefined);
      noteRunning(run, { sequenceId: id });
      run.onSequence?.(id);
      void tell(run, () => run.getCallbacks().onSequenceAccepted?.(id));
    }
    takeOutcome(run, await follow(run, id, position));
  };
  await syncPromises(signed.map((text, position) => () => runTransaction(text, position)));
}

/** Should the app end now, the next start tells how this has ended. */
function noteRunning({ dispatch, getState, quote, type }: Run, trace?: PaymentTrace): void {
  const isPurpose = findsPurpose(getState(), type);
  const purposes = quote.transactions.flatMap((transaction, position) =>
    isPurpose(transaction) ? [position] : [],
  );
  dispatch(runningPaymentsActions.began({ id: quote.id, kind: type, trace, purposes }));
  dispatch(saveNow());
}

function takeOutcome(run: Run, entry: SequenceTransaction): void {
  const { dispatch, getState, getCallbacks, quote } = run;
  const outcome = toOutcome(run, entry);
  run.entries.push(entry);

  if (!isPaid(entry)) {
    void tell(run, () => getCallbacks().onTransactionFailed?.(outcome));
    throw new Error(
      `Transaction at position ${entry.position} failed, transaction sequence id: ${run.sequenceId}`,
    );
  }
  if (run.shouldUpdateBalanceImmediately) {
    const transaction = quote.transactions[entry.position]!;
    const amount = getDeserialization(getState()).deserializeTransactionAmount(transaction).toString();
    dispatch(balanceActions.addPendingBalance({ contract: transaction.receiver_id, amount }));
    // What a claim has paid out no longer lies in the lock-ups, and can't be claimed for the next payment.
    if (isNews(run, entry)) dispatch(readIfOvertaken(run.figuresBefore));
    else void dispatch(updateBalances());
  }
  if (isNews(run, entry)) void tell(run, () => getCallbacks().onTransactionCompleted?.(outcome));
}

/** Features take what was carried out for their payment, or for a part of it. */
const isNews = ({ getState, quote, type }: Run, { position }: SequenceTransaction) =>
  !findsAddedClaim(getState(), type)(quote.transactions[position]!);

/** Details can't undo a payment: the actions are those that were signed, and an unreadable answer is none. */
function toOutcome({ getState, quote }: Run, entry: SequenceTransaction): TransactionOutcome {
  const { position, transaction_hash, success_value } = entry;
  const transaction = getDeserialization(getState()).deserializeTransaction(quote.transactions[position]!);
  const outcome = { position, transaction, transaction_hash };
  try {
    return success_value && isPaid(entry)
      ? { ...outcome, response: decodeText(base64.decode(success_value)) }
      : outcome;
  } catch {
    return outcome;
  }
}

async function finish(run: Run): Promise<void> {
  const { getState, getCallbacks, quote, sequenceId } = run;
  const total = getDeserialization(getState()).deserializeTotalAmount(quote.transactions);
  if (sequenceId !== undefined) await tell(run, () => getCallbacks().onTransactionsPreFinally?.({ total }));
  if (sequenceId !== undefined && (await isSequenceIntact(run, sequenceId))) {
    void tell(run, () => getCallbacks().onTransactionsCompleted?.({ total }));
    triggerHaptic('notificationSuccess');
  } else {
    // The relayer has belied itself: nothing that it has reported may count as paid, nor as unpaid.
    const error = run.entries.length > 0 ? new UnknownOutcomeError() : undefined;
    run.entries = [];
    if (error) noteAftermath(run, error);
    tellFailed(run, error);
    triggerHaptic('notificationError');
  }
}

const setAftermath = ({ dispatch, type }: Run, aftermath?: Aftermath) =>
  dispatch(metaActions.setAftermath({ type, aftermath }));

/** Sees to it that the user learns what a run has paid that ended early. */
function noteAftermath(run: Run, error: unknown): void {
  const { dispatch, sequenceId } = run;
  if (!run.isSignedIn()) return;
  // What the relayer still holds of it is for the user to cancel.
  if (sequenceId !== undefined) dispatch(metaActions.noticeSequence(sequenceId));
  if (isUnknownOutcome(error)) {
    setAftermath(run, { paid: 'unknown' });
    void findOutWhatMoved(run, run);
  } else if (sequenceId !== undefined) {
    // Its sequence has just been read, to learn of this very failure.
    setAftermath(run, describePaid(run, run));
  }
}

function tellFailed(run: Run, error: unknown): void {
  const completed = run.entries
    .filter((entry) => isPaid(entry) && isNews(run, entry))
    .map((entry) => toOutcome(run, entry));
  void tell(run, () =>
    run.getCallbacks().onTransactionsFailed?.(error, { completed, isUnknown: isUnknownOutcome(error) }),
  );
}
