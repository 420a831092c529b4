/*
 * Checks getDeadline on both sides of its 60 seconds, and for a battle that is already over.
 */
import { getDeadline } from './getDeadline';

it('ends no run by a phone whose clock is ahead', () => {
  const now = Math.floor(Date.now() / 1000);
  expect(getDeadline({ status: 'ongoing', autocomplete_at: now + 180 })).toBe(now + 180);
  expect(getDeadline({ status: 'ongoing', autocomplete_at: now + 70 })).toBe(now + 70);
  // A run with its countdown takes up to 52 seconds.
  expect(getDeadline({ status: 'ongoing', autocomplete_at: now + 52 })).toBeUndefined();
  // 180 seconds left, seen by a phone an hour ahead: 180 - 3600 = -3420.
  expect(getDeadline({ status: 'ongoing', autocomplete_at: now - 3420 })).toBeUndefined();
  expect(getDeadline({ status: 'completed', autocomplete_at: now - 5 })).toBe(now - 5);
});
