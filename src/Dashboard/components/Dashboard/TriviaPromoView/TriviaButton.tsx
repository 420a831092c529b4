/*
 * Shows the user's place in the trivia pool as a button, a box with a figure or a short message.
 * The flags from the trivia hook are tested in a fixed order and the first that holds decides what
 * is drawn. The buttons differ in text and look but share the handler from the parent, so what a
 * press opens is decided there.
 */
import type { ReactNode } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { chunk } from 'src/shared/ui/chunk';
import { useTrivia } from 'src/Trivia/hooks/useTrivia';
import { Button, ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';

const messages = {
  enter: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.enter',
    defaultMessage: 'Enter to play',
  },
  results: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.results',
    defaultMessage: 'View my results',
  },
  collect: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.collect',
    defaultMessage: 'Collect your prize',
  },
  collected: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.collected',
    defaultMessage: 'You collected',
  },
  roziv: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.roziv',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  correctAnswers: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.correctAnswers',
    defaultMessage: 'Correct answers',
  },
  youEntered: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.youEntered',
    defaultMessage: 'You entered',
  },
  checkPrizePoolButtonTitle: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.checkPrizePoolButtonTitle',
    defaultMessage: 'Check the prize pool size',
  },
  youMissedIt: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.TriviaButton.youMissedIt',
    defaultMessage: '<Bold>You missed it!</Bold> No problem though, we’ll have a new one soon.',
  },
};

/**
 * Renders the <Bold> part of the message for a missed round. It is made once, outside the
 * component, as it depends on nothing there.
 */
const Bold = chunk(TextStyles.CalloutM);

/** What the user can do next in the pool, or how it went. */
export function TriviaButton({ handlePress }: { handlePress: () => void }) {
  const { formatMessage } = useIntl();
  // The pool and membership may be absent, so the figures below fall back to 0; the rest of the
  // hook's result is kept together as the flags.
  const { pool, membership, ...status } = useTrivia();

  // This and the next helper are called as plain functions, not used as components. As components
  // they would be new types on each draw, and React would mount their contents again.
  const button = (label: MessageDescriptor, color: ButtonColor = ButtonColor.WHITE, size?: ButtonSize) => (
    <Button {...{ color, size }} onPress={handlePress} style={styles.shrinking}>
      {formatMessage(label)}
    </Button>
  );
  const result = (label: MessageDescriptor, figure: ReactNode) => (
    <View style={styles.box}>
      <TextStyles.BodyM style={styles.faint}>{formatMessage(label)}</TextStyles.BodyM>
      <TextStyles.TitleS>{figure}</TextStyles.TitleS>
    </View>
  );

  // Tested first, so a missed or full round hides whatever the later flags would offer. No button
  // is drawn here.
  if (status.isChanceMissed || status.isFullRound) {
    return (
      <View style={styles.box}>
        <TextStyles.Footnote style={[styles.faint, styles.centred]}>
          {formatMessage(messages.youMissedIt, { Bold })}
        </TextStyles.Footnote>
      </View>
    );
  }
  // The entered user waits for the start, so the box pairs the confirmation with a small button;
  // the two wrap onto separate lines when space is short.
  if (status.isJoinedNotStarted) {
    return (
      <View style={[styles.box, styles.withButton]}>
        <TextStyles.CalloutM>{formatMessage(messages.youEntered)}</TextStyles.CalloutM>
        {button(messages.checkPrizePoolButtonTitle, ButtonColor.WHITE, ButtonSize.SMALL)}
      </View>
    );
  }
  if (status.gotPrize) {
    return result(messages.collected, formatMessage(messages.roziv, { amount: pool?.quiz.prize.human ?? 0 }));
  }
  // The prize comes before the chance to play: if both flags hold, the button offers to collect.
  if (status.isPrizeAvailable) return button(messages.collect);
  if (status.isAbleToStart) return button(messages.enter);
  if (status.isLooser) {
    // The progress index serves as the number of correct answers: an index of 7 in a quiz of 10
    // questions reads "7/10".
    const correct = membership?.quiz_progress?.question_index ?? 0;
    return result(messages.correctAnswers, `${correct}/${pool?.quiz.questions_size ?? 0}`);
  }
  // Reached when none of the flags above holds, with a fainter button than the others.
  return button(messages.results, ButtonColor.SEMIWHITE);
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    maxWidth: '100%',
    minHeight: rem(48),
    paddingHorizontal: rem(16),
    paddingVertical: rem(6),
    borderRadius: rem(16),
    borderWidth: rem(1),
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple80,
  },
  withButton: { flexWrap: 'wrap', justifyContent: 'center', rowGap: rem(6), paddingEnd: rem(8) },
  shrinking: { flexShrink: 1, maxWidth: '100%' },
  faint: { flexShrink: 1, color: Colors.white80 },
  centred: { textAlign: 'center' },
});
