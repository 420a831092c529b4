/*
 * Shows a question with the control that pays for it, then turns the same screen into a waiting
 * view that ends in the answers. The payment hook drives the change: its callbacks set isWaiting
 * and notice, and the id it hands back tells Loading which question to follow. The notice starts
 * empty; a payment cut short or the timer fills it, and only then does the waiting view offer a
 * way back. Both exits from the waiting view call settle before they navigate.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import { useAppDispatch } from 'src/shared/store/hooks';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import type { Id } from 'src/utils/ids';
import { Loading, type WaitNotice } from '../components/QuestionSubmit/Loading';
import { QuestionCard } from '../components/QuestionSubmit/QuestionCard';
import { RozivAiEvent, asParameter } from '../events';
import { useAiQuestionMetaTransaction } from '../hooks/useAiQuestionMetaTransaction';
import { rozivAiActions } from '../store/rozivAiSlice';

const messages = {
  title: { id: 'RozivAi.screens.QuestionSubmit.title', defaultMessage: 'Confirm and ask' },
};

/** How long the user has to wait for the answers. */
const PATIENCE = 60_000;

/**
 * Leaves 'failed' out, so a failed run can't be looked up here and brings no waiting view. A new
 * member of RunEnd won't compile until it is given a notice.
 */
const noticeAfter: Record<Exclude<RunEnd, 'failed'>, WaitNotice> = {
  done: 'later',
  unknown: 'unknown',
  part: 'unpaid',
};

/** Takes the price of a question, and then waits for its answers. */
export function QuestionSubmit({ route }: ScreenProps<'QuestionSubmit'>) {
  const { text } = route.params;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // Goes to true once and is never set back, so the payment view can't return after the waiting
  // view within one mount.
  const [isWaiting, setWaiting] = useState(false);
  const [notice, setNotice] = useState<WaitNotice>();

  const { questionId, isPaying, render, settle } = useAiQuestionMetaTransaction(text, {
    onTransactionStarted: () => analytics.trackEvent(RozivAiEvent.SWIPE_TO_ASK_CLICKED, asParameter(text)),
    onTransactionCompleted: () => setWaiting(true),
    // Sets the notice together with isWaiting, so this path has its back button at once instead of
    // after the timer.
    onCutShort(end) {
      setWaiting(true);
      setNotice(noticeAfter[end]);
    },
  });
  // Counts only while waiting. The updater keeps a notice that is already there: 'unpaid' is still
  // 'unpaid' after 60 seconds, while an empty one becomes 'later'.
  useTimeout(() => setNotice((known) => known ?? 'later'), isWaiting ? PATIENCE : undefined);
  // Going back is blocked during a payment, and then during the wait until there is a notice. Once
  // isWaiting is true, isPaying no longer counts, so a notice frees the user whatever the payment
  // hook reports.
  useDisableBackNavigation(isWaiting ? !notice : isPaying);

  // Serves both views. There is something to settle only after the payment view has given way,
  // hence the check.
  const leave = () => {
    if (isWaiting) settle();
    dispatch(rozivAiActions.resetBottomSheet());
    goBack();
  };
  // Hands the text back through the store, and does so before goBack, so that the screen beneath
  // finds both the text and the request to open its sheet.
  const edit = () => {
    analytics.trackEvent(RozivAiEvent.QUESTION_EDIT_CLICKED, asParameter(text));
    dispatch(rozivAiActions.setBottomSheetState('opened'));
    dispatch(rozivAiActions.setQuestionInputText(text));
    goBack();
  };
  const showAnswers = (id: Id) => {
    settle();
    dispatch(rozivAiActions.setQuestionInputText(''));
    triggerHaptic('notificationSuccess');
    // Replaces this screen, so that going back from the answers doesn't land on a finished wait.
    replace('Answers', { questionId: id });
  };

  // Loading can't follow a question without its id, so the payment view stays up until both are
  // there.
  if (isWaiting && questionId !== undefined) {
    return (
      <View style={styles.screen}>
        <Loading questionId={questionId} notice={notice} onCompleted={showAnswers} />
        {notice && (
          <View style={styles.bar}>
            <NavigationBar leftButtonType={LeftButtonType.BACK} onLeftButtonPress={leave} />
          </View>
        )}
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        isLeftButtonDisabled={isPaying}
        onLeftButtonPress={leave}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <QuestionCard text={text} disabled={isPaying} onEditClick={edit} style={styles.question} />
        <View style={[styles.payment, { paddingBottom: bottom + rem(16) }]}>
          <LinearGradient
            colors={['rgba(10, 5, 28, 0)', 'rgba(10, 5, 28, 0.8)']}
            style={StyleSheet.absoluteFill}
          />
          {render()}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { position: 'absolute', top: 0, start: 0, end: 0 },
  page: { flexGrow: 1 },
  // With large texts on a low phone the fee would leave the question no room: then the page scrolls.
  question: { flexGrow: 1, flexBasis: 0, minHeight: rem(180), margin: rem(16) },
  payment: { paddingHorizontal: rem(16) },
});
