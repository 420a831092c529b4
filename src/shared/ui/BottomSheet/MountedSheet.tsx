import BottomSheet, {
  BottomSheetScrollView,
  type BottomSheetBackdropProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import { createContext, use, useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenSheet } from '../../navigation/openSheets';
import { BottomSheetHandle } from './BottomSheetHandle';
import { ModalBackdrop } from './ModalBackdrop';
import { useEndAboveKeyboard } from './useEndAboveKeyboard';
import { useSheetClosing } from './useSheetClosing';
import { verticalPull } from './verticalPull';

/** How long a closing takes, where the library doesn't report its end. */
const CLOSING_TIME = 600;

const HasFirmBackdrop = createContext(false);

/** The same for a firm and a loose sheet: where one turns into the other, a new backdrop would flash. */
const SheetBackdrop = (props: BottomSheetBackdropProps) => (
  <ModalBackdrop {...props} pressBehavior={use(HasFirmBackdrop) ? 'none' : 'close'} />
);

export interface MountedSheetHandle {
  close(): void;
}

export interface MountedSheetProps extends Pick<
  BottomSheetProps,
  'backgroundComponent' | 'handleComponent' | 'enableContentPanningGesture' | 'enablePanDownToClose'
> {
  children: ReactNode;
  /** The user can't put it away. */
  isFirm?: boolean;
  /** The phone's back button leaves the screen, and the sheet with it. */
  isLeftWithScreen?: boolean;
  /** A tap beside it leaves it open. */
  hasFirmBackdrop?: boolean;
  /** It has fully come. */
  onOpen?: () => void;
  /** Comes once, however it was closed. */
  onClose?: () => void;
  ref?: Ref<MountedSheetHandle>;
}

/** A part of its screen that opens as soon as it is there. It is as high as its content. */
export function MountedSheet({
  children,
  isFirm = false,
  isLeftWithScreen = false,
  enablePanDownToClose = !isFirm,
  hasFirmBackdrop = isFirm,
  onOpen,
  onClose,
  ref,
  ...options
}: MountedSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const isClosed = useRef(false);

  const report = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    onClose?.();
    noteClosed();
  };
  const closing = useSheetClosing(report);
  const endAboveKeyboard = useEndAboveKeyboard();
  const close = () => {
    Keyboard.dismiss();
    sheet.current?.forceClose();
    setTimeout(report, CLOSING_TIME);
  };
  useImperativeHandle(ref, () => ({ close }));
  const { noteOpened, noteClosed } = useOpenSheet({
    isFirm,
    isPartOfScreen: true,
    close: isLeftWithScreen ? undefined : () => enablePanDownToClose && close(),
  });
  useEffect(noteOpened, [noteOpened]);

  return (
    <HasFirmBackdrop value={hasFirmBackdrop}>
      <BottomSheet
        ref={sheet}
        accessible={false}
        topInset={top}
        backdropComponent={SheetBackdrop}
        handleComponent={BottomSheetHandle}
        enableOverDrag={false}
        keyboardBlurBehavior="restore"
        {...verticalPull}
        {...options}
        enablePanDownToClose={enablePanDownToClose}
        onChange={(index) => index === 0 && onOpen?.()}
        {...closing}
      >
        <BottomSheetScrollView
          {...endAboveKeyboard}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          {children}
        </BottomSheetScrollView>
      </BottomSheet>
    </HasFirmBackdrop>
  );
}
