import type { Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  ButtonColor,
  Colors,
  Icon,
  IconFilling,
  IconSize,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { quizScreen } from 'src/shared/testIds';
import { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { useLEImprovements, useLessonsNewDesignFeature } from '../../flags';
import { getSelectedLesson } from '../../store/learnSelectors';
import { hasCooldownInLesson } from '../../store/quizCooldown';
import { Cooldown } from '../Quiz/Cooldown';
import { VerdictSheet } from '../VerdictSheet';

const messages = {
  title: {
    id: 'Learn.components.Learn.FailureSheet.title',
    defaultMessage: 'You’ve answered incorrectly',
  },
  attemptsHeading: {
    id: 'Learn.components.Learn.FailureSheet.attemptsHeading',
    defaultMessage: 'Left attempts',
  },
  lastAttemptLeft: {
    id: 'Learn.components.Learn.FailureSheet.lastAttemptLeft',
    defaultMessage: 'Last attempt left',
  },
  hasManyAttemptsFootnote: {
    id: 'Learn.components.Learn.FailureSheet.hasManyAttemptsFootnote',
    defaultMessage: 'Don’t worry, you will get this!',
  },
  hasOneAttemptsFootnote: {
    id: 'Learn.components.Learn.FailureSheet.hasOneAttemptsFootnote',
    defaultMessage: 'Only 1 attempt left to earn on this quiz.{br}Make it count!',
  },
  noMoreAttemptsFootnote: {
    id: 'Learn.components.Learn.FailureSheet.noMoreAttemptsFootnote',
    defaultMessage:
      'No more attempts left to earn on this quiz.{br}Please be more attentive on the next one!',
  },
  alternativeNoMoreAttemptsFootnote: {
    id: 'Learn.components.Learn.FailureSheet.alternativeNoMoreAttemptsFootnote',
    defaultMessage:
      'You’re out of attempts to earn on this quiz.{br}But don’t stop now — complete the quiz and see what’s next!',
  },
  tryLater: { id: 'Learn.components.Learn.FailureSheet.tryLater', defaultMessage: 'Try the quiz again in' },
  redo: { id: 'Learn.components.Learn.FailureSheet.redo', defaultMessage: 'Redo the lesson' },
  close: { id: 'Learn.components.Learn.FailureSheet.close', defaultMessage: 'Close' },
};

interface Props {
  ref: Ref<SheetHandle>;
  /** The attempts that can still earn the quiz's reward. */
  attemptsLeft: number;
  onPressRedo: () => void;
  onPressClose: () => void;
}

/** Tells of a wrong answer. It stays until one of its buttons is pressed. */
export function FailureSheet({ ref, attemptsLeft, onPressRedo, onPressClose }: Props) {
  const lesson = useAppSelector(getSelectedLesson);
  const isNewDesign = useLessonsNewDesignFeature();
  const { isCooldownEnabled } = useLEImprovements();
  const noneLeft = isNewDesign ? messages.alternativeNoMoreAttemptsFootnote : messages.noMoreAttemptsFootnote;
  const footnote =
    attemptsLeft > 1
      ? messages.hasManyAttemptsFootnote
      : attemptsLeft === 1
        ? messages.hasOneAttemptsFootnote
        : noneLeft;

  const buttons = (
    <>
      <Button
        icon={
          <Icon
            type={IconType.REFRESH}
            size={IconSize.BIG}
            filling={IconFilling.OUTLINE}
            testID={quizScreen.refreshIcon}
          />
        }
        onPress={onPressRedo}
        testID={quizScreen.redoButton}
      >
        <FormattedMessage {...messages.redo} />
      </Button>
      <Button color={ButtonColor.SEMIWHITE} onPress={onPressClose} testID={quizScreen.closeButton}>
        <FormattedMessage {...messages.close} />
      </Button>
    </>
  );

  return (
    <VerdictSheet
      ref={ref}
      emoji={AnimatedEmojiType.SAD}
      frame="wrong"
      footer={buttons}
      emojiTestID={quizScreen.animatedEmoji}
    >
      <TextStyles.TitleS role="heading" style={styles.centred} testID={quizScreen.failTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.BodyS style={[styles.centred, styles.dim]} testID={quizScreen.failHeading}>
        <FormattedMessage {...footnote} />
      </TextStyles.BodyS>
      {isNewDesign && attemptsLeft > 0 && <Attempts left={attemptsLeft} />}
      {lesson && hasCooldownInLesson(lesson, isCooldownEnabled) && (
        <Cooldown
          lesson={lesson}
          title={<FormattedMessage {...messages.tryLater} />}
          style={styles.cooldown}
        />
      )}
    </VerdictSheet>
  );
}

const Attempts = ({ left }: { left: number }) => (
  <View style={styles.panel}>
    <TextStyles.Footnote style={styles.dim}>
      <FormattedMessage {...(left > 1 ? messages.attemptsHeading : messages.lastAttemptLeft)} />
    </TextStyles.Footnote>
    {left > 1 && <TextStyles.SecondaryHeadline style={styles.figure}>{left}</TextStyles.SecondaryHeadline>}
  </View>
);

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  dim: { color: Colors.white80 },
  panel: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: rem(8),
    padding: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  figure: { letterSpacing: rem(4) },
  cooldown: { alignSelf: 'stretch', marginTop: rem(8) },
});
