import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import type { Id } from 'src/utils/ids';
import { Action, ActionState } from './Action';
import { Next } from './Next';
import { Timer } from './Timer';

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
  panel: { gap: rem(16), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
