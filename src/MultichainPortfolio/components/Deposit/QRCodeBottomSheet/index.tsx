import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useState, type RefObject } from 'react';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import type { AddressProps } from '../ActiveAddresses/ActiveAddress';
import { BottomSheetBackground } from '../BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

interface Props extends AddressProps {
  /** Its `present()` shows the code. */
  modalRef: RefObject<BottomSheetModal | null>;
}

export function QRCodeBottomSheet({ modalRef, ...address }: Props) {
  const [isPresented, setPresented] = useState(false);
  useBackPress(isPresented, () => modalRef.current?.dismiss());
  return (
    <BottomSheetModal
      ref={modalRef}
      accessible={false}
      detached
      enableOverDrag={false}
      enablePanDownToClose
      handleComponent={null}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackground}
      onChange={(index) => setPresented(index >= 0)}
    >
      <BottomSheetContent {...address} />
    </BottomSheetModal>
  );
}
