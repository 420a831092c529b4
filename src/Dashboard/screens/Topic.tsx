/*
 * Shows the questions of one topic and sends the user's answers as a reply when the swipe is
 * completed. The fields report through updateAnswer, submit reads the collected answers a moment
 * later and gives them to sendReply, and state tells the Estimating sheet how far that has come.
 * The form appears once the topic's proposal has been read. With no sheet open, an expired topic
 * or the arrival of a reply that was in doubt swaps the screen for the results.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { TypingScrollView } from 'platform/keyboard/TypingScrollView';
import { analytics } from 'src/shared/analytics/analytics';
import { crowdsourceEvent } from 'src/shared/analytics/crowdsourceEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useHandleError } from 'src/shared/errors/useHandleError';
import { useDirectRun } from 'src/shared/hooks/useDirectRun';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { RunError } from 'src/shared/relayer/RunError';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { DropdownField } from 'src/shared/ui/DropdownField/DropdownField';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import { isSameId, type Id } from 'src/utils/ids';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { DaoProposalBottomSheet } from '../components/DaoProposalBottomSheet';
import { DaoVotingBottomSheetState as State } from '../components/DaoVotingBottomSheet/state';
import { ActionBottomDrawer } from '../components/Topic/ActionBottomDrawer';
import { Card } from '../components/Topic/ActionBottomDrawer/Card';
import { CommentField } from '../components/Topic/CommentField';
import { DoubtfulReply } from '../components/Topic/DoubtfulReply';
import { Estimating, errorTitle } from '../components/Topic/Estimating';
import { Question } from '../components/Topic/Question';
import { RecentEstimatesButton } from '../components/Topic/RecentEstimatesButton';
import { TopicBackground } from '../components/Topic/TopicBackground';
import { ValueField } from '../components/Topic/ValueField';
import { AwaitedTopic } from '../components/Vote/Awaited';
import { Learn } from '../components/Vote4/Learn';
import { useEnd } from '../hooks/polls/useEnd';
import { useTopicById } from '../hooks/polls/useTopicById';
import { useTopicAnswers } from '../hooks/useTopicAnswers';
import { getIsTopicProposalRead } from '../store/polls/daoSelectors';
import { daoActions } from '../store/polls/daoSlice';
import type { TopicQuestion } from '../store/polls/records';
import { getDoubtfulReplyId, getIsReplyInDoubt, sendReply } from '../store/polls/topicPayment';

/** How long a field that loses the focus may take to hand over what was typed last. */
const LEAVING_TIME = 300;
/** How many characters of an answer an event tells: whole comments are nobody's business. */
const MOST_REPORTED = 100;

