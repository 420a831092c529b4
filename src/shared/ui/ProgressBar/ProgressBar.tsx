/*
 * Draws a horizontal track whose fill covers the `value` share of its width, with an optional
 * round icon over its end. The fill comes from the `bars` map by type and sizes itself as a
 * percentage, while the white dot is placed here from the measured track width.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { rewardsScreen } from 'src/shared/testIds';
import { bars } from './bars';
import { ProgressBarIcon } from './ProgressBarIcon';
import { ProgressBarType, type ProgressBarProps } from './types';

export const ProgressBar = memo(function ProgressBar({
  value,
  type,
  trackColor = Colors.white10,
  icon,
  ignoreMargin = false,
}: ProgressBarProps) {
  // The measured width serves the dot alone. In design units, a half-full track of 200 puts it at
  // 100 - 8 = 92, and being 10 wide it ends at 102, just past the fill. The floor of 5 keeps its
  // start at -3 when the value is 0.
  const [{ width }, onLayout] = useOnLayout();
  // The map is partial, so a type without an entry leaves the bare track.
  const Bar = bars[type];
  const hasDot = type === ProgressBarType.DEFAULT || type === ProgressBarType.GREEN;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.floor(value * 100)}
      style={!ignoreMargin && styles.margin}
      testID={rewardsScreen.barContainer}
    >
      <View
        style={[styles.track, { backgroundColor: trackColor }]}
        onLayout={onLayout}
        testID={rewardsScreen.bar}
      >
        {Bar && <Bar value={value} />}
        {hasDot && (
          <View
            style={[styles.dot, { start: Math.max(value * width, rem(5)) - rem(8) }]}
            testID={rewardsScreen.circle}
          />
        )}
      </View>
      {icon && <ProgressBarIcon {...icon} style={styles.icon} />}
    </View>
  );
});

const styles = StyleSheet.create({
  margin: { marginTop: rem(18) },
  track: { height: rem(10), marginVertical: rem(11), borderRadius: rem(5) },
  dot: {
    position: 'absolute',
    top: 0,
    width: rem(10),
    height: rem(10),
    borderRadius: rem(5),
    backgroundColor: Colors.white,
  },
  icon: { position: 'absolute', top: 0, end: rem(-2) },
});
