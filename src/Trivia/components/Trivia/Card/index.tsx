/*
 * Puts together the main card of the pool: the topic and the rules, a panel with the prize, the
 * players and the countdown, and the footer with its actions. Card reads only the question count
 * and the prize bank; the header, players and timer below it read the pool for themselves. Joining
 * is reported up from the footer, and the card answers by playing the confetti laid over it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import question from 'assets/images/trivia/question.webp';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';
import { useLottieAnimationRef } from 'src/shared/hooks/useLottieAnimationRef';
import { useTrivia } from '../../../hooks/useTrivia';
import { CardFrame, PrizePanel } from './CardFrame';
import { Footer } from './Footer';
import { Header } from './Header';
import { Members } from './Members';
import { Prize } from './Prize';
import { Timer } from './Timer';

/**
 * The br in the body is a value to be filled in, not a tag, so it must be passed along with count.
 */
const messages = {
  heading: {
    id: 'Trivia.components.Trivia.Card.index.messages.heading',
    defaultMessage: 'Topic for this trivia',
  },
  body: {
    id: 'Trivia.components.Trivia.Card.index.messages.body',
    defaultMessage: 'Answer all {count} questions correctly to win your{br}share of the prize pool',
  },
  prizeHeading: {
    id: 'Trivia.components.Trivia.Card.index.messages.prizeHeading',
    defaultMessage: 'Prize pool',
  },
  prizeBody: {
    id: 'Trivia.components.Trivia.Card.index.messages.prizeBody',
    defaultMessage: 'with each new participant, the prize increases',
  },
};

/** The pool, and what can be done in it. */
export function Card() {
  // Without a pool the card is still drawn, with 0 questions and a prize of 0.
  const { pool } = useTrivia();
  // Links the animation in the overlay with the footer: the overlay hands over its ref, and onJoin
  // plays it.
  const confetti = useLottieAnimationRef(false);
  return (
    <CardFrame
      sticker={question}
      overlay={
        <Animation
          ref={confetti.setRef}
          source={lazyAnimations.confetti}
          fit="cover"
          style={styles.confetti}
        />
      }
    >
      <Header
        heading={<FormattedMessage {...messages.heading} />}
        body={
          // The line breaks where it is full.
          <FormattedMessage {...messages.body} values={{ count: pool?.quiz.questions_size ?? 0, br: ' ' }} />
        }
      />
      <PrizePanel>
        <Prize
          heading={<FormattedMessage {...messages.prizeHeading} />}
          body={<FormattedMessage {...messages.prizeBody} />}
          prizeAmount={pool?.prize_bank.human ?? '0'}
        />
        <View style={styles.divider} />
        <Members />
        <Timer />
      </PrizePanel>
      <Footer onJoin={() => confetti.play()} />
    </CardFrame>
  );
}

/**
 * The confetti lies over the card's foot, so it must let touches through to the buttons beneath.
 * Its height follows from its width: 354 wide gives 200 high.
 */
const styles = StyleSheet.create({
  divider: { height: 1, marginHorizontal: rem(24), backgroundColor: Colors.white10 },
  confetti: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 1.77, pointerEvents: 'none' },
});
