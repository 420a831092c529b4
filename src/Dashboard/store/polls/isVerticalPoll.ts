import type { PollRecord } from './records';

/** How a poll shows its options. */
export const PollTag = { MULTIPLE_OPTIONS: 'multiple_options', TWO_OPTIONS: 'two_options' } as const;

/** Whether the options stand in a list, not side by side. */
export const isVerticalPoll = (poll?: PollRecord): boolean =>
  poll?.tags?.includes(PollTag.MULTIPLE_OPTIONS) ?? false;
