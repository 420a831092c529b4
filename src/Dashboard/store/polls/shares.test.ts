/*
 * Checks the percentages, the order and the bar heights worked out from vote counts, on polls cut
 * down to the fields that these functions read.
 */
import type { PollOption, PollRecord } from './records';
import { getBarHeight, getPercent, sortByVotes } from './shares';

/**
 * Ids are positions in the argument list, so an expected order reads as indexes.
 */
const pollOf = (...counts: number[]) =>
  ({
    answers_count: counts.reduce((sum, count) => sum + count, 0),
    options: counts.map((answers_count, id) => ({ id, answers_count }) as PollOption),
  }) as PollRecord;

it.each([
  [
    [7, 2, 1],
    [70, 20, 10],
  ],
  [
    [1, 2],
    [33, 67],
  ],
  [
    [5, 12, 12, 1],
    [17, 40, 40, 3],
  ],
  [
    [0, 0],
    [0, 0],
  ],
])('of %j votes the options have %j percent', (counts, expected) => {
  const poll = pollOf(...counts);
  expect(poll.options.map((option) => getPercent(option, poll))).toEqual(expected);
});

it('lists the leading options first, equal ones as they come, and draws even an empty bar', () => {
  expect(sortByVotes(pollOf(5, 12, 12, 1).options).map(({ id }) => id)).toEqual([1, 2, 0, 3]);
  // 7 percent gives round(6.3) = 6, then 150 * 6 / 100 = 9, which is raised to 10.
  expect([100, 50, 10, 7, 0].map(getBarHeight)).toEqual([135, 67.5, 13.5, 10, 10]);
});
