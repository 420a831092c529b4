/*
 * Shows the answers to a question and lets the user ask the next one from the sheet below. The
 * question comes from the query cache by its id; until it is there, AwaitedAnswers gets the whole
 * state of the query and stands in for the carousel. From here the user can open one answer in
 * full, go to the history, return to the start of the stack to edit, or submit a new text through
 * `ask`.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { HistoryNavbarButton } from 'src/shared/ui/HistoryNavbarButton/HistoryNavbarButton';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { isSameId, type Id } from 'src/utils/ids';
import { AnswersCarousel } from '../components/Answers/AnswersCarousel';
import { AwaitedAnswers } from '../components/Answers/AwaitedAnswers';
import { QuestionPreview } from '../components/Answers/QuestionPreview';
import { InputBottomSheet } from '../components/InputBottomSheet';
import { RozivAiEvent, asParameter } from '../events';
import { useAsk } from '../hooks/useAsk';
import { rozivAiApi } from '../store/rozivAiApi';
import { rozivAiActions } from '../store/rozivAiSlice';

const messages = {
  title: { id: 'RozivAi.screens.Answers.title', defaultMessage: 'Answers' },
  placeholder: { id: 'RozivAi.screens.Answers.placeholder', defaultMessage: 'Have another idea?' },
};

export function Answers({ route }: ScreenProps<'Answers'>) {
  const { questionId } = route.params;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const stack = useNavigation();
  const { goBack, navigate } = useAppNavigation();
  const ask = useAsk();
  // Unlike useQuestion, this sets no polling. Both pass the same argument, `{ id }`, so they share
  // one cache entry, and what either reads shows up here.
  const reading = rozivAiApi.useGetQuestionQuery({ id: questionId });
  const question = reading.data?.question;
  const answers = question?.answers ?? [];

  const openHistory = () => {
    analytics.trackEvent(RozivAiEvent.HISTORY_BUTTON_CLICKED);
    navigate('RozivAiNavigator', { screen: 'History' });
  };
  // The sheet's state lives in the store, so it outlasts this screen. It is set before the pop,
  // which removes the screens above the first one in the stack.
  const edit = () => {
    analytics.trackEvent(RozivAiEvent.ANSWERS_QUESTION_EDIT_CLICKED, asParameter(question?.text ?? ''));
    dispatch(rozivAiActions.setBottomSheetState('opened'));
    stack.dispatch(StackActions.popToTop());
  };
  const openAnswer = (answerId: Id) => {
    // The name is looked up for the event alone; an id that isn't found is reported as an empty
    // name and still opens.
    const engine = answers.find(({ id }) => isSameId(id, answerId))?.engine.name ?? '';
    analytics.trackEvent(RozivAiEvent.FULL_ANSWER_BUTTON_CLICKED, { engine });
    navigate('Answer', { questionId, answerId });
  };

  return (
    <View style={styles.screen}>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        rightButton={<HistoryNavbarButton />}
        onRightButtonPress={openHistory}
      />
      {question && (
        <QuestionPreview question={question} isNewQuestion onPress={edit} style={styles.question} />
      )}
      {question ? (
        <AnswersCarousel answers={answers} onAnswerPress={openAnswer} />
      ) : (
        <AwaitedAnswers {...reading} />
      )}
      <View style={styles.underSheet} />
      <InputBottomSheet
        snapPoint={rem(120)}
        placeholder={formatMessage(messages.placeholder)}
        onSubmitQuestion={ask}
      />
    </View>
  );
}

/**
 * `underSheet` takes up room in the layout where the sheet lies: 136 against its snap point of
 * 120.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  question: { marginTop: rem(8), marginBottom: rem(12) },
  underSheet: { height: rem(136) },
});
