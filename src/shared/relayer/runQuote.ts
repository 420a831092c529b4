import { base64 } from '@scure/base';
import { triggerHaptic } from 'platform/haptics';
import { balanceActions, updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { ErrorReporter } from 'src/shared/errorReporter';
import type { WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import type { BN } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { syncPromises } from 'src/utils/syncPromises';
import { decodeText, getDeserialization, type DecodedTransaction } from './deserialization';
import { generateSDAs } from './generateSDAs';
import type { Quote, SequenceTransaction } from './metaApi';
import { getProcessing } from './metaSelectors';
import { metaActions } from './metaSlice';
import { BusyError, UnknownOutcomeError } from './RunError';
import { follow, isSequenceIntact, submit, type Connection } from './sequenceRequests';

/** What became of one transaction. */
export interface TransactionOutcome {
  position: number;
  transaction: DecodedTransaction;
  /** What the called function returned, as text. */
  response?: string;
  transaction_hash: string;
}

/** A step of the feature that the run waits for: a promise, or a function that gives one. */
type Step = void | Promise<unknown> | (() => Promise<unknown>);

/** How a feature follows a run. `total` is in base units. */
export interface RunCallbacks {
  /** Before anything is signed. A failure here ends the run: nothing has been paid then. */
  onTransactionsBeforeStarted?: () => Step;
  onTransactionStarted?: () => void;
  onTransactionCompleted?: (outcome: TransactionOutcome) => void;
  onTransactionFailed?: (outcome: TransactionOutcome) => void;
  /** Before the end is told; without a total after a failed transaction. */
  onTransactionsPreFinally?: (result?: { total: BN }) => Step;
  onTransactionsCompleted?: (result: { total: BN }) => void;
  /**
   * The run did not complete. An `UnknownOutcomeError` means that nobody knows how it ended: say that, in place of a
   * failure.
   */
  onTransactionsFailed?: (error?: unknown) => void;
}

export interface RunOptions {
  /** Counts what each transaction moves on the shown balance at once. */
  shouldUpdateBalanceImmediately?: boolean;
  /** Asked for at each step, so that a feature's latest functions are called. */
  getCallbacks: () => RunCallbacks;
  onSequence?: (id: string) => void;
}

type Run = WalletStore & Connection & RunOptions;

/** Phones may wait for an answer for ever, and no other payment could begin. */
const SIGNING_TIME = 180_000;
const STEP_TIME = 30_000;

const settle = async (step: Step) => (typeof step === 'function' ? step() : step);

/**
 * A fault in how a feature shows a payment must not change how the payment goes on, nor may it last for ever. Only steps
 * before an end are waited for.
 */
async function tell(step: () => Step): Promise<void> {
  try {
    await Promise.race([settle(step()), sleep(STEP_TIME)]);
  } catch (error) {
    ErrorReporter.reportException(error);
  }
}

/**
 * Signs the quote and has the relayer execute it, one transaction after another. It belongs to the app, not to the screen
 * on which it began. Fails with the first error; no later transaction is submitted then.
 */
export async function runQuote(
  { dispatch, getState }: WalletStore,
  quote: Quote,
  options: RunOptions,
): Promise<void> {
  const accountId = getAccountId(getState());
  const isSignedIn = () => getAccountId(getState()) === accountId;

  await settle(options.getCallbacks().onTransactionsBeforeStarted?.());
  // Two runs at once would sign with the same nonces, and the chain would stop one of them half-way.
  if (getProcessing(getState())) throw new BusyError();
  dispatch(metaActions.setProcessing(true));
  try {
    void tell(() => options.getCallbacks().onTransactionStarted?.());
    await runTransactions({ dispatch, getState, isSignedIn, ...options }, quote);
  } finally {
    dispatch(metaActions.setProcessing(false));
  }
}

async function runTransactions(run: Run, quote: Quote): Promise<void> {
  const { dispatch, getState, getCallbacks } = run;
  const total = getDeserialization(getState()).deserializeTotalAmount(quote.transactions);
  const signed = await Promise.race([generateSDAs(getState(), quote), failLater(SIGNING_TIME)]);
  let sequenceId: string | undefined;

  const runTransaction = async (signedDelegateAction: string, position: number) => {
    if (!run.isSignedIn()) throw new UnknownOutcomeError();
    const id = await submit(run, { quote, position, signedDelegateAction, sequenceId });
    if (sequenceId === undefined) {
      dispatch(metaActions.ignoreSequence(id));
      run.onSequence?.(id);
    }
    sequenceId = id;
    await takeOutcome(run, id, await follow(run, id, position));
  };

  try {
    await syncPromises(signed.map((text, position) => () => runTransaction(text, position)));
  } catch (error) {
    // What the relayer still holds of it is for the user to cancel.
    if (sequenceId !== undefined) dispatch(metaActions.noticeSequence(sequenceId));
    // A part of it may have been paid.
    void dispatch(updateBalances());
    throw error;
  }

  if (sequenceId !== undefined) await tell(() => getCallbacks().onTransactionsPreFinally?.({ total }));
  const isCompleted = sequenceId !== undefined && (await isSequenceIntact(run, sequenceId));
  void tell(() =>
    isCompleted
      ? getCallbacks().onTransactionsCompleted?.({ total })
      : getCallbacks().onTransactionsFailed?.(),
  );
  triggerHaptic(isCompleted ? 'notificationSuccess' : 'notificationError');
}

async function failLater(time: number): Promise<never> {
  await sleep(time);
  throw new Error('Network request failed');
}

async function takeOutcome(run: Run, sequenceId: string, entry: SequenceTransaction): Promise<void> {
  const { dispatch, getState, getCallbacks } = run;
  const { position, receiver_id, failure_receipt_id, success_value, transaction_hash } = entry;
  const { deserializeTransaction, deserializeTransactionAmount } = getDeserialization(getState());
  const outcome = { position, transaction: deserializeTransaction(entry), transaction_hash };

  if (failure_receipt_id) {
    void tell(() => getCallbacks().onTransactionFailed?.(outcome));
    await tell(() => getCallbacks().onTransactionsPreFinally?.());
    throw new Error(`Transaction at position ${position} failed, transaction sequence id: ${sequenceId}`);
  }
  if (run.shouldUpdateBalanceImmediately) {
    const amount = deserializeTransactionAmount(entry).toString();
    dispatch(balanceActions.addPendingBalance({ contract: receiver_id, amount }));
  }
  const response = success_value ? decodeText(base64.decode(success_value)) : undefined;
  void tell(() => getCallbacks().onTransactionCompleted?.({ ...outcome, response }));
}
