import type { UserPreview } from 'src/shared/api/userPreview';
import { Colors } from 'src/shared/design';
import { AvatarsStack } from 'src/shared/ui/UserAvatar/AvatarsStack';

/** The faces of users who have voted. */
export const Faces = ({ users, displayCount }: { users: UserPreview[]; displayCount: number }) => (
  <AvatarsStack
    users={users.map((user) => ({ ...user, id: String(user.id) }))}
    displayCount={displayCount}
    size={28}
    borderColor={Colors.white}
  />
);
