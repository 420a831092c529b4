/*
 * Shows a lesson one page at a time: a strip with the counter, the scrolling page, and a bar over
 * its lower end with the ways back and on. The read pages kept in the store decide whether a page
 * types itself and whether its button is locked. A page becomes read through one callback, which
 * the typed text calls in animated mode and the timed button in the other. That changes the store,
 * and the next render brings the open control. On the last page the control closes the lesson,
 * finishes it or leads to its quiz.
 */
import { useRef, useState } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { learnScreen } from 'src/shared/testIds';
import { Pager } from 'src/shared/ui/Pager';
import { ArrowLeft } from 'src/shared/ui/StepByStepOnboarding/ArrowLeft';
import { chunk } from 'src/shared/ui/chunk';
import { isSameId, type Id } from 'src/utils/ids';
import { getLessonParams, lessonEvent } from '../../events';
import { useLEImprovements, useTimeToUnlockPage } from '../../flags';
import { useLessonStatus } from '../../hooks/useLessonStatus';
import { getReadPages } from '../../store/learnSelectors';
import { learnActions } from '../../store/learnSlice';
import { isLessonUnavailable, LessonStatus } from '../../store/lessonStatus';
import { hasCooldownInLesson } from '../../store/quizCooldown';
import type { Lesson, LessonPage } from '../../store/records';
import { Cooldown, CooldownType } from '../Quiz/Cooldown';
import { PageView } from './PageView';
import { TimedButton } from './TimedButton';

const messages = {
  page: {
    id: 'Learn.components.Lesson.LessonView.page',
    defaultMessage: 'Page <Bold>{current} / {total}</Bold>',
  },
  previous: { id: 'Learn.components.Lesson.LessonView.previous', defaultMessage: 'Previous page' },
  next: { id: 'Learn.components.Lesson.LessonView.next', defaultMessage: 'Next page' },
  takeQuiz: { id: 'Learn.components.Lesson.LessonView.takeQuiz', defaultMessage: 'Take the quiz' },
  finish: { id: 'Learn.components.Lesson.LessonView.finish', defaultMessage: 'Finish lesson' },
  close: { id: 'Learn.components.Lesson.LessonView.close', defaultMessage: 'Close' },
  cooldown: {
    id: 'Learn.components.Lesson.LessonView.cooldown',
    defaultMessage: 'Quiz will be available in',
  },
};

/** A lesson page by page. What leads on is locked until the page has been read. */
export function LessonView({ lesson }: { lesson: Lesson }) {
  // The lesson's id is the key to its read pages in the store and goes into the started and
  // finished actions, so all three must use the same one.
  const { id, pages } = lesson;
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { isAnimatedText } = useLEImprovements();
  // A lesson without an entry in the store counts as wholly unread.
  const readPages = useAppSelector(getReadPages)[id] ?? [];
  const [index, setIndex] = useState(0);
  // The initializer runs on the first render only, so later renders and page turns don't restart
  // the clock that trackEnd reads.
  const [openedAt] = useState(() => Date.now());
  // The bar lies over the scroll view and not below it. Its measured height becomes bottom padding
  // there, or the end of a long page would stay hidden behind it.
  const [bar, onBarLayout] = useOnLayout();
  const scroll = useRef<ScrollView>(null);

  const isRead = (page: LessonPage) => readPages.some((read) => isSameId(read, page.id));
  // The server may have taken pages away from a lesson since.
  const page = pages[Math.min(index, pages.length - 1)]!;
  // With 3 pages, index 0 and 1 have a next one and index 2 has none. An index left beyond a
  // shortened lesson gives false too, which fits the last page that is then shown.
  const hasNext = index < pages.length - 1;
  const isPageRead = isRead(page);

  // This may come again for a page that is already read: in timed mode the control is mounted anew
  // once the page is unlocked, and its zero timer calls back once more.
  const unlock = (pageId: Id) => dispatch(learnActions.setPageAsRead({ lesson: id, page: pageId }));

  // Both directions go through here. The event describes the page being left: index and page
  // belong to the current render, and setIndex doesn't change them. Going on from the second page,
  // with index 1, reports index 2.
  const turnTo = (next: number, event: string) => {
    setIndex(next);
    // Only the page inside has a key by index. The scroll view itself stays mounted, so without
    // this the next page would open at the old offset.
    scroll.current?.scrollTo({ y: 0, animated: false });
    analytics.trackEvent(event, {
      ...getLessonParams(lesson),
      index: index + 1,
      screen_title: page.title,
    });
  };

  // Each step forward marks the lesson as started, not just the first one. Stepping back doesn't.
  const turnOn = () => {
    dispatch(learnActions.setStartedLessonId(id));
    turnTo(index + 1, lessonEvent.NEXT_CLICKED);
  };

  // The time is in seconds since this view was mounted: 90500 ms are sent as 90.5. Each of close,
  // finish and takeQuiz ends here once.
  const trackEnd = () =>
    analytics.trackEvent(lessonEvent.COMPLETED, {
      ...getLessonParams(lesson),
      lesson_time: (Date.now() - openedAt) / 1000,
    });

  // Leaves without marking anything in the store, which is why finish dispatches first and then
  // calls this.
  const close = () => {
    goBack();
    trackEnd();
  };

  const finish = () => {
    dispatch(learnActions.setFinishedLessonId(id));
    close();
  };

  // The quiz opens only if every page is in the read list. With 3 pages of which 2 are read, the
  // press finishes the lesson and goes back instead. Either way the lesson is marked as finished.
  const takeQuiz = () => {
    if (!pages.every(isRead)) return finish();
    dispatch(learnActions.setFinishedLessonId(id));
    navigate('Quiz');
    trackEnd();
  };

  // A page that is still being typed has none yet.
  const control =
    isAnimatedText && !isPageRead ? null : (
      <Control
        // A lesson that must be read again locks its pages again.
        key={`${index} ${isPageRead}`}
        lesson={lesson}
        hasNext={hasNext}
        isPageRead={isPageRead}
        onUnlock={() => unlock(page.id)}
        {...{ turnOn, close, finish, takeQuiz }}
      />
    );

  // On the first page there is no way back, so while its text is being typed the whole bar is left
  // out. On later pages the bar then holds the back button alone. PageView gets onComplete only in
  // animated mode, because otherwise the timed button does the unlocking.
  return (
    <View style={styles.view}>
      <View style={styles.strip}>
        <TextStyles.BodyM testID={learnScreen.pageCounter}>
          <FormattedMessage
            {...messages.page}
            values={{ current: index + 1, total: pages.length, Bold: chunk(TextStyles.CalloutL) }}
          />
        </TextStyles.BodyM>
        <Pager total={pages.length} current={index} testID={learnScreen.pager} />
      </View>
      <ScrollView
        ref={scroll}
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={{ paddingBottom: bar.height + rem(16) }}
        testID={learnScreen.lessonScrollView}
      >
        <PageView
          key={index}
          page={page}
          isAnimated={isAnimatedText && !isPageRead}
          isLastPageRead={!hasNext && isPageRead}
          onComplete={isAnimatedText ? () => unlock(page.id) : undefined}
        />
      </ScrollView>
      {(index > 0 || control) && (
        <LinearGradient
          colors={['rgba(25, 3, 58, 0.6)', '#0A051C']}
          onLayout={onBarLayout}
          style={[styles.bar, { paddingBottom: bottom + rem(16) }]}
        >
          {index > 0 && <PreviousButton onPress={() => turnTo(index - 1, lessonEvent.BACK_CLICKED)} />}
          <View style={styles.control}>{control}</View>
        </LinearGradient>
      )}
    </View>
  );
}

