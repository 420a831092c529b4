/*
 * Tests what the removal of a secret phrase does once its run has failed. The fee widget is
 * replaced by a stub that hands its callbacks to the test, which then plays the relayer by calling
 * them in order. The store is a small fake around the real security reducer, so hiding a phrase
 * and showing it again can be read from its state.
 */
import { act, render } from '@testing-library/react';
import type { AuthenticationMethod } from '../../../store/security/securityApi';
import type { RunCallbacks } from 'src/shared/relayer/runQuote';
import { RemoveSeedPhraseFeeableAction } from './RemoveSeedPhraseFeeableAction';
import { securityActions, securityReducer } from '../../../store/security/securitySlice';

const phrase: AuthenticationMethod = {
  id: '1',
  type: 'seed_phrase',
  name: '',
  public_key: 'key',
  created_at: 0,
};
let session = { session: { account_id: 'me.near', authentication_token: 'token' } };
let security: ReturnType<typeof securityReducer>;
let mockRun: RunCallbacks;
/**
 * Just the action that hides or shows a method reaches the reducer. Anything else gets a result
 * whose unwrap rejects, so lookups made through the store end without an answer.
 */
const mockStore = {
  getState: () => ({ session, security }),
  dispatch(action: { type: string }) {
    if (securityActions.toggleHiddenAuthenticationMethod.match(action))
      security = securityReducer(security, action);
    return { unwrap: () => Promise.reject(new Error('The chain gives no answer')) };
  },
};
jest.mock('react-intl', () => ({ useIntl: () => ({ formatMessage: String }) }));
jest.mock('src/shared/store/hooks', () => ({ useAppStore: () => mockStore, useAppSelector: () => true }));
jest.mock('src/shared/store/config/sharedFlags', () => ({
  ...jest.requireActual('src/shared/store/config/sharedFlags'),
  logoutIfKeyDoesntExist: { select: () => true },
}));
/**
 * Read at the time of the call, so a test can set it after the module is mocked. Jest lifts
 * jest.mock above the imports and lets the factory refer to outer variables when their names begin
 * with mock.
 */
let mockIsDeviceKeyGone = false;
jest.mock('../../../store/security/relayedKeys', () => ({
  ...jest.requireActual('../../../store/security/relayedKeys'),
  isDeviceKeyGone: async () => mockIsDeviceKeyGone,
}));
/**
 * Runs while the component waits for clearSequence, which lets a test change the session in the
 * middle of a log-out.
 */
let mockClearing: () => void;
jest.mock('src/shared/payments/findTracedEnd', () => ({ clearSequence: async () => mockClearing() }));
const mockLogOut = jest.fn();
jest.mock('src/shared/store/clearState', () => ({ clearState: () => mockLogOut() }));
jest.mock('src/shared/relayer/useQuoteId', () => ({ useQuoteId: () => ({ id: 'quote' }) }));
jest.mock('src/shared/toasts', () => ({
  useToast: () => ({ show: jest.fn() }),
  ToastFabric: { success: jest.fn(), error: jest.fn(), warning: jest.fn() },
}));
jest.mock('src/shared/ui/FeeableAction/FeeableAction', () => ({
  // Rendering the component is what fills mockRun; the stub itself draws nothing.
  FeeableAction: ({ callbacks }: { callbacks: RunCallbacks }) => void (mockRun = callbacks),
}));

// A refusal proves that the phrase stays, so it is shown again. After a lost answer it may be
// gone, so its id stays in the hidden list.
it.each([
  ['a refusal', false, []],
  ['a lost answer', true, [phrase.id]],
])('relies on a phrase again only once it is known to stay: %s', async (_, isUnknown, hidden) => {
  security = securityReducer(undefined, { type: 'start' });
  render(<RemoveSeedPhraseFeeableAction method={phrase} onQuoteLoadFailed={jest.fn()} />);
  mockRun.onTransactionStarted?.();
  expect(security.hiddenAuthenticationMethodsIds).toEqual([phrase.id]);

  // The failure handler works asynchronously, so act is awaited before the state is read.
  await act(async () => mockRun.onTransactionsFailed?.(new Error(), { completed: [], isUnknown }));
  expect(security.hiddenAuthenticationMethodsIds).toEqual(hidden);
});

// The rows share the session variable and depend on their order: the first writes "token" back, so
// the second starts from "token" and sees it turn into "another".
it.each([
  ['the user whose phrase was removed', 'token', 1],
  ['nobody who has signed in since', 'another', 0],
])('logs out %s', async (_, authentication_token, logOuts) => {
  mockLogOut.mockClear();
  mockIsDeviceKeyGone = true;
  // Even the first row puts a new object in place, so the session must be recognised by its
  // contents and not by identity.
  mockClearing = () => (session = { session: { account_id: 'me.near', authentication_token } });
  render(<RemoveSeedPhraseFeeableAction method={phrase} onQuoteLoadFailed={jest.fn()} />);
  // Without an accepted sequence the component has nothing to clear, and mockClearing would not
  // run.
  mockRun.onSequenceAccepted?.('sequence');
  await act(async () => mockRun.onTransactionsFailed?.(new Error(), { completed: [], isUnknown: true }));
  expect(mockLogOut).toHaveBeenCalledTimes(logOuts);
});
