export interface AvatarUser {
  avatar?: { preview?: string | null } | null;
  fullname?: string | null;
  first_name?: string | null;
  username?: string | null;
}

/** A name of digits may come as a number, which has no first letter. */
export const getUsername = (user?: AvatarUser | null): string | undefined =>
  (user?.fullname || user?.first_name || user?.username)?.toString() || undefined;
