import type { AppDispatch } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { sleep } from 'src/utils/sleep';
import { isRefusal } from './isRefusal';
import {
  metaApi,
  type Quote,
  type SequenceSubmission,
  type SequenceTransaction,
  type TransactionSequence,
} from './metaApi';
import { UnknownOutcomeError } from './UnknownOutcomeError';
import { withDeadline } from './withDeadline';

const READ_INTERVAL = 1000;
interface Patience {
  /** Lost ones included. */
  reads: number;
  /** How many answers may lack what is looked for. */
  answers?: number;
}

/** At least three minutes, before the outcome of a transaction counts as unknown. */
const OUTCOME: Patience = { reads: 180 };
/** To find out whether a submission has arrived whose answer was lost. */
const ARRIVAL: Patience = { reads: 180, answers: 10 };
const CLOSING: Patience = { reads: 5 };

/** Reads until an answer holds what is looked for. A read that fails says nothing: the next one may bring an answer. */
async function poll<Answer, Found>(
  read: () => Promise<Answer>,
  find: (answer: Answer) => Found | undefined,
  { reads, answers = reads }: Patience,
): Promise<Found> {
  let answered = 0;
  for (let count = 0; count < reads && answered < answers; count++) {
    if (count > 0) await sleep(READ_INTERVAL);
    try {
      const found = find(await read());
      if (found !== undefined) return found;
      answered++;
    } catch {
      // Lost.
    }
  }
  throw new UnknownOutcomeError();
}

const readOnce = { subscribe: false, forceRefetch: true };

const readSequence = (dispatch: AppDispatch, id: string) =>
  withDeadline(dispatch(metaApi.endpoints.getTransaction.initiate(id, readOnce))).unwrap();

const readAccepted = (dispatch: AppDispatch) =>
  withDeadline(dispatch(metaApi.endpoints.getAcceptedTransaction.initiate(undefined, readOnce))).unwrap();

/** A transaction that was submitted may not show yet. */
const entryAt = ({ transactions }: TransactionSequence, position: number) =>
  transactions.find((entry) => entry.position === position);

const isExecuted = ({ status }: SequenceTransaction) => status === 'executed';

interface Submission {
  quote: Quote;
  position: number;
  signedDelegateAction: string;
  /** Absent for the first one, which begins the sequence. */
  sequenceId?: string;
}

/**
 * Hands one signed transaction to the relayer and returns the id of the sequence. It is sent once, whatever happens: when
 * the answer is lost, only reading tells whether it has arrived.
 */
export async function submit(dispatch: AppDispatch, submission: Submission): Promise<string> {
  const { quote, position, signedDelegateAction, sequenceId } = submission;
  const data: SequenceSubmission = {
    quote_id: quote.id,
    transactions: [
      { position, signed_delegate_action: signedDelegateAction, execution_outcome_requested: true },
    ],
  };
  const { makeTransactions, updateTransaction } = metaApi.endpoints;
  try {
    const request =
      sequenceId === undefined
        ? makeTransactions.initiate({ data }, { track: false })
        : updateTransaction.initiate({ id: sequenceId, data }, { track: false });
    return (await withDeadline(dispatch(request)).unwrap()).id;
  } catch (error) {
    if (isRefusal(error)) throw error;
    return findSubmitted(dispatch, submission);
  }
}

function findSubmitted(dispatch: AppDispatch, { quote, position, sequenceId }: Submission): Promise<string> {
  const read = () => (sequenceId === undefined ? readAccepted(dispatch) : readSequence(dispatch, sequenceId));
  const find = (sequence: TransactionSequence | null) => {
    const entry = sequence && entryAt(sequence, position);
    return entry && isEqual(entry.actions, quote.transactions[position]?.actions) ? sequence.id : undefined;
  };
  return poll(read, find, ARRIVAL);
}

/** Waits until the relayer has executed a transaction that it was given. */
export async function follow(dispatch: AppDispatch, id: string, position: number) {
  await sleep(READ_INTERVAL);
  const findExecuted = (sequence: TransactionSequence) => {
    const entry = entryAt(sequence, position);
    return entry && isExecuted(entry) ? entry : undefined;
  };
  return poll(() => readSequence(dispatch, id), findExecuted, OUTCOME);
}

/**
 * Whether a sequence stands as it was followed: every transaction executed, none failed. That is known already, so
 * no answer, or a late copy of the sequence, does not turn a payment into a failure.
 */
export async function isSequenceIntact(dispatch: AppDispatch, id: string): Promise<boolean> {
  const findEnded = ({ transactions }: TransactionSequence) =>
    transactions.every(isExecuted) ? transactions : undefined;
  try {
    const transactions = await poll(() => readSequence(dispatch, id), findEnded, CLOSING);
    return !transactions.some(({ failure_receipt_id }) => failure_receipt_id);
  } catch {
    return true;
  }
}
