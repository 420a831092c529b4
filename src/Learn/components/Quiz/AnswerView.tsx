/*
 * Draws one answer as a radio row whose borders, corners and icon follow from two enums that the
 * caller works out. The state picks two colour pairs from a table, one for the row's border and
 * one for the round mark, and also decides between a cross, a tick and an empty mark. The position
 * picks the corner radii. Nothing is kept here between renders: a press only calls back, and a new
 * look comes with new props.
 */
import { StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { quizScreen } from 'src/shared/testIds';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { AnswerPosition, AnswerState } from './answerLook';

interface Props {
  title: string;
  /**
   * SELECTED and CORRECT both show a tick, so only their colours tell them apart.
   */
  state: AnswerState;
  position: AnswerPosition;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** One answer. The rows of a question read as one block, round only at its ends. */
export function AnswerView({ title, state, position, disabled = false, onPress, testID }: Props) {
  const { row, mark } = getBordersColors(state);
  const isTop = position === AnswerPosition.SINGLE || position === AnswerPosition.FIRST;
  const isBottom = position === AnswerPosition.SINGLE || position === AnswerPosition.LAST;
  // A FIRST row gets 16 at the top and 4 at the bottom, a MIDDLE row 4 and 4, a SINGLE row 16 and
  // 16.
  const [top, bottom] = [isTop ? 16 : 4, isBottom ? 16 : 4];
  // A judged answer is still announced as checked, right or wrong, since NORMAL is the one state
  // that counts as unchecked.
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={state !== AnswerState.NORMAL}
      aria-disabled={disabled}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    >
      <GradientBorderedView
        colors={row}
        startPoint={leftMiddle}
        endPoint={rightMiddle}
        borderTopStartRadius={top}
        borderTopEndRadius={top}
        borderBottomStartRadius={bottom}
        borderBottomEndRadius={bottom}
        style={styles.row}
      >
        <TextStyles.BodyM style={styles.title} testID={quizScreen.answerTitle}>
          {title}
        </TextStyles.BodyM>
        <GradientBorderedView
          colors={mark}
          startPoint={leftMiddle}
          endPoint={rightMiddle}
          borderRadius={16}
          style={[styles.mark, state === AnswerState.NORMAL && styles.empty]}
          testID={quizScreen.checkBox}
        >
          {state === AnswerState.WRONG ? (
            <Icon type={IconType.CROSS} testID={quizScreen.cross} />
          ) : (
            state !== AnswerState.NORMAL && <Icon type={IconType.TICK} testID={quizScreen.tick} />
          )}
        </GradientBorderedView>
      </GradientBorderedView>
    </TouchableOpacity>
  );
}

/** A border's colours, from left to right. */
type Ends = [string, string];

const CORRECT: Ends = ['#44D8EF', '#61EBB5'];
const WRONG: Ends = ['#760D00', '#FF2626'];

/**
 * The Record type demands an entry for each state, so adding one to the enum fails type checking
 * until it has colours here. The component above reads this table only while rendering, when the
 * constant has already been set.
 */
const bordersColors: Record<AnswerState, { row: Ends; mark: Ends }> = {
  [AnswerState.NORMAL]: { row: [Colors.white5, Colors.white5], mark: [Colors.white60, Colors.white60] },
  [AnswerState.SELECTED]: { row: [Colors.white60, Colors.white80], mark: [Colors.white80, Colors.white80] },
  [AnswerState.CORRECT]: { row: CORRECT, mark: CORRECT },
  [AnswerState.WRONG]: { row: WRONG, mark: WRONG },
};

const getBordersColors = (state: AnswerState) => bordersColors[state];

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16), padding: rem(20), borderWidth: 2 },
  title: { flex: 1 },
  mark: { ...centred, width: rem(32), height: rem(32), borderWidth: 2, backgroundColor: '#0A051C' },
  empty: { backgroundColor: Colors.darkPurple30 },
});
