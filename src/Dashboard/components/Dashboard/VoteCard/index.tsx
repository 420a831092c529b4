/*
 * Draws a card for each poll that the dashboard hook lists. The poll's own settings shape the
 * card: its proportions, and whether its picture fills it or stands beside the text. A press on
 * the card or its button leads to voting or to the results.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/home/bg_vote_card.webp';
import { useFrameSize } from 'platform/frame';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { Id } from 'src/utils/ids';
import { useDashboardVotes } from '../../../hooks/polls/useDao';
import { usePollById } from '../../../hooks/polls/usePollById';
import { CardButton, CardPicture, HomeCard, cardSpacing } from '../HomeCard';
import { Content, ProposalMotif } from '../ProposalCard';
import { Header } from './Header';

const messages = {
  action: { id: 'Dashboard.components.Dashboard.VoteCard.index.action', defaultMessage: 'Vote now' },
  results: { id: 'Dashboard.components.Dashboard.VoteCard.index.results', defaultMessage: 'Live results' },
  resultsFinal: {
    id: 'Dashboard.components.Dashboard.VoteCard.index.resultsFinal',
    defaultMessage: 'Check results',
  },
};

export const DashboardVoteCards = () => useDashboardVotes().map((id) => <VoteCard key={id} pollId={id} />);

export function VoteCard({ pollId }: { pollId: Id }) {
  const { navigate } = useAppNavigation();
  // The card's width is the frame's less the margin on both sides. Divided by the poll's ratio it
  // gives the least height: 358 wide at a ratio of 2 gives 179.
  const width = useFrameSize().width - 2 * cardSpacing.marginHorizontal;
  const { poll, isAnswered, isExpired, showResults } = usePollById(pollId);
  if (!poll) return null;

  const { card, settings } = poll;
  // The second field is used only when the first is null or undefined. An empty string is kept,
  // and then no picture is drawn.
  const uri = card?.image ?? card?.card_image;
  const ratio = settings?.card_aspect_ratio;
  // Expiry is tested first, so an expired poll offers the final results even to a user who voted.
  const label = isExpired ? messages.resultsFinal : isAnswered ? messages.results : messages.action;
  // The event and the screen both follow showResults, so they agree with each other; the label is
  // chosen separately from the poll's state.
  const open = () => {
    analytics.trackEvent(showResults ? votingEvent.VIEW_RESULTS : votingEvent.CAST_VOTE, {
      source: 'card',
      pollId,
    });
    navigate(showResults ? 'VoteResults' : 'Vote', { pollId });
  };

  return (
    // A text that needs more room than the ratio gives gets it.
    <HomeCard onPress={open} style={[cardSpacing, ratio ? { minHeight: width / ratio } : null]}>
      <CardPicture source={background} resizeMode="stretch" />
      {!!uri &&
        (settings?.is_full_size_card_image ? (
          <CardPicture source={{ uri }} resizeMode="stretch" />
        ) : (
          <ProposalMotif uri={uri} height="90%" largest={rem(170)} />
        ))}
      <View style={styles.content}>
        <Header pollId={pollId} />
        <Content
          title={card?.title ?? card?.card_title}
          description={card?.description ?? card?.card_description}
        />
        <CardButton onPress={open}>
          <FormattedMessage {...label} />
        </CardButton>
      </View>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: rem(16) },
});
