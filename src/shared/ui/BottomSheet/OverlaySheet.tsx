import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { useOpenSheet } from '../../navigation/openSheets';
import { BottomSheetHandle } from './BottomSheetHandle';
import { ModalBackdrop } from './ModalBackdrop';
import { verticalPull } from './verticalPull';

export interface SheetHandle {
  present(): void;
  close(): void;
}

interface Props extends Omit<BottomSheetModalProps, 'ref'> {
  /** Opens it by itself whenever this turns true. */
  isDue?: boolean;
  /** The user can't put it away. */
  isFirm?: boolean;
  /** What the back button and links do in place of closing it. */
  onLeave?: () => void;
  /** It can't stay any more: comes at once where code closes it, else as soon as it has gone. */
  onClosing?: () => void;
  ref?: Ref<SheetHandle>;
}

/** Lies over the whole app, wherever it is mounted. Its handle opens it. */
export function OverlaySheet({
  isDue = false,
  isFirm = false,
  onLeave,
  onClosing,
  onAnimate,
  onChange,
  onDismiss,
  ref,
  ...options
}: Props) {
  const sheet = useRef<BottomSheetModal>(null);
  const hasBegun = useRef(false);
  const isClosing = useRef(false);
  const isUnwanted = useRef(false);
  const present = () => {
    isUnwanted.current = false;
    noteOpened();
    // The library turns no sheet back that it has begun to dismiss: it comes anew once it has gone.
    if (!isClosing.current) sheet.current?.present();
  };
  // The library loses a sheet that is dismissed before it has begun to come, and right after that leaves it open.
  const close = () => {
    isUnwanted.current = true;
    onClosing?.();
    if (!hasBegun.current) return;
    isClosing.current = true;
    sheet.current?.dismiss();
  };
  const { noteOpened, noteClosed } = useOpenSheet({ isFirm, close: onLeave ?? close });
  useImperativeHandle(ref, () => ({ present, close }));
  const presentItself = useEffectEvent(present);
  useEffect(() => {
    if (isDue) presentItself();
  }, [isDue]);

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      enableOverDrag={false}
      enablePanDownToClose={!isFirm}
      handleComponent={BottomSheetHandle}
      backdropComponent={ModalBackdrop}
      {...verticalPull}
      {...options}
      onAnimate={(...move) => {
        hasBegun.current = true;
        onAnimate?.(...move);
      }}
      onChange={(index, ...place) => {
        onChange?.(index, ...place);
        if (index < 0) return;
        isClosing.current = false;
        if (isUnwanted.current) close();
      }}
      onDismiss={() => {
        const wasClosed = isClosing.current;
        hasBegun.current = false;
        isClosing.current = false;
        if (!wasClosed) onClosing?.();
        onDismiss?.();
        noteClosed();
        if (wasClosed && !isUnwanted.current) present();
      }}
    />
  );
}
