/*
 * Runs one question from the countdown to its result. Quiz finds the question by its index and
 * decides whether the user may leave; Play holds the choice, the request and the verdict. An
 * answer goes out when the user submits it, or when time runs out with one selected. A wrong
 * answer leads to the summary after a pause, a right one to confetti and then to an explanation,
 * or to the summary after the last question. If sending fails, the server's progress decides where
 * to go.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import background from 'assets/images/trivia/quiz_bg.webp';
import { Animation } from 'platform/animation';
import { triggerHaptic } from 'platform/haptics';
import { Header } from 'src/Learn/components/Quiz/Header';
import { QuestionCard } from 'src/Learn/components/Quiz/QuestionCard';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppStore } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { getErrorMessage } from 'src/utils/errorHelpers';
import type { Id } from 'src/utils/ids';
import { Blurb } from '../components/Quiz/Blurb';
import { Footer, TimerRoom } from '../components/Quiz/Footer';
import { event } from '../events';
import { useCountdown } from '../hooks/useCountdown';
import { useTrivia } from '../hooks/useTrivia';
import { useTriviaNavigation } from '../hooks/useTriviaNavigation';
import { useTriviaOpen } from '../hooks/useTriviaOpen';
import type { TriviaParams } from '../Navigator';
import type { Question } from '../store/records';
import { getIsRoundOver } from '../store/triviaSelectors';

const messages = {
  title: { id: 'Trivia.screens.Quiz.messages.title', defaultMessage: 'Roziv Kingdom' },
  expiredTitle: { id: 'Trivia.screens.Quiz.messages.expiredTitle', defaultMessage: 'The game is expired!' },
  expiredBody: {
    id: 'Trivia.screens.Quiz.messages.expiredBody',
    defaultMessage: 'You were unable to answer the question within the specified time',
  },
};

/**
 * Milliseconds for which a wrong answer stays in view before the summary.
 */
const WRONG_FOR = 2000;
/** The confetti's length: a player that never reports its end must not hold up the round. */
const CELEBRATION = 2600;

/** One question of a round. */
export function Quiz({ route }: { route: { params: TriviaParams['Quiz'] } }) {
  const index = route.params?.index ?? 0;
  const { pool, questions } = useTrivia();
  const { goBack } = useTriviaNavigation();
  // Not set back while this screen stands: after a failed sending the close button stays.
  const [hasFailed, setFailed] = useState(false);
  // Undefined when the questions aren't there or the index is past their end.
  const question = questions[index];
  // Normally a question can't be left midway. A missing question or a failed sending opens the way
  // out, as nothing else would then move the user on.
  const mayLeave = hasFailed || !question;
  useTriviaOpen();
  useDisableBackNavigation(!mayLeave);
  useAppState({
    didBecomeInactive: () => analytics.trackEvent(event.CLOSE_APP, { pool_id: pool?.id }),
  });

  return (
    <View style={styles.screen}>
      <FastImage source={background} aria-hidden style={StyleSheet.absoluteFill} />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={mayLeave ? LeftButtonType.CLOSE : undefined}
        onLeftButtonPress={goBack}
      />
      {question && <Play question={question} index={index} onFailure={() => setFailed(true)} />}
    </View>
  );
}

interface PlayProps {
  question: Question;
  index: number;
  /** An answer could not be sent: there has to be a way out. */
  onFailure: () => void;
}

/**
 * Goes through three phases: choosing, with the clock running; waiting for the verdict, with the
 * clock held; and the verdict, with the choice locked.
 */
