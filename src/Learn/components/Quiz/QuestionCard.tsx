/*
 * Lays out one question as a card with a radio group of answers, and draws up to two thin strips
 * below it for the questions that follow. For each answer it compares ids to find the selected
 * one, then lets the helpers turn that and the index into the state and position that the row
 * needs. Selection and judgement come in as props, and a press goes out with both the question's
 * and the answer's id.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { quizScreen } from 'src/shared/testIds';
import { isSameId, type Id } from 'src/utils/ids';
import { AnswerView } from './AnswerView';
import { getAnswerPosition, getAnswerState } from './answerLook';

export interface Question {
  id: Id;
  text: string;
  /**
   * The ids serve as list keys, so they have to be unique within a question. The order given is
   * the order shown, and it decides which rows get the round ends.
   */
  answers: { id: Id; text: string }[];
}

interface Props {
  question: Question;
  selectedId?: Id;
  /** Absent until the answer is judged. */
  isSelectedCorrect?: boolean;
  /**
   * With 0 left no strip is drawn, with 1 left one strip, and with 2 or more both.
   */
  questionsLeft: number;
  disabled?: boolean;
  onPress: (questionId: Id, answerId: Id) => void;
}

/** A question with its answers, on the pile of those still to come. Selecting is up to the caller. @shared */
export const QuestionCard = ({
  question: { id, text, answers },
  selectedId,
  isSelectedCorrect,
  questionsLeft,
  disabled = false,
  onPress,
}: Props) => (
  <View>
    <LinearGradient
      colors={[Colors.white5, Colors.white10]}
      style={styles.card}
      testID={quizScreen.questionCardContainer}
    >
      <TextStyles.TitleS role="heading" style={styles.text} testID={quizScreen.questionTitle}>
        {text}
      </TextStyles.TitleS>
      <View role="radiogroup" aria-label={text} style={styles.answers}>
        {answers.map((answer, index) => (
          <AnswerView
            key={answer.id}
            title={answer.text}
            state={getAnswerState(isSameId(selectedId, answer.id), isSelectedCorrect)}
            position={getAnswerPosition(index, answers.length)}
            disabled={disabled}
            onPress={() => onPress(id, answer.id)}
            testID={`answer-${answer.text}`}
          />
        ))}
      </View>
    </LinearGradient>
    {questionsLeft >= 1 && <LinearGradient colors={edge} style={styles.nextEdge} />}
    {questionsLeft > 1 && <LinearGradient colors={edge} style={styles.lastEdge} />}
  </View>
);

const edge = ['rgba(255, 255, 255, 0.02)', Colors.white10] as const;

/**
 * The strips narrow step by step: before scaling, a card 300 wide has a next edge of 268 and a
 * last edge of 236.
 */
const styles = StyleSheet.create({
  card: { gap: rem(20), padding: rem(16), borderRadius: rem(16), overflow: 'hidden' },
  text: { marginTop: rem(4) },
  answers: { gap: rem(2) },
  nextEdge: {
    height: rem(12),
    marginTop: rem(2),
    marginHorizontal: rem(16),
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
  },
  lastEdge: {
    height: rem(8),
    marginHorizontal: rem(32),
    borderBottomLeftRadius: rem(12),
    borderBottomRightRadius: rem(12),
  },
});
