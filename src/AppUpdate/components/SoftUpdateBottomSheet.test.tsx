import { act, render } from '@testing-library/react';
import { Phone } from 'src/testing/Phone';
import { SoftUpdateBottomSheet } from './SoftUpdateBottomSheet';

const mockHandlers: (() => boolean)[] = [];
jest.mock('platform/backButton', () => ({
  onBackPress: (handler: () => boolean) => {
    mockHandlers.push(handler);
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));
const mockClose = jest.fn();
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  function BottomSheet({ ref }: { ref: React.Ref<object> }) {
    useImperativeHandle(ref, () => ({ close: mockClose }));
    return null;
  }
  return { __esModule: true, default: BottomSheet };
});

it('is skipped by the back button, which is free from then on', () => {
  const skip = jest.fn();
  render(<SoftUpdateBottomSheet onSkipPress={skip} />, { wrapper: Phone });
  act(() => void mockHandlers.at(-1)!());
  expect([skip.mock.calls.length, mockClose.mock.calls.length]).toEqual([1, 1]);
  expect(mockHandlers).toEqual([]);
});
