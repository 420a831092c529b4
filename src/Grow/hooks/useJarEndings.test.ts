/*
 * Checks that the messages about how an operation ended reach the user who began it and stop after
 * a log-out. The hook stays mounted throughout, as it does for a run that outlives its session,
 * and the toasts are counted before and after.
 */
import { clearState } from 'src/shared/store/clearState';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useJarEndings } from './useJarEndings';

/**
 * One shared object, so that the toasts of every render are counted together.
 */
const mockToast = { show: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.mock('src/shared/navigation/appNavigation', () => ({ useAppNavigation: () => ({ navigate() {} }) }));
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual('src/shared/toasts'),
  useToast: () => mockToast,
}));
jest.mock('../store/readsAfterPayment', () => ({ readJarsAgain: () => () => undefined }));

it('tells how an operation ended to its user, and to nobody after a log-out', async () => {
  const { sandbox, store } = await startWallet();
  const { result, act } = mountHook(store, useJarEndings);
  const title = { id: 'title', defaultMessage: 'Withdrawal' };
  // Clears the count first, then ends an operation in three ways, each of which owes the user one
  // toast.
  const countToasts = () => {
    mockToast.show.mockClear();
    result.current.leaveUnknown();
    result.current.showSuccess(title, '5 ROZIV');
    result.current.showFailure(title, '5 ROZIV');
    return mockToast.show.mock.calls.length;
  };

  const whileSignedIn = countToasts();
  // The hook remembers the account it was mounted with. Once the store is cleared, that no longer
  // matches.
  await act(() => clearState(store.dispatch));
  sandbox.close();
  expect([whileSignedIn, countToasts()]).toEqual([3, 0]);
});
