import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { useKeyboardHeight } from 'platform/keyboard';

/** A sheet grows with its content, and lets nothing scroll meanwhile. */
const GROWING_TIME = 500;

/**
 * For the scroll view of a sheet whose content may end with a `KeyboardAvoidingView`. While one of its fields is typed into
 * and not all of it fits above the keyboard, the end is in view: there stand the field and the button that goes on.
 */
export function useEndAboveKeyboard() {
  const scroller = useRef<BottomSheetScrollViewMethods>(null);
  const hasFocus = useRef(false);
  const isKeyboardUp = useKeyboardHeight() > 0;
  const { top } = useSafeAreaInsets();
  const room = useFrameSize().height - top;
  return {
    ref: scroller,
    onFocus: () => void (hasFocus.current = true),
    onBlur: () => void (hasFocus.current = false),
    onContentSizeChange(_width: number, height: number) {
      if (!isKeyboardUp || !hasFocus.current || height <= room) return;
      setTimeout(() => scroller.current?.scrollToEnd(), GROWING_TIME);
    },
  };
}
