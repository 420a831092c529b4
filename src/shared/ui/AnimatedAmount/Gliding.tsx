import { useLayoutEffect, useRef, type ReactNode } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { SPRING } from './slides';

/** Where the layout puts an element, whatever moves it at the moment. */
function getLeft(view: View | null): number {
  let left = 0;
  for (let element = view; element; element = element.offsetParent as View | null) left += element.offsetLeft;
  return left;
}

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Takes its new place with a spring whenever the row around it has changed. */
export function Gliding({ children, style, testID }: Props) {
  const view = useRef<View>(null);
  const left = useRef<number>(undefined);
  const shift = useSharedValue(0);

  useLayoutEffect(() => {
    const next = getLeft(view.current);
    const distance = (left.current ?? next) - next;
    left.current = next;
    if (distance === 0) return;
    shift.set((current) => {
      'worklet';
      return current + distance;
    });
    shift.set(withSpring(0, SPRING));
  });

  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  return (
    <Animated.View ref={view} style={[style, moved]} testID={testID}>
      {children}
    </Animated.View>
  );
}
