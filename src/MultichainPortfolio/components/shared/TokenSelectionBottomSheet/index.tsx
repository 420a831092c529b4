import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { Content, type ContentProps } from './Content';

export const TokenSelectionBottomSheet = ({ ref, ...content }: ContentProps & { ref: Ref<SheetHandle> }) => (
  <OverlaySheet
    ref={ref}
    enableOverDrag
    topInset={useSafeAreaInsets().top}
    handleComponent={null}
    backgroundComponent={BottomSheetBackgroundGradient}
  >
    <Content {...content} />
  </OverlaySheet>
);
