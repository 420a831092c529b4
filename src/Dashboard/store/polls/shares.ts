import type { PollOption, PollRecord } from './records';

/** An option's share of the votes in whole percent; 0 as long as nobody has voted. */
export const getPercent = ({ answers_count }: PollOption, poll: PollRecord): number =>
  poll.answers_count > 0 ? Math.round((answers_count * 100) / poll.answers_count) : 0;

/** Puts the options with the most votes first. */
export const sortByVotes = (options: readonly PollOption[]): PollOption[] =>
  [...options].sort((one, other) => other.answers_count - one.answers_count);

const HIGHEST = 150;
const LOWEST = 10;

/** The height of a standing bar, in points. */
export const getBarHeight = (percent: number): number =>
  Math.min(HIGHEST, Math.max(LOWEST, (HIGHEST * Math.round(0.9 * percent)) / 100));
