/*
 * Works on frozen arrays, so a helper that sorted or swapped in place would throw.
 */
import { joinWithBuilder, shuffled, sortOffers, sum } from './lists';

test('lists are summed exactly, separated, shuffled and sorted without being changed', () => {
  const list = Object.freeze(['0.1', '0.2', '0.3']);
  expect(sum(list, (item) => item).toString()).toBe('0.6');
  expect(joinWithBuilder(list, (position) => position)).toEqual(['0.1', 0, '0.2', 1, '0.3']);
  expect(joinWithBuilder([], () => '-')).toEqual([]);
  expect(shuffled(list).sort()).toEqual(list);

  const offer = (id: number, day: string) => ({ id, prizedraw: { prizedraw_at: `2024-${day}T10:00:00Z` } });
  const offers = Object.freeze([offer(1, '03-02'), { id: 2, prizedraw: null }, offer(3, '11-01')]);
  // Offer 2 has no draw and counts as time 0, so it ends the list when the latest comes first and
  // leads it otherwise.
  expect(sortOffers(offers, false).map(({ id }) => id)).toEqual([3, 1, 2]);
  expect(sortOffers(offers, true).map(({ id }) => id)).toEqual([2, 1, 3]);
});
