/*
 * Drives `useStakes` on fake timers and notes whose payment has come through, in what order and at
 * what amount. Time passes only through `pass`, while `look` takes the jar out of the user's sight
 * and back.
 */
import { act, renderHook } from '@testing-library/react';
import { useStakes } from './useStakes';

jest.mock('platform/animation', () => ({ loadAhead: () => undefined }));

type Side = 'user' | 'opponent';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The jar of a battle for 100 coins, and who has paid into it. */
function openJar(first: Side) {
  const paid: Side[] = [];
  const { result, rerender } = renderHook(({ isInFront }) => useStakes(100, { first, isInFront }), {
    initialProps: { isInFront: true },
  });
  return {
    paid,
    pay: (side: Side) => act(() => result.current.pay(side, () => paid.push(side))),
    reset: () => act(() => result.current.reset()),
    look: (isInFront: boolean) => rerender({ isInFront }),
    pass: (ms: number) => act(() => jest.advanceTimersByTime(ms)),
    getAmount: () => result.current.amount,
  };
}

it.each<[Side, Side]>([
  ['user', 'opponent'],
  ['opponent', 'user'],
])('the %s pays before the %s, whoever is ready first', (first, second) => {
  for (const ready of [
    [first, second],
    [second, first],
  ]) {
    const { paid, pay, pass, getAmount } = openJar(first);
    ready.forEach(pay);
    // The first side needs 1100 + 1000 = 2100 ms as the user, and 1400 + 1000 = 2400 ms as the
    // opponent.
    pass(2500);
    expect([paid, getAmount()]).toEqual([[first], 100]);
    // The second half fills for 3000 ms after a flight of 1400 or 1100, so 4400 at most.
    pass(4500);
    expect([paid, getAmount()]).toEqual([[first, second], 200]);
  }
});

it('coins that nobody has seen arrive fly again, and those that are called back pay nothing', () => {
  const { paid, pay, reset, look, pass } = openJar('user');
  pay('user');
  // Stops 100 ms short of the 2100 that the user's payment takes. After the look away it needs all
  // 2100 again.
  pass(2000);
  look(false);
  pass(9000);
  look(true);
  pass(2000);
  expect(paid).toEqual([]);
  reset();
  pass(9000);
  expect(paid).toEqual([]);
  pay('user');
  pass(2100);
  expect(paid).toEqual(['user']);
});
