import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { UserPreview } from 'src/shared/api/userPreview';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { usePollById } from '../../hooks/polls/usePollById';
import type { PollRecord } from '../../store/polls/records';
import { Faces } from './Faces';

interface Props {
  messages: Record<'captionFirstVoted' | 'captionVoted' | 'captionNotVoted', MessageDescriptor>;
  poll: PollRecord;
  answeredUsers: UserPreview[];
}

/** Who has voted. */
export function VotersFooter({ messages, poll, answeredUsers }: Props) {
  const { isAnswered } = usePollById(poll.id);
  const voted = answeredUsers.length < 2 ? messages.captionFirstVoted : messages.captionVoted;
  return (
    <View style={styles.row}>
      {answeredUsers.length > 0 && <Faces users={answeredUsers} displayCount={answeredUsers.length} />}
      <TextStyles.BodyS style={styles.text}>
        <FormattedMessage
          {...(isAnswered ? voted : messages.captionNotVoted)}
          values={{ amount: poll.answers_count }}
        />
      </TextStyles.BodyS>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
  },
  text: { flexShrink: 1, color: Colors.white60 },
});
