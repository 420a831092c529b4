import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { clamp, css } from 'react-native-reanimated';
import { Colors } from 'src/shared/design';

interface Props {
  total: number;
  current?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A dot for each page; that of the current one is drawn out to a pill. */
export function Pager({ total, current = 0, style, testID }: Props) {
  const active = clamp(current, 0, total - 1);
  return (
    <View
      role="progressbar"
      aria-valuemin={1}
      aria-valuemax={total}
      aria-valuenow={active + 1}
      style={[styles.row, style]}
      testID={testID}
    >
      {Array.from({ length: total }, (_, page) => (
        <Dot key={page} active={page === active} />
      ))}
    </View>
  );
}

const Dot = memo(function Dot({ active }: { active: boolean }) {
  return <Animated.View style={[motion.dot, active && motion.active]} />;
});

const motion = css.create({
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.white60,
    transitionProperty: ['width', 'backgroundColor'],
    transitionDuration: 300,
    transitionTimingFunction: 'ease-in',
  },
  active: { width: 20, backgroundColor: Colors.white },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
