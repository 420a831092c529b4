/*
 * Shows progress through pages as a row of thin lines with a bright indicator lying over one of
 * them. The indicator follows either a plain index, which it approaches with a short animation, or
 * a shared value that moves it directly. The width of a line is measured at layout and kept in a
 * shared value, so the indicator can be sized and moved without a render.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { Colors, rem } from 'src/shared/design';

interface Props extends ViewProps {
  total: number;
  /** The indicator slides there. */
  current?: number;
  /** Takes the place of `current`: the indicator follows it, fractions and all. */
  currentAnimatedValue?: SharedValue<number>;
}

/**
 * Used for the row's layout as well as for the indicator's path. Were the two to differ, the
 * indicator would drift further off its line with each page.
 */
const GAP = rem(4);

/** A line for each page, and a bright one over the present page's. */
export function Pager({ total, current = 0, currentAnimatedValue, style, ...props }: Props) {
  // Starts at the current page, so the indicator does not slide in from the first page on
  // mounting.
  const step = useSharedValue(current);
  // Stays 0 until the row has been laid out, so the indicator has no width before its place is
  // known.
  const lineWidth = useSharedValue(0);
  // Also runs when currentAnimatedValue is given, but then step is not read and the animation has
  // no visible effect.
  useEffect(() => step.set(withTiming(current, { duration: 250 })), [current, step]);

  const position = currentAnimatedValue ?? step;
  // One page is a line plus a gap. With lines of 80 and a gap of 4, position 1.5 moves the
  // indicator by 126, halfway between the second line and the third. The clamp stops it at the
  // outer lines when a swipe overshoots.
  const indicator = useAnimatedStyle(() => ({
    width: lineWidth.get(),
    transform: [
      { translateX: PAGING_DIRECTION * clamp(position.get(), 0, total - 1) * (lineWidth.get() + GAP) },
    ],
  }));

  // Stands after the hooks, which must run on every render, and before the layout, which divides
  // by total.
  if (total < 1) return null;
  // The maximum width limits a line to rem(80). The measurement undoes the same sum: with a gap of
  // 4, three lines in a row 248 wide give (248 + 4) / 3 - 4 = 80, and in one 200 wide they give
  // 64.
  return (
    <View {...props} style={[styles.box, style]}>
      <View
        style={[styles.row, { maxWidth: total * (rem(80) + GAP) - GAP }]}
        onLayout={({ nativeEvent }) => lineWidth.set((nativeEvent.layout.width + GAP) / total - GAP)}
      >
        {Array.from({ length: total }, (_, page) => (
          <View key={page} style={styles.line} />
        ))}
        <Animated.View style={[styles.indicator, indicator]} />
      </View>
    </View>
  );
}

/**
 * The indicator is absolute so that it takes no share of the row, whose lines divide the width
 * evenly. It rests at the start edge, from where PAGING_DIRECTION gives the sign of its movement.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  row: { flexDirection: 'row', gap: GAP, width: '100%', height: rem(2) },
  line: { flex: 1, borderRadius: rem(2), backgroundColor: Colors.white30 },
  indicator: {
    position: 'absolute',
    start: 0,
    height: '100%',
    borderRadius: rem(2),
    backgroundColor: Colors.white,
  },
});
