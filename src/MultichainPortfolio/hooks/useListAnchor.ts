import { useRef, useState } from 'react';
import { Keyboard, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { measureInFrame, useFrameSize } from 'platform/frame';
import { useKeyboardHeight } from 'platform/keyboard';

/** The place of a list above a control, as it will stand once the keyboard, on which the control rides, has gone. */
export function useListAnchor() {
  const anchor = useRef<View>(null);
  const { height } = useFrameSize();
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const [bottomY, setBottomY] = useState<number>();

  const open = () => {
    if (!anchor.current) return;
    const overlap = Math.max(0, keyboard - bottom);
    measureInFrame(anchor.current, (_x, y) => setBottomY(height - y - overlap));
    Keyboard.dismiss();
  };
  const close = () => setBottomY(undefined);
  return { anchor, bottomY, open, close };
}
