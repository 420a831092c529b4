/*
 * Draws the dashboard's row of tiles for votes, growing a balance, learning or earning, and, when
 * its flag is on, quests. What the tiles show comes from the store: the flags of new items set the
 * dots, and the two counts set the numbers. A child that draws nothing starts the loading of
 * lessons and quests once the start of the app is over. A press reports its event first and then
 * opens its destination.
 */
import { StyleSheet, View } from 'react-native';
import { useChangeLearnNameToEarn, useSeparateQuestsTabFeature } from 'src/Learn/flags';
import { useLessons } from 'src/Learn/hooks/useLessons';
import { useQuests } from 'src/Learn/hooks/useQuests';
import { getAvailableLessonsCount, getAvailableQuestsCount } from 'src/Learn/store/learnSelectors';
import { useIsAfterStart } from 'src/shared/afterStart';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { IconType, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { getNewItems } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { homeScreen } from 'src/shared/testIds';
import { dashboardActionMessages as messages } from '../../../constants/dashboardActionMessages';
import { NavigationButton } from './NavigationButton';
import { EarnIcon, VoteIcon } from './icons';

/**
 * Calling this while drawing only builds the handler; nothing is sent or opened until the press.
 * The event goes out before the screen changes.
 */
const tracked = (event: string, open: () => void) => () => {
  analytics.trackEvent(event);
  open();
};

/** The tiles that lead to what there is to do, each with a dot when there is something new. */
export function NavigationButtons() {
  const { navigate } = useAppNavigation();
  const { openGrow } = useDestinations();
  const isNew = useAppSelector(getNewItems);
  const lessons = useAppSelector(getAvailableLessonsCount);
  const quests = useAppSelector(getAvailableQuestsCount);
  // The flag also decides where quests are counted. With 3 lessons and 2 quests, the learn tile
  // shows 5 while there is no quests tile; with one, they show 3 and 2, so no quest is counted
  // twice.
  const hasQuestsTile = useSeparateQuestsTabFeature();
  const isEarn = useChangeLearnNameToEarn();

  return (
    <View style={styles.row}>
      <CountsAfterStart />
      <NavigationButton
        title={messages.vote}
        icon={<VoteIcon />}
        showBadge={isNew.polls || isNew.dao_topics}
        onPress={tracked(dashboardEvent.VOTE_CLICKED, () => navigate('Votes'))}
        testID={homeScreen.voteButton}
      />
      <NavigationButton
        title={messages.growBalance}
        icon={IconType.GROW_JARS}
        showBadge={isNew.jar_products}
        onPress={tracked(dashboardEvent.GROW_CLICKED, openGrow)}
        testID={homeScreen.growButton}
      />
      <NavigationButton
        title={isEarn ? messages.earn : messages.learn}
        icon={isEarn ? <EarnIcon /> : IconType.LEARN}
        badge={lessons + (hasQuestsTile ? 0 : quests)}
        onPress={tracked(dashboardEvent.LEARN_CLICKED, () => navigate('LearnNavigator', { screen: 'Learn' }))}
        testID={homeScreen.learnButton}
      />
      {hasQuestsTile && (
        <NavigationButton
          title={messages.quests}
          icon={IconType.CROWN}
          badge={quests}
          onPress={tracked(dashboardEvent.QUESTS_CLICKED, () =>
            navigate('LearnNavigator', { screen: 'Quests' }),
          )}
          testID={homeScreen.questsButton}
        />
      )}
    </View>
  );
}

/**
 * The loading hooks cannot be called under a condition, so the condition decides whether the
 * component that holds them is mounted.
 */
const CountsAfterStart = () => useIsAfterStart() && <CountsLoader />;

/** The first pages of lessons and quests bring the counts. */
function CountsLoader() {
  // What the hooks return is not used here, as the tiles read the counts through the selectors.
  useLessons();
  useQuests();
  return null;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: rem(8),
    marginHorizontal: rem(16),
    marginTop: rem(16),
    marginBottom: rem(8),
  },
});
