import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetBackground } from 'src/Portfolio/components/BottomSheetBackground';
import { rem } from 'src/shared/design';
import { useIsSheetOpen } from 'src/shared/navigation/openSheets';
import { useCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';

interface Props {
  /** The offer may be made. It waits until the home screen is free of other sheets, and then so many milliseconds. */
  isDue: boolean;
  delay?: number;
  onOpen: () => void;
  /** The sheet begins to close, whatever closes it. */
  onClose: () => void;
  children: (close: () => void) => ReactNode;
}

/** A sheet that nobody has asked for and that offers a jar. */
export function JarOfferSheet({ isDue, delay = 0, onOpen, onClose, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const isUnclosed = useRef(false);
  const isOnHome = useCurrentRouteName() === 'Home';
  const mayOpen = !useIsSheetOpen() && isOnHome && isDue;

  const open = useEffectEvent(() => {
    isUnclosed.current = true;
    sheet.current?.present();
    onOpen();
  });
  useEffect(() => {
    if (!mayOpen) return;
    const timer = setTimeout(() => open(), delay);
    return () => clearTimeout(timer);
  }, [mayOpen, delay]);
  const close = () => sheet.current?.close();
  const reportClosing = () => {
    if (isUnclosed.current) onClose();
    isUnclosed.current = false;
  };

  return (
    <OverlaySheet
      ref={sheet}
      detached
      topInset={top}
      backgroundComponent={BottomSheetBackground}
      onAnimate={(from, to) => {
        if (from === 0 && to === -1) reportClosing();
      }}
      // The library tells of no way back from where it had not fully come.
      onDismiss={reportClosing}
    >
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + rem(16) }}
      >
        {children(close)}
      </BottomSheetScrollView>
    </OverlaySheet>
  );
}
