/*
 * Checks what an overlay sheet does when it is asked to open or close again while it is still
 * going away. The library's modal is mocked: it draws nothing, keeps the props it was last given,
 * and counts the calls that would open it. The test then plays the library's part by calling those
 * props by hand.
 */
import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { Phone } from 'src/testing/Phone';
import { OverlaySheet, type SheetHandle } from './OverlaySheet';

let mockSheet: BottomSheetModalProps;
const mockPresent = jest.fn();
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    BottomSheetModal({ ref, ...props }: BottomSheetModalProps & { ref: React.Ref<object> }) {
      mockSheet = props;
      useImperativeHandle(ref, () => ({ present: mockPresent, dismiss: jest.fn() }));
      return null;
    },
  };
});

it.each([
  ['comes again once it has gone, if it was asked for while it closed', ['present'], 2],
  ['stays away if it was closed once more', ['present', 'close'], 1],
  ['stays away if nobody has asked', [], 1],
] as const)('%s', (_, wishes, openings) => {
  mockPresent.mockClear();
  const onClosing = jest.fn();
  const sheet = createRef<SheetHandle>();
  render(
    <OverlaySheet ref={sheet} onClosing={onClosing}>
      {null}
    </OverlaySheet>,
    { wrapper: Phone },
  );
  act(() => {
    sheet.current!.present();
    // Closing dismisses only a sheet whose animation has begun, so without this report the sheet
    // would not count as closing and a new wish would open it at once.
    mockSheet.onAnimate!(-1, 0, 0, 0);
    mockSheet.onChange!(0, 0, 0);
    sheet.current!.close();
  });
  expect(onClosing).toHaveBeenCalledTimes(1);
  act(() => wishes.forEach((wish) => sheet.current![wish]()));
  // No wish may reach the library before the dismissal is reported.
  expect(mockPresent).toHaveBeenCalledTimes(1);
  act(() => mockSheet.onDismiss!());
  expect(mockPresent).toHaveBeenCalledTimes(openings);
});
