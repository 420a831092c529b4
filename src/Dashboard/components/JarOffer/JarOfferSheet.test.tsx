/*
 * Tests that an unasked offer reports its closing once and is not presented again. The library's
 * modal is replaced by a stub that records its props and the calls to present, so the test can
 * fire the closing events by hand in the order it wants.
 */
import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { act, render } from '@testing-library/react';
import { useState } from 'react';
import { Phone } from 'src/testing/Phone';
import { JarOfferSheet } from './JarOfferSheet';

let mockSheet: BottomSheetModalProps;
const mockPresent = jest.fn();
// React is required inside the factory, because Jest runs the factory before the file's own
// imports are ready.
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    BottomSheetModal({ ref, ...props }: BottomSheetModalProps & { ref: React.Ref<object> }) {
      mockSheet = props;
      useImperativeHandle(ref, () => ({ present: mockPresent }));
      return null;
    },
  };
});
jest.mock('src/shared/navigation/useCurrentRouteName', () => ({ useCurrentRouteName: () => 'Home' }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// With true, both the closing animation and the dismissal are reported, and the second must not
// count. With false, the dismissal comes alone and has to be enough.
it.each([true, false])('makes its offer once, closed after it had fully opened: %s', (hasOpened) => {
  const onClose = jest.fn();
  function Offer() {
    const [isDue, setDue] = useState(true);
    const close = () => {
      onClose();
      setDue(false);
    };
    return (
      <JarOfferSheet isDue={isDue} onOpen={jest.fn()} onClose={close}>
        {() => null}
      </JarOfferSheet>
    );
  }
  // The mock is shared by both cases, so calls from the first would be counted in the second.
  mockPresent.mockClear();
  render(<Offer />, { wrapper: Phone });
  act(() => jest.runAllTimers());
  act(() => {
    if (hasOpened) mockSheet.onAnimate?.(0, -1, 0, 0);
    mockSheet.onDismiss?.();
  });
  // Gives a wrongly scheduled second offer the chance to appear before the counts are checked.
  act(() => jest.runAllTimers());
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(mockPresent).toHaveBeenCalledTimes(1);
});
