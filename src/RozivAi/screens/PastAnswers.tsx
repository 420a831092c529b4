/*
 * Shows an earlier question with its answers, and keeps itself up to date while it is open.
 * useQuestion polls until the store has the question as completed, and useReadInView reads once
 * more whenever the screen regains focus. A tap on the question opens it alone; a tap on an answer
 * opens that answer in full.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { AnswersCarousel } from '../components/Answers/AnswersCarousel';
import { AwaitedAnswers } from '../components/Answers/AwaitedAnswers';
import { QuestionPreview } from '../components/Answers/QuestionPreview';
import { useQuestion } from '../hooks/useQuestion';
import { useReadInView } from '../hooks/useReadInView';

const messages = {
  title: { id: 'RozivAi.screens.PastAnswers.title', defaultMessage: 'Past answers' },
};

export function PastAnswers({ route }: ScreenProps<'PastAnswers'>) {
  const { questionId } = route.params;
  const { formatMessage } = useIntl();
  const { goBack, navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // The question may arrive before its answers. The preview then shows already, while an empty
  // list still counts as waiting; the first answer brings in the carousel, even if polling goes on
  // for others.
  const reading = useQuestion(questionId);
  useReadInView(reading.refetch);
  const question = reading.data?.question;

  return (
    <View style={[styles.screen, { paddingBottom: bottom + rem(16) }]}>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      {question && (
        <QuestionPreview
          question={question}
          isNewQuestion={false}
          onPress={() => navigate('PastQuestion', { text: question.text })}
          style={styles.question}
        />
      )}
      {question?.answers.length ? (
        <AnswersCarousel
          answers={question.answers}
          onAnswerPress={(answerId) => navigate('Answer', { questionId, answerId })}
        />
      ) : (
        <AwaitedAnswers {...reading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  question: { marginTop: rem(8), marginBottom: rem(12) },
});
