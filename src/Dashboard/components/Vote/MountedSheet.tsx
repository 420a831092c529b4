import BottomSheet, { BottomSheetScrollView, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMountedSheet } from 'src/shared/navigation/openSheets';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { FirmBackdrop, ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';

/** The library reports no closing of a sheet that had not fully opened. */
const CLOSING_TIME = 600;

export interface MountedSheetHandle {
  close(): void;
}

interface Props extends Pick<BottomSheetProps, 'backgroundComponent'> {
  children: ReactNode;
  /** The user can't put it away. */
  isFirm?: boolean;
  /** A tap beside it leaves it open. */
  hasFirmBackdrop?: boolean;
  /** Once, however it was closed. */
  onClose: () => void;
  ref?: Ref<MountedSheetHandle>;
}

/** A part of its screen that opens as soon as it is there. It is as high as its content. */
export function MountedSheet({
  children,
  isFirm = false,
  hasFirmBackdrop = isFirm,
  onClose,
  ref,
  ...options
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const isClosed = useRef(false);

  const report = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    onClose();
  };
  const close = () => {
    sheet.current?.close();
    setTimeout(report, CLOSING_TIME);
  };
  useImperativeHandle(ref, () => ({ close }));
  useMountedSheet({ isFirm, isPartOfScreen: true, close });

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      topInset={top}
      enablePanDownToClose={!isFirm}
      backdropComponent={hasFirmBackdrop ? FirmBackdrop : ModalBackdrop}
      handleComponent={BottomSheetHandle}
      enableOverDrag={false}
      {...verticalPull}
      {...options}
      onClose={report}
    >
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
