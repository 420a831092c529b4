/*
 * Drives the view's opacity from a shared value: an effect starts the animation, and the animated
 * style reads it.
 */
import { useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { FlashingView as Flashing } from './types';

export const FlashingView: Flashing = ({ flash, isHidden, style, ...props }) => {
  const rest = isHidden ? 0 : 1;
  const opacity = useSharedValue(rest);
  useEffect(() => {
    if (!flash) return opacity.set(rest);
    const fade = withDelay(flash.hold, withTiming(0, { duration: flash.fade }));
    // The step of no length jumps to full opacity, even in the middle of an earlier fade. With a
    // hold of 300 and a fade of 200 the view is gone after 500 milliseconds.
    opacity.set(withSequence(withTiming(1, { duration: 0 }), fade));
  }, [flash, opacity, rest]);
  const shown = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View {...props} style={[style, shown]} />;
};
