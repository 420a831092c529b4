/*
 * Replaces the key check with a mock and counts its calls, moving the clock by hand to test the
 * pause between checks and the quick retry.
 */
import { appState } from 'platform/appState';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { checkDeviceKey } from './checkDeviceKey';
import { usePrivateKeyValidation } from './usePrivateKeyValidation';

jest.mock('./checkDeviceKey', () => ({ checkDeviceKey: jest.fn(async () => undefined) }));

beforeEach(() => jest.useFakeTimers());

it('checks the key at most once in five minutes, and goes on when the clock was set back', () => {
  const subscribe = jest.spyOn(appState, 'subscribe');
  const { act } = mountHook(createWalletStore({ isSignedIn: true }), usePrivateKeyValidation);
  // The listener that the hook registered, called directly to play the app's going to the
  // background and coming back.
  const tell = subscribe.mock.calls[0]![0];
  const checksAfter = (minutes: number) => {
    act(() => {
      jest.setSystemTime(Date.now() + minutes * 60_000);
      tell('background');
      tell('active');
    });
    return jest.mocked(checkDeviceKey).mock.calls.length;
  };

  expect(checksAfter(0)).toBe(1);
  expect(checksAfter(4.9)).toBe(1);
  expect(checksAfter(0.1)).toBe(2);
  // The last check now lies an hour in the future. The distance counts, not the sign, so 60
  // minutes exceed the pause of five.
  expect(checksAfter(-60)).toBe(3);
});

it('soon asks again for a key that is missing while there is no network', async () => {
  // Only the first check fails; later ones fall back to the mock's resolved promise, so the count
  // stops at two.
  const check = jest.mocked(checkDeviceKey).mockClear().mockRejectedValueOnce(new Error('No network'));
  mountHook(createWalletStore({ isSignedIn: true }), usePrivateKeyValidation);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(check).toHaveBeenCalledTimes(2);
});
