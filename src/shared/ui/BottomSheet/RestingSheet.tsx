/*
 * Wraps the library's in-place sheet and tells the parent whether it is up, in place of an index.
 * The same collapse serves the handle and the back button, and each change of index notes the
 * sheet as open or closed before the parent hears of it.
 */
import BottomSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenSheet } from '../../navigation/openSheets';
import { verticalPull } from './verticalPull';

export interface RestingSheetHandle {
  expand(): void;
  collapse(): void;
}

interface Props extends Omit<BottomSheetProps, 'ref' | 'onChange'> {
  onChange: (isUp: boolean) => void;
  ref?: Ref<RestingSheetHandle>;
}

/** Rests at the foot of its screen and never closes. Its second stop is up, and the back button brings it down. */
export function RestingSheet({ onChange, ref, ...options }: Props) {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const expand = () => sheet.current?.expand();
  const collapse = () => sheet.current?.collapse();
  useImperativeHandle(ref, () => ({ expand, collapse }));
  const { noteOpened, noteClosed } = useOpenSheet({ isPartOfScreen: true, close: collapse });

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      topInset={top}
      animateOnMount={false}
      {...verticalPull}
      {...options}
      onChange={(index) => {
        // Index 0 gives false and 1 gives true. With a third stop, index 2 would count as down,
        // though expanding goes to the highest stop.
        const isUp = index === 1;
        if (isUp) noteOpened();
        else noteClosed();
        onChange(isUp);
      }}
    />
  );
}