export function Topic({ route }: ScreenProps<'Topic'>) {
  // The currency is a route param and not state, so another choice shows up here when the params
  // change.
  const { topicId, currencyCode = 'USD' } = route.params;
  const store = useAppStore();
  const { goBack, navigate, replace } = useAppNavigation();
  const { topic, myReplies, isAnswered, isExpired } = useTopicById(topicId);
  // The route's id stands in until the topic is loaded; then the topic's own id is used, the same
  // one confirmProposal writes under. An unknown value counts as unread.
  const isProposalRead = useAppSelector(getIsTopicProposalRead(topic?.id ?? topicId)) === true;
  const isInDoubt = useAppSelector(getIsReplyInDoubt(topic?.id ?? topicId));
  const { answers, isValid, updateAnswer } = useTopicAnswers(topic?.questions);
  // submit works from a timeout, whose closure would hold the answers from the time of the swipe.
  // The ref gives it the newest ones, including what a field hands over on losing focus.
  const latest = useLatest({ answers, isValid });
  const [isRereading, setRereading] = useState(false);
  // Undefined means that no sheet is open. Several conditions below rest on that, so closing the
  // sheet has to bring the value back to undefined.
  const [state, setState] = useState<State>();
  const swipe = useRef<SwipeHandle>(null);
  const handleError = useHandleError('crowdsource', errorTitle);
  const { run } = useDirectRun();
  useEnd(topic);

  // A reply that was in doubt, or is being paid since before the screen was opened, has no sheet to tell how it ended.
  const doubtfulId = useAppSelector(getDoubtfulReplyId(topic?.id ?? topicId));
  // Keeps the id after the selector has stopped giving it. A reply leaves doubt when it is
  // settled, and without this copy nothing could be matched against myReplies.
  const [awaitedId, setAwaitedId] = useState<Id>();
  // Setting state during render is allowed when a condition ends it. With doubtfulId 7 and no
  // awaitedId this stores 7 and renders again; now the two are equal and nothing is set. When
  // doubtfulId becomes undefined, 7 stays. A reply being sent under an open sheet is not picked
  // up, since the sheet tells its end.
  if (state === undefined && doubtfulId !== undefined && doubtfulId !== awaitedId) setAwaitedId(doubtfulId);
  const hasArrived = myReplies.some(({ id }) => isSameId(id, awaitedId));

  // An open sheet holds the change back: a topic that expires while the sheet shows a success
  // stays until the user closes it.
  const isOver = topic !== undefined && (isExpired || hasArrived) && state === undefined;
  useEffect(() => {
    // replace takes the form out of the history. With navigate, going back would return to a topic
    // that is over and lead straight to the results again.
    if (isOver) replace('TopicResults', { topicId });
  }, [isOver, replace, topicId]);

  // Dismissing the keyboard makes the focused field lose its focus and hand over its last text.
  // The answers are read after LEAVING_TIME, so that this text is part of the reply.
  const submit = () => {
    Keyboard.dismiss();
    setTimeout(() => {
      const reply = latest.current;
      // Checked again after the wait, because the text handed over last may have made the answers
      // invalid. The swipe then goes back to its start and nothing is sent.
      if (!topic || !reply.isValid) return swipe.current?.reset();
      // An answer of 240 characters to question 5 is told as "5:" and its first 100 characters.
      // The cut concerns the event; sendReply gets the full values.
      const told = reply.answers.map(({ id, value }) => `${id}:${value.slice(0, MOST_REPORTED)}`);
      analytics.trackEvent(crowdsourceEvent.SWIPE_TO_ESTIMATE, { id: topicId, answers: told.join(';') });
      setState(State.LOADING);
      run(
        async () => {
          // The success is set after the reply has gone through; a failure skips that line and
          // goes to the error callback.
          await sendReply(store, topic, reply.answers);
          setState(State.SUCCESS);
        },
        (error) => {
          handleError(error);
          // An end in doubt is told in the swipe's place, and what the app itself has stopped by the notice.
          const isNotice = error instanceof RunError || isUnknownOutcome(error);
          // A notice leaves no sheet open, so the swipe has to be reset here. With State.ERROR the
          // sheet stays, and closing it resets the swipe.
          if (isNotice) swipe.current?.reset();
          setState(isNotice ? undefined : State.ERROR);
        },
      );
    }, LEAVING_TIME);
  };

  const openResults = () => {
    analytics.trackEvent(crowdsourceEvent.VIEW_RESULTS, {
      source: 'recent_estimates_button',
      id: topicId,
    });
    navigate('TopicResults', { topicId });
  };

  // Serves the first reading and a later one alike. On the first the store's flag brings up the
  // form; on a rereading that flag is already true, and clearing isRereading is what closes the
  // sheet.
  const confirmProposal = () => {
    analytics.trackEvent(crowdsourceEvent.TERMS_READ, { id: topicId });
    if (topic) store.dispatch(daoActions.setIsProposalRead({ topicId: topic.id, isRead: true }));
    setRereading(false);
  };

  // Chooses the input by the question's type. Fields take the answer as a string and pass it on
  // under the question's id.
  const renderField = ({ id, type, text, options = [], options_title }: TopicQuestion) => {
    // Hides the Redux store of the same name within this function, so nothing can be dispatched
    // through store in here.
    const store = (value: string) => updateAnswer(id, value);
    if (type === 'text') return <CommentField question={text} onSubmit={store} />;
    if (type === 'currency') {
      const chooseCurrency = () => {
        analytics.trackEvent(crowdsourceEvent.CLICKED_CURRENCY_BUTTON, { selectedCurrency: currencyCode });
        // Makes an amount still being typed lose its focus before the other screen opens.
        Keyboard.dismiss();
        navigate('FiatPaymentMethodSelection', { selectionFlow: 'TOPIC', topicId });
      };
      return (
        <ValueField
          question={text}
          currency={currencyCode}
          onPressCurrency={chooseCurrency}
          onSubmit={store}
        />
      );
    }
    // A type this screen doesn't know gets no input, but its question is still shown, since the
    // caller draws that.
    if (type !== 'select') return null;
    // Answers are strings, so the option ids are turned into strings to match: option 3 is
    // selected by the answer '3'. An empty answer becomes undefined, which means no selection.
    return (
      <DropdownField
        small
        aria-label={text}
        question={options_title}
        options={options.map((option) => ({ id: String(option.id), value: option.text }))}
        selectedOptionId={answers.find((answer) => answer.id === id)?.value || undefined}
        onSelect={store}
      />
    );
  };

  // Without a topic the waiting view is drawn, with an unread proposal just its sheet, and after
  // that the form. A reply in doubt takes the swipe's place, so a second one can't be sent
  // meanwhile. Rereading lays the proposal over the form, which stays mounted beneath.
  return (
    <View style={styles.screen}>
      <TopicBackground />
      <NavigationBar
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        rightComponent={isAnswered ? <RecentEstimatesButton onPress={openResults} /> : undefined}
      />
      {!topic && <AwaitedTopic topicId={topicId} />}
      {topic && isProposalRead && (
        <>
          <TypingScrollView
            distance={rem(16)}
            bounces={false}
            keyboardShouldPersistTaps="always"
            contentContainerStyle={styles.content}
          >
            <TextStyles.TitleS role="heading">{topic.title}</TextStyles.TitleS>
            <View style={styles.divider} />
            {topic.questions.map((question) => (
              <Question key={question.id} question={question.text}>
                {renderField(question)}
              </Question>
            ))}
            <Learn light onPress={() => setRereading(true)} />
            <Card topic={topic} />
          </TypingScrollView>
          {isInDoubt && state === undefined ? (
            <DoubtfulReply topic={topic} />
          ) : (
            <ActionBottomDrawer topic={topic} enabled={isValid} onSwipe={submit} buttonRef={swipe} />
          )}
        </>
      )}
      {topic && !isOver && (!isProposalRead || isRereading) && (
        <DaoProposalBottomSheet
          content={topic.proposal}
          link={topic.proposal_link}
          onClose={confirmProposal}
        />
      )}
      {topic && state !== undefined && (
        <Estimating
          topic={topic}
          state={state}
          onClose={() => {
            swipe.current?.reset();
            // Besides closing the sheet, this lets isOver become true, so the move to the results
            // can follow at once.
            setState(undefined);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: rem(20), padding: rem(16), paddingBottom: rem(32) },
  divider: { height: 1, backgroundColor: Colors.white10 },
});
