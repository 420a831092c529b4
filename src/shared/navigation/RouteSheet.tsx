/*
 * Joins a sheet of the library to the route that holds it, so that the two close together. A slide
 * down reaches goBack through useSheetClosing; a route that goes first is announced by
 * SheetContext, and an effect then closes the sheet.
 */
import BottomSheet, { BottomSheetView, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { use, useEffect, useRef, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { BottomSheetBackgroundCooldown } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundCooldown';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { useSheetClosing } from 'src/shared/ui/BottomSheet/useSheetClosing';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
import { useAppNavigation } from './appNavigation';
import { useMountedSheet } from './openSheets';
import { SheetContext } from './SheetContext';

/**
 * Callers can't set the omitted props. The remaining ones pass through to the library's sheet.
 */
export type SheetOptions = Omit<BottomSheetProps, 'children' | 'onClose' | 'animatedIndex'> & {
  /** The content is one of the sheet library's scrolling views, which measure themselves. */
  hasOwnScrollView?: boolean;
};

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
  const closing = useSheetClosing(goBack);

  // A sheet that can't be pulled down must not be left by the back action either, and is
  // registered as firm.
  useDisableBackNavigation(!enablePanDownToClose);
  useMountedSheet({ isFirm: !enablePanDownToClose });

  // Runs when the context turns to closing. The route is gone by then, so the sheet is forced shut
  // whatever position it is in.
  useEffect(() => {
    if (isClosing) sheet.current?.forceClose();
  }, [isClosing]);

  // The order of the spreads matters: options may override what stands before them, but not the
  // sizing, the pull-down setting or the closing props. Given snap points, dynamic sizing defaults
  // to false and the children are drawn without the measuring view.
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
      {...closing}
    >
      {enableDynamicSizing && !hasOwnScrollView ? <BottomSheetView>{children}</BottomSheetView> : children}
    </BottomSheet>
  );
}
