/*
 * Checks what the back button does to the voting sheet as a vote goes from loading to failed. The
 * back-button module is replaced by a list of handlers that the test calls itself, and the sheet
 * library by a component that draws nothing but records forced closes. The state changes by
 * redrawing the same mounted sheet, not by opening a second one.
 */
import { act, render } from '@testing-library/react';
import { openFromOutside } from 'src/shared/navigation/openSheets';
import { Phone } from 'src/testing/Phone';
import { DaoVotingBottomSheetState as State } from './state';
import { DaoVotingBottomSheet } from '.';

/**
 * Jest moves mock factories above the imports and lets them use outer variables only if their
 * names start with `mock`.
 */
const mockHandlers: (() => boolean)[] = [];
jest.mock('platform/backButton', () => ({
  onBackPress: (handler: () => boolean) => {
    mockHandlers.push(handler);
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));
jest.mock('src/shared/navigation/appNavigation', () => ({ navigationRef: { isReady: () => true } }));
const mockClose = jest.fn();
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  function BottomSheet({ ref }: { ref: React.Ref<object> }) {
    useImperativeHandle(ref, () => ({ forceClose: mockClose }));
    return null;
  }
  return { __esModule: true, default: BottomSheet };
});

const draw = (state: State) => (
  <DaoVotingBottomSheet
    state={state}
    loading={{ title: '', heading: '' }}
    error={{ title: '', heading: '', buttonText: '' }}
    success={{ title: '', heading: '', closeButtonText: '' }}
    onClose={jest.fn()}
  />
);
/** Whether the press was taken from the screen. */
function pressBack() {
  let isTaken = false;
  // The newest handler is asked first, and the first to return true ends the search, as React
  // Native does with a back press.
  act(() => void (isTaken = mockHandlers.toReversed().some((handler) => handler())));
  return isTaken;
}

it('lets the back button leave its screen while a vote is paid, though links wait, and is closed by it afterwards', () => {
  const openLink = jest.fn();
  const { rerender } = render(draw(State.LOADING), { wrapper: Phone });
  openFromOutside(openLink);
  expect([pressBack(), mockClose.mock.calls.length, openLink.mock.calls.length]).toEqual([false, 0, 0]);
  rerender(draw(State.ERROR));
  expect([pressBack(), mockClose.mock.calls.length]).toEqual([true, 1]);
});
