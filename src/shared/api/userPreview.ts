import type { Id } from 'src/utils/ids';

/** Another user, as far as an avatar shows them. */
export interface UserPreview {
  id: Id;
  avatar?: { preview?: string };
  fullname?: string;
  first_name?: string;
  username?: string;
}
