/*
 * Runs claims of lesson rewards against a sandbox server and chain, and counts the fee transfers
 * that reach the `learn` service account. Each test starts its own wallet, plans the server's
 * answers through `wallet.control`, then claims through `payForReward`. Most tests claim again
 * after a failure or a success, because the rule they guard is that one reward costs at most one
 * fee.
 */
import { waitFor } from '@testing-library/react';
import { startWallet } from 'src/testing/startWallet';
import { serviceAccounts } from '../../../sandbox/chain/serviceAccounts';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { courses } from '../../../sandbox/features/learn/catalogue';

// The app's pauses between two looks take a twentieth of their time.
jest.mock('src/utils/sleep', () => ({
  // A pause of 2000 ms lasts 100 ms here. `Date.now` is unaffected, so limits measured by the
  // clock keep their full length.
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 20)),
}));

const reward = { id: 7, state: 'pending', amount_human: '5', token_name: 'roziv', memo: 'reward 7' };

let wallet: Awaited<ReturnType<typeof startWallet>>;
beforeEach(async () => {
  wallet = await startWallet();
});
// Restores `Date.now` too, which the first test replaces.
afterEach(() => {
  jest.restoreAllMocks();
  return wallet.sandbox.close();
});

it('gives the server time to see a fee that a log-out has made untraceable, before it pays again', async () => {
  const { getClaimPurposes, payForReward } = await import('./rewardClaim');
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const claim = () => payForReward(wallet.store, { reward, lessonId: courses[0]!.id, fee: 1 });
  const countFees = () => transfersTo(wallet.sandbox.world, serviceAccounts.learn).length;
  // Leaves the note of a fee whose outcome is unknown, as if an earlier claim had sent it.
  new PaymentNote(wallet.store, getClaimPurposes(reward.id).fee).add({ state: 'unknown' });

  await expect(claim()).rejects.toThrow();
  await expect(claim()).rejects.toThrow();
  expect(countFees()).toBe(0);

  // The clock jumps 11 minutes ahead and stands still there. The first claim after that is still
  // rejected; the next one pays the single fee.
  const later = Date.now() + 11 * 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  await expect(claim()).rejects.toThrow();
  await claim();
  expect(countFees()).toBe(1);
});

describe('after a passed quiz', () => {
  // An error answer by itself. Whether the server has carried out the request all the same is set
  // by `carriedOut` where the answer is planned.
  const refused = { status: 422, body: { errors: [{ code: 'already_claimed', status: 422 }] } };

  async function pass() {
    const { getLesson, answerToQuiz } = await import('./learnRequests');
    const { getClaimPurposes, payForReward } = await import('./rewardClaim');
    const { PaymentNote } = await import('src/shared/payments/PaymentNote');
    const { dispatch } = wallet.store;
    // The lesson must be read first: `answerToQuiz` looks the quiz up among the known lessons and
    // throws if it finds none.
    await dispatch(getLesson({ id: 44 })).unwrap();
    const { data } = await dispatch(answerToQuiz({ quizId: 'quiz-44', answers: { '44-q1': 1 } })).unwrap();
    const earned = data.quiz_latest_attempt!.token_reward!;
    return {
      id: earned.id,
      claim: (fee = 0.1) => payForReward(wallet.store, { reward: earned, lessonId: 44, fee }),
      request: new PaymentNote(wallet.store, getClaimPurposes(earned.id).request),
    };
  }
  const countFees = () => transfersTo(wallet.sandbox.world, serviceAccounts.learn).length;

  // In both rows the server carries out the request but answers with an error. The claim must
  // still find the reward claimed and pay, and the second claim must add no fee.
  it.each([
    ['its answer was lost', { status: 502, carriedOut: true }],
    ['a copy of it was refused', { ...refused, carriedOut: true }],
  ])('pays for a request that was heard, though %s', async (_, plan) => {
    const { claim } = await pass();
    await wallet.control('POST answers', { match: 'token_rewards', ...plan });
    await claim();
    await claim();
    expect(countFees()).toBe(1);
  });

  // With a balance of 0 NEAR, any transaction would need money that isn't there. The second claim
  // must also succeed without a second request, hence the one request in the log.
  it('claims a reward also where that costs nothing, without NEAR and without a transaction', async () => {
    const { claim } = await pass();
    await wallet.control('PATCH balances/sandy.roziv.near', { NEAR: '0' });
    await expect(claim(0)).resolves.toBeUndefined();
    await expect(claim(0)).resolves.toBeUndefined();
    expect(countFees()).toBe(0);
    expect(await wallet.control('GET requests?match=token_rewards')).toHaveLength(1);
    expect(await wallet.control('GET requests?match=send_tx')).toEqual([]);
  });

  // The same lost answer is judged by the fee: at 0.1 the failure is a definite one, as no money
  // has left yet, while at 0 the request was the whole claim, so its outcome is unknown.
  it.each([
    ['nothing was paid', 0.1, false],
    ['it may have gone through where it costs nothing', 0, true],
  ])('says after a request of which nobody can tell that %s', async (_, fee, isUnknown) => {
    const { isUnknownOutcome } = await import('src/utils/nearErrorHelpers');
    const { claim } = await pass();
    // The delay of a second leaves time to plan the failing lesson reads below before this answer
    // arrives.
    await wallet.control('POST answers', { match: 'token_rewards', status: 502, delayMs: 1000 });
    // Catching at once keeps the rejection handled during the waits and turns it into a boolean. A
    // claim that succeeded would give undefined and match neither row.
    const failure = claim(fee).catch(isUnknownOutcome);
    await waitFor(async () =>
      expect(await wallet.control('GET requests?match=token_rewards')).toHaveLength(1),
    );
    // With the lesson unreadable, the claim can't learn from it whether the request was heard.
    await wallet.control('POST answers', { match: 'lessons/44', status: 502, times: 999 });

    expect(await failure).toBe(isUnknown);
    await wallet.control('DELETE answers');
    await claim(fee);
    expect(countFees()).toBe(fee > 0 ? 1 : 0);
  });

  // First a refusal that was not carried out: the error reaches the caller and no fee is sent.
  it('pays nothing for a refused one, and goes on with one that the end of the app has cut off', async () => {
    const { claim, request, id } = await pass();
    await wallet.control('POST answers', { match: 'token_rewards', ...refused });
    await expect(claim()).rejects.toMatchObject(refused.body);
    expect(countFees()).toBe(0);

    const { claimTokenReward } = await import('./rewardClaim');
    // Noting the request and sending it without `payForReward` leaves the state of an app that
    // ended before the fee. The claim that follows must pay it once.
    request.begin();
    await wallet.store.dispatch(claimTokenReward({ id })).unwrap();
    await claim();
    expect(countFees()).toBe(1);
  });
});
