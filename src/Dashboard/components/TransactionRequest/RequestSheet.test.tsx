import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { act, render } from '@testing-library/react';
import { useState, type ReactNode } from 'react';
import { closeModalSheets } from 'src/shared/navigation/openSheets';
import { Phone } from 'src/testing/Phone';
import { RequestSheet } from './RequestSheet';
import { TransactionRequest } from './TransactionRequest';

const mockHandlers: (() => boolean)[] = [];
jest.mock('platform/backButton', () => ({
  onBackPress: (handler: () => boolean) => {
    mockHandlers.push(handler);
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));
let mockSlideOut = () => {};
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle, useState } = jest.requireActual<typeof import('react')>('react');
  return {
    BottomSheetModal({
      ref,
      children,
      onAnimate,
      onDismiss,
    }: BottomSheetModalProps & { ref: React.Ref<object> }) {
      const [isOpen, setOpen] = useState(false);
      useImperativeHandle(ref, () => ({
        present() {
          setOpen(true);
          onAnimate?.(-1, 0, 0, 0);
        },
        // As in the library, what was drawn since the closing began isn't known at its end.
        dismiss() {
          mockSlideOut = () => {
            setOpen(false);
            onDismiss?.();
          };
        },
      }));
      return isOpen && children;
    },
    BottomSheetScrollView: ({ children }: { children: ReactNode }) => children,
  };
});
jest.mock('./components/TransactionsSection', () => ({ TransactionsSection: () => null }));

function pressBack() {
  let isTaken = false;
  act(() => void (isTaken = mockHandlers.toReversed().some((handler) => handler())));
  return isTaken;
}

it('answers the web app when the back button closes it, once, and a link closes it silently', () => {
  const answer = jest.fn();
  const onClosed = jest.fn();
  const draw = (request: object) => (
    <RequestSheet request={request} onClosed={onClosed}>
      {(_, { isRunning, begin, end, close }) => (
        <TransactionRequest
          appDomain=""
          transactions={[]}
          isRunning={isRunning}
          renderAction={() => <button onClick={() => (isRunning ? end() : begin())}>Approve</button>}
          onClose={() => {
            answer();
            close();
          }}
        />
      )}
    </RequestSheet>
  );
  const { getByText, unmount } = render(draw({}), { wrapper: Phone });
  act(() => getByText('Approve').click());
  expect([pressBack(), answer.mock.calls.length]).toEqual([true, 0]);
  act(() => getByText('Approve').click());
  for (const _ of ['press', 'press again']) expect(pressBack()).toBe(true);
  expect([answer.mock.calls.length, onClosed.mock.calls.length]).toEqual([1, 1]);
  unmount();

  render(draw({}), { wrapper: Phone });
  act(closeModalSheets);
  expect([answer.mock.calls.length, onClosed.mock.calls.length]).toEqual([1, 2]);
});

it('shows the request that comes while the one before slides out', () => {
  let ask = (_: { name: string }) => {};
  function Owner() {
    const [request, setRequest] = useState<{ name: string }>();
    ask = setRequest;
    return (
      <RequestSheet request={request} onClosed={() => setRequest(undefined)}>
        {({ name }, { close }) => <button onClick={close}>{name}</button>}
      </RequestSheet>
    );
  }
  const { getByText, queryByText } = render(<Owner />, { wrapper: Phone });
  act(() => ask({ name: 'First' }));
  act(() => getByText('First').click());
  act(() => ask({ name: 'Second' }));
  act(() => mockSlideOut());
  expect(queryByText('First')).toBeNull();
  act(() => getByText('Second').click());
  act(() => mockSlideOut());
  expect(queryByText('Second')).toBeNull();
});
