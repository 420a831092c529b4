/*
 * Runs the hook against a real wallet store with fake time, to check when a minting rate card in
 * front holds the others back.
 */
import { rozivActions } from 'src/shared/chain/rozivNetwork/rozivNetworkSlice';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { useAvailableKinds } from './useAvailableKinds';

// The clock must be faked before the hook mounts, or pass could not advance its timeout.
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

function start(...homeCards: string[]) {
  const store = createWalletStore({ isSignedIn: true, homeCards });
  const { result, act } = mountHook(store, useAvailableKinds);
  return {
    getKinds: () => result.current,
    pass: (time: number) => act(() => jest.advanceTimersByTime(time)),
    tellRate: () => act(() => void store.dispatch(rozivActions.setStepsPerRozivLocal(5791))),
  };
}

it('no card takes the front before the rate that belongs there, unless it takes too long', () => {
  const inTime = start('minting_rate', 'hero', 'about');
  inTime.pass(1500);
  expect(inTime.getKinds()).toEqual([]);
  inTime.tellRate();
  expect(inTime.getKinds()).toEqual(['minting_rate', 'hero', 'about']);

  const late = start('minting_rate', 'hero', 'about');
  // At 2000 ms the wait ends, and the card without a rate is left out.
  late.pass(2000);
  expect(late.getKinds()).toEqual(['hero', 'about']);

  // With another card in front nothing waits.
  expect(start('hero', 'minting_rate').getKinds()).toEqual(['hero']);
});
