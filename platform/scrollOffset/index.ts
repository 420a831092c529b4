import { useEffect } from 'react';
import type Animated from 'react-native-reanimated';
import { useSharedValue, type AnimatedRef, type SharedValue } from 'react-native-reanimated';

/**
 * How far a vertical scroll view has scrolled. Its `onScroll` is not called any more: carrying each event along all
 * the views around it would take a third of the frame.
 */
export function useScrollOffset(view: AnimatedRef<Animated.ScrollView>): SharedValue<number> {
  const offset = useSharedValue(0);
  useEffect(() => {
    const follow = (event: Event) => {
      const element = view.current?.getScrollableNode() as HTMLElement | undefined;
      if (!element || event.target !== element) return;
      event.stopPropagation();
      offset.set(element.scrollTop);
    };
    addEventListener('scroll', follow, { capture: true, passive: true });
    return () => removeEventListener('scroll', follow, { capture: true });
  }, [offset, view]);
  return offset;
}
