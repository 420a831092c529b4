import { waitFor as waitUntil } from '@testing-library/react';
import { buyBattleCoins, sellBattleCoins } from 'src/Nft/exchange/exchange';
import { sendActions } from 'src/Portfolio/store/send/sendSlice';
import { appApi } from 'src/shared/api/appApi';
import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import type { PaymentKind } from 'src/shared/payments/paymentKinds';
import { paymentNotesActions } from 'src/shared/payments/paymentNotesSlice';
import type { RunningPayment } from 'src/shared/payments/runningPaymentsSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { BN } from 'src/utils/decimal';

const mockShow = jest.fn();
const mockFindEnd = jest.fn<Promise<TracedEnd>, []>();
beforeEach(() => {
  mockShow.mockClear();
  mockFindEnd.mockReset().mockResolvedValue({ end: 'done' });
});
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual<object>('src/shared/toasts'),
  useToast: () => ({ show: mockShow }),
}));
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 20)),
}));
jest.mock('src/shared/afterStart', () => ({ afterStart: (work: () => void) => void work() }));
jest.mock('src/shared/payments/findTracedEnd', () => ({
  findTracedEnd: () => mockFindEnd(),
}));

const relayed = (kind: PaymentKind): RunningPayment => ({ id: kind, kind, purposes: [0] });

async function restart(...payments: RunningPayment[]) {
  return restartAfter(await startWallet(), ...payments);
}

/** What a restart leaves of these payments, and of those that have begun already. */
async function restartAfter(
  { sandbox, store }: Awaited<ReturnType<typeof startWallet>>,
  ...payments: RunningPayment[]
) {
  const { runningPaymentsActions } = await import('src/shared/payments/runningPaymentsSlice');
  const { useCutOffPayments } = await import('./useCutOffPayments');
  for (const payment of payments) store.dispatch(runningPaymentsActions.began(payment));
  const { runningPayments } = store.getState();
  const restarted = {
    ...store,
    getState: () => ({ ...store.getState(), runningPayments: { ...runningPayments, own: {} } }),
  };
  const { act, waitFor } = mountHook(restarted, useCutOffPayments);
  return { sandbox, act, waitFor, getNoted: () => Object.keys(store.getState().runningPayments.payments) };
}

it('leaves it to the AI to tell of a question, and tells of other payments', async () => {
  const { sandbox, waitFor, getNoted } = await restart(relayed('ai_question'), relayed('poll_answer'), {
    id: 'request',
    kind: 'chain/signAndSendTransactions',
    trace: { hash: 'h1' },
    steps: { done: 0, count: 2 },
  });
  await waitFor(() => expect(getNoted()).toEqual([]));
  expect(mockShow).toHaveBeenCalledTimes(2);
  // Nobody has sent the second transaction of that request.
  const messages = mockShow.mock.calls.map(([{ message }]) => message);
  expect(messages).toContainEqual(expect.stringMatching(/^Only a part/));
  expect(mockShow.mock.calls.map(([{ eventType }]) => eventType).sort()).toEqual(['in_doubt', 'success']);
  sandbox.close();
});

it('tells of a plain transfer, and leaves it to the Send screen and to a draw to tell of their own', async () => {
  const wallet = await startWallet();
  const { dispatch } = wallet.store;
  const result = { account: { account_id: 'maya.roziv.near' }, amount: '5', selectedToken: 'ROZIV' } as const;
  dispatch(sendActions.sent({ result, trace: { hash: 'sent' } }));
  const record = { state: 'unknown', trace: { hash: 'entry' } } as const;
  dispatch(paymentNotesActions.noted({ accountId: 'sandy.roziv.near', purpose: 'draw/102', record }));

  const { sandbox, waitFor, getNoted } = await restartAfter(
    wallet,
    { id: '1', kind: 'chain/sendToken', trace: { hash: 'sent' } },
    { id: '2', kind: 'chain/sendToken', trace: { hash: 'entry' } },
    { id: '3', kind: 'chain/sendToken', trace: { hash: 'plain' } },
    { id: '4', kind: 'chain/sendNear', trace: { hash: 'plain NEAR' } },
  );
  await waitFor(() => expect(getNoted()).toEqual([]));
  expect(mockShow.mock.calls.map(([{ title }]) => title)).toEqual(['Your last payment', 'Your last payment']);
  sandbox.close();
});

