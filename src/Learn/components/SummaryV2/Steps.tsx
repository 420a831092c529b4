/*
 * Draws a row of numbered markers joined by connectors and reports the same progress to screen
 * readers. Everything follows from comparing a marker's index with the current one: lower is done
 * and shows a tick, equal is active, higher is upcoming and dimmed.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';

interface Props {
  /**
   * With 2 steps and a `currentStepIndex` of 1, the first marker shows a tick, the second an
   * active "2", and `aria-valuenow` is 2. Indexes from 0 to `steps - 1` keep that value within its
   * limits.
   */
  steps: number;
  /** Counted from 0. */
  currentStepIndex: number;
}

/** Shows how far a flow of a few steps has got. */
export const Steps = ({ steps, currentStepIndex: current }: Props) => (
  <Animated.View
    entering={FadeIn}
    role="progressbar"
    aria-valuemin={1}
    aria-valuemax={steps}
    aria-valuenow={current + 1}
    style={styles.row}
  >
    {Array.from({ length: steps }, (_, index) => (
      <Fragment key={index}>
        {index > 0 && <View style={[styles.connector, index === current && styles.reached]} />}
        <View style={[styles.marker, getLook(index, current)]}>
          {index < current ? (
            <Icon type={IconType.TICK} color={GREEN} />
          ) : (
            <TextStyles.CalloutM style={index > current && styles.upcomingNumber}>
              {index + 1}
            </TextStyles.CalloutM>
          )}
        </View>
      </Fragment>
    ))}
  </Animated.View>
);

/**
 * Declared below the component that uses it, which works because it is read at render, after the
 * module has been evaluated.
 */
const GREEN = 'rgb(68, 219, 94)';

/**
 * Picks the marker's box alone; the tick and the colour of the number are chosen in `Steps` by the
 * same comparison, so the two must change together.
 */
function getLook(index: number, current: number) {
  if (index < current) return styles.completed;
  return index === current ? styles.active : styles.upcoming;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  connector: { width: rem(20), height: rem(2), backgroundColor: Colors.white30 },
  reached: { backgroundColor: 'rgba(68, 219, 94, 0.1)' },
  marker: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(32),
    height: rem(32),
    borderRadius: rem(12),
  },
  completed: { backgroundColor: 'rgba(68, 219, 94, 0.1)' },
  active: {
    borderWidth: rem(1.5),
    borderColor: 'rgba(68, 219, 94, 0.8)',
    backgroundColor: 'rgba(68, 219, 94, 0.3)',
  },
  upcoming: { borderWidth: rem(1.5), borderColor: Colors.white30, backgroundColor: Colors.white10 },
  upcomingNumber: { color: Colors.white60 },
});
