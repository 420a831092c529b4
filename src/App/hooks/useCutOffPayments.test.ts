import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import type { RunningPayment } from 'src/shared/payments/runningPaymentsSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';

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
jest.mock('src/shared/afterStart', () => ({ afterStart: (work: () => void) => void work() }));
jest.mock('src/shared/payments/findTracedEnd', () => ({
  findTracedEnd: () => mockFindEnd(),
}));

const relayed = (kind: string): RunningPayment => ({ id: kind, kind, purposes: [0] });

/** What a restart leaves of these payments. */
async function restart(...payments: RunningPayment[]) {
  const { sandbox, store } = await startWallet();
  const { runningPaymentsActions } = await import('src/shared/payments/runningPaymentsSlice');
  const { useCutOffPayments } = await import('./useCutOffPayments');
  for (const payment of payments) store.dispatch(runningPaymentsActions.began(payment));
  const { runningPayments } = store.getState();
  const restarted = {
    ...store,
    getState: () => ({ ...store.getState(), runningPayments: { ...runningPayments, own: {} } }),
  };
  const { waitFor } = mountHook(restarted, useCutOffPayments);
  return { sandbox, waitFor, getNoted: () => Object.keys(store.getState().runningPayments.payments) };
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
