/*
 * Runs the hook on fake timers against a real wallet store and plays the chain's answers by
 * dispatching fulfilled requests.
 */
import { getRozivPerStep } from 'src/shared/chain/rozivNetwork/rozivNetworkSlice';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import type { Units } from 'src/utils/decimal';
import { useMintingRateLocalBehavior } from './useMintingRateLocalBehavior';

it('counts the steps for a token up between two different answers of the chain', async () => {
  jest.useFakeTimers();
  const store = createWalletStore({});
  const { act } = mountHook(store, useMintingRateLocalBehavior);
  const answer = (perStep: string) =>
    act(() => void store.dispatch(getRozivPerStep.fulfilled(perStep as Units, '', 0)));
  const shownAfter = (minutes: number) => {
    act(() => jest.advanceTimersByTime(minutes * 60_000));
    return store.getState().rozivNetwork.stepsPerRozivLocal;
  };

  expect(shownAfter(1)).toBeUndefined();
  answer('250000000000000');
  // The answer gives 4000 steps, and five intervals of one minute add 5 × 0.012.
  expect(shownAfter(5)).toBe(4000.06);
  answer('250000000000000');
  // An equal answer must not reset the count: 4000.06 goes on to 4000.072. The different one below
  // replaces it at once with 5000.
  expect(shownAfter(1)).toBe(4000.072);
  answer('200000000000000');
  expect(shownAfter(0)).toBe(5000);
});
