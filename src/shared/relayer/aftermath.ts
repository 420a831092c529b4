import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { keepTrying } from 'src/shared/chain/patience';
import type { WalletStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { sum } from 'src/utils/lists';
import { findsAddedClaim } from './addedClaim';
import { getDeserialization } from './deserialization';
import type { MetaTransactionEntityType } from './entityTypes';
import { isRefusal } from 'src/shared/api/isRefusal';
import type { Quote, QuoteTransaction, SequenceTransaction } from './metaApi';
import { getAftermath } from './metaSelectors';
import { metaActions, type Aftermath } from './metaSlice';
import { isPaid, readAccepted, readSequence } from './sequenceRequests';

const ASKING_INTERVAL = 2000;

/** A payment that was not seen to its end. */
interface Unfinished {
  /** The operation whose widget says what became of it. */
  type: MetaTransactionEntityType;
  /** Absent when the relayer has never named its sequence. */
  sequenceId?: string;
  /** As last heard. */
  entries: SequenceTransaction[];
  /** Lost with a restart. */
  quote?: Quote;
  isCancelled?: boolean;
}

/** What these entries of a sequence have paid; nothing when none has. */
export function describePaid(
  { getState }: Pick<WalletStore, 'getState'>,
  { type, entries, quote, isCancelled }: Omit<Unfinished, 'sequenceId'>,
): Aftermath | undefined {
  const paid = entries.filter(isPaid);
  const { deserializeTransactionAmount, paysFee } = getDeserialization(getState());
  const transactions: QuoteTransaction[] = paid.map((entry) => quote?.transactions[entry.position] ?? entry);
  if (transactions.every(findsAddedClaim(getState(), type))) return undefined;
  try {
    // A sequence holds only what was submitted. One that has paid its fee and ended by itself is whole.
    const isWhole = quote
      ? paid.length === quote.transactions.length
      : paid.length === entries.length && !isCancelled && transactions.some(paysFee);
    return {
      paid: isWhole ? 'all' : 'part',
      amount: sum(transactions, deserializeTransactionAmount).toString(),
    };
  } catch {
    // The relayer has left the actions out.
    return { paid: 'part' };
  }
}

/**
 * Asks the relayer what a payment has moved, for as long as it takes and whichever screen is shown. Until it answers,
 * that kind of payment can't be made again. Resolves after the first attempt.
 */
export async function findOutWhatMoved(store: WalletStore, payment: Unfinished): Promise<void> {
  const { dispatch, getState } = store;
  const { type } = payment;
  const accountId = getAccountId(getState());
  if (!accountId) return;
  const isSignedIn = () => getAccountId(getState()) === accountId;
  const say = (aftermath?: Aftermath) => void dispatch(metaActions.setAftermath({ type, aftermath }));

  const attempt = async (): Promise<true | undefined> => {
    if (!isSignedIn()) return true;
    const answer = await ask(store, payment).catch(() => null);
    if (!isSignedIn()) return true;
    if (answer === null) return void say({ paid: 'unknown', isAsking: true });
    say(answer);
    dispatch(readBalancesAgain());
    return true;
  };

  say({ ...getAftermath(type)(getState()), isAsking: true });
  if (!(await attempt())) void keepTrying(attempt, ASKING_INTERVAL, Infinity);
}

/** Fails when the relayer gives no answer. */
async function ask(store: WalletStore, payment: Unfinished): Promise<Aftermath | undefined> {
  const { dispatch, getState } = store;
  const { type, sequenceId } = payment;
  // First: what is no longer pending can't change after it has been read.
  const isPending = (await readAccepted(dispatch))?.id === sequenceId;
  if (sequenceId === undefined) return { paid: 'unknown' };
  try {
    const { transactions: entries } = await readSequence(dispatch, sequenceId);
    const wasInDoubt = getAftermath(type)(getState())?.paid === 'unknown';
    return (
      describePaid(store, { ...payment, entries }) ??
      (wasInDoubt && !isPending ? { paid: 'none' } : undefined)
    );
  } catch (error) {
    if (!isRefusal(error)) throw error;
    // The relayer has forgotten it: asking again would bring nothing.
    return describePaid(store, payment) ?? { paid: 'unknown' };
  }
}
