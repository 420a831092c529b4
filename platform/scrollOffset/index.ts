import { useEffect } from 'react';
import type Animated from 'react-native-reanimated';
import { useSharedValue, type AnimatedRef, type SharedValue } from 'react-native-reanimated';
import { takeScrolls } from '../takeScrolls';

/** How far a vertical scroll view, which mounts with the caller, has scrolled. Its `onScroll` is not called any more. */
export function useScrollOffset(view: AnimatedRef<Animated.ScrollView>): SharedValue<number> {
  const offset = useSharedValue(0);
  useEffect(() => {
    const listening = new AbortController();
    const element = view.current?.getScrollableNode() as HTMLElement;
    takeScrolls(element, listening.signal, () => offset.set(element.scrollTop));
    return () => listening.abort();
  }, [offset, view]);
  return offset;
}
