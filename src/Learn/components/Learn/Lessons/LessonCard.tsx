/*
 * Draws one lesson as a pressable card in one of two forms: a completed lesson is a framed block
 * of texts, any other shows its picture with the texts over its lower edge. Both forms share the
 * same title and tags, built once. Completion comes from a hook and availability from a separate
 * check, so the two can occur together, and the card has a look for each combination. A press
 * records the click and then navigates by lesson id.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import overlay from 'assets/images/learn/overlay.webp';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { learnScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { chunk } from 'src/shared/ui/chunk';
import { getLessonParams, learnEvent } from '../../../events';
import { useLessonStatus } from '../../../hooks/useLessonStatus';
import { isLessonUnavailable, LessonStatus, rewardOfLesson } from '../../../store/lessonStatus';
import type { Lesson } from '../../../store/records';
import { CourseStatus } from './CourseStatus';

/**
 * The number skeleton ::.## shows at most two decimals and drops those not needed: 0.126 becomes
 * 0.13, while 5 stays 5. The earn text carries a verb, whereas the earned one is the bare amount,
 * since the completed tag stands next to it.
 */
const messages = {
  etaMinutes: {
    id: 'Learn.components.Learn.Lessons.LessonCard.etaMinutes',
    defaultMessage: '{minutes} min <Regular>read</Regular>',
  },
  inProgress: { id: 'Learn.components.Learn.Lessons.LessonCard.inProgress', defaultMessage: 'In progress' },
  completed: { id: 'Learn.components.Learn.Lessons.LessonCard.completed', defaultMessage: 'Completed' },
  earn: {
    id: 'Learn.components.Learn.Lessons.LessonCard.earn',
    defaultMessage: 'EARN <Bold>{amount, number, ::.##} {currency}</Bold>',
  },
  earned: {
    id: 'Learn.components.Learn.Lessons.LessonCard.earned',
    defaultMessage: '<Bold>{amount, number, ::.##} {currency}</Bold>',
  },
  unavailable: {
    id: 'Learn.components.Learn.Lessons.LessonCard.unavailable',
    defaultMessage: 'No longer available',
  },
};

/** A lesson of the list. One that is completed has given up its picture. */
export function LessonCard({ lesson }: { lesson: Lesson }) {
  const { id, title, image_url: image, promo } = lesson;
  const { navigate } = useAppNavigation();
  // The measured size of the text block that covers the lower part of the picture. Its height
  // depends on how the title wraps, so it can't be a constant. It is used only to place the label
  // of an unavailable lesson.
  const [block, onBlockLayout] = useOnLayout();
  const isCompleted = useLessonStatus(lesson) === LessonStatus.COMPLETED;
  // Independent of the status above: a completed lesson may be unavailable as well, and it then
  // keeps its framed look and its reward tag.
  const isUnavailable = isLessonUnavailable(lesson);

  // Unavailable lessons can be opened too, as nothing here checks for that.
  const open = () => {
    analytics.trackEvent(learnEvent.LESSON_CLICKED, getLessonParams(lesson));
    // The summary is chosen only when the lesson is completed and has a promo. A completed lesson
    // without one opens as a lesson again, like those still unread.
    const screen = isCompleted && promo ? 'Summary' : 'Lesson';
    navigate('LessonNavigator', { screen, params: { id } });
  };

  // Shared by both forms of the card, so a change here shows in each. The reward is left out for a
  // lesson that is unavailable and not completed, because it can no longer be offered; once
  // completed, it stays.
  const texts = (
    <>
      <TextStyles.TitleS testID={learnScreen.title}>{title}</TextStyles.TitleS>
      <View style={styles.tags}>
        {(isCompleted || !isUnavailable) && <RewardTag lesson={lesson} />}
        <StatusTag lesson={lesson} />
      </View>
    </>
  );

  // The picture is in the flow and gives the card its height, and the text block and overlay lie
  // on top of it. The order of the children matters: the overlay comes after the picture to cover
  // it, but before the texts so that they stay readable. The label comes last and ends where the
  // text block begins. In the completed form there is no such block, so its bottom is 0 and it is
  // centred over the whole card.
  return (
    <PressableScale delayAnimation onPress={open} style={styles.card} testID={`lesson-${title}`}>
      {isCompleted ? (
        <View style={styles.completed}>
          <LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
          <GradientBorderedView
            colors={[Colors.pink30, Colors.white5]}
            startPoint={leftMiddle}
            endPoint={rightMiddle}
            borderRadius={16}
            style={styles.frame}
          >
            {texts}
          </GradientBorderedView>
        </View>
      ) : (
        <>
          <FastImage
            source={{ uri: image }}
            aria-hidden
            style={[styles.picture, isUnavailable && styles.grey]}
            testID={learnScreen.lessonImage}
          />
          {isUnavailable && <FastImage source={overlay} aria-hidden style={StyleSheet.absoluteFill} />}
          <View style={styles.block} onLayout={onBlockLayout}>
            <LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
            {texts}
          </View>
        </>
      )}
      {isUnavailable && (
        <View style={[styles.over, { bottom: isCompleted ? 0 : block.height }]}>
          <TextStyles.FootnoteCaps style={styles.label}>
            <FormattedMessage {...messages.unavailable} />
          </TextStyles.FootnoteCaps>
        </View>
      )}
    </PressableScale>
  );
}

