import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useBackPress } from '../../hooks/useBackPress';
import { BottomSheetHandle } from './BottomSheetHandle';
import { ModalBackdrop } from './ModalBackdrop';

export interface SheetHandle {
  open(): void;
  close(): void;
}

interface Props extends Omit<BottomSheetModalProps, 'ref' | 'enablePanDownToClose' | 'onDismiss'> {
  /** Opens it by itself whenever this turns true. */
  isDue?: boolean;
  /** The user can't put it away. */
  isFirm?: boolean;
  ref?: Ref<SheetHandle>;
}

/** Lies over the whole app, wherever it is mounted. Its handle opens it, and the phone's back button closes it. */
export function OverlaySheet({ isDue = false, isFirm = false, ref, ...options }: Props) {
  const sheet = useRef<BottomSheetModal>(null);
  const [isPresented, setPresented] = useState(false);
  const open = () => {
    setPresented(true);
    sheet.current?.present();
  };
  // A sheet that is dismissed before it was shown never opens.
  const close = () => {
    if (isPresented) sheet.current?.dismiss();
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useBackPress(isPresented, () => isFirm || close());
  const openByItself = useEffectEvent(open);
  useEffect(() => {
    if (isDue) openByItself();
  }, [isDue]);

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      enableOverDrag={false}
      enablePanDownToClose={!isFirm}
      handleComponent={BottomSheetHandle}
      backdropComponent={ModalBackdrop}
      {...options}
      onDismiss={() => setPresented(false)}
    />
  );
}
