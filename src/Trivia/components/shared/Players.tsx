/*
 * Shows avatars of the users who joined last, and the number of all who take part. It returns a
 * fragment, so the parent's layout places the two.
 */
import { FormattedMessage } from 'react-intl';
import { Colors, TextStyles } from 'src/shared/design';
import { AvatarsStack } from 'src/shared/ui/UserAvatar/AvatarsStack';
import { boldChunk } from 'src/shared/ui/chunk';
import { useTrivia } from '../../hooks/useTrivia';

const messages = {
  amount: {
    id: 'Trivia.components.shared.Players.messages.amount',
    defaultMessage: '<Bold>{current, number}</Bold>',
  },
};

/** Who takes part. */
export function Players() {
  // The number is the pool's size, not the length of the avatar list, so it can be larger than the
  // five avatars on display. The users are copied with their ids as strings, and the stored ones
  // stay as they are.
  const { pool } = useTrivia();
  return (
    <>
      <AvatarsStack
        users={(pool?.last_joined_users ?? []).map((user) => ({ ...user, id: String(user.id) }))}
        displayCount={5}
        size={24}
        borderColor={Colors.white60}
      />
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.amount} values={{ current: pool?.size ?? 0, Bold: boldChunk }} />
      </TextStyles.CalloutL>
    </>
  );
}
