/*
 * Drives the toast through its ref, as a caller would, and reads it back by its `status` role.
 * Fake timers stand in for the clock, so the waits cost no real time. `open` renders a toast for
 * each case and returns the helpers that the cases share.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Phone } from 'src/testing/Phone';
import { Toast } from './Toast';
import { ToastDuration, ToastType, type ToastHandle, type ToastOptions } from './types';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open() {
  const toast = createRef<ToastHandle>();
  render(<Toast ref={toast} />, { wrapper: Phone });
  return {
    toast,
    // Wrapped in `act`, so that the new state is rendered before the next `read`.
    show: (type: ToastType, options?: ToastOptions) => act(() => toast.current!.show(type, options)),
    /** What the user can see or hear of it. */
    read: () => screen.queryByRole('status')?.textContent,
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
  };
}

it('shows a notice for three seconds, unless told otherwise', () => {
  const { toast, show, read, wait } = open();
  expect([toast.current!.type, read()]).toEqual([undefined, undefined]);

  show(ToastType.ERROR);
  // The timer is set for 300 + 3000 = 3300 ms: at 3000 the notice is still there, and the 400 more
  // below make 3400, past its end. The content stays mounted then, but `aria-hidden` takes it out
  // of the role query.
  wait(3000);
  expect(read()).toBe('Error. Something went wrong. Please try again later.');
  wait(400);
  expect([toast.current!.type, read()]).toEqual([ToastType.ERROR, undefined]);

  // The second `show` must drop the timer of the first, or the endless notice would vanish after
  // 3300 ms of the 60,000 waited.
  show(ToastType.ERROR, { message: 'No answer' });
  show(ToastType.PENDING_TRANSACTION, { duration: ToastDuration.INFINITE });
  wait(60_000);
  expect(read()).toBe('Pending transaction');
  act(() => toast.current!.hide());
  expect(read()).toBeUndefined();
});

it.each([
  [ToastType.DISCOUNT_APPLIED, { discount: 50 }, 'Discount Applied50%'],
  [ToastType.DISCOUNT_APPLIED, { discount: 0 }, 'Discount Applied'],
  [ToastType.ERROR, { message: 'No answer' }, 'Error. No answer'],
])('puts into words what it is given: %s %j', (type, options, text) => {
  const { show, read } = open();
  show(type, options);
  expect(read()).toBe(text);
});
