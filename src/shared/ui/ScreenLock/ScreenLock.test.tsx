/*
 * Tests the screen lock by playing the phone around it: a clock, the app's state changes and the
 * answers to the unlock question are all set by hand. `start` mounts the provider and the cover
 * with a hook inside and returns the controls. Each test then leaves, returns and answers in turn,
 * and checks what the lock shows, how often it asks and whether the app is ended.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { appState } from 'platform/appState';
import type { AppStateStatus } from 'platform/appState/types';
import { deviceAuthentication } from 'platform/deviceAuthentication';
import { DeviceSecurityLevel } from 'platform/deviceAuthentication/types';
import { readJournal } from 'platform/journal';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { Phone } from 'src/testing/Phone';
import { createWalletStore } from 'src/testing/createWalletStore';
import { getIsLocked } from './lockState';
import { ScreenLock } from './ScreenLock';
import { ScreenLockProvider, useScreenLock } from './ScreenLockProvider';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables just when their
 * names begin with `mock`. The list holds the handlers registered at the moment, since
 * unsubscribing takes them out again.
 */
const mockHandlers: (() => boolean)[] = [];
jest.mock('platform/backButton', () => ({
  onBackPress: (handler: () => boolean) => {
    mockHandlers.push(handler);
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));

const TEN_MINUTES = 600_000;

/**
 * By default the device has a weak biometric enrolled and no feature is overridden, which is a
 * setting where the lock asks.
 */
async function start({
  level = DeviceSecurityLevel.BIOMETRIC_WEAK as DeviceSecurityLevel,
  features = {},
} = {}) {
  // Time stands still unless `returnAfter` moves it, so the limit can be tested to the
  // millisecond.
  let now = 1e12;
  let report: (status: AppStateStatus) => void;
  // Holds the resolver of the latest question. It also takes a promise, so a rejected one makes
  // the question itself fail.
  let answer: (outcome: boolean | Promise<boolean>) => void;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => ((report = listener), () => undefined));
  jest.spyOn(deviceAuthentication, 'getEnrolledLevel').mockResolvedValue(level);
  const prompt = jest
    .spyOn(deviceAuthentication, 'authenticate')
    .mockImplementation(() => new Promise((resolve) => (answer = resolve)));

  const store = createWalletStore({ features, isSignedIn: true });
  // Keeps the lock's state from each render, so that a brief unblocked one would be noticed as
  // well.
  const drawn: boolean[] = [];
  const { result } = renderHook(
    () => {
      const lock = useScreenLock();
      drawn.push(lock.isBlocked);
      return lock;
    },
    {
      wrapper: ({ children }) => (
        <Provider store={store}>
          <Phone>
            <ScreenLockProvider>
              <ScreenLock>{children}</ScreenLock>
            </ScreenLockProvider>
          </Phone>
        </Provider>
      ),
    },
  );
  // Lets the pending promises, such as the one for the enrolled level, settle before a test
  // begins.
  await act(async () => undefined);

  return {
    store,
    prompt,
    drawn,
    result,
    answer: (outcome: boolean | Promise<boolean>) => act(async () => answer(outcome)),
    report: (status: AppStateStatus) => act(async () => report(status)),
    leave: () => act(async () => report('background')),
    // The clock moves first, so that the listener already reads the later time.
    returnAfter: (time: number) => act(async () => ((now += time), report('active'))),
  };
}

afterEach(() => jest.restoreAllMocks());

/**
 * A count taken before and after shows a single new exit, even if the journal already holds some.
 */
const countExits = () => readJournal().filter(({ call }) => call === 'exit').length;

it('asks at the start and after more than ten minutes away, one prompt at a time', async () => {
  const { prompt, drawn, result, answer, leave, returnAfter } = await start();
  // Leaving and returning while the first question is open must not raise a second one.
  await leave();
  await returnAfter(1);
  expect(drawn).not.toContain(false);
  expect(prompt.mock.calls).toEqual([['Unlock your wallet', 'Cancel']]);
  await answer(true);

  await leave();
  // The cover is there while the app is away, even when the return will need no question.
  expect(result.current.isBlocked).toBe(true);
  // Exactly ten minutes still opens without a question; one millisecond more, below, asks.
  await returnAfter(TEN_MINUTES);
  expect(result.current.isBlocked).toBe(false);

  await leave();
  await returnAfter(TEN_MINUTES + 1);
  expect(prompt).toHaveBeenCalledTimes(2);
  await answer(true);

  // Makes the next return ask although just a millisecond has passed.
  result.current.lockOnNextInactive();
  await leave();
  await returnAfter(1);
  expect(prompt).toHaveBeenCalledTimes(3);
});

it('stays shut after a failure of the service and after a refusal, which also ends the app', async () => {
  const { result, answer, leave, returnAfter } = await start();
  const hasExited = () => readJournal().some(({ call }) => call === 'exit');
  await answer(Promise.reject(new Error('Out of order')));
  // A failed service says nothing about the user, so the app stays locked but is not ended.
  expect([result.current.isBlocked, hasExited()]).toEqual([true, false]);

  // Going away and back raises a new question, which can then be refused.
  await leave();
  await returnAfter(1);
  await answer(false);
  expect([result.current.isBlocked, hasExited()]).toEqual([true, true]);

  // Where no app may end itself, the user can answer once more.
  act(() => result.current.askAgain!());
  // The offer to ask again goes away while a question is open.
  expect(result.current.askAgain).toBeUndefined();
  // Gives the new question time to start, so that `answer` holds its resolver and not the used
  // one.
  await act(async () => undefined);
  await answer(true);
  expect([result.current.isBlocked, result.current.askAgain]).toEqual([false, undefined]);
});

it('leaves a cancelled question at that until the user asks for it or has been away', async () => {
  const { prompt, result, answer, report, leave, returnAfter } = await start();
  // On an iPhone the question itself makes the app inactive, and active again when it is over.
  await report('inactive');
  await answer(false);
  // Becoming active after mere inactivity must not ask again, or each cancelled question would
  // bring up the next. A real stay in the background does ask, as the end of this test shows.
  await report('active');
  expect(prompt).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ isBlocked: true, askAgain: expect.any(Function) });

  await leave();
  await returnAfter(1);
  expect(prompt).toHaveBeenCalledTimes(2);
});

