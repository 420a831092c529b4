import { RewardState } from 'src/ClaimAll/store/tokenRewardsApi';
import { createApiThunk } from 'src/shared/api/apiThunk';
import { failBeforePayment } from 'src/shared/api/changeOnce';
import { readAfterChange } from 'src/shared/api/fresh';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { doubt } from 'src/shared/payments/doubt';
import { findPaymentEnd } from 'src/shared/payments/findTracedEnd';
import { payOnce } from 'src/shared/payments/payOnce';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { getAccount } from 'src/shared/store/account';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getTokenAmount } from 'src/utils/amounts';
import { toWireAmount } from 'src/utils/decimal';
import type { Id } from 'src/utils/ids';
import { feeLess } from 'src/utils/transferAmount';
import { getClaimingStatusFromReward } from './claimStatus';
import { learnApi } from './learnRequests';
import type { GrantedReward } from './records';

export const claimTokenReward = createApiThunk('api/claimTokenReward', async ({ id }: { id: Id }) => {
  await httpClient.post(path`/api/v1/token_rewards/${id}/claim`);
});

/** The notes of a claim: the fee, and the request before it. A server may refuse to hear that twice. */
export const getClaimPurposes = (rewardId: Id): { fee: PaymentPurpose; request: PaymentPurpose } => ({
  fee: `lesson_fee/${rewardId}`,
  request: `lesson_request/${rewardId}`,
});

interface Claim {
  reward: GrantedReward;
  lessonId: Id;
  fee: number;
}

/** The server has the fee: there is nothing left to pay. */
const hasFee = (state?: string) => state === RewardState.CLAIMING || state === RewardState.COMPLETED;

/**
 * Asks for a reward and pays the claim's fee, each once, however often this is tried and wherever the app has ended
 * meanwhile. Then the server pays the reward. Fails when the fee is not paid, or nobody knows whether it is.
 */
export async function payForReward(store: WalletStore, { reward, lessonId, fee }: Claim): Promise<void> {
  const { dispatch, getState } = store;
  const purposes = getClaimPurposes(reward.id);
  const request = new PaymentNote(store, purposes.request);
  const payment = new PaymentNote(store, purposes.fee);
  const session = watchSession(store);
  const readState = async () => {
    // The lesson is read by its id: another one may be open by now.
    const lesson = await dispatch(readAfterChange(learnApi.endpoints.getLesson, lessonId)).unwrap();
    return lesson.quiz_latest_attempt?.token_reward?.state;
  };
  const isAsked = (state?: string) => getClaimingStatusFromReward(state) !== 'awaiting';

  const state = await readState();
  // Another phone has begun to claim it, and pays.
  const isForeign = isAsked(state) && !request.record && !payment.record;
  if (hasFee(state) || isForeign) return;
  // The fee is paid only after the question: with a note of it, or of an answer, nothing has to be asked again.
  if (!isAsked(state) && !payment.record && request.record?.state !== 'paid') {
    const asked = request.changeOnce(
      () => dispatch(claimTokenReward({ id: reward.id })).unwrap(),
      async () => isAsked(await readState()),
    );
    await (fee > 0 ? asked.catch(failBeforePayment) : asked);
  }

  // Whoever has signed in meanwhile would pay.
  session.ensureCurrent();
  // Without a fee the question was all.
  if (!(fee > 0)) return payment.end('done');
  const receiverId = getAccount(getState())?.system_accounts?.learn_account_address;
  if (!receiverId) throw new Error('The address for the fee is missing');
  const amount = toWireAmount(getTokenAmount(String(fee), getRozivDecimals(getState())));
  const transfer = {
    isWalletRegistered: true,
    amount: feeLess(amount),
    transaction: { receiverId, memo: reward.memo },
  };
  const end = await payOnce(store, purposes.fee, transfer);
  if (end === 'done') return;
  doubt(payment);
  throw new UnknownOutcomeError();
}

/** Finds out what became of a fee whose end nobody has told. It only reads. */
export async function lookUpClaimFee(store: WalletStore, rewardId: Id): Promise<void> {
  const payment = new PaymentNote(store, getClaimPurposes(rewardId).fee);
  if (payment.record && (await findPaymentEnd(store, payment.record)) === 'done') payment.end('done');
}
