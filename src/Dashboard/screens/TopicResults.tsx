/*
 * Shows the results for the topic whose id comes with the route. The list appears once
 * useTopicById yields the topic, and AwaitedTopic stands in its place until then. A link from a
 * feature flag decides the navigation bar: with one, a button that opens it replaces the title.
 * Changing an estimate replaces this screen with the Topic screen, so going back from there
 * doesn't return to these results.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { crowdsourceEvent } from 'src/shared/analytics/crowdsourceEvents';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { TopicBackground } from '../components/Topic/TopicBackground';
import { List } from '../components/TopicResults/List';
import { ViewAnalyticsButton } from '../components/TopicResults/ViewAnalyticsButton';
import { AwaitedTopic } from '../components/Vote/Awaited';
import { useTopicById } from '../hooks/polls/useTopicById';

const messages = {
  title: { id: 'Dashboard.screens.TopicResults.title', defaultMessage: 'Latest estimates' },
};

/**
 * The default is null, so without a value for the flag the bar keeps its title and has no button.
 */
const analyticsLink = featureFlag<string | null>('feature_topic_analytics_link', null);

export function TopicResults({ route }: ScreenProps<'TopicResults'>) {
  const { topicId } = route.params;
  const { goBack, replace } = useAppNavigation();
  const link = useFeatureFlag(analyticsLink);
  const { topic } = useTopicById(topicId);
  const openGraph = () => {
    analytics.trackEvent(crowdsourceEvent.VIEW_ANALYTICS, { id: topicId });
    // The button is rendered only with a link, so this check mostly narrows the type. The event
    // above is tracked before the browser opens, whether or not that succeeds.
    if (link) void openUrlInApp(link);
  };
  return (
    <View style={styles.screen}>
      <TopicBackground />
      <NavigationBar
        title={link ? undefined : <FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        rightComponent={link ? <ViewAnalyticsButton onPress={openGraph} /> : undefined}
      />
      {topic ? (
        <List topicId={topicId} onChangeEstimation={() => replace('Topic', { topicId })} />
      ) : (
        <AwaitedTopic topicId={topicId} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
