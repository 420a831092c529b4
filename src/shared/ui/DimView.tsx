/*
 * Fades a shade in and out over its parent. Both layers stay mounted while hidden, so that the
 * fading out can be seen, but touches pass through as soon as `visible` turns false.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Colors } from 'src/shared/design';

/** Dims its parent and takes its touches while it is visible. */
export function DimView({ visible, onPress }: { visible: boolean; onPress?: () => void }) {
  // Starts at 0 even when visible, so a view that is mounted visible fades in as well.
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(visible ? 1 : 0)), [opacity, visible]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPress={onPress}
      style={[StyleSheet.absoluteFill, !visible && styles.untouchable]}
    >
      <Animated.View style={[styles.shade, fading]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  shade: { flex: 1, backgroundColor: Colors.black30 },
  untouchable: { pointerEvents: 'none' },
});
