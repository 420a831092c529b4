import type { UserPreview } from '../../src/shared/api/userPreview';

/** Other users, where a screen shows who has taken part. */
export const otherUsers: UserPreview[] = [
  { id: 'u-maya', fullname: 'Maya Lindqvist', first_name: 'Maya', username: 'maya' },
  { id: 'u-noah', fullname: 'Noah Okafor', first_name: 'Noah', username: 'noah' },
  { id: 'u-ines', fullname: 'Inês Duarte', first_name: 'Inês', username: 'ines' },
  { id: 'u-kenji', first_name: 'Kenji', username: 'kenji' },
  { id: 'u-trail', username: 'trailrunner' },
];
