/*
 * Lists polls and topics in two sections, active ones first, and fades the list out towards the
 * bottom. The records from usePollsAndTopics decide which sections and cards appear, but each card
 * gets only an id. With no records at all, AwaitedVotes replaces the list. Each time the screen
 * gains focus, the account previews for both kinds are updated.
 */
import { useFocusEffect } from '@react-navigation/native';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useUpdateAccountPreviews } from 'src/shared/hooks/useUpdateAccountPreviews';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { TopicCard } from '../components/Dashboard/TopicCard';
import { VoteCard } from '../components/Dashboard/VoteCard';
import { AwaitedVotes } from '../components/Vote/Awaited';
import { usePollsAndTopics } from '../hooks/polls/usePollsAndTopics';
import type { PollRecord, TopicRecord } from '../store/polls/records';

const messages = {
  title: { id: 'Dashboard.screens.Votes.title', defaultMessage: 'Vote' },
  active: { id: 'Dashboard.screens.Votes.active', defaultMessage: 'Active' },
  expired: { id: 'Dashboard.screens.Votes.expired', defaultMessage: 'Expired' },
};

/** All polls and research topics. */
export function Votes() {
  const { goBack } = useAppNavigation();
  const { active, expired } = usePollsAndTopics();
  // A focus effect, because a screen can stay mounted beneath others: a mount effect would not run
  // on the way back to it.
  useFocusEffect(useUpdateAccountPreviews(AccountPreviewType.POLLS, AccountPreviewType.DAO_TOPICS));
  // One section is enough for the list: with 0 active and 2 expired records the sum is 2, and only
  // the expired section shows. The gradient comes last, so it lies over the list.
  return (
    <View style={styles.screen}>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      {active.length + expired.length > 0 ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Section title={messages.active} records={active} />
          <Section title={messages.expired} records={expired} />
        </ScrollView>
      ) : (
        <AwaitedVotes />
      )}
      <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]} style={styles.fade} />
    </View>
  );
}

/**
 * An empty section renders nothing, its heading included. Polls and topics share one array, and
 * the presence of answers_count tells a poll from a topic. The prefix in the key keeps poll 3 and
 * topic 3 apart, since two siblings with the key 3 would confuse React.
 */
const Section = ({ title, records }: { title: MessageDescriptor; records: (PollRecord | TopicRecord)[] }) =>
  records.length > 0 && (
    <>
      <TextStyles.TitleS role="heading" style={styles.heading}>
        <FormattedMessage {...title} />
      </TextStyles.TitleS>
      {records.map((record) =>
        'answers_count' in record ? (
          <VoteCard key={`poll ${record.id}`} pollId={record.id} />
        ) : (
          <TopicCard key={`topic ${record.id}`} id={record.id} />
        ),
      )}
    </>
  );

/**
 * Serves as the gradient's height and as the list's bottom padding. The two must match, so that
 * the last card can be scrolled clear of the fade.
 */
const FADE_HEIGHT = rem(96);

/**
 * The fade ignores pointer events, so cards beneath it can still be pressed and scrolled.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: FADE_HEIGHT },
  heading: { marginTop: rem(16), marginBottom: rem(8), marginHorizontal: rem(16) },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: FADE_HEIGHT, pointerEvents: 'none' },
});
