/*
 * Runs the hook against the test wallet's server to check that a lost answer still counts as
 * success and that a failure shows a toast.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useCompleteTelegramAccountLinking } from './useCompleteTelegramAccountLinking';

/**
 * The `mock` prefix lets Jest's hoisted factory refer to this variable.
 */
const mockShow = jest.fn();
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual('src/shared/toasts'),
  useToast: () => ({ show: mockShow }),
}));

it('takes accounts for linked when only the answer was lost, and tells a refusal', async () => {
  const { sandbox, store, control } = await startWallet();
  const { result, act } = mountHook(store, useCompleteTelegramAccountLinking);
  const link = () => act(() => result.current('token'));
  // The server does the linking but answers 502, so success can only be learned from the account
  // record.
  await control('POST answers', { match: 'account_linking/complete', status: 502, carriedOut: true });
  expect(await link()).toEqual({ username: expect.any(String) });
  expect(mockShow).not.toHaveBeenCalled();
  // The accounts are linked by now, so a repeat changes nothing in the record.
  expect(await link()).toBeUndefined();
  expect(mockShow).toHaveBeenCalledTimes(1);
  sandbox.close();
});
