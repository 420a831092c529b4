import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { closeModalSheets } from 'src/shared/navigation/openSheets';
import { Phone } from 'src/testing/Phone';
import { DropdownSelectionBottomSheet, type DropdownSheetHandle } from './DropdownSelectionBottomSheet';

const mockClose = jest.fn();
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  function BottomSheet({ ref }: { ref: React.Ref<object> }) {
    useImperativeHandle(ref, () => ({ close: mockClose }));
    return null;
  }
  return { __esModule: true, default: BottomSheet };
});

it('gives way to a link, whose screen it would cover', () => {
  const sheet = createRef<DropdownSheetHandle>();
  render(<DropdownSelectionBottomSheet ref={sheet} title="Country" options={[]} onSelect={jest.fn()} />, {
    wrapper: Phone,
  });
  act(closeModalSheets);
  expect(mockClose).not.toHaveBeenCalled();
  act(() => sheet.current!.open());
  act(closeModalSheets);
  expect(mockClose).toHaveBeenCalledTimes(1);
});
