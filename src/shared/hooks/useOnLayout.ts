import { useCallback, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

const UNMEASURED: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/** The measured frame of the view that gets the handler as its `onLayout`. */
export function useOnLayout(): [LayoutRectangle, (event: LayoutChangeEvent) => void] {
  const [layout, setLayout] = useState(UNMEASURED);
  const onLayout = useCallback((event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout), []);
  return [layout, onLayout];
}
