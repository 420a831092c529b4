/*
 * Draws two decorative pictures that spring in from above and below once the screen's transition
 * has ended. One shared value, `presence`, goes from 0 to 1 and drives both animated styles, so
 * the pictures move as mirror images and fade in as they move.
 */
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import bottom from 'assets/images/trivia/bottom.webp';
import top from 'assets/images/trivia/top.webp';
import { rem } from 'src/shared/design';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';

/**
 * The distance of each picture from its place while `presence` is 0.
 */
const AWAY = 200;
/** The title stands above the pictures. */
const BELOW_TITLE = rem(40);

/** Pictures that come in from above and below. */
export function Pattern() {
  const insets = useSafeAreaInsets();
  const presence = useSharedValue(0);
  useScreenTransitionEffect({
    onTransitionEnd: () =>
      presence.set(withDelay(100, withSpring(1, { stiffness: 280, damping: 20, mass: 1 }))),
  });
  // At 0 the shift is (0 - 1) * 200 = -200, and at 1 it is 0. The spring overshoots a little: at
  // 1.05 the picture stands 10 below its place before it settles.
  const fromAbove = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (presence.get() - 1) * AWAY }],
  }));
  const fromBelow = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (1 - presence.get()) * AWAY }],
  }));
  return (
    <View aria-hidden style={styles.layer}>
      <AnimatedVazImage source={top} style={[styles.top, { top: insets.top + BELOW_TITLE }, fromAbove]} />
      <AnimatedVazImage source={bottom} style={[styles.bottom, fromBelow]} />
    </View>
  );
}

/**
 * The layer covers the screen, so it has to let touches through.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  top: { position: 'absolute', width: '100%', aspectRatio: 1.53 },
  bottom: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 1.41 },
});