it.each<[PaymentKind, Partial<TracedEnd>, Partial<RunningPayment>]>([
  ['chain/signAndSendTransactions', { error: { isLate: true } }, { steps: { done: 0, count: 1 } }],
  // The chain knows no such transaction, and so can't say that nothing was paid.
  ['custom_transaction_sequence', { failedHash: 'h1' }, { purposes: [0] }],
])('does not offer a request again whose first step may have paid: %s', async (kind, found, details) => {
  mockFindEnd.mockResolvedValue({ end: 'failed', ...found });
  const { sandbox, waitFor } = await restart({ id: 'request', kind, ...details });
  await waitFor(() => expect(mockShow).toHaveBeenCalledTimes(1));
  expect(mockShow.mock.calls[0][0].message).toMatch(/Check before you try again/);
  sandbox.close();
});

it('looks again when the network is back before a look without it has ended', async () => {
  let giveUp = (_: TracedEnd) => {};
  mockFindEnd.mockReturnValueOnce(new Promise((resolve) => (giveUp = resolve)));
  const { sandbox, act, waitFor, getNoted } = await restart(relayed('poll_answer'));
  await waitFor(() => expect(mockFindEnd).toHaveBeenCalledTimes(1));
  for (const isConnected of [false, true, false, true])
    await act(async () => window.rozivWorld!.setNetwork!({ isConnected, isInternetReachable: isConnected }));
  expect(mockFindEnd).toHaveBeenCalledTimes(1);
  giveUp({ end: 'unknown', isUnread: true });
  await waitFor(() => expect(getNoted()).toEqual([]));
  expect(mockFindEnd).toHaveBeenCalledTimes(2);
  expect(mockShow).toHaveBeenCalledTimes(1);
  sandbox.close();
});

it('tells nothing as long as nobody answers, and keeps the payment for the next look', async () => {
  mockFindEnd.mockResolvedValue({ end: 'unknown', isUnread: true });
  const { sandbox, waitFor, getNoted } = await restart(relayed('poll_answer'));
  await waitFor(() => expect(mockFindEnd).toHaveBeenCalled());
  await Promise.resolve();
  expect(getNoted()).toEqual(['poll_answer']);
  expect(mockShow).not.toHaveBeenCalled();
  sandbox.close();
});

it.each([
  { coin: 'Roziv', exchange: buyBattleCoins, amount: '2.5', request: 'send_tx', coinsLeft: 25_000 },
  {
    coin: 'battle coins',
    exchange: sellBattleCoins,
    amount: '20000',
    request: 'bc_to_roziv',
    coinsLeft: 5000,
  },
])(
  'tells of $coin that the battle wallet was exchanging',
  async ({ exchange, amount, request, coinsLeft }) => {
    const wallet = await startWallet();
    const { sandbox, store, control } = wallet;
    const player = 'players/sandy.roziv.near';
    await store.dispatch(appApi.endpoints.getAccount.initiate());
    await control(`PATCH ${player}`, { onboarding_challenges_played: 5, battle_coins: 25_000 });
    await control('POST answers', { match: request, delayMs: 5000 });
    const exchanged = exchange(store, new BN(amount));
    await waitUntil(async () => {
      expect(Object.keys(store.getState().runningPayments.payments)).toHaveLength(1);
      expect(await control(`GET ${player}`)).toMatchObject({ battle_coins: coinsLeft });
    });

    const { waitFor } = await restartAfter(wallet);
    await waitFor(() => expect(mockShow).toHaveBeenCalledTimes(1));
    expect(mockShow).toHaveBeenCalledWith(
      expect.objectContaining({ message: 'It went through while the app was closed.' }),
    );
    await exchanged;
    sandbox.close();
  },
);
