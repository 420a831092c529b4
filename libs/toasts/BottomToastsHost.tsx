/*
 * Draws an empty view and registers its measured place under an id of its own, for the bottom
 * toasts to stand above.
 */
import { useId, useRef, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { measureInFrame } from 'platform/frame';
import { useSetActiveHost } from './HostsContext';
import type { Rect } from './HostsStack';

interface BottomToastsHostProps {
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Marks the place above which bottom toasts sit. */
export function BottomToastsHost({ isActive = true, style }: BottomToastsHostProps) {
  const ref = useRef<View>(null);
  const [rect, setRect] = useState<Rect>();
  // The rect is undefined until the first layout. Each measurement sets a new object, which
  // registers the host again and makes it the current one.
  useSetActiveHost(useId(), isActive, rect);

  const measure = () => {
    if (ref.current) measureInFrame(ref.current, (x, y, width, height) => setRect({ x, y, width, height }));
  };

  return <View ref={ref} onLayout={measure} style={style} />;
}