it('gives the back button no screen behind it, once the question has come to nothing', async () => {
  const { result, answer } = await start();
  await answer(Promise.reject(new Error('Out of order')));
  const before = countExits();
  // Exactly one handler is registered, and its `true` tells the phone that the press is dealt
  // with, so no hidden screen closes.
  expect(mockHandlers.map((handler) => handler())).toEqual([true]);
  expect(countExits()).toBe(before + 1);

  act(() => result.current.askAgain!());
  await act(async () => undefined);
  await answer(true);
  // Once the lock opens, the back button belongs to the app's screens again.
  expect(mockHandlers).toEqual([]);
});

it('opens when the user is logged out under it', async () => {
  const { store, result } = await start();
  // The first question is still unanswered here. Both the hook and `getIsLocked` must report the
  // change, since they are read separately.
  act(() => void store.dispatch(systemActions.resetState()));
  expect([result.current.isBlocked, getIsLocked()]).toEqual([false, false]);
});

// Two separate reasons not to ask: a device with no more than a SECRET level, and the feature
// switched off while a biometric is enrolled.
it.each([{ level: DeviceSecurityLevel.SECRET }, { features: { feature_screen_lock: false } }])(
  'never asks with %j',
  async (phone) => {
    const { prompt, result, leave, returnAfter } = await start(phone);
    await leave();
    // Twice the limit, so the time away cannot be why no question comes.
    await returnAfter(2 * TEN_MINUTES);
    expect(result.current.isBlocked).toBe(false);
    expect(prompt).not.toHaveBeenCalled();
  },
);
