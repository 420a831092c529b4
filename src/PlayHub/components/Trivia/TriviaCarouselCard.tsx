/*
 * Draws the trivia game as a carousel card, with two groups of pictures that slide and tilt with
 * the carousel and a bar that tells the state of the round. The card itself handles the press and
 * the pictures. Round reads the two timers and derives the label, the body text and the remaining
 * time from them. Keeping the timers in Round means that their ticks don't draw the card and its
 * pictures again.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import logo from 'assets/images/home/trivia_logo.webp';
import background from 'assets/images/playHub/trivia_background.webp';
import group1 from 'assets/images/playHub/trivia_group1.webp';
import group2 from 'assets/images/playHub/trivia_group2.webp';
import { LinearGradient } from 'platform/gradient';
import { TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useEndTimer, useStartTimer } from 'src/Trivia/hooks/usePoolTimers';
import { splitDuration } from 'src/utils/splitDuration';
import { PlayCard, PlaySectionType } from '../../config';
import { trackGameCard } from '../../gameCard';
import type { AnimationValue } from '../PlayHub/CarouselCard';
import { GameCard } from '../PlayHub/GameCard';
import { MovingPicture, type Motion } from '../PlayHub/MovingPicture';

const messages = {
  body: {
    id: 'PlayHub.components.Trivia.TriviaCarouselCard.body',
    defaultMessage: 'Test your knowledge{br}and get a chance to win prizes',
  },
  bodyRoundEnded: {
    id: 'PlayHub.components.Trivia.TriviaCarouselCard.bodyRoundEnded',
    defaultMessage: 'Play again next time to test your knowledge and win',
  },
  startsIn: { id: 'PlayHub.components.Trivia.TriviaCarouselCard.startsIn', defaultMessage: 'Starts in' },
  inProgress: {
    id: 'PlayHub.components.Trivia.TriviaCarouselCard.inProgress',
    defaultMessage: 'Trivia in progress',
  },
  finished: {
    id: 'PlayHub.components.Trivia.TriviaCarouselCard.finished',
    defaultMessage: 'Trivia finished',
  },
  timeWithDays: {
    id: 'PlayHub.components.Trivia.TriviaCarouselCard.timeWithDays',
    defaultMessage: '{days}d:{hours}h:{minutes}m',
  },
  time: {
    id: 'PlayHub.components.Trivia.TriviaCarouselCard.time',
    defaultMessage: '{hours}h:{minutes}m:{seconds}s',
  },
};

/**
 * The moves stand before the turn, so they follow the card's own axes and not the tilted ones.
 * Half a page before the middle the group is 30 to the left, 20 down and turned by -12 degrees.
 * Half a page after it, it is halfway out: 15, 10 and -6.
 */
const firstMotion: Motion = [
  ['translateX', [-30, 0, -30]],
  ['translateY', [20, 0, 20]],
  ['rotate', [-12, 0, -12]],
];
/**
 * Runs against the first group, to the right and up, so the two part as the card leaves the
 * middle. It goes further on the way out: after a full page it is 30 to the right, 30 up and
 * turned by 14 degrees, against 20, 20 and 10 on the way in.
 */
const secondMotion: Motion = [
  ['translateX', [20, 0, 30]],
  ['translateY', [-20, 0, -30]],
  ['rotate', [10, 0, 14]],
];

export const TriviaCarouselCard = memo(function TriviaCarouselCard({
  animationValue,
}: {
  animationValue: AnimationValue;
}) {
  const { navigate } = useAppNavigation();
  // Records the press for the hub's carousel, then opens the game's navigator at its root screen.
  const open = () => {
    trackGameCard(PlayCard.Trivia, PlaySectionType.Carousel);
    navigate('TriviaNavigator', { screen: 'TriviaRoot' });
  };
  // Only the animation value is shared here, as each group has a picture of its own.
  const moving = { animationValue };
  return (
    <GameCard
      animationValue={animationValue}
      background={background}
      onPress={open}
      pictures={
        <>
          <MovingPicture {...moving} source={group1} motion={firstMotion} style={styles.group1} />
          <MovingPicture {...moving} source={group2} motion={secondMotion} style={styles.group2} />
        </>
      }
    >
      <Round />
    </GameCard>
  );
});

/** Draws itself each second. */
function Round() {
  // Zero seconds counts as no time left, both here and for the end.
  const tillStart = useStartTimer().totalSeconds;
  const tillEnd = useEndTimer().totalSeconds;
  // The start goes before the end. With 90 seconds to the start and 3690 to the end, the bar
  // counts down from 90. Once the start is at 0, it shows the time to the end, and with both at 0
  // there is nothing to count.
  const left = tillStart || tillEnd;
  // Tests in the same order as the line above, so that the label fits the time beside it. Change
  // both together.
  const stage = tillStart ? messages.startsIn : tillEnd ? messages.inProgress : messages.finished;
  // The parts fill the placeholders of the messages by name. From one day on, the message with
  // days is used, which leaves the seconds out.
  const time = splitDuration(left);
  // The body text looks at the end alone, so the invitation shows both before and during a round.
  // The label is held to 45% of the bar only while a time stands beside it; a finished round has
  // no time, and its label may use the full width.
  return (
    <>
      <View style={styles.texts}>
        <FastImage source={logo} resizeMode="contain" role="img" aria-label="Trivia" style={styles.logo} />
        <TextStyles.CalloutM allowFontScaling={false} style={styles.body}>
          <FormattedMessage {...(tillEnd ? messages.body : messages.bodyRoundEnded)} />
        </TextStyles.CalloutM>
      </View>
      <LinearGradient
        colors={['#250B48', '#341C5C']}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={styles.bar}
      >
        <TextStyles.FootnoteCaps allowFontScaling={false} style={left > 0 && styles.besideTime}>
          <FormattedMessage {...stage} />
        </TextStyles.FootnoteCaps>
        {left > 0 && (
          <TextStyles.BodyM allowFontScaling={false} style={TextStyles.MonoBoldFont}>
            <FormattedMessage {...(time.days > 0 ? messages.timeWithDays : messages.time)} values={time} />
          </TextStyles.BodyM>
        )}
      </LinearGradient>
    </>
  );
}

/**
 * The second group's bottom of 44 equals the bar's least height, so change them together. The
 * first group starts at 30 and so reaches 14 points behind the bar, which is drawn over it. The
 * logo's width follows from its height: 110 × 356 / 203 is about 193.
 */
const styles = StyleSheet.create({
  group1: { left: -rem(70), bottom: rem(30), width: rem(190), height: rem(150) },
  // This group ends above the bar.
  group2: { right: -rem(40), bottom: rem(44), width: rem(116), height: rem(164) },
  texts: { alignItems: 'center', paddingHorizontal: rem(12), paddingTop: rem(8) },
  logo: { height: rem(110), aspectRatio: 356 / 203 },
  body: { textAlign: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(8),
    minHeight: rem(44),
    marginTop: 'auto',
    paddingHorizontal: rem(12),
  },
  besideTime: { maxWidth: '45%' },
});
