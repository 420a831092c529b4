import type { RefObject } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { getIsAddingChainKeyToken } from '../../../store/multichainSelectors';
import { BottomSheetBackground } from '../BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

/** Asks for the activation's fee. While it runs, nothing leads out. */
export const ActivationBottomSheet = ({ sheet }: { sheet: RefObject<SheetHandle | null> }) => (
  <OverlaySheet
    ref={sheet}
    detached
    isFirm={useAppSelector(getIsAddingChainKeyToken)}
    handleComponent={null}
    backdropComponent={FirmBackdrop}
    backgroundComponent={BottomSheetBackground}
  >
    <BottomSheetContent onClose={() => sheet.current?.close()} />
  </OverlaySheet>
);
