import { BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetBackground } from 'src/Portfolio/components/BottomSheetBackground';
import { rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { noteOpenSheet, useIsSheetOpen } from 'src/shared/navigation/openSheets';
import { useCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';

interface Props {
  /** The offer may be made. It waits until the home screen is free of other sheets, and then so many milliseconds. */
  isDue: boolean;
  delay?: number;
  onOpen: () => void;
  /** It begins to close, whatever closes it. */
  onClose: () => void;
  children: (close: () => void) => ReactNode;
}

/** A sheet that nobody has asked for and that offers a jar. */
export function JarOfferSheet({ isDue, delay = 0, onOpen, onClose, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetModal>(null);
  const giveWay = useRef(() => {});
  const isUnclosed = useRef(false);
  const [isOpen, setOpen] = useState(false);
  const isOnHome = useCurrentRouteName() === 'Home';
  const mayOpen = !useIsSheetOpen() && isOnHome && isDue;

  const open = useEffectEvent(() => {
    setOpen(true);
    isUnclosed.current = true;
    giveWay.current = noteOpenSheet();
    sheet.current?.present();
    onOpen();
  });
  useEffect(() => {
    if (!mayOpen) return;
    const timer = setTimeout(() => open(), delay);
    return () => clearTimeout(timer);
  }, [mayOpen, delay]);
  useEffect(() => () => giveWay.current(), []);
  const close = () => sheet.current?.dismiss();
  useBackPress(isOpen, close);
  const reportClosing = () => {
    if (isUnclosed.current) onClose();
    isUnclosed.current = false;
  };

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      detached
      topInset={top}
      enableOverDrag={false}
      enablePanDownToClose
      {...verticalPull}
      handleComponent={BottomSheetHandle}
      backdropComponent={ModalBackdrop}
      backgroundComponent={BottomSheetBackground}
      onAnimate={(from, to) => {
        if (from === 0 && to === -1) reportClosing();
      }}
      onDismiss={() => {
        // The library tells of no way back from where it had not fully come.
        reportClosing();
        setOpen(false);
        giveWay.current();
      }}
    >
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + rem(16) }}
      >
        {children(close)}
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}