/**
 * Draws the amount a lesson pays, or nothing when it has no reward; the status tag then stands
 * alone in the row. The icon is switched off because the text speaks for itself.
 */
function RewardTag({ lesson }: { lesson: Lesson }) {
  const reward = rewardOfLesson(lesson);
  if (!reward) return null;
  // Earned depends on the state of the latest quiz attempt and not on the lesson's status. Without
  // an attempt the optional chain gives undefined, so the tag still says what can be earned.
  const isEarned = lesson.quiz_latest_attempt?.reward_state === 'earned';
  return (
    <CourseStatus
      isNeedIcon={false}
      text={
        <TextStyles.Footnote testID={learnScreen.rewardText}>
          <FormattedMessage
            {...(isEarned ? messages.earned : messages.earn)}
            values={{
              amount: Number(reward.amount),
              currency: reward.currency.toUpperCase(),
              Bold: chunk(TextStyles.CalloutM),
            }}
          />
        </TextStyles.Footnote>
      }
      testID={learnScreen.rewardContainer}
    />
  );
}

/**
 * Reads the status through the same hook as the card, so the tag and the form of the card follow
 * one source.
 */
function StatusTag({ lesson }: { lesson: Lesson }) {
  const status = useLessonStatus(lesson);
  // Has to hold an entry for each status the hook can give, since the chosen entry is spread into
  // the message below without a check.
  const text = {
    [LessonStatus.ACTIVE]: messages.etaMinutes,
    [LessonStatus.IN_PROGRESS]: messages.inProgress,
    [LessonStatus.COMPLETED]: messages.completed,
  };
  // No tag is drawn without a status. The values are passed to all three messages, though only the
  // one with the reading time uses them: 5 minutes gives "5 min read", with the last word in the
  // smaller style.
  return (
    status && (
      <CourseStatus
        colored={status === LessonStatus.COMPLETED}
        text={
          <TextStyles.CalloutM testID={learnScreen.statusText}>
            <FormattedMessage
              {...text[status]}
              values={{ minutes: lesson.reading_eta_min, Regular: chunk(TextStyles.Footnote) }}
            />
          </TextStyles.CalloutM>
        }
        testID={learnScreen.statusContainer}
      />
    )
  );
}

const shade = [Colors.darkPurple10, Colors.darkPurple30] as const;

/**
 * On a card 343 wide the picture is 271 high. If the text block measures 90, the unavailable label
 * is centred in the 181 above it. That layer ignores touches, so a press on it still reaches the
 * card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), overflow: 'hidden' },
  completed: { backgroundColor: 'rgb(111, 83, 181)' },
  frame: { gap: rem(12), padding: rem(16), borderWidth: 1 },
  picture: { width: '100%', aspectRatio: 343 / 271 },
  grey: { filter: 'grayscale(1)', opacity: 0.5 },
  block: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    gap: rem(12),
    padding: rem(16),
    backgroundColor: Colors.darkPurple60,
  },
  tags: { flexDirection: 'row', justifyContent: 'space-between', gap: rem(8) },
  over: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  label: {
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderRadius: rem(24),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple60,
  },
});
