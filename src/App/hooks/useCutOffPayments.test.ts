import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';

const mockShow = jest.fn();
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual<object>('src/shared/toasts'),
  useToast: () => ({ show: mockShow }),
}));
jest.mock('src/shared/afterStart', () => ({ afterStart: (work: () => void) => void work() }));
jest.mock('src/shared/payments/findTracedEnd', () => ({
  findTracedEnd: () => Promise.resolve({ end: 'done' }),
}));

it('leaves it to the AI to tell of a question, and tells of other payments', async () => {
  const { sandbox, store } = await startWallet();
  const { runningPaymentsActions } = await import('src/shared/payments/runningPaymentsSlice');
  const { useCutOffPayments } = await import('./useCutOffPayments');
  for (const kind of ['ai_question', 'poll_answer']) {
    store.dispatch(runningPaymentsActions.began({ id: kind, kind, purposes: [0] }));
  }
  const request = { id: 'request', kind: 'chain/signAndSendTransactions', trace: { hash: 'h1' } };
  store.dispatch(runningPaymentsActions.began({ ...request, steps: { done: 0, count: 2 } }));
  // As a restart leaves them.
  const { runningPayments } = store.getState();
  const restarted = {
    ...store,
    getState: () => ({ ...store.getState(), runningPayments: { ...runningPayments, own: {} } }),
  };
  const { waitFor } = mountHook(restarted, useCutOffPayments);
  await waitFor(() => expect(store.getState().runningPayments.payments).toEqual({}));
  expect(mockShow).toHaveBeenCalledTimes(2);
  // Nobody has sent the second transaction of that request.
  const messages = mockShow.mock.calls.map(([{ message }]) => message);
  expect(messages).toContainEqual(expect.stringMatching(/^Only a part/));
  sandbox.close();
});
