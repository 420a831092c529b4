import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenSheet } from '../../../navigation/openSheets';
import { BottomSheetBackground } from '../../BottomSheet/BottomSheetBackground';
import { ModalBackdrop } from '../../BottomSheet/ModalBackdrop';
import type { DropdownChoice } from '../types';
import { DropdownSelection } from './DropdownSelection';

export interface DropdownSheetHandle {
  open(): void;
  close(): void;
}

interface Props {
  title: string;
  question?: string;
  options: readonly DropdownChoice[];
  /** What was confirmed last. */
  selectedOptionId?: string;
  onSelect: (id: string) => void;
  ref?: Ref<DropdownSheetHandle>;
}

/** Holds a choice until it is confirmed. A sheet that was closed forgets it. */
export function DropdownSelectionBottomSheet({ selectedOptionId, onSelect, ref, ...props }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const [isOpen, setOpen] = useState(false);
  const [pending, setPending] = useState(selectedOptionId);
  const [confirmed, setConfirmed] = useState(selectedOptionId);
  if (confirmed !== selectedOptionId) {
    setConfirmed(selectedOptionId);
    setPending(selectedOptionId);
  }
  const close = () => sheet.current?.close();
  // It lies over all screens, also over that of a link.
  const { noteOpened, noteClosed } = useOpenSheet({ close });
  useImperativeHandle(ref, () => ({
    open() {
      Keyboard.dismiss();
      noteOpened();
      setOpen(true);
    },
    close,
  }));
  if (!isOpen) return null;
  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      topInset={top}
      enablePanDownToClose
      enableOverDrag={false}
      handleComponent={null}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackground}
      onClose={() => {
        setPending(selectedOptionId);
        setOpen(false);
        noteClosed();
      }}
    >
      <BottomSheetView style={{ paddingBottom: bottom }}>
        <DropdownSelection
          {...props}
          selectedOptionId={pending}
          onSelect={setPending}
          onConfirm={() => {
            if (pending) onSelect(pending);
            close();
          }}
          onClose={close}
        />
      </BottomSheetView>
    </BottomSheet>
  );
}
