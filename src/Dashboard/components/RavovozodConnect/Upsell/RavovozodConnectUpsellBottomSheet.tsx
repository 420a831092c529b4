/*
 * Wraps the upsell content in a full-height sheet that its owner opens through a ref and that
 * stays below the top safe area.
 */
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { lazyComponent } from 'src/shared/navigation/lazyComponent';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import { ClosingHandle } from 'src/shared/ui/BottomSheet/ClosingHandle';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';

const BottomSheetContent = lazyComponent('BottomSheetContent', () => import('./BottomSheetContent'));

/**
 * Kept outside the component so that each render passes the same array and the snap points do not
 * look changed. It stays the one snap point because dynamic sizing, which would add another for
 * the content's height, is off.
 */
const FULL_HEIGHT = ['100%'];

interface Props {
  /** `present()` of this handle opens the sheet. */
  ref: Ref<SheetHandle>;
  onClose?: () => void;
}

/** Tells what the companion app is for, and connects or fetches it. @shared */
export const RavovozodConnectUpsellBottomSheet = ({ ref, onClose }: Props) => (
  <OverlaySheet
    ref={ref}
    detached
    snapPoints={FULL_HEIGHT}
    topInset={useSafeAreaInsets().top}
    enableDynamicSizing={false}
    handleComponent={ClosingHandle}
    backgroundComponent={BottomSheetBackground}
    onDismiss={onClose}
  >
    <BottomSheetContent />
  </OverlaySheet>
);
