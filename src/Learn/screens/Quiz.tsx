import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { readTokenRewards } from 'src/ClaimAll/store/tokenRewardsApi';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, rem } from 'src/shared/design';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { general, quizScreen } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isSameId, type Id } from 'src/utils/ids';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { CongratsSheet } from '../components/Learn/CongratsSheet';
import { FailureSheet } from '../components/Learn/FailureSheet';
import { Header } from '../components/Quiz/Header';
import { QuestionCard } from '../components/Quiz/QuestionCard';
import { getLessonParams, lessonEvent, quizEvent } from '../events';
import { useAdditionalQuizAttempts, useLEImprovements, useLessonsNewDesignFeature } from '../flags';
import { useOpenHub } from '../hooks/useOpenHub';
import { answerToQuiz } from '../store/learnRequests';
import { getSelectedLesson } from '../store/learnSelectors';
import { learnActions } from '../store/learnSlice';
import { attemptsForLesson } from '../store/lessonStatus';
import type { Lesson } from '../store/records';

const messages = {
  title: { id: 'Learn.screens.Quiz.title', defaultMessage: 'Test your knowledge' },
  choose: { id: 'Learn.screens.Quiz.choose', defaultMessage: 'Choose an answer' },
  check: { id: 'Learn.screens.Quiz.check', defaultMessage: 'Check and continue' },
  unknownTitle: { id: 'Learn.screens.Quiz.unknownTitle', defaultMessage: 'No verdict yet' },
  unknownText: {
    id: 'Learn.screens.Quiz.unknownText',
    defaultMessage: 'We can’t tell yet how your answer was judged. Check it again in a moment.',
  },
};

const LEAST_TIME = 1000;
const CONGRATS_TIME = 2000;

/** The questions of the lesson that was read last, judged by the server one by one. */
export function Quiz() {
  const { goBack } = useAppNavigation();
  const lesson = useAppSelector(getSelectedLesson);
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      {lesson?.quiz && lesson.quiz.questions.length > 0 && <Questions lesson={lesson} quiz={lesson.quiz} />}
    </>
  );
}

function Questions({ lesson, quiz }: { lesson: Lesson; quiz: NonNullable<Lesson['quiz']> }) {
  const intl = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const { navigate, replace } = useAppNavigation();
  const openHub = useOpenHub();
  const { bottom } = useSafeAreaInsets();
  const isNewDesign = useLessonsNewDesignFeature();
  const { isResetReadingsOnError } = useLEImprovements();
  const additionalAttempts = useAdditionalQuizAttempts();
  const isOpen = useIsMounted();

  const [index, setIndex] = useState(0);
  const [answers, setAnswers] = useState<Record<Id, Id>>({});
  const [isLoading, setLoading] = useState(false);
  const [isCorrect, setCorrect] = useState<boolean>();
  /** The chosen answer may have been judged. */
  const [isInDoubt, setInDoubt] = useState(false);
  const [openedAt] = useState(() => Date.now());
  const congrats = useRef<SheetHandle>(null);
  const failure = useRef<SheetHandle>(null);

  const { questions } = quiz;
  const question = questions[Math.min(index, questions.length - 1)]!;
  const chosenId = answers[question.id];
  const questionsLeft = questions.length - 1 - index;

  useScreenTransitionEffect({
    onFocus: () => analytics.trackEvent(quizEvent.STARTED, getLessonParams(lesson)),
  });

  const goOn = useEffectEvent(() => {
    setCorrect(undefined);
    congrats.current?.close();
    setIndex(index + 1);
  });
  const isPraised = isCorrect === true;
  useEffect(() => {
    if (!isPraised) return;
    const timer = setTimeout(() => goOn(), CONGRATS_TIME);
    return () => clearTimeout(timer);
  }, [isPraised]);

  const trackAnswer = (event: string) => {
    const chosen = question.answers.findIndex(({ id }) => isSameId(id, chosenId));
    analytics.trackEvent(event, {
      ...getLessonParams(lesson),
      index: index + 1,
      question_title: question.text,
      answer_index: chosen + 1,
      answer_content: question.answers[chosen]?.text,
    });
  };

  const complete = () => {
    analytics.trackEvent(quizEvent.COMPLETED, {
      ...getLessonParams(lesson),
      attempt_count: lesson.attempts.length,
      quiz_time: (Date.now() - openedAt) / 1000,
    });
    // The passed quiz leaves the stack: back leads to the lesson.
    if (isNewDesign) replace('Summary', { id: lesson.id });
    else replace('Results');
  };

  const judge = (isRight: boolean) => {
    if (isRight && questionsLeft === 0) return complete();
    trackAnswer(isRight ? quizEvent.ANSWERED : quizEvent.FAILED);
    setCorrect(isRight);
    (isRight ? congrats : failure).current?.present();
  };

  const check = async () => {
    if (isLoading || isCorrect !== undefined) return;
    setLoading(true);
    try {
      const request = () => dispatch(answerToQuiz({ quizId: quiz.id, answers })).unwrap();
      const { data } = await withMinExecutionTime(request, LEAST_TIME);
      setInDoubt(false);
      const latest = data.quiz_latest_attempt;
      // What the quiz has earned waits to be claimed, also when its screen was left meanwhile.
      if (latest?.state === 'passed') void dispatch(readTokenRewards());
      if (isOpen.current) judge(latest !== undefined && latest !== null && latest.state !== 'failed');
      if (latest && isResetReadingsOnError) dispatch(learnActions.resetReadingsForLesson(data.id));
    } catch (error) {
      if (!isOpen.current) return;
      const isUnknown = isUnknownOutcome(error);
      if (isUnknown) setInDoubt(true);
      toast.show(
        isUnknown
          ? ToastFabric.warning(
              intl.formatMessage(messages.unknownTitle),
              intl.formatMessage(messages.unknownText),
            )
          : ToastFabric.error(getErrorMessage(error, intl)),
      );
    } finally {
      setLoading(false);
    }
  };

  const leaveFailure = () => {
    setCorrect(undefined);
    failure.current?.close();
  };

  const redo = () => {
    leaveFailure();
    navigate('Lesson', { id: lesson.id, forceResetTimestamp: Date.now() });
    analytics.trackEvent(lessonEvent.RESTART, getLessonParams(lesson));
  };

  const close = () => {
    leaveFailure();
    openHub();
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Header title={lesson.title} currentPage={index} totalPages={questions.length} />
        <Animated.View key={question.id} entering={FadeIn}>
          <QuestionCard
            question={question}
            selectedId={chosenId}
            isSelectedCorrect={isCorrect}
            questionsLeft={questionsLeft}
            // The verdict belongs to the answer that was sent.
            disabled={isLoading || isInDoubt || isCorrect !== undefined}
            onPress={(questionId, answerId) => setAnswers((given) => ({ ...given, [questionId]: answerId }))}
          />
        </Animated.View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + rem(16) }]}>
        {chosenId === undefined ? (
          <Button
            color={ButtonColor.WHITE}
            disabled
            onPress={() => undefined}
            testID={quizScreen.disabledButton}
          >
            <FormattedMessage {...messages.choose} />
          </Button>
        ) : (
          <Button loading={isLoading} onPress={check} testID={quizScreen.enabledButton}>
            <FormattedMessage {...messages.check} />
          </Button>
        )}
      </View>
      <CongratsSheet ref={congrats} />
      <FailureSheet
        ref={failure}
        attemptsLeft={attemptsForLesson(lesson, additionalAttempts).left}
        onPressRedo={redo}
        onPressClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(16), padding: rem(16) },
  footer: { paddingTop: rem(12), paddingHorizontal: rem(16) },
});
