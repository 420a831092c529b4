/*
 * Checks the text of the timer and its reports against a clock that moves only when a test moves
 * it.
 */
import { act, render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { IntlProvider } from 'react-intl';
import { OfferTimer } from './OfferTimer';

/**
 * Unix seconds; the fake clock takes milliseconds, hence the factor below.
 */
const NOW = 1_800_000_000;

beforeEach(() => jest.useFakeTimers({ now: NOW * 1000 }));
afterEach(() => jest.useRealTimers());

const timer = (props: ComponentProps<typeof OfferTimer>) => (
  <IntlProvider locale="en">
    <OfferTimer {...props} />
  </IntlProvider>
);

// 93,784 is 86,400 + 2 × 3,600 + 3 × 60 + 4. Without days, the day's 24 hours join the 2.
it.each([
  [93_784, true, '1d : 02h : 03m : 04s'],
  [93_784, false, '26h : 03m : 04s'],
  [86_399, true, '23h : 59m : 59s'],
  [-5, true, '0h : 00m : 00s'],
])('shows %d seconds', (left, showDays, text) => {
  expect(render(timer({ endsAt: NOW + left, showDays })).container.textContent).toBe(text);
});

// Both ends are 2 seconds away when set, and the 7 seconds after the second add no call.
it('reports each end once, also a next one that is as far away as the last was', () => {
  const onTimeUp = jest.fn();
  const { rerender } = render(timer({ endsAt: NOW + 2, onTimeUp }));
  act(() => jest.advanceTimersByTime(2000));
  rerender(timer({ endsAt: NOW + 4, onTimeUp }));
  expect(onTimeUp).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(9000));
  expect(onTimeUp).toHaveBeenCalledTimes(2);
});
