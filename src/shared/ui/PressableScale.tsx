import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const pressedScales = { light: 0.98, medium: 0.965, heavy: 0.94 };
/** Long enough for a finger that only starts to scroll. */
const PRESS_DELAY = 100;

interface Props extends Omit<PressableProps, 'style' | 'children' | 'onPressIn' | 'onPressOut'> {
  weight?: keyof typeof pressedScales;
  /** For cards in a list: they don't twitch when the list is scrolled. */
  delayAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A surface that shrinks a little under the finger. It is no button by default, since it may hold some. */
export function PressableScale({ weight = 'medium', delayAnimation = false, style, ...props }: Props) {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <AnimatedPressable
      role="link"
      unstable_pressDelay={delayAnimation ? PRESS_DELAY : 0}
      {...props}
      onPressIn={() => scale.set(withTiming(pressedScales[weight], { duration: 110 }))}
      onPressOut={() => scale.set(withTiming(1, { duration: 180 }))}
      style={[style, scaled]}
    />
  );
}
