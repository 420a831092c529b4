import BottomSheet, { BottomSheetScrollView, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';

export interface SheetHandle {
  present(): void;
  close(): void;
}

interface Props extends Pick<
  BottomSheetProps,
  'backgroundComponent' | 'handleComponent' | 'enablePanDownToClose' | 'enableContentPanningGesture'
> {
  children: ReactNode;
  ref?: Ref<SheetHandle>;
}

/** The library reports no closing of a sheet that had not fully opened. */
const CLOSING_TIME = 600;

/**
 * A sheet that is part of its screen, so that other screens and sheets (a top-up, say) open above it. It stands last in
 * the screen, and its content starts afresh each time.
 */
export function ScreenSheet({ children, ref, ...options }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const [{ opening, phase }, setState] = useState({
    opening: 0,
    phase: 'closed' as 'open' | 'closing' | 'closed',
  });
  const remove = () => setState((state) => ({ ...state, phase: 'closed' }));

  const close = () => {
    Keyboard.dismiss();
    sheet.current?.forceClose();
    setState((state) => (state.phase === 'open' ? { ...state, phase: 'closing' } : state));
  };
  useImperativeHandle(ref, () => ({
    present: () =>
      setState((state) => (state.phase === 'open' ? state : { opening: state.opening + 1, phase: 'open' })),
    close,
  }));
  useBackPress(useIsFocused() && phase === 'open', () => options.enablePanDownToClose && close());

  useEffect(() => {
    if (phase !== 'closing') return;
    const timer = setTimeout(remove, CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [phase]);

  if (phase === 'closed') return null;
  return (
    <BottomSheet
      key={opening}
      ref={sheet}
      accessible={false}
      topInset={top}
      backdropComponent={FirmBackdrop}
      handleComponent={BottomSheetHandle}
      enableOverDrag={false}
      keyboardBlurBehavior="restore"
      {...verticalPull}
      {...options}
      onClose={remove}
    >
      <BottomSheetScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
