import type { RootState } from 'src/App/store/rootReducer';
import { changeOnce, failBeforePayment } from 'src/shared/api/changeOnce';
import { doubt } from 'src/shared/payments/doubt';
import { findPaymentEnd, finishPayment } from 'src/shared/payments/findTracedEnd';
import { payOnce } from 'src/shared/payments/payOnce';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import {
  getPaymentRecord,
  paymentNotesActions,
  type PaymentPurpose,
  type PaymentRecord,
} from 'src/shared/payments/paymentNotesSlice';
import { FeeChangedError, UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { BN } from 'src/utils/decimal';
import { getAccountMark } from 'src/utils/getAccountMark';
import type { Id } from 'src/utils/ids';
import { isEqual } from 'src/utils/isEqual';
import { sleep } from 'src/utils/sleep';
import { feeLess } from 'src/utils/transferAmount';
import { feature_wallet_trivia_join_after_start_enabled } from '../flags';
import type { Membership, Pool } from './records';
import { fetchPool, triviaApi } from './triviaApi';
import { getPool } from './triviaSelectors';
import { triviaActions } from './triviaSlice';
import { getTriviaStatus } from './triviaStatus';

/** The time that the server needs to see a payment arrive. */
const CONFIRMATION_DELAY = 3000;

/** The note of a user's fee for a pool. "unconfirmed" stands for a place that was given and surely not paid. */
const getJoinPurpose = (poolId: Id): PaymentPurpose => `trivia/${poolId}`;

/** The notes of what was sent for a pool begin with this. */
const getFeeKind = (poolId: Id) => `trivia_fee/${poolId}`;

/** All that is noted of a pool. */
function getPurposes({ getState }: WalletStore, poolId: Id): PaymentPurpose[] {
  const kind = `${getFeeKind(poolId)}/`;
  const purposes = Object.keys(getState().paymentNotes.notes) as PaymentPurpose[];
  return [getJoinPurpose(poolId), ...purposes.filter((purpose) => purpose.startsWith(kind))];
}

/** The server has seen the fee. */
const hasPlace = (membership?: Membership | null) => Boolean(membership && membership.state !== 'pending');

/** The server has given the place for good: nothing has to be known of its fee any more. */
const settle = (store: WalletStore, poolId: Id) =>
  void store.dispatch(paymentNotesActions.settled(getPurposes(store, poolId)));

/** What is known of the user's fee for the pool. Nothing without a payment that this phone has begun. */
export const getFeeState = (state: RootState) => {
  const pool = getPool(state);
  return pool && getPaymentRecord(getJoinPurpose(pool.id))(state)?.state;
};

/** The server waits for a fee that never left: its place in the queue is none. */
export const getIsFeeUnpaid = (state: RootState) => getFeeState(state) === 'unconfirmed';

/** The place that the server gives, with what is to be paid for it. */
async function askForPlace({ dispatch, getState }: WalletStore, poolId: Id): Promise<Membership | undefined> {
  const ask = () => dispatch(triviaApi.endpoints.askToJoin.initiate(poolId)).unwrap();
  const answer = await changeOnce(
    watchSession({ getState }),
    ask,
    async () => (await dispatch(fetchPool(poolId)).unwrap()).membership,
  ).catch(failBeforePayment);
  if ('membership' in answer) return answer.membership;
  // What was read doesn't say how to pay: only the answer to the question does.
  return answer.state === 'pending' ? (await ask()).membership : answer;
}

/** Asks for a place in the pool and pays for it, once. It belongs to the app: the pool's card may close meanwhile. */
export async function joinPool(store: WalletStore, pool: Pool): Promise<void> {
  const { dispatch, getState } = store;
  if (getState().trivia.isJoining) return;
  dispatch(triviaActions.setJoining(true));
  const note = new PaymentNote(store, getJoinPurpose(pool.id));
  const session = watchSession(store);
  try {
    if (note.record?.state === 'unknown') {
      const end = await finishFee(store, pool, note, note.record);
      if (end === 'unknown') throw new UnknownOutcomeError();
      if (end === 'done') {
        note.end(end);
        return await awaitConfirmation(store, pool, note);
      }
    }
    // Whoever has signed in meanwhile would join, and pay.
    session.ensureCurrent();
    // Noted before the question: the place may be given, and the app end before the answer arrives.
    note.add({ state: 'unconfirmed', trace: undefined });
    const membership = await askForPlace(store, pool.id);
    session.ensureCurrent();
    if (!membership?.join_action) return settle(store, pool.id);
    await payFee(store, pool, membership.join_action, note);
    await awaitConfirmation(store, pool, note);
  } finally {
    if (note.isPayerSignedIn) dispatch(triviaActions.setJoining(false));
  }
}

/** The fee is paid: the join has succeeded, whatever becomes of this read. */
async function awaitConfirmation(store: WalletStore, pool: Pool, note: PaymentNote): Promise<void> {
  await sleep(CONFIRMATION_DELAY);
  if (!note.isPayerSignedIn) return;
  const { data, isError } = await store.dispatch(fetchPool(pool.id));
  // After a failed read the data are those of an earlier one.
  if (!isError && note.isPayerSignedIn && hasPlace(data?.membership)) settle(store, pool.id);
}

type JoinAction = NonNullable<Membership['join_action']>;

/** What the note of a signed fee says of it. */
interface FeeDetails {
  begunAt: number;
  action: JoinAction;
}

/**
 * What became of a fee whose end nobody has told. One that never reached the chain goes out again as it was signed, while
 * the place is still to be had for it. That takes a tap of whoever has signed it.
 */
async function finishFee(store: WalletStore, pool: Pool, note: PaymentNote, record: PaymentRecord) {
  const end = await findPaymentEnd(store, record);
  const canJoinLate = Boolean(feature_wallet_trivia_join_after_start_enabled.select(store.getState()));
  const { isChanceMissed, isFullRound } = getTriviaStatus(pool, undefined, canJoinLate);
  if (end !== 'unknown' || isChanceMissed || isFullRound || !note.isPayerSignedIn) return end;
  const { action } = (record.details ?? {}) as Partial<FeeDetails>;
  const place = await askForPlace(store, pool.id);
  const isSame = place?.join_action && isEqual(place.join_action, action);
  return isSame && note.isPayerSignedIn ? finishPayment(store, record) : end;
}

async function payFee(store: WalletStore, pool: Pool, action: JoinAction, note: PaymentNote): Promise<void> {
  const { amount, receiver_account_id: receiverId, memo } = action;
  const shown = new BN(pool.join_fee.roziv).plus(pool.service_fee.roziv);
  if (!new BN(amount.roziv).lte(shown)) {
    // The card is to show the new one.
    await store.dispatch(fetchPool(pool.id));
    throw new FeeChangedError();
  }
  // The memo may name the user, and the note of a payment outlives a log-out.
  const end = await payOnce(store, `${getFeeKind(pool.id)}/${getAccountMark(memo)}` as PaymentPurpose, {
    isWalletRegistered: true,
    amount: feeLess(amount.roziv),
    transaction: { receiverId, memo },
    onSigned(hash, bytes) {
      const details: FeeDetails = { begunAt: Date.now(), action };
      note.add({ state: 'unknown', trace: { hash, bytes }, details });
    },
  }).catch((error: unknown) => {
    note.add({ state: 'unconfirmed', trace: undefined });
    throw error;
  });
  note.end(end);
  if (end === 'unknown') throw new UnknownOutcomeError();
}

/**
 * Finds out what became of a fee whose answer was lost, so that whoever hasn't paid still can. On a tap it is also sent
 * again where it never arrived.
 */
export async function lookUpFee(store: WalletStore, isTapped: boolean): Promise<void> {
  const { pool, membership, isJoining } = store.getState().trivia;
  if (!pool || isJoining) return;
  const note = new PaymentNote(store, getJoinPurpose(pool.id));
  if (!note.record) return;
  if (hasPlace(membership)) return settle(store, pool.id);
  if (note.record.state !== 'unknown') return;
  const end = await (isTapped
    ? finishFee(store, pool, note, note.record)
    : findPaymentEnd(store, note.record));
  if (end === 'done') {
    note.end('done');
    if (isTapped) await awaitConfirmation(store, pool, note);
  } else if (end === 'failed') note.add({ state: 'unconfirmed', trace: undefined });
  else for (const purpose of getPurposes(store, pool.id)) doubt(new PaymentNote(store, purpose));
}
