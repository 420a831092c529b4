import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from 'src/shared/design';
import { useGameConfig } from '../../../hooks/useGameplay';
import type { Road } from '../../../model/hits';
import { STEP_TARGETS } from '../../../model/taps';

/** Shows a developer where taps count. */
export function RoadDebug({ road: { targetTop, stepSize } }: { road: Road }) {
  const { goodPercent, perfectPercent } = useGameConfig();
  const [, { left, right }] = STEP_TARGETS;
  const line = (percent: number, backgroundColor: string): ViewStyle => ({
    top: targetTop + (stepSize * percent) / 100,
    width: '100%',
    height: 1,
    backgroundColor,
  });
  return (
    <View style={styles.layer}>
      <View style={[styles.mark, styles.box, { top: targetTop, width: '100%', height: stepSize }]} />
      <View
        style={[
          styles.mark,
          styles.box,
          { left: `${left * 100}%`, width: `${(right - left) * 100}%`, height: '100%' },
        ]}
      />
      <View style={[styles.mark, line(goodPercent, Colors.yellow)]} />
      <View style={[styles.mark, line(perfectPercent, Colors.green)]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  mark: { position: 'absolute' },
  box: { borderWidth: 1, borderColor: Colors.red },
});
