import BottomSheet, { BottomSheetView, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { use, useEffect, useRef, type ReactNode } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { BottomSheetBackgroundCooldown } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundCooldown';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
import { useAppNavigation } from './appNavigation';
import { useHoldingSheet } from './fromOutside';
import { SheetContext } from './SheetContext';

export type SheetOptions = Omit<BottomSheetProps, 'children' | 'onClose' | 'animatedIndex'> & {
  /** The content is one of the sheet library's scrolling views, which measure themselves. */
  hasOwnScrollView?: boolean;
};

const CLOSED = -1;

export const useIsInSheet = () => use(SheetContext) !== undefined;

/**
 * What a sheet route draws. Without snap points it is as high as its content. Sliding it away closes the route,
 * and closing the route slides it away.
 */
export function RouteSheet({
  children,
  hasOwnScrollView,
  snapPoints,
  enableDynamicSizing = !snapPoints,
  enablePanDownToClose = true,
  ...options
}: SheetOptions & { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  const isClosing = use(SheetContext) === 'closing';
  const sheet = useRef<BottomSheet>(null);
  const index = useSharedValue(CLOSED);

  useDisableBackNavigation(!enablePanDownToClose);
  useHoldingSheet(!enablePanDownToClose);

  useEffect(() => {
    if (isClosing) sheet.current?.forceClose();
  }, [isClosing]);

  // The library reports no closing of a sheet that had not fully opened.
  useAnimatedReaction(
    () => index.get() <= CLOSED,
    (isClosed, wasClosed) => {
      if (isClosed && wasClosed === false) scheduleOnRN(goBack);
    },
  );

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      topInset={top}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackgroundCooldown}
      handleComponent={BottomSheetHandle}
      {...verticalPull}
      {...options}
      {...{ snapPoints, enableDynamicSizing, enablePanDownToClose }}
      animatedIndex={index}
      onClose={goBack}
    >
      {enableDynamicSizing && !hasOwnScrollView ? <BottomSheetView>{children}</BottomSheetView> : children}
    </BottomSheet>
  );
}
