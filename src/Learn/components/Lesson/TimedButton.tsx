/*
 * Draws a button that stays locked for a given time while a lighter pill is uncovered across it.
 * Two clocks start on mount with the same duration: a timer that enables the press and calls
 * onUnlock, and an animation that only shows the wait. A duration of 0 gives a button that is open
 * from the start, without the animation.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { movedOften } from 'platform/motion';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { learnScreen } from 'src/shared/testIds';

interface Props {
  title: string;
  /** Milliseconds until it can be pressed. */
  duration?: number;
  onPress?: () => void;
  onUnlock?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A button that unlocks when a light has run across it. */
export function TimedButton({ title, duration = 2000, onPress, onUnlock, style }: Props) {
  // Chooses the look, while isEnabled governs the press. A timed pill keeps its locked colours
  // even when enabled, and the white layer of Fill then covers them.
  const isTimed = duration > 0;
  const [isEnabled, setEnabled] = useState(!isTimed);
  const [{ width }, onLayout] = useOnLayout();

  // The timer runs for a duration of 0 too, so onUnlock is also called for a button that was never
  // locked, just after it is mounted.
  useMount(() => {
    const timer = setTimeout(() => {
      setEnabled(true);
      onUnlock?.();
    }, duration);
    // Leaving the page early cancels the wait, so it doesn't count as read.
    return () => clearTimeout(timer);
  });

  return (
    <TouchableOpacity
      role="button"
      aria-disabled={!isEnabled}
      activeOpacity={isEnabled ? 0.8 : 1}
      onPress={() => isEnabled && onPress?.()}
      onLayout={onLayout}
      style={[styles.pill, isTimed ? styles.locked : styles.unlocked, style]}
      testID={learnScreen.nextButton}
    >
      <TextStyles.CalloutL numberOfLines={1} style={isTimed ? styles.lockedTitle : styles.title}>
        {title}
      </TextStyles.CalloutL>
      {isTimed && width > 0 && <Fill {...{ title, duration, width }} />}
    </TouchableOpacity>
  );
}

/**
 * Takes over when the run ends: the fill turns white while the bright edge disappears.
 */
const FADING = { duration: 300, easing: Easing.inOut(Easing.quad) };

/** A second pill behind a window that slides over the button. The pill stays in its place, and the title with it. */
function Fill({ title, duration, width }: { title: string; duration: number; width: number }) {
  const share = useSharedValue(0);
  const lightness = useSharedValue(0);
  // The delay equals the length of the run, so the fade begins only when the window covers the
  // whole button.
  useMount(() => {
    share.set(withTiming(1, { duration, easing: Easing.bezier(0.42, 0, 1, 1) }));
    lightness.set(withDelay(duration, withTiming(1, FADING)));
  });

  // Window and pill move by opposite amounts. With a width of 200 and a direction of 1, a share of
  // 0.25 puts the window at -150 and the pill inside it at 150, which add up to 0. At a share of 1
  // both are at 0.
  const away = PAGING_DIRECTION * width;
  const window = useAnimatedStyle(() => ({ transform: [{ translateX: (share.get() - 1) * away }] }));
  const still = useAnimatedStyle(() => ({ transform: [{ translateX: (1 - share.get()) * away }] }));
  const lit = useAnimatedStyle(() => ({ opacity: lightness.get() }));
  const fading = useAnimatedStyle(() => ({ opacity: 1 - lightness.get() }));

  return (
    <Animated.View aria-hidden style={[styles.window, window]} testID={learnScreen.timeButton}>
      <Animated.View style={[styles.fill, still]}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.unlocked, lit]} />
        <TextStyles.CalloutL numberOfLines={1} style={styles.title}>
          {title}
        </TextStyles.CalloutL>
      </Animated.View>
      <Animated.View style={[styles.edge, fading]} />
    </Animated.View>
  );
}

/**
 * Shared by the button and the fill: the two titles lie exactly over each other only while both
 * are centred and padded alike.
 */
const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center', paddingHorizontal: rem(24) };

/**
 * The pill must clip its content, or the window would be seen outside the button before it slides
 * in. The window takes no touches, so presses reach the button beneath.
 */
const styles = StyleSheet.create({
  pill: { ...centred, height: rem(48), minWidth: rem(140), borderRadius: rem(24), overflow: 'hidden' },
  locked: { backgroundColor: Colors.white30 },
  unlocked: { backgroundColor: Colors.white },
  lockedTitle: { color: Colors.white60 },
  title: { color: Colors.darkPurple },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none', ...movedOften },
  fill: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: Colors.white30, ...movedOften },
  edge: { position: 'absolute', top: 0, bottom: 0, end: 0, width: 2, backgroundColor: Colors.white },
});
