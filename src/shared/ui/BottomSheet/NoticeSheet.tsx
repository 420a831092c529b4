/*
 * Shows a sheet without a backdrop that is there at once, without an opening animation, and
 * registers it with the app's open sheets. Closing by code, through the ref or that register, and
 * closing by the user both end in `report`, which lets only the first call through.
 */
import BottomSheet, { BottomSheetScrollView, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenSheet } from '../../navigation/openSheets';
import { BottomSheetHandle } from './BottomSheetHandle';
import type { MountedSheetHandle } from './MountedSheet';

interface Props extends Pick<BottomSheetProps, 'backgroundComponent'> {
  children: ReactNode;
  /** Comes once, as soon as it begins to close. */
  onClose?: () => void;
  ref?: Ref<MountedSheetHandle>;
}

/** Lies over the foot of the app, which can be used above it. Links leave it there. */
export function NoticeSheet({ children, onClose, ref, ...options }: Props) {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const isClosed = useRef(false);
  // The flag is set before the callbacks run, so a `close` called from within `onClose` doesn't
  // report again.
  const report = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    noteClosed();
    onClose?.();
  };
  // Reports before the sheet moves. When the library then calls `onClose`, the flag stops a second
  // report.
  const close = () => {
    report();
    sheet.current?.close();
  };
  useImperativeHandle(ref, () => ({ close }));
  const { noteOpened, noteClosed } = useOpenSheet({ isPartOfScreen: true, close });
  // Runs after mounting, and again only if `noteOpened` changes.
  useEffect(noteOpened, [noteOpened]);

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      animateOnMount={false}
      enablePanDownToClose
      overDragResistanceFactor={9}
      topInset={top}
      handleComponent={BottomSheetHandle}
      {...options}
      onClose={report}
    >
      <BottomSheetScrollView bounces={false}>{children}</BottomSheetScrollView>
    </BottomSheet>
  );
}
