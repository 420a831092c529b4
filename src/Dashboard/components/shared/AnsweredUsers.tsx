/*
 * Draws a panel that shows who has voted in a poll, or nothing while `users` is empty. The number
 * comes from the poll and not from the length of the list, so the list may hold just some of the
 * voters.
 */
import { StyleSheet, View } from 'react-native';
import type { UserPreview } from 'src/shared/api/userPreview';
import { Colors, rem } from 'src/shared/design';
import type { PollRecord } from '../../store/polls/records';
import { Participation } from '../Vote/Participation';

const messages = {
  heading: {
    id: 'Dashboard.components.shared.AnsweredUsers.heading',
    defaultMessage: 'Have your say and join others in voting',
  },
  usersAmount: {
    id: 'Dashboard.components.shared.AnsweredUsers.usersAmount',
    defaultMessage: '{amount, number, ::group-min2}',
  },
  users: {
    id: 'Dashboard.components.shared.AnsweredUsers.users',
    defaultMessage: '{amount, plural, one {USER} other {USERS}}',
  },
};

/**
 * Before the poll is there, the amount is 0. The comparison yields `false` for an empty list,
 * which React skips; a bare `users.length` would yield 0, which React Native can't draw outside a
 * text.
 */
export const AnsweredUsers = ({ poll, users }: { poll?: PollRecord; users: UserPreview[] }) =>
  users.length > 0 && (
    <View style={styles.panel}>
      <Participation messages={messages} amount={poll?.answers_count ?? 0} users={users} />
    </View>
  );

const styles = StyleSheet.create({
  panel: { padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
