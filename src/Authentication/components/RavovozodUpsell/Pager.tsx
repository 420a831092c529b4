/*
 * Draws a row of dots in which the active one is wider and brighter. It holds no state: a new
 * index changes the styles of two dots, and the transition animates the difference.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Colors, rem } from 'src/shared/design';
import { leftToRight } from 'src/shared/ui/leftToRight';

/**
 * Exported because the carousel subtracts it from a margin, so a new height also shifts the
 * spacing there.
 */
export const dotHeight = rem(10);

export const Dot = ({ active }: { active: boolean }) => (
  <Animated.View style={[styles.dot, changing, active ? styles.active : styles.inactive]} />
);

/** A dot for each page, from left to right in every language. */
export function Pager({ total, current = 0, ...props }: ViewProps & { total: number; current?: number }) {
  // An index out of range lights the nearest dot: with three dots, 5 becomes 2 and -1 becomes 0.
  // With a total of 0 no dots are drawn.
  const active = Math.min(Math.max(current, 0), total - 1);
  return (
    <View {...props} style={styles.row}>
      {Array.from({ length: total }, (_, page) => (
        <Dot key={page} active={page === active} />
      ))}
    </View>
  );
}

/**
 * The duration is in milliseconds. The cast keeps the property names as literals, since TypeScript
 * would otherwise widen them to plain strings.
 */
const changing = {
  transitionProperty: ['width', 'backgroundColor'] as ('width' | 'backgroundColor')[],
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.45, 0, 0.55, 1),
};

/**
 * At rest the row's width does not depend on which dot is active: three dots take 50 + 10 + 10 and
 * two gaps of 4, which makes 78.
 */
const styles = StyleSheet.create({
  row: { ...leftToRight, flexDirection: 'row', gap: rem(4) },
  dot: { height: dotHeight, borderRadius: rem(5) },
  active: { width: rem(50), backgroundColor: Colors.white },
  inactive: { width: rem(10), backgroundColor: Colors.white30 },
});
