import { changeOnce } from 'src/shared/api/changeOnce';
import { readAfterChange } from 'src/shared/api/fresh';
import { getAccount } from 'src/shared/chain/account';
import { inTime, keepTrying, PATIENCE } from 'src/shared/chain/patience';
import type { AppDispatch } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { sleep } from 'src/utils/sleep';
import { isRefusal } from 'src/shared/api/isRefusal';
import {
  metaApi,
  type Quote,
  type SequenceSubmission,
  type SequenceTransaction,
  type TransactionSequence,
} from './metaApi';
import { UnknownOutcomeError } from './RunError';
import { withDeadline } from './withDeadline';

const READ_INTERVAL = 1000;
/** For the looks before and after a run, on which no money hangs. */
const SHORT_PATIENCE = 5000;

/** The relayer as one run reaches it. */
export interface Connection {
  dispatch: AppDispatch;
  /** Requests carry the session of the moment: they must not go out in the name of the next user. */
  isSignedIn: () => boolean;
}

/** Reads until an answer holds what is looked for. A read that fails says nothing: the next one may bring an answer. */
async function poll<Answer, Found>(
  { isSignedIn }: Connection,
  read: () => Promise<Answer>,
  find: (answer: Answer) => Found | undefined,
  patience = PATIENCE,
): Promise<Found> {
  const attempt = async () => {
    if (!isSignedIn()) throw new UnknownOutcomeError();
    return read()
      .then(find)
      .catch(() => undefined);
  };
  const found = await keepTrying(attempt, READ_INTERVAL, patience);
  if (found === undefined) throw new UnknownOutcomeError();
  return found;
}

export async function readSequence(dispatch: AppDispatch, id: string): Promise<TransactionSequence> {
  const request = readAfterChange(metaApi.endpoints.getTransaction, id);
  const sequence = await withDeadline(dispatch(request)).unwrap();
  await noteExecuted(dispatch, sequence);
  return sequence;
}

const noted = new Set<string>();

/** What the relayer has executed is in all that is read from the chain from now on. */
async function noteExecuted(dispatch: AppDispatch, { transactions }: TransactionSequence): Promise<void> {
  const news = transactions.filter((entry) => isExecuted(entry) && !noted.has(entry.transaction_hash));
  if (news.length === 0) return;
  // It is executed all the same when the account can't be opened.
  const account = await inTime(dispatch((_, getState) => getAccount(getState()))).catch(() => undefined);
  for (const { transaction_hash } of news) {
    account?.noteRelayed(transaction_hash);
    noted.add(transaction_hash);
  }
}

export async function readAccepted(dispatch: AppDispatch): Promise<TransactionSequence | null> {
  try {
    const request = readAfterChange(metaApi.endpoints.getAcceptedTransaction, undefined);
    return await withDeadline(dispatch(request)).unwrap();
  } catch (error) {
    // Servers may also say by an error that nothing is pending.
    if (isRefusal(error)) return null;
    throw error;
  }
}

/** A transaction that was submitted may not show yet. */
const entryAt = ({ transactions }: TransactionSequence, position: number) =>
  transactions.find((entry) => entry.position === position);

const isExecuted = ({ status }: SequenceTransaction) => status === 'executed';

export const isPaid = (entry: SequenceTransaction) => isExecuted(entry) && !entry.failure_receipt_id;

/** The id of the sequence that the relayer holds before a run begins, or null. */
export function findFormerSequence(connection: Connection): Promise<string | null> {
  const read = () => readAccepted(connection.dispatch);
  return poll(connection, read, (sequence) => sequence?.id ?? null, SHORT_PATIENCE).catch(() => {
    // Nothing has been sent yet.
    throw new Error('Network request failed');
  });
}

interface Submission {
  quote: Quote;
  position: number;
  signedDelegateAction: string;
  /** Absent for the first one, which begins the sequence. */
  sequenceId?: string;
  /** Names the sequence that was there before. It is never this run's, however alike their actions are. */
  formerId: string | null;
}

/**
 * Hands one signed transaction to the relayer and returns the id of the sequence. It is sent once, whatever happens: when
 * the answer is lost, only reading tells whether it has arrived.
 */
export async function submit(connection: Connection, submission: Submission): Promise<string> {
  const { quote, position, signedDelegateAction, sequenceId } = submission;
  const data: SequenceSubmission = {
    quote_id: quote.id,
    transactions: [
      { position, signed_delegate_action: signedDelegateAction, execution_outcome_requested: true },
    ],
  };
  const { makeTransactions, updateTransaction } = metaApi.endpoints;
  const send = async () => {
    const request =
      sequenceId === undefined
        ? makeTransactions.initiate({ data }, { track: false })
        : updateTransaction.initiate({ id: sequenceId, data }, { track: false });
    return (await withDeadline(connection.dispatch(request)).unwrap()).id;
  };
  const find = () => findSubmitted(connection, submission);
  try {
    return await changeOnce({ isCurrent: connection.isSignedIn }, send, find, PATIENCE);
  } catch (error) {
    // What was signed can be carried out for some time yet.
    throw isRefusal(error) ? error : new UnknownOutcomeError();
  }
}

/** The sequence that holds what was submitted, if there is one. */
async function findSubmitted(
  { dispatch }: Connection,
  { quote, position, sequenceId, formerId }: Submission,
): Promise<string | undefined> {
  const sequence = await (sequenceId === undefined
    ? readAccepted(dispatch)
    : readSequence(dispatch, sequenceId));
  const entry = sequence && sequence.id !== formerId ? entryAt(sequence, position) : undefined;
  const isOurs = entry && (!entry.actions || isEqual(entry.actions, quote.transactions[position]?.actions));
  return isOurs ? sequence?.id : undefined;
}

/** Waits until the relayer has executed a transaction that it was given. */
export async function follow(connection: Connection, id: string, position: number) {
  await sleep(READ_INTERVAL);
  const findExecuted = (sequence: TransactionSequence) => {
    const entry = entryAt(sequence, position);
    return entry && isExecuted(entry) ? entry : undefined;
  };
  return poll(connection, () => readSequence(connection.dispatch, id), findExecuted);
}

/**
 * Whether a sequence stands as it was followed: every transaction executed, none failed. That is known already, so
 * no answer, or a late copy of the sequence, does not turn a payment into a failure.
 */
export async function isSequenceIntact(connection: Connection, id: string): Promise<boolean> {
  const findEnded = ({ transactions }: TransactionSequence) =>
    transactions.every(isExecuted) ? transactions : undefined;
  try {
    const read = () => readSequence(connection.dispatch, id);
    const transactions = await poll(connection, read, findEnded, SHORT_PATIENCE);
    return !transactions.some(({ failure_receipt_id }) => failure_receipt_id);
  } catch {
    return true;
  }
}
