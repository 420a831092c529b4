import { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import { ClosingHandle } from 'src/shared/ui/BottomSheet/ClosingHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';

const BottomSheetContent = lazyComponent('BottomSheetContent', () => import('./BottomSheetContent'));

const FULL_HEIGHT = ['100%'];

interface Props {
  /** Its `present()` opens the sheet. */
  ref: Ref<BottomSheetModal>;
  onClose?: () => void;
}

/** Tells what the companion app is for, and connects or fetches it. @shared */
export const RavovozodConnectUpsellBottomSheet = ({ ref, onClose }: Props) => (
  <BottomSheetModal
    ref={ref}
    accessible={false}
    detached
    snapPoints={FULL_HEIGHT}
    topInset={useSafeAreaInsets().top}
    enableDynamicSizing={false}
    enableOverDrag={false}
    enablePanDownToClose
    {...verticalPull}
    handleComponent={ClosingHandle}
    backdropComponent={ModalBackdrop}
    backgroundComponent={BottomSheetBackground}
    onDismiss={onClose}
  >
    <BottomSheetContent />
  </BottomSheetModal>
);
