/*
 * Draws a switch that holds no state: a press only reports the opposite of `value`, and the thumb
 * moves once the caller passes that back. An empty view before the thumb grows to push it to the
 * end.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ToggleProps } from './types';

const WIDTH = 51;
const HEIGHT = 31;
/**
 * Leaves a thumb of 31 - 2 * 2 = 27, which travels 51 - 4 - 27 = 20.
 */
const INSET = 2;

/** Browsers have no switch of their own: this one looks like a phone's. */
export const Toggle = ({
  value = false,
  onValueChange,
  thumbColor,
  trackColor,
  style,
  ...props
}: ToggleProps) => (
  <Pressable
    {...props}
    role="switch"
    aria-checked={value}
    onPress={() => onValueChange?.(!value)}
    style={[styles.switch, props.disabled && styles.faint, style]}
  >
    <View style={styles.reach} />
    <Animated.View style={[styles.track, easing, { backgroundColor: trackColor[`${value}`] }]}>
      <Animated.View style={[easing, { flexGrow: value ? 1 : 0 }]} />
      <View style={[styles.thumb, { backgroundColor: thumbColor }]} />
    </Animated.View>
  </Pressable>
);

const easing = { transitionProperty: 'all', transitionDuration: 180 } as const;

/**
 * `reach` makes the area for a press 7 taller above and below, 45 in all, without changing the
 * layout.
 */
const styles = StyleSheet.create({
  switch: { width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2 },
  reach: { position: 'absolute', top: -7, bottom: -7, start: 0, end: 0 },
  track: { flex: 1, flexDirection: 'row', padding: INSET, borderRadius: HEIGHT / 2 },
  thumb: { width: HEIGHT - 2 * INSET, borderRadius: HEIGHT / 2, boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)' },
  faint: { opacity: 0.5 },
});