function Play({ question, index, onFailure }: PlayProps) {
  const intl = useIntl();
  const toast = useToast();
  const store = useAppStore();
  const { bottom } = useSafeAreaInsets();
  const { pool, answer, catchUp } = useTrivia();
  const { replace, goBack } = useTriviaNavigation();
  const isMounted = useIsMounted();
  const { secondsLeft, isPaused, pause } = useCountdown(pool?.quiz.sec_for_answer ?? 0);
  const [selectedId, setSelectedId] = useState<Id>();
  const [isLoading, setLoading] = useState(false);
  // Has three values: undefined until the answer is judged, then true or false. Checks against
  // undefined ask whether there is a verdict, so they must not become plain truth tests.
  const [isSuccess, setSuccess] = useState<boolean>();
  const [isBlurbing, setBlurbing] = useState(false);
  // With 3 questions, index 0 leaves 2 and index 2 leaves 0, which marks the last one.
  const questionsLeft = (pool?.quiz.questions_size ?? 0) - index - 1;

  // Ends the round with a notice and closes the screen. Used both when time runs out with nothing
  // selected and when the server says the answer came too late.
  const expire = () => {
    triggerHaptic('rigid');
    const [title, text] = [messages.expiredTitle, messages.expiredBody].map((one) => intl.formatMessage(one));
    toast.show(ToastFabric.notification(title, text, { eventType: NotificationEventType.FAILURE }));
    goBack();
  };

  // Called by the button and by the clock. Each await is followed by a check that the screen still
  // stands, so a late reply can't move a user who has left.
  const submit = async (answerId: Id) => {
    triggerHaptic('impactMedium');
    // Holding the clock keeps isTimeUp false during the request, so the clock can't send the
    // answer a second time. It isn't started again after an error.
    pause();
    setLoading(true);
    try {
      const { membership } = await answer({ question_id: question.id, answer_id: answerId });
      if (!isMounted.current) return;
      const state = membership?.quiz_progress?.state;
      if (state === 'expired') return expire();
      // An expired round has already returned above. Of the other states only failed counts as
      // wrong, so a round that goes on and one that is passed are treated alike.
      setSuccess(state !== 'failed');
      triggerHaptic('notificationSuccess');
    } catch (error) {
      // The server may have judged it all the same, or have closed the round.
      const openIndex = await catchUp(index).catch(() => undefined);
      if (!isMounted.current) return;
      // Read from the store itself, since the values from useTrivia belong to the draw in which
      // the submission began, before catchUp ran.
      if (getIsRoundOver(store.getState())) return replace('Summary');
      // Goes through the loading screen to the question that catchUp names. If it names none, or
      // fails itself, the user stays here with the error and a way out.
      if (openIndex !== undefined) return replace('Loading', { index: openIndex });
      triggerHaptic('notificationError');
      toast.show(ToastFabric.error(getErrorMessage(error, intl)));
      onFailure();
    } finally {
      // Runs after the early returns too, so no path leaves the question loading.
      setLoading(false);
    }
  };

  // As an effect event it sees the latest selection, without the effect having to run again at
  // each choice.
  const runOut = useEffectEvent(() => {
    if (selectedId === undefined) expire();
    else void submit(selectedId);
  });
  // Turns true once at most: with an answer selected, submit pauses the clock and makes it false
  // again; with none, the screen closes.
  const isTimeUp = secondsLeft <= 0 && !isPaused;
  useEffect(() => {
    if (isTimeUp) runOut();
  }, [isTimeUp]);

  // An undefined delay sets no timer, so this waits for a wrong verdict.
  useTimeout(() => replace('Summary'), isSuccess === false ? WRONG_FOR : undefined);
  // The last question has no explanation after it and goes straight to the summary.
  const endCelebration = () => {
    if (questionsLeft <= 0) replace('Summary');
    else setBlurbing(true);
  };
  // Once the explanation stands the delay is undefined again, so the celebration ends only once.
  useTimeout(endCelebration, isSuccess && !isBlurbing ? CELEBRATION : undefined);

  // Only marks the answer, so it can be changed until it is submitted; the question's id isn't
  // needed here.
  const choose = (_: Id, answerId: Id) => {
    triggerHaptic('selection');
    setSelectedId(answerId);
  };

  return (
    <View style={[styles.column, { paddingBottom: bottom + rem(16) }]}>
      <Header
        title={pool?.quiz.topic ?? ''}
        currentPage={index}
        totalPages={pool?.quiz.questions_size ?? 0}
      />
      {isBlurbing ? (
        <Animated.View entering={FadeIn} style={styles.middle}>
          <Blurb questionId={question.id} isCorrectAnswer />
        </Animated.View>
      ) : (
        <Animated.View entering={FadeIn} style={styles.middle}>
          <ScrollView>
            <QuestionCard
              question={question}
              selectedId={selectedId}
              isSelectedCorrect={isSuccess}
              questionsLeft={questionsLeft}
              disabled={isLoading || isSuccess !== undefined}
              onPress={choose}
            />
          </ScrollView>
          {isSuccess !== undefined && <TimerRoom />}
        </Animated.View>
      )}
      <Footer
        selectedId={selectedId}
        blurbing={isBlurbing}
        loading={isLoading}
        isSuccess={isSuccess}
        secondsLeft={secondsLeft}
        onAnswer={() => selectedId !== undefined && void submit(selectedId)}
      />
      {isSuccess && (
        <View style={styles.celebration}>
          <Animation source={lazyAnimations.confetti} autoPlay fit="cover" style={StyleSheet.absoluteFill} />
        </View>
      )}
    </View>
  );
}

/**
 * The celebration lies over the footer, so it must let touches pass.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { flex: 1, gap: rem(12), paddingTop: rem(8), paddingHorizontal: rem(16) },
  middle: { flex: 1 },
  celebration: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    aspectRatio: 1.77,
    pointerEvents: 'none',
  },
});
