import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Colors, rem } from 'src/shared/design';
import type { Id } from 'src/utils/ids';
import { Action, ActionState } from './Action';
import { Next } from './Next';
import { TIMER_HEIGHT, Timer } from './Timer';

const GAP = rem(16);

interface Props {
  selectedId?: Id;
  /** The explanation is being read. */
  blurbing: boolean;
  loading: boolean;
  /** Absent until the answer is judged. */
  isSuccess?: boolean;
  secondsLeft: number;
  onAnswer: () => void;
}

export const Footer = ({ blurbing, secondsLeft, onAnswer, ...answer }: Props) => (
  <View style={styles.panel}>
    {blurbing ? (
      <Next />
    ) : (
      <>
        {answer.isSuccess === undefined && <Timer secondsLeft={secondsLeft} />}
        <Action state={getActionState(answer)} onPress={onAnswer} />
      </>
    )}
  </View>
);

/** The room that the timer has left. What stands above it takes that with a spring. */
export function TimerRoom() {
  const height = useSharedValue(TIMER_HEIGHT + GAP);
  useEffect(() => height.set(withSpring(0)), [height]);
  return <Animated.View style={useAnimatedStyle(() => ({ height: height.get() }))} />;
}

function getActionState({
  selectedId,
  loading,
  isSuccess,
}: Pick<Props, 'selectedId' | 'loading' | 'isSuccess'>) {
  if (selectedId === undefined) return ActionState.NON_ANSWERED;
  if (loading) return ActionState.LOADING;
  if (isSuccess === undefined) return ActionState.DEFAULT;
  return isSuccess ? ActionState.SUCCESS : ActionState.FAILURE;
}

const styles = StyleSheet.create({
  panel: { gap: GAP, padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
