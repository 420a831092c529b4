/*
 * Draws the results card for a winner: a cup above a frame that holds the header, the prize and,
 * once claimed, a note on when the tokens arrive. The pool from useTrivia gives the number of
 * winners and the prize, while the caller says whether the prize has been claimed. That flag
 * changes the prize's heading and adds the note; the amount stays the same.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import cup from 'assets/images/trivia/cup.webp';
import question from 'assets/images/trivia/question_light.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useTrivia } from '../../../hooks/useTrivia';
import { CardFrame, PrizePanel } from './CardFrame';
import { Header } from './Header';
import { Prize } from './Prize';

const messages = {
  heading: { id: 'Trivia.components.Trivia.Card.WinnerCard.heading', defaultMessage: 'Trivia results' },
  body: {
    id: 'Trivia.components.Trivia.Card.WinnerCard.body',
    defaultMessage: 'You and another {count} people answered all the questions correctly',
  },
  bodySingleWinner: {
    id: 'Trivia.components.Trivia.Card.WinnerCard.bodySingleWinner',
    defaultMessage: 'You answered all the questions correctly',
  },
  prizeHeading: {
    id: 'Trivia.components.Trivia.Card.WinnerCard.prizeHeading',
    defaultMessage: 'Your prize',
  },
  claimedPrizeHeading: {
    id: 'Trivia.components.Trivia.Card.WinnerCard.claimedPrizeHeading',
    defaultMessage: 'You collected your prize',
  },
  claimedCaption: {
    id: 'Trivia.components.Trivia.Card.WinnerCard.claimedCaption',
    defaultMessage: 'It may take a few minutes for your claimed $ROZIV to appear in your Available Balance',
  },
};

/** Takes the place of the pool's card for whoever has won. */
export function WinnerCard({ isClaimed }: { isClaimed: boolean }) {
  const { pool } = useTrivia();
  // The user is one of the winners, so 5 winners give 4 others and the text that names their
  // number. A single winner gives 0 and a missing pool gives -1, and both fall to the text without
  // a number.
  const others = (pool?.winners_size ?? 0) - 1;
  return (
    <View>
      <FastImage source={cup} aria-hidden resizeMode="contain" style={styles.cup} />
      <CardFrame sticker={question}>
        <Header
          heading={<FormattedMessage {...messages.heading} />}
          body={
            <FormattedMessage
              {...(others > 0 ? messages.body : messages.bodySingleWinner)}
              values={{ count: others }}
            />
          }
        />
        <PrizePanel>
          <Prize
            heading={
              <FormattedMessage {...(isClaimed ? messages.claimedPrizeHeading : messages.prizeHeading)} />
            }
            prizeAmount={pool?.quiz.prize.human ?? '0'}
          />
        </PrizePanel>
        {isClaimed && (
          <TextStyles.BodyS style={styles.caption}>
            <FormattedMessage {...messages.claimedCaption} />
          </TextStyles.BodyS>
        )}
      </CardFrame>
    </View>
  );
}

/**
 * The negative margin pulls the frame up over the foot of the cup, and the frame is drawn later,
 * so it lies on top. A change to the cup's height moves this overlap too.
 */
const styles = StyleSheet.create({
  cup: { alignSelf: 'center', width: rem(317), height: rem(283), marginBottom: rem(-62), maxWidth: '100%' },
  caption: { textAlign: 'center', color: Colors.white80 },
});
