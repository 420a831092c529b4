/*
 * Builds the page of the selected quest: a cover behind, a scroll view with title, reward, timer,
 * tasks and info over it, and a dark strip on top below the navigation bar. The scroll offset is
 * shared with the cover and the strip, so both can follow the scrolling. The quest's state decides
 * which parts show, while loading hints and handling the expiry are left to the parent.
 */
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { RozivPill } from 'src/shared/ui/RozivPill/RozivPill';
import { getSelectedQuestContainer } from '../../store/learnSelectors';
import {
  getReward,
  getRewardToken,
  hasHints,
  isQuestCompleted,
  isQuestInProgress,
  isQuestNotStarted,
} from '../../store/questRules';
import { Congrats } from './Congrats';
import { Cover, COVER_HEIGHT, useDarkening } from './Cover';
import { Details } from './Details';
import { Heading } from './Heading';
import { Card as HintCard } from './Hint/Card';
import { List } from './Tasks/List';
import { Timer } from './Timer';

const messages = {
  canEarn: { id: 'Learn.components.Quest.View.canEarn', defaultMessage: 'You can earn' },
  info: { id: 'Learn.components.Quest.View.info', defaultMessage: 'Quest info' },
};

/** The height over which the page disappears below the bar's buttons. */
const FADE = rem(16);

/**
 * Nothing here is acted on in this component: the first two go to the hint card and the last to
 * the timer.
 */
interface Props {
  hintsLoading: boolean;
  onPressHint: () => void;
  onExpired: () => void;
}

/** All about a quest, over its cover. */
export function QuestView({ hintsLoading, onPressHint, onExpired }: Props) {
  const container = useAppSelector(getSelectedQuestContainer);
  const page = useAnimatedRef<Animated.ScrollView>();
  // A shared value, so scrolling doesn't render the page again.
  const offset = useScrollOffset(page);
  const { bottom } = useSafeAreaInsets();
  const barInset = useNavBarInset();
  const darkening = useDarkening(offset);
  const isCompleted = isQuestCompleted(container);
  // What the quest has earned shows above the tasks.
  useEffect(() => {
    // Runs when the quest becomes completed while the page is open, and once on mount for one
    // already completed, when the page is at the top anyway.
    if (isCompleted) page.current?.scrollTo({ y: 0 });
  }, [isCompleted, page]);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!container) return null;

  const { kind, title, info } = container.quest;
  const isInProgress = isQuestInProgress(container);
  // The pill with the possible reward shows before and during the quest, but not once it has
  // ended. The hint card is stricter: it needs a quest in progress that has hints.
  const canEarn = isInProgress || isQuestNotStarted(container);
  return (
    <View style={styles.view}>
      <Cover offset={offset} />
      <Animated.ScrollView
        ref={page}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
      >
        <Heading kind={kind} />
        <TextStyles.TitleL role="heading" style={canEarn ? styles.titleOverPill : styles.title}>
          {title}
        </TextStyles.TitleL>
        {canEarn && (
          <RozivPill
            text={<FormattedMessage {...messages.canEarn} />}
            amount={getReward(container)}
            currency={getRewardToken(container)}
            style={styles.pill}
          />
        )}
        <Congrats />
        <Timer onExpired={onExpired} />
        <List />
        {isInProgress && hasHints(container) && (
          <View style={styles.hint}>
            <HintCard isLoading={hintsLoading} onPress={onPressHint} />
          </View>
        )}
        <TextStyles.TitleM role="heading" style={styles.heading}>
          <FormattedMessage {...messages.info} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.info}>{info}</TextStyles.BodyM>
        <Details />
      </Animated.ScrollView>
      <Animated.View style={[styles.underBar, { height: barInset + FADE }, darkening]}>
        <View style={styles.ground} />
        <LinearGradient colors={[Colors.darkPurple, 'rgba(10, 5, 28, 0)']} style={{ height: FADE }} />
      </Animated.View>
    </View>
  );
}

/**
 * The content starts COVER_HEIGHT down, so the cover is visible until the page scrolls over it.
 * The strip is as high as the bar's inset plus FADE: the ground takes the inset, and the gradient
 * the rest. It lets touches through to the page below. The title's margin is 20 on its own but 6
 * over the pill, which brings its own 20.
 */
const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  ground: { flex: 1, backgroundColor: Colors.darkPurple },
  underBar: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'none' },
  content: { paddingTop: COVER_HEIGHT, paddingHorizontal: rem(16) },
  title: { marginBottom: rem(20) },
  titleOverPill: { marginBottom: rem(6) },
  pill: { alignSelf: 'flex-start', marginBottom: rem(20) },
  hint: { marginTop: rem(16) },
  heading: { marginTop: rem(28), marginBottom: rem(8) },
  info: { marginBottom: rem(20), color: Colors.white80 },
});