/**
 * The arrow has no text, so the label is what a screen reader announces.
 */
function PreviousButton({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <TouchableOpacity
      role="button"
      aria-label={formatMessage(messages.previous)}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.previous}
      testID={learnScreen.prevButton}
    >
      <ArrowLeft />
    </TouchableOpacity>
  );
}

/**
 * The four steps travel together as the rest of the props, and the code below picks the one that
 * fits. The unlock callback is kept apart, since it is no press but the end of a wait.
 */
interface ControlProps extends Record<'turnOn' | 'close' | 'finish' | 'takeQuiz' | 'onUnlock', () => void> {
  lesson: Lesson;
  hasNext: boolean;
  isPageRead: boolean;
}

/** What leads on from a page. */
function Control({ lesson, hasNext, isPageRead, onUnlock, ...steps }: ControlProps) {
  const { formatMessage } = useIntl();
  const { isAnimatedText, isCooldownEnabled } = useLEImprovements();
  // In milliseconds, as TimedButton takes it for its duration.
  const timeToUnlock = useTimeToUnlockPage();
  const isCompleted = useLessonStatus(lesson) === LessonStatus.COMPLETED;

  // Every way on gets its button here. In animated mode a plain one will do, because the parent
  // renders no control before the page is read. The timed one keeps its lock in its own state from
  // the moment it is mounted, so it relies on the parent's key to start over on each page.
  const button = (message: MessageDescriptor, press: () => void) => {
    const title = formatMessage(message, { reward: lesson.token_reward_info?.amount_human ?? 0 });
    return isAnimatedText ? (
      <Button color={ButtonColor.WHITE} onPress={press} testID={learnScreen.nextButton}>
        {title}
      </Button>
    ) : (
      <TimedButton
        title={title}
        duration={isCompleted || isPageRead ? 0 : timeToUnlock}
        onPress={press}
        onUnlock={onUnlock}
      />
    );
  };

  // The order of these checks matters. Paging comes first, so a completed lesson can still be
  // leafed through to its end.
  if (hasNext) return button(messages.next, steps.turnOn);
  // Stands before the quiz check, so a completed or unavailable lesson offers to close even if it
  // has a quiz.
  if (isCompleted || isLessonUnavailable(lesson)) return button(messages.close, steps.close);
  if (!lesson.quiz) return button(messages.finish, steps.finish);
  const quizButton = button(messages.takeQuiz, steps.takeQuiz);
  // During a cooldown the same quiz button is handed to Cooldown as its child instead of being
  // returned bare.
  if (!hasCooldownInLesson(lesson, isCooldownEnabled)) return quizButton;
  return (
    <Cooldown
      lesson={lesson}
      title={<FormattedMessage {...messages.cooldown} />}
      type={CooldownType.GRADIENT}
    >
      {quizButton}
    </Cooldown>
  );
}

/**
 * The bar is pinned with start and end, so it also fits right-to-left layouts. The control takes
 * all the room that is left and aligns its content to the end, which keeps the button on that side
 * with or without a back button.
 */
const styles = StyleSheet.create({
  view: { flex: 1 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rem(12),
    paddingHorizontal: rem(16),
  },
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(16),
    paddingTop: rem(16),
    paddingHorizontal: rem(16),
  },
  previous: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(48),
    height: rem(48),
    borderRadius: rem(24),
    backgroundColor: Colors.white30,
  },
  control: { flex: 1, alignItems: 'flex-end' },
});
