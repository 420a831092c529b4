/*
 * Draws the results of a poll as a column of rows, one for each option, with a footer about the
 * voters beneath them. The options are sorted first, and the share of the one on top goes to each
 * row next to its own share. The rows are thus scaled to the leader and not to 100.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { UserPreview } from 'src/shared/api/userPreview';
import { rem } from 'src/shared/design';
import type { PollRecord } from '../../store/polls/records';
import { getPercent, sortByVotes } from '../../store/polls/shares';
import { VotersFooter } from '../Vote/VotersFooter';
import { LiveResultsItem } from './LiveResultsItem';

/**
 * In `captionVoted` the user is named apart from `amount`, so that number has to stand for the
 * other voters alone.
 */
const messages = {
  captionFirstVoted: {
    id: 'Dashboard.components.Vote3.LiveResults.captionFirstVoted',
    defaultMessage: 'You voted',
  },
  captionVoted: {
    id: 'Dashboard.components.Vote3.LiveResults.captionVoted',
    defaultMessage: 'You and {amount, number, ::group-min2} people voted',
  },
  captionNotVoted: {
    id: 'Dashboard.components.Vote3.LiveResults.captionNotVoted',
    defaultMessage: '{amount, number, ::group-min2} people voted',
  },
};

interface Props {
  poll: PollRecord;
  answeredUsers: UserPreview[];
  style?: StyleProp<ViewStyle>;
}

/** The results of a poll that lists its options: bars that lie, the longest on top. */
export function LiveResults({ poll, answeredUsers, style }: Props) {
  const options = sortByVotes(poll.options);
  // Right only while `sortByVotes` puts the leader first. A poll without options gets 0 here and
  // draws no rows, just the footer.
  const maxPercent = options[0] ? getPercent(options[0], poll) : 0;
  return (
    <View style={[styles.block, style]}>
      {options.map((option) => (
        <LiveResultsItem
          key={option.id}
          pollId={poll.id}
          option={option}
          percent={getPercent(option, poll)}
          maxPercent={maxPercent}
        />
      ))}
      <VotersFooter messages={messages} poll={poll} answeredUsers={answeredUsers} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: rem(16) } });
