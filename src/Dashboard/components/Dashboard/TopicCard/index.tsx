/*
 * Draws a card for each topic that the dashboard hook lists. A card looks up its topic by id,
 * shows its tags, texts and picture, and leads either to the topic or to its results. The card and
 * its button share one handler.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/home/bg_crowdsource_card.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { crowdsourceEvent } from 'src/shared/analytics/crowdsourceEvents';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { Id } from 'src/utils/ids';
import { useDashboardTopics } from '../../../hooks/polls/useDao';
import { useTopicById } from '../../../hooks/polls/useTopicById';
import { CardButton, CardPicture, HomeCard, cardSpacing } from '../HomeCard';
import { Content, ProposalMotif } from '../ProposalCard';
import { Header } from './Header';

const messages = {
  action: {
    id: 'Dashboard.components.Dashboard.TopicCard.index.action',
    defaultMessage: 'Share your opinion',
  },
  results: { id: 'Dashboard.components.Dashboard.TopicCard.index.results', defaultMessage: 'Check results' },
};

/**
 * The ids serve as keys, so a card keeps its state when the list changes order. An empty list
 * draws nothing.
 */
export const DashboardTopicCards = () => useDashboardTopics().map((id) => <TopicCard key={id} id={id} />);

export function TopicCard({ id }: { id: Id }) {
  const { navigate } = useAppNavigation();
  const { topic, isAnswered, isExpired, daysLeft } = useTopicById(id);
  // This return must stay below the hooks, which have to run in the same order on each draw,
  // whether or not the topic is found.
  if (!topic) return null;

  // One value picks the event, the screen and the button's label, which keeps the three in step.
  // An expired topic that the user never answered leads to the results too.
  const showsResults = isAnswered || isExpired;
  const open = () => {
    const { VIEW_RESULTS, CAST_SUBMISSION } = crowdsourceEvent;
    analytics.trackEvent(showsResults ? VIEW_RESULTS : CAST_SUBMISSION, { source: 'card', id });
    navigate(showsResults ? 'TopicResults' : 'Topic', { topicId: id });
  };

  return (
    <HomeCard onPress={open} style={cardSpacing}>
      <CardPicture source={background} resizeMode="stretch" />
      {!!topic.card?.image && <ProposalMotif uri={topic.card.image} largest={rem(156)} />}
      <View style={styles.content}>
        <Header daysLeft={daysLeft} />
        <Content title={topic.card?.title} description={topic.card?.description} />
        <CardButton onPress={open}>
          <FormattedMessage {...(showsResults ? messages.results : messages.action)} />
        </CardButton>
      </View>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  content: { padding: rem(16) },
});
