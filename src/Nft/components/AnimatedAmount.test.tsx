/*
 * Rolls an amount from 10 to 20 to 30 under fake timers. A layout effect notes the strip's
 * transform on each change, and the notes are compared at the end.
 */
import { act, render, screen } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { IntlProvider } from 'react-intl';

import { AnimatedAmount } from './AnimatedAmount';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Notes how far the rows are moved in each first frame, before effects could mend it. */
function Watched({ value, places }: { value: number; places: string[] }) {
  useLayoutEffect(() => {
    const strip = screen.getByTestId('amount').querySelector<HTMLElement>('[aria-hidden]');
    places.push(strip!.style.transform);
  }, [places, value]);
  return <AnimatedAmount toValue={value} testID="amount" />;
}

it('begins each roll at the value that stood there', () => {
  const places: string[] = [];
  const show = (value: number) => (
    <IntlProvider locale="en">
      <Watched {...{ value, places }} />
    </IntlProvider>
  );
  const { rerender } = render(show(10));
  for (const value of [20, 30]) {
    rerender(show(value));
    // Lets the roll run out, 50 ms of pause and 1200 ms of movement, so that the next change meets
    // a strip that has finished.
    act(() => jest.advanceTimersByTime(2000));
  }
  expect(places).toEqual(Array(3).fill(expect.stringMatching(/^translateY\(-?0%\)$/)));
});
