import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const pressedScales = { light: 0.98, medium: 0.965, heavy: 0.94 };
/** Long enough for a finger that only starts to scroll. */
const PRESS_DELAY = 100;

interface PressScale {
  weight?: keyof typeof pressedScales;
  /** For cards in a list: they don't twitch when the list is scrolled. */
  delayAnimation?: boolean;
}

interface Props extends PressScale, Omit<PressableProps, 'style' | 'children' | 'onPressIn' | 'onPressOut'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The style of what shrinks a little under the finger, and what the surface needs that is pressed. */
export function usePressScale({ weight = 'medium', delayAnimation = false }: PressScale) {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const surface = {
    unstable_pressDelay: delayAnimation ? PRESS_DELAY : 0,
    onPressIn: () => scale.set(withTiming(pressedScales[weight], { duration: 110 })),
    onPressOut: () => scale.set(withTiming(1, { duration: 180 })),
  };
  return { scaled, surface };
}

/** A surface that shrinks a little under the finger. It is no button by default, since it may hold some. */
export function PressableScale({ weight, delayAnimation, style, ...props }: Props) {
  const { scaled, surface } = usePressScale({ weight, delayAnimation });
  return <AnimatedPressable role="link" {...surface} {...props} style={[style, scaled]} />;
}
