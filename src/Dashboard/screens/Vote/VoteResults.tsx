/*
 * Shows a poll's results, live or final, with a chart that fits the poll's layout. The data comes
 * from usePollById, and a request on mount refreshes a poll that is already known. Until there is
 * a poll, AwaitedPoll fills the screen. The proposal can be opened again from here, and a user who
 * has answered may get a button for sharing.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { Button, ButtonColor, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { TwitterIcon } from '../../components/DaoVotingBottomSheet/TwitterIcon';
import { openShareLink } from '../../components/Vote/openShareLink';
import { AwaitedPoll } from '../../components/Vote/Awaited';
import { Proposal } from '../../components/Vote/Proposal';
import { Learn } from '../../components/Vote3/Learn';
import { LiveResults as ListedResults } from '../../components/Vote3/LiveResults';
import { LiveResults } from '../../components/Vote4/LiveResults';
import { usePollById } from '../../hooks/polls/usePollById';
import { isVerticalPoll } from '../../store/polls/isVerticalPoll';
import { getPoll } from '../../store/polls/pollRequests';
import { PollBackground } from './PollBackground';

const messages = {
  title: { id: 'Dashboard.screens.Vote.VoteResults.title', defaultMessage: 'Live results' },
  titleFinal: { id: 'Dashboard.screens.Vote.VoteResults.titleFinal', defaultMessage: 'Final results' },
};

export function VoteResults({ route }: ScreenProps<'VoteResults'>) {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { poll, answeredUsers, isAnswered, isExpired } = usePollById(route.params.pollId);
  // Kept in this component, unlike the read mark on the voting screen: reopening the proposal here
  // changes nothing there.
  const [isReading, setReading] = useState(false);
  // Runs once. A poll that arrives only after the mount isn't requested again by this screen.
  useMount(() => {
    // The result isn't used here: the screen draws what usePollById gives it.
    if (poll) void dispatch(getPoll({ id: poll.id }));
  });

  const share = () => {
    if (!poll) return;
    // Tracked before the link opens, so the event counts presses and not finished posts.
    analytics.trackEvent(votingEvent.SHARE_TWITTER, { source: 'results', pollId: poll.id });
    openShareLink(poll);
  };
  // Chosen on each render, also while the poll is still undefined, but rendered only once there is
  // one.
  const Chart = isVerticalPoll(poll) ? ListedResults : LiveResults;

  // The final title needs both a poll and its expiry, so the live title also serves while waiting.
  // The share button needs an answer from this user and a text that isn't empty, since that text
  // is its label. Its bottom margin adds the safe area: with an inset of 34 it is 34 + rem(16).
  return (
    <View style={styles.screen}>
      <PollBackground />
      <NavigationBar
        title={<FormattedMessage {...(poll && isExpired ? messages.titleFinal : messages.title)} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      {poll ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <TextStyles.TitleM role="heading" style={styles.title}>
            {poll.title}
          </TextStyles.TitleM>
          <Chart poll={poll} answeredUsers={answeredUsers} />
          <Learn onPress={() => setReading(true)} />
        </ScrollView>
      ) : (
        <AwaitedPoll pollId={route.params.pollId} />
      )}
      {poll && isAnswered && !!poll.share.share_link_text && (
        <Button
          color={ButtonColor.SEMIWHITE}
          icon={<TwitterIcon />}
          onPress={share}
          style={[styles.share, { marginBottom: bottom + rem(16) }]}
        >
          {poll.share.share_link_text}
        </Button>
      )}
      {poll && isReading && <Proposal poll={poll} onClose={() => setReading(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(24), padding: rem(16), paddingBottom: rem(32) },
  title: { textAlign: 'center' },
  share: { marginHorizontal: rem(16), marginTop: rem(8) },
});
