import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useState, type RefObject } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
import { Content, type ContentProps } from './Content';

interface Props extends ContentProps {
  /** Its `present()` opens the sheet. */
  modalRef: RefObject<BottomSheetModal | null>;
}

export function TokenSelectionBottomSheet({ modalRef, ...content }: Props) {
  const { top } = useSafeAreaInsets();
  const [isPresented, setPresented] = useState(false);
  useBackPress(isPresented, () => modalRef.current?.dismiss());
  return (
    <BottomSheetModal
      ref={modalRef}
      accessible={false}
      {...verticalPull}
      enablePanDownToClose
      topInset={top}
      handleComponent={null}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackgroundGradient}
      onChange={(index) => setPresented(index >= 0)}
    >
      <Content {...content} />
    </BottomSheetModal>
  );
}
