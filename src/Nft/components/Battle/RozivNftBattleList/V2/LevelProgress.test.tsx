/*
 * Checks that LevelProgress announces a new level once, and only after its whole sequence has run,
 * even if the user leaves the screen or swipes to another pair halfway. Focus is a mocked hook and
 * time is faked, so each case rerenders the row and then lets a number of milliseconds pass.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { IntlProvider } from 'react-intl';
import type { Legs, NextLevel } from '../../../../store/records';
import { LevelProgress } from './LevelProgress';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
// With no animation to call onFinish, the pill always takes its full 2500 ms here. The whole
// sequence then lasts 400 + 300 + 2500 + 50 + 1500 + 600 = 5350 ms.
jest.mock('platform/animation', () => ({ Animation: () => null }));
// It reads its value while it renders, which is reported each time.
jest.mock('./LevelProgressBar', () => ({ LevelProgressBar: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onReady = jest.fn();
/**
 * Outlives the rows as it does in the list. The tests share it, and a finished announcement
 * removes its entry.
 */
const growing = new Map<Legs['id'], number>();
/**
 * A progress of 7 gives a locked level and 8 an unlocked one. Another id changes the key, which
 * unmounts the row and loses its state.
 */
const row = (progress: number, id = 'legs') => {
  const next = { number: 2, progress, threshold: 8, status: progress < 8 ? 'locked' : 'unlocked' };
  return (
    <IntlProvider locale="en">
      <LevelProgress
        key={id}
        growing={growing}
        legs={{ id, level: 1, next_level: next as NextLevel } as Legs}
        onLevelUpPress={jest.fn()}
        onLevelUpAvailableAnimationFinished={onReady}
      />
    </IntlProvider>
  );
};
/**
 * The async variant lets promises settle between timers, which a sequence of awaited sleeps needs.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

// The user leaves before, while and after the bar grows.
it.each([200, 2000, 3500, 4500])('tells once of a new level to whoever left after %d ms', async (time) => {
  onReady.mockClear();
  jest.mocked(useIsFocused).mockReturnValue(true);
  const { rerender } = render(row(7));
  rerender(row(8));
  await pass(time);
  jest.mocked(useIsFocused).mockReturnValue(false);
  rerender(row(8));
  await pass(10_000);
  expect(onReady).not.toHaveBeenCalled();

  // After 200 or 2000 ms the growth had not been shown, so it is played again in full. After 3500
  // or 4500 ms only the announcement is left. Leaving and returning once more must add no second
  // call.
  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(row(8));
  await pass(10_000);
  jest.mocked(useIsFocused).mockReturnValue(false);
  rerender(row(8));
  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(row(8));
  await pass(10_000);
  expect(onReady).toHaveBeenCalledTimes(1);
});

// The new row starts with 8 already shown and so sees no gain; only the entry in growing makes it
// announce the level.
it('tells of a new level on the way back to legs that were swiped away while their bar grew', async () => {
  onReady.mockClear();
  jest.mocked(useIsFocused).mockReturnValue(true);
  const { rerender } = render(row(7));
  rerender(row(8));
  await pass(2000);
  rerender(row(8, 'others'));
  await pass(10_000);
  expect(onReady).not.toHaveBeenCalled();

  rerender(row(8));
  await pass(10_000);
  rerender(row(8, 'others'));
  rerender(row(8));
  await pass(10_000);
  expect(onReady).toHaveBeenCalledTimes(1);
});
