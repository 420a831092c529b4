/*
 * Supplies a fixed set of other users, whose picture names become full addresses: 'winners/1' ends
 * up as `/files/winners/1.webp` on the given origin.
 */
import type { UserPreview } from '../../src/shared/api/userPreview';

/**
 * Names may be absent: two entries lack `fullname`, and one has a username only.
 */
const people = [
  { id: 'u-maya', fullname: 'Maya Lindqvist', first_name: 'Maya', username: 'maya', picture: 'people/maya' },
  { id: 'u-noah', fullname: 'Noah Okafor', first_name: 'Noah', username: 'noah', picture: 'people/noah' },
  { id: 'u-ines', fullname: 'Inês Duarte', first_name: 'Inês', username: 'ines', picture: 'winners/1' },
  { id: 'u-kenji', first_name: 'Kenji', username: 'kenji', picture: 'winners/3' },
  { id: 'u-trail', username: 'trailrunner', picture: 'winners/0' },
];

/** Other users, where a screen shows who has taken part. */
export const getOtherUsers = (origin: string): UserPreview[] =>
  people.map(({ picture, ...user }) => ({
    ...user,
    avatar: { preview: `${origin}/files/${picture}.webp` },
  }));
