/*
 * Draws the results of a poll as columns in one row, with a footer about the voters beneath. The
 * options keep the order they have in the poll and are not sorted by votes. Each column gets its
 * own share and no share of the leader, so its height depends on that one number alone.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { UserPreview } from 'src/shared/api/userPreview';
import { rem } from 'src/shared/design';
import type { PollRecord } from '../../store/polls/records';
import { getPercent } from '../../store/polls/shares';
import { VotersFooter } from '../Vote/VotersFooter';
import { LiveResultsItem } from './LiveResultsItem';

/**
 * `VotersFooter` gets the object whole. `group-min2` separates thousands only from five digits on:
 * in English 1234 stays "1234", and 12345 becomes "12,345".
 */
const messages = {
  captionFirstVoted: {
    id: 'Dashboard.components.Vote4.LiveResults.captionFirstVoted',
    defaultMessage: 'You voted',
  },
  captionVoted: {
    id: 'Dashboard.components.Vote4.LiveResults.captionVoted',
    defaultMessage: 'You and {amount, number, ::group-min2} people voted',
  },
  captionNotVoted: {
    id: 'Dashboard.components.Vote4.LiveResults.captionNotVoted',
    defaultMessage: '{amount, number, ::group-min2} people voted',
  },
};

interface Props {
  poll: PollRecord;
  answeredUsers: UserPreview[];
  style?: StyleProp<ViewStyle>;
}

/** The results of a poll whose options stand side by side: so do their bars. */
export const LiveResults = ({ poll, answeredUsers, style }: Props) => (
  <View style={[styles.block, style]}>
    <View style={styles.columns}>
      {poll.options.map((option) => (
        <LiveResultsItem
          key={option.id}
          pollId={poll.id}
          option={option}
          percent={getPercent(option, poll)}
        />
      ))}
    </View>
    <VotersFooter messages={messages} poll={poll} answeredUsers={answeredUsers} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: rem(16) },
  columns: { flexDirection: 'row', gap: rem(12) },
});
