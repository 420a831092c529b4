/*
 * Announces the trivia pool on a card with a logo, a line of text, the user's next step and a bar
 * with the time. The outer component decides whether there is a card at all, and Round turns the
 * two timers into one of three stages. Stage is memoized on that value, and the running time is
 * drawn by small components with timers of their own. The same handler travels down from the card
 * to the button.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/home/trivia_bg.webp';
import logo from 'assets/images/home/trivia_logo.webp';
import { LinearGradient } from 'platform/gradient';
import { laidOutAlone } from 'platform/motion';
import { PlayCard } from 'src/PlayHub/config';
import { trackGameCard, type GameCardProps } from 'src/PlayHub/gameCard';
import { Navigator } from 'src/Trivia/Navigator';
import { useEndTimer, useStartTimer } from 'src/Trivia/hooks/usePoolTimers';
import { getPool } from 'src/Trivia/store/triviaSelectors';
import { TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useScreensAhead } from 'src/shared/navigation/routes';
import { useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { CardPicture, HomeCard } from '../HomeCard';
import { TriviaButton } from './TriviaButton';

const messages = {
  body: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.index.body',
    defaultMessage: 'Test your knowledge{br}and get a chance to win prizes',
  },
  bodyRoundEnded: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.index.bodyRoundEnded',
    defaultMessage: 'Play again next time to test your knowledge and win',
  },
  startsIn: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.index.startsIn',
    defaultMessage: 'Starts in',
  },
  inProgress: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.index.inProgress',
    defaultMessage: 'Trivia in progress',
  },
  finished: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.index.finished',
    defaultMessage: 'Trivia finished',
  },
  timeWithDays: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.index.timeWithDays',
    defaultMessage: '{days}d:{hours}h:{minutes}m:{seconds}s',
  },
  time: {
    id: 'Dashboard.components.Dashboard.TriviaPromoView.index.time',
    defaultMessage: '{hours}h:{minutes}m:{seconds}s',
  },
};

/** Announces the trivia pool, while there is one. @shared */
export function TriviaPromoView({ style, playHubSection }: GameCardProps) {
  const { navigate } = useAppNavigation();
  // Without a pool Round is not mounted either, so its timers and its hook for the screens ahead
  // do not run.
  if (!useAppSelector(getPool)) return null;

  const open = () => {
    // The section is absent when the card stands outside the play hub; the trivia screen is then
    // told that the user came from home.
    trackGameCard(PlayCard.Trivia, playHubSection);
    navigate('TriviaNavigator', { screen: 'TriviaRoot', params: { isFromHome: !playHubSection } });
  };

  return (
    <HomeCard onPress={open} style={style}>
      <CardPicture source={background} isMirrored={false} />
      <FastImage source={logo} resizeMode="contain" role="img" aria-label="Trivia" style={styles.logo} />
      <Round onPress={open} />
    </HomeCard>
  );
}

interface RoundProps {
  onPress: () => void;
}

/** A second that passes draws only the time again; the rest waits for the next stage. */
function Round({ onPress }: RoundProps) {
  useScreensAhead(Navigator.routes);
  // A timer at 0 counts as passed, and the start is tested before the end. With 90 seconds till
  // the start the stage is startsIn; with 0 till the start and 600 till the end it is inProgress;
  // with both at 0 it is finished.
  const tillStart = useStartTimer().totalSeconds;
  const tillEnd = useEndTimer().totalSeconds;
  return <Stage stage={tillStart ? 'startsIn' : tillEnd ? 'inProgress' : 'finished'} onPress={onPress} />;
}

/**
 * The memo works because a tick in Round passes the same stage and the same onPress. A handler
 * made inside Round would be new each second and would draw everything again.
 */
const Stage = memo(function Stage({
  stage,
  onPress,
}: RoundProps & { stage: 'startsIn' | 'inProgress' | 'finished' }) {
  // A finished round changes the text and leaves the time out of the bar, while the button stays,
  // as there may still be a result to see or a prize to collect.
  const isOver = stage === 'finished';
  return (
    <>
      <View style={styles.content}>
        <TextStyles.CalloutM style={styles.body}>
          <FormattedMessage {...(isOver ? messages.bodyRoundEnded : messages.body)} />
        </TextStyles.CalloutM>
        <TriviaButton handlePress={onPress} />
      </View>
      <View style={styles.barPlace}>
        <LinearGradient
          colors={['#250B48', '#341C5C']}
          start={{ x: 0, y: 1 }}
          end={{ x: 1, y: 0 }}
          style={styles.bar}
        >
          <TextStyles.FootnoteCaps style={styles.label}>
            <FormattedMessage {...messages[stage]} />
          </TextStyles.FootnoteCaps>
          {!isOver && (
            <TextStyles.BodyM style={TextStyles.MonoBoldFont}>
              {stage === 'startsIn' ? <TimeTillStart /> : <TimeTillEnd />}
            </TextStyles.BodyM>
          )}
        </LinearGradient>
      </View>
    </>
  );
});

/**
 * Two components rather than one with a choice, since each calls its own hook. A tick redraws just
 * the one that is mounted.
 */
const TimeTillStart = () => <TimeLeft {...useStartTimer()} />;
const TimeTillEnd = () => <TimeLeft {...useEndTimer()} />;

/**
 * The timer's values fill the placeholders by name, so its fields must keep the names days, hours,
 * minutes and seconds. Days are shown only above 0: 1 day and 2 hours starts with "1d:2h", while 2
 * hours alone starts with "2h".
 */
const TimeLeft = (time: ReturnType<typeof useStartTimer>) => (
  <FormattedMessage {...(time.days > 0 ? messages.timeWithDays : messages.time)} values={time} />
);

/**
 * The logo's width is worked out from its height at 356 to 203, about 175 for a height of 100, so
 * the two must change together. In the bar, the label's automatic end margin pushes the time to
 * the far side.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', height: rem(100), width: rem((100 * 356) / 203), marginTop: rem(4) },
  content: { alignItems: 'center', paddingHorizontal: rem(16), paddingBottom: rem(16) },
  body: { marginTop: -rem(8), marginBottom: rem(12), textAlign: 'center' },
  barPlace: { minHeight: rem(44) },
  bar: {
    ...laidOutAlone,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingHorizontal: rem(16),
  },
  label: { flexShrink: 1, marginEnd: 'auto' },
});
