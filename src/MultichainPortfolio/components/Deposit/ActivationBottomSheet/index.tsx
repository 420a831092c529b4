import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useState, type RefObject } from 'react';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { useAppSelector } from 'src/shared/store/hooks';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
import { getIsAddingChainKeyToken } from '../../../store/multichainSelectors';
import { BottomSheetBackground } from '../BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

/** Asks for the activation's fee. While it runs, nothing leads out. */
export function ActivationBottomSheet({ modalRef }: { modalRef: RefObject<BottomSheetModal | null> }) {
  const [isPresented, setPresented] = useState(false);
  const isAdding = useAppSelector(getIsAddingChainKeyToken);
  const close = () => modalRef.current?.dismiss();
  useBackPress(isPresented, () => isAdding || close());
  return (
    <BottomSheetModal
      ref={modalRef}
      accessible={false}
      {...verticalPull}
      detached
      enableOverDrag={false}
      enablePanDownToClose={!isAdding}
      handleComponent={null}
      backdropComponent={FirmBackdrop}
      backgroundComponent={BottomSheetBackground}
      onChange={(index) => setPresented(index >= 0)}
    >
      <BottomSheetContent onClose={close} />
    </BottomSheetModal>
  );
}
