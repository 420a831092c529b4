import type { RootState } from 'src/App/store/rootReducer';
import { changeOnce } from 'src/shared/api/changeOnce';
import { findPaymentEnd } from 'src/shared/payments/findTracedEnd';
import { payOnce } from 'src/shared/payments/payOnce';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import {
  getPaymentRecord,
  paymentNotesActions,
  type PaymentPurpose,
} from 'src/shared/payments/paymentNotesSlice';
import { FeeChangedError, UnknownOutcomeError } from 'src/shared/relayer/RunError';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { BN } from 'src/utils/decimal';
import { getAccountMark } from 'src/utils/getAccountMark';
import type { Id } from 'src/utils/ids';
import { sleep } from 'src/utils/sleep';
import { feeLess } from 'src/utils/transferAmount';
import type { Membership, Pool } from './records';
import { fetchPool, triviaApi } from './triviaApi';
import { getPool } from './triviaSelectors';
import { triviaActions } from './triviaSlice';

/** What the server needs to see a payment arrive. */
const CONFIRMATION_DELAY = 3000;

/** What is known of a user's fee for a pool. "unconfirmed" stands for a place that was given and surely not paid. */
const getJoinPurpose = (poolId: Id): PaymentPurpose => `trivia/${poolId}`;

/** Of the notes of what was sent for a pool. */
const getFeeKind = (poolId: Id) => `trivia_fee/${poolId}`;

/** The server has given the place for good: nothing has to be known of its fee any more. */
function settle({ dispatch, getState }: WalletStore, poolId: Id): void {
  const kind = `${getFeeKind(poolId)}/`;
  const purposes = Object.keys(getState().paymentNotes.notes) as PaymentPurpose[];
  const fees = purposes.filter((purpose) => purpose.startsWith(kind));
  dispatch(paymentNotesActions.settled([getJoinPurpose(poolId), ...fees]));
}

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
    // Nothing is paid yet: a place that can't be read may be asked for again.
    async () => (await dispatch(fetchPool(poolId))).data?.membership,
  );
  if ('membership' in answer) return answer.membership;
  // Only the answer to the question says how to pay.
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
      const end = await findPaymentEnd(store, note.record);
      if (end === 'unknown') throw new UnknownOutcomeError();
      if (end === 'done') {
        note.end(end);
        await dispatch(fetchPool(pool.id));
        return;
      }
    }
    // Whoever has signed in meanwhile would join, and pay.
    session.ensureCurrent();
    // Before the question: the place may be given, and the app end before the answer arrives.
    note.add({ state: 'unconfirmed', trace: undefined });
    const membership = await askForPlace(store, pool.id);
    session.ensureCurrent();
    if (!membership?.join_action) return settle(store, pool.id);
    await payFee(store, pool, membership.join_action, note);
    await sleep(CONFIRMATION_DELAY);
    // The fee is paid: the join has succeeded, whatever becomes of this read.
    if (note.isPayerSignedIn) await dispatch(fetchPool(pool.id));
  } finally {
    if (note.isPayerSignedIn) dispatch(triviaActions.setJoining(false));
  }
}

async function payFee(
  store: WalletStore,
  pool: Pool,
  { amount, receiver_account_id: receiverId, memo }: NonNullable<Membership['join_action']>,
  note: PaymentNote,
): Promise<void> {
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
    onSigned: (hash, bytes) =>
      note.add({ state: 'unknown', trace: { hash, bytes }, details: { begunAt: Date.now() } }),
  }).catch((error: unknown) => {
    note.add({ state: 'unconfirmed', trace: undefined });
    throw error;
  });
  note.end(end);
  if (end === 'unknown') throw new UnknownOutcomeError();
}

/** Finds out what became of a fee whose answer was lost, so that whoever hasn't paid still can. */
export async function lookUpFee(store: WalletStore): Promise<void> {
  const { pool, membership, isJoining } = store.getState().trivia;
  if (!pool || isJoining) return;
  const note = new PaymentNote(store, getJoinPurpose(pool.id));
  if (!note.record) return;
  // The server has seen the fee.
  if (membership && membership.state !== 'pending') return settle(store, pool.id);
  if (note.record.state !== 'unknown') return;
  const end = await findPaymentEnd(store, note.record);
  if (end === 'done') note.end('done');
  else if (end === 'failed') note.add({ state: 'unconfirmed', trace: undefined });
}
