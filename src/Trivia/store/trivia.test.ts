import { appApi } from 'src/shared/api/appApi';
import { FRESH } from 'src/shared/api/fresh';
import { paymentNotesActions } from 'src/shared/payments/paymentNotesSlice';
import { FeeChangedError, UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { getAccountMark } from 'src/utils/getAccountMark';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { hooks } from '../startUp';
import { getIsFeeUnpaid } from './joinRun';
import { enterPromotedPool, readPromotedPool, readPromotion } from './promotedPool';
import type { Membership, Pool } from './records';
import { fetchPool } from './triviaApi';
import { createTriviaOperations } from './triviaOperations';
import { triviaActions } from './triviaSlice';
import { getTriviaStatus } from './triviaStatus';

describe('in the promoted pool', () => {
  async function start() {
    const wallet = await startWallet();
    await wallet.store.dispatch(fetchPool(12)).unwrap();
    const plan = (match: string, data: object) =>
      wallet.control('POST answers', { match, status: 200, body: { data } });
    return { ...wallet, plan, trivia: createTriviaOperations(wallet.store) };
  }

  it('a join that has paid the fee succeeds, also when the pool cannot be read afterwards', async () => {
    const { sandbox, control, plan, trivia } = await start();
    const amount = { roziv: '10000000000000000000', human: '10' };
    const join_action = { amount, receiver_account_id: 'trivia.roziv.near', memo: 'trivia:12' };
    await plan('ask_to_join', { membership: { state: 'pending', join_action } });
    await control('POST answers', { match: 'GET /wallet/api/v1/trivia', status: 500 });

    await trivia.askToJoin().finally(sandbox.close);
    expect(transfersTo(sandbox.world, 'trivia.roziv.near')).toMatchObject([
      { amount: 10n ** 19n, memo: 'trivia:12' },
    ]);
  });

  it('a fee that the chain refuses can be paid by the next try, and one that has grown is not paid', async () => {
    const { sandbox, store, control, plan, trivia } = await start();
    const countFees = () => transfersTo(sandbox.world, 'trivia.roziv.near').length;
    try {
      await control('PATCH balances/sandy.roziv.near', { ROZIV: '0' });
      await expect(trivia.askToJoin()).rejects.toBeDefined();
      await trivia.refresh();
      expect(store.getState().trivia.membership?.state).toBe('pending');
      expect(getIsFeeUnpaid(store.getState())).toBe(true);

      await control('PATCH balances/sandy.roziv.near', { ROZIV: '99' });
      const amount = { roziv: '12000000000000000000', human: '12' };
      const join_action = { amount, receiver_account_id: 'trivia.roziv.near', memo: 'trivia:12' };
      await plan('ask_to_join', { membership: { state: 'pending', join_action } });
      await expect(trivia.askToJoin()).rejects.toBeInstanceOf(FeeChangedError);
      expect(countFees()).toBe(0);

      await trivia.askToJoin();
      expect(countFees()).toBe(1);
      expect(store.getState().trivia.membership?.state).toBe('joined');
      expect(store.getState().paymentNotes.notes).toEqual({});
    } finally {
      sandbox.close();
    }
  });

  it('a fee that a log-out has left without a trace can be paid anew when nothing comes of it', async () => {
    const { sandbox, store, control, plan, trivia } = await start();
    const now = jest.spyOn(Date, 'now');
    try {
      const accountId = 'sandy.roziv.near';
      for (const purpose of ['trivia/12', `trivia_fee/12/${getAccountMark('trivia:12')}`] as const)
        store.dispatch(paymentNotesActions.noted({ accountId, purpose, record: { state: 'unknown' } }));
      await control(`PUT trivia/memberships/${accountId}`, { state: 'pending' });
      await trivia.refresh();
      await expect(trivia.askToJoin()).rejects.toBeInstanceOf(UnknownOutcomeError);

      const later = Date.now() + 11 * 60_000;
      now.mockImplementation(() => later);
      await trivia.refresh();
      expect(getIsFeeUnpaid(store.getState())).toBe(true);
      const amount = { roziv: '10000000000000000000', human: '10' };
      const join_action = { amount, receiver_account_id: 'trivia.roziv.near', memo: 'trivia:12' };
      await plan('ask_to_join', { membership: { state: 'pending', join_action } });
      await trivia.askToJoin();
      expect(transfersTo(sandbox.world, 'trivia.roziv.near')).toHaveLength(1);
    } finally {
      now.mockRestore();
      sandbox.close();
    }
  });

  it('a place that was given is paid for by the same swipe, though the answer was lost', async () => {
    const { sandbox, store, control, trivia } = await start();
    try {
      await control('POST answers', { match: 'ask_to_join', status: 502, carriedOut: true });
      await trivia.askToJoin();
      expect(transfersTo(sandbox.world, 'trivia.roziv.near')).toHaveLength(1);
      expect(store.getState().trivia.membership?.state).toBe('joined');
    } finally {
      sandbox.close();
    }
  });

  it('a round whose start was carried out, though its answer was lost, goes on with the next try', async () => {
    const { sandbox, store, control, trivia } = await start();
    try {
      await control('PUT trivia/memberships/sandy.roziv.near', { state: 'joined' });
      await control('POST answers', { match: 'quiz/start', status: 502, carriedOut: true });
      await expect(trivia.start()).rejects.toBeDefined();
      await trivia.start();
      const { membership, questions } = store.getState().trivia;
      expect(membership?.quiz_progress).toEqual({ state: 'playing', question_index: 0 });
      expect(questions[0]?.text).toBeTruthy();
    } finally {
      sandbox.close();
    }
  });

  it('a right answer whose reply was lost leads on to the question that is open now', async () => {
    const { sandbox, store, control, trivia } = await start();
    try {
      await control('PUT trivia/memberships/sandy.roziv.near', { state: 'joined' });
      const { question } = await trivia.start();
      await control('POST answers', { match: 'quiz/answer', status: 502, carriedOut: true });
      await expect(trivia.answer({ question_id: question!.id, answer_id: 2 })).rejects.toBeDefined();
      expect(await trivia.catchUp(0)).toBe(1);
      expect(store.getState().trivia.questions[1]?.text).toMatch(/^Where does the Inca Trail/);
      expect(await trivia.catchUp(1)).toBeUndefined();
    } finally {
      sandbox.close();
    }
  });

  it('an answer stores its explanation and the next question, and a slower read does not undo it', async () => {
    const { sandbox, store, control, plan, trivia } = await start();
    const membership = { state: 'joined', quiz_progress: { state: 'playing', question_index: 1 } };
    const [next_question, previous_question_info] = [{ id: 'q2' }, { title: 'Right' }];
    await plan('quiz/answer', { membership, next_question, previous_question_info });
    await control('POST answers', { match: 'GET /wallet/api/v1/trivia', delayMs: 3000 });

    await Promise.all([trivia.refresh(), trivia.answer({ question_id: 'q1', answer_id: 3 })]).finally(
      sandbox.close,
    );
    expect(store.getState().trivia).toMatchObject({
      membership,
      questions: { 1: next_question },
      blurbs: { q1: previous_question_info },
    });
  });
});

it('a pool leaves the app when it is no longer promoted, or has lost its quiz', async () => {
  const { sandbox, store, control } = await startWallet();
  const promote = async (isPromoted: boolean) => {
    await control('PATCH flags', { feature_trivia_api_access: isPromoted });
    const request = { 'wallet.user_has_telegram_app': false };
    await store.dispatch(appApi.endpoints.getConfig.initiate(request, FRESH)).unwrap();
  };
  await promote(true);
  const { act, waitFor, unmount } = mountHook(store, () => hooks.forEach((load) => load()));
  await waitFor(() => expect(store.getState().trivia.pool).toBeTruthy());

  await control('POST answers', { match: 'pools/12', status: 200, body: { data: { pool: { id: 12 } } } });
  await act(() => store.dispatch(fetchPool(12)));
  expect(store.getState().trivia.pool).toBeUndefined();
  await act(() => store.dispatch(fetchPool(12)));
  expect(store.getState().trivia.pool).toBeTruthy();

  await act(() => promote(false));
  await waitFor(() => expect(store.getState().trivia.pool).toBeUndefined());
  unmount();
  sandbox.close();
});

it('whoever enters trivia finds the pool that is promoted now, and nobody loses the one that is open', async () => {
  const { sandbox, store, control } = await startWallet();
  const body = { data: { pool: { id: 11, quiz: {} } } };
  await control('POST answers', { match: 'pools/11', status: 200, body });
  await store.dispatch(fetchPool(11)).unwrap();
  await control('PATCH flags', { feature_trivia_api_access: true });
  await readPromotion(store);

  store.dispatch(triviaActions.screenOpened());
  await readPromotedPool(store);
  expect(store.getState().trivia.pool?.id).toBe(11);
  await enterPromotedPool(store).finally(sandbox.close);
  expect(store.getState().trivia.pool?.id).toBe(12);
});

const joined = (state?: string): Membership => ({ state: 'joined', quiz_progress: { state } });

it.each<[string, opensIn: number, Membership | undefined, canJoinLate: boolean, object]>([
  ['newcomer before the start', 60, undefined, false, { canAskToJoin: true, isChanceMissed: false }],
  ['newcomer in the last second', 0.9, undefined, false, { isGameStarted: true, isChanceMissed: true }],
  [
    'waiting user who may join late',
    -60,
    { state: 'pending' },
    true,
    { canAskToJoin: true, isChanceMissed: false },
  ],
  ['member who never played', -7200, joined(), false, { isGameEnded: true, isChanceMissed: true }],
  ['member who ran out of time', -7200, joined('expired'), false, { isChanceMissed: false }],
  ['winner before the payout', -60, joined('passed'), false, { isWinner: true, isPrizeAvailable: false }],
  [
    'winner who has collected',
    -60,
    { state: 'got_prize', quiz_progress: { state: 'passed' } },
    false,
    { gotPrize: true, isFullRound: false, isChanceMissed: false },
  ],
  ['newcomer without a place', 60, undefined, false, { isFullRound: true, isChanceMissed: false }],
])('knows where a %s stands', (_, opensIn, membership, canJoinLate, expected) => {
  const opens_at = Date.now() / 1000 + opensIn;
  const pool = { size: 50, max_pool_size: 50, quiz: { opens_at, closes_at: opens_at + 3600 } } as Pool;
  expect(getTriviaStatus(pool, membership, canJoinLate)).toMatchObject(expected);
});

it.each([
  ['after the start', { size: 20 }],
  ['when the pool is full', { size: 50 }],
])('whoever has paid has missed nothing while the place is confirmed %s', (_, { size }) => {
  const opens_at = Date.now() / 1000 - 60;
  const pool = { size, max_pool_size: 50, quiz: { opens_at, closes_at: opens_at + 3600 } } as Pool;
  const stand = (isFeeSent: boolean) => {
    const { isChanceMissed, isFullRound } = getTriviaStatus(pool, { state: 'pending' }, false, isFeeSent);
    return isChanceMissed || isFullRound;
  };
  expect([stand(true), stand(false)]).toEqual([false, true]);
});
