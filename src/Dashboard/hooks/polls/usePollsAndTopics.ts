/*
 * Merges polls and topics into one list and splits it by whether the end has come. Polls need a
 * `card` to get in, topics don't; both must then be open by `state`. Sorting comes before the
 * split, so both halves keep that order.
 */
import { useMemo } from 'react';
import { daysTillEnd } from '../../store/polls/daysTillEnd';
import type { PollRecord, TopicRecord } from '../../store/polls/records';
import { usePolls, useTopics } from './useDao';

type Listed = PollRecord | TopicRecord;

const isOpen = ({ state }: Listed) => state === 'active' || state === 'featured';

/** What has no end comes first, then what ends last. */
const byEnd = (one: Listed, other: Listed) =>
  (other.expires_at || Infinity) === (one.expires_at || Infinity)
    ? 0
    : (other.expires_at || Infinity) - (one.expires_at || Infinity);

/** All that one can take part in, or could. */
export function usePollsAndTopics(): Record<'active' | 'expired', Listed[]> {
  const polls = usePolls();
  const topics = useTopics();
  return useMemo(() => {
    const listed: Listed[] = [
      ...Object.values(polls).flatMap(({ poll }) => (poll.card ? poll : [])),
      ...Object.values(topics).map(({ topic }) => topic),
    ];
    // Records without an end compare as Infinity; `byEnd` treats two of them as equal, because
    // their difference would be `NaN`.
    const sorted = listed.filter(isOpen).sort(byEnd);
    // A record for which no days can be told counts as 1 and stays active; 0 days is expired.
    const isActive = (record: Listed) => (daysTillEnd(record) ?? 1) > 0;
    return {
      active: sorted.filter(isActive),
      expired: sorted.filter((record) => !isActive(record)),
    };
  }, [polls, topics]);
}
