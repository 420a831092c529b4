/*
 * Shows a blinking cursor that runs for as long as it is mounted.
 */
import { useEffect } from 'react';
import { Text } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { Colors } from 'src/shared/design';

const AnimatedText = Animated.createAnimatedComponent(Text);

/** A cursor behind the text that is being typed. */
export function TypingIndicator() {
  const opacity = useSharedValue(1);
  // Fades to 0.2 in 450 ms and back in another 450, as the last argument reverses each run. The -1
  // repeats it without end.
  useEffect(() => opacity.set(withRepeat(withTiming(0.2, { duration: 450 }), -1, true)), [opacity]);
  const blinking = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <AnimatedText style={[{ color: Colors.pink }, blinking]}> ▍</AnimatedText>;
}
