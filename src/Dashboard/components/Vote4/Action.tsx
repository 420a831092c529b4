/*
 * Draws the panel from which a vote is sent: who has taken part so far, then a button to swipe. It
 * keeps no state: the parent passes the choice in as `answer` and does the voting in `onSwipe`.
 * While `answer` is absent or empty, the button is disabled and its label asks for a choice.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import type { UserPreview } from 'src/shared/api/userPreview';
import { rem } from 'src/shared/design';
import { Accessory } from 'src/shared/ui/Accessory';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import type { PollRecord } from '../../store/polls/records';
import { Participation } from '../Vote/Participation';

/**
 * `Participation` gets the whole object, while `noAction` and `action` are picked below. `users`
 * holds the noun alone, without the number: in English 1 gives "USER", 2 gives "USERS".
 */
const messages = {
  heading: {
    id: 'Dashboard.components.Vote4.Action.heading',
    defaultMessage: 'Have your say and join others in voting',
  },
  usersAmount: {
    id: 'Dashboard.components.Vote4.Action.usersAmount',
    defaultMessage: '{amount, number, ::group-min2}',
  },
  users: {
    id: 'Dashboard.components.Vote4.Action.users',
    defaultMessage: '{amount, plural, one {USER} other {USERS}}',
  },
  noAction: { id: 'Dashboard.components.Vote4.Action.noAction', defaultMessage: 'Choose one option' },
  action: {
    id: 'Dashboard.components.Vote4.Action.action',
    defaultMessage: 'Swipe to vote for {roziv}{amount, number, ::.##}',
  },
};

interface Props {
  poll: PollRecord;
  /**
   * Shown only if `poll.answers_count` is above 0, whatever this list holds.
   */
  answeredUsers: UserPreview[];
  /** The `value` of the chosen option. */
  answer?: string;
  onSwipe: () => void;
}

/** The swipe that votes by a transfer of the wallet's own. */
export const Action = ({ poll, answeredUsers, answer, onSwipe }: Props) => (
  <Accessory.View style={styles.panel}>
    {poll.answers_count > 0 && (
      <Participation messages={messages} amount={poll.answers_count} users={answeredUsers} />
    )}
    <SwipeableButton disabled={!answer} onSwipe={onSwipe} style={styles.swipe}>
      <SwipeLabel>
        <FormattedMessage
          {...(answer ? messages.action : messages.noAction)}
          values={{ amount: poll.required_roziv.human }}
        />
      </SwipeLabel>
    </SwipeableButton>
  </Accessory.View>
);

const styles = StyleSheet.create({
  panel: { paddingTop: rem(12) },
  swipe: { marginTop: rem(12) },
});
