/*
 * Checks that an approval leads to a payment only if it matches the order and the user who swiped
 * is still signed in. The approval is held back by a promise that the test settles itself, which
 * leaves time to change the user between the swipe and the answer. The payment is a mock whose
 * calls are counted.
 */
import { clearState } from 'src/shared/store/clearState';
import { addWallet } from '../../../sandbox/wallet/wallets';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { BN, type Units } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import type { JarProduct } from '../model/records';
import { useDirectJarDeposit } from './useDirectJarDeposit';

/**
 * `answer` does nothing until the hook asks for an approval; then it becomes the function that
 * settles that request. Jest lifts the mock factories above this line and lets them refer to outer
 * variables only if their names begin with `mock`.
 */
const mockApproval = { answer: (_args: object) => {}, createJar: jest.fn() };
jest.mock('./useJarEndings', () => ({ useJarEndings: () => ({ openCreated() {} }) }));
jest.mock('./useDurationOfProduct', () => ({ useDurationOfProduct: () => 30 }));
jest.mock('../store/readsAfterPayment', () => ({
  readAfterCreation: () => () => undefined,
  readAfterRefusal: () => () => undefined,
}));
jest.mock('src/shared/errors/useHandleError', () => ({ useHandleError: () => () => {} }));
jest.mock('../chain/createJar', () => ({
  createJar: () => () => ({ unwrap: mockApproval.createJar }),
}));
// Replaces one endpoint and keeps the rest of the real API, which the store is built with.
jest.mock('../store/growApi', () => {
  const { growApi, ...rest } = jest.requireActual('../store/growApi');
  const unwrap = () => new Promise((resolve) => (mockApproval.answer = (args) => resolve({ args })));
  const jarApproval = { initiate: () => () => ({ unwrap }) };
  return { ...rest, growApi: { ...growApi, endpoints: { ...growApi.endpoints, jarApproval } } };
});

const order = { receiver_id: 'jars.roziv.near', amount: '1' };

// The order is for 1 to the jars contract. Another amount, another receiver or another user must
// each be enough to stop it.
it.each([
  [order, 'the same user', 1],
  [order, 'the next user', 0],
  [{ ...order, amount: '2' }, 'the same user', 0],
  [{ ...order, receiver_id: 'mallory.near' }, 'the same user', 0],
])('a jar of 1, approved as %j while %s is there, is paid %i times', async (approved, user, times) => {
  mockApproval.createJar.mockClear();
  const { sandbox, store, signIn } = await startWallet();
  const { result, act, waitFor } = mountHook(store, () =>
    useDirectJarDeposit({
      product: { id: 1 } as unknown as JarProduct,
      size: '1',
      transferAmount: feeLess('1' as Units),
      stakedTotal: new BN(1n),
      failureTitle: {},
    }),
  );

  // Returns while the run still waits for its approval, since `create` doesn't hand out the run's
  // promise.
  await act(async () => result.current.create());
  if (user === 'the next user') {
    await act(async () => {
      await clearState(store.dispatch);
      await signIn(addWallet(sandbox.world, 'next', { ROZIV: '5', NEAR: '1' }).phrase);
    });
  }
  await act(async () => mockApproval.answer(approved));
  // The run ends in all four cases, also when it pays nothing, so the count below is final.
  await waitFor(() => expect(result.current.isRunning).toBe(false));
  sandbox.close();
  expect(mockApproval.createJar).toHaveBeenCalledTimes(times);
});
