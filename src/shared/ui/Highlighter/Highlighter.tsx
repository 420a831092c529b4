import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Colors } from 'src/shared/design/Colors';
import { leftToRight } from '../leftToRight';
import type { Highlight } from './frames';

const OVERHANG = 8;

interface Props {
  highlight: Highlight;
  style?: StyleProp<ViewStyle>;
}

/** Dims everything but a rounded window, which glides from one highlight to the next. */
export function Highlighter({ highlight: { x, y, width, height }, style }: Props) {
  const left = useGliding(x);
  const top = useGliding(y - OVERHANG);
  const windowWidth = useGliding(width);
  const windowHeight = useGliding(height + 2 * OVERHANG);
  const place = useAnimatedStyle(() => ({
    width: windowWidth.get(),
    height: windowHeight.get(),
    transform: [{ translateX: left.get() }, { translateY: top.get() }],
  }));

  if (width === 0 || height === 0) return null;
  // Places are measured from the left in every language.
  return (
    <View style={[styles.canvas, leftToRight, style]}>
      <Animated.View style={[styles.window, place]} testID="highlighter" />
    </View>
  );
}

function useGliding(target: number) {
  const value = useSharedValue(0);
  useEffect(() => value.set(withTiming(target)), [target, value]);
  return value;
}

const styles = StyleSheet.create({
  canvas: { overflow: 'hidden', pointerEvents: 'none' },
  window: {
    position: 'absolute',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.white30,
    // The dimming is a shadow that reaches past every edge of the screen.
    boxShadow: '0 0 0 1600px rgba(10, 5, 28, 0.25)',
  },
});
