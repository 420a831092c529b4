import { wallClockDays } from 'src/utils/wallClockDays';
import type { Proposal } from './records';

/** A day that has begun counts: 0 or less once a poll or topic has ended, nothing for one without an end. */
export function daysTillEnd(record?: Pick<Proposal, 'expires_at'>): number | undefined {
  if (!record?.expires_at) return undefined;
  const [now, end] = [Date.now(), record.expires_at * 1000];
  const days = Math.ceil(wallClockDays(now, end));
  // When the clocks are put back, the last hour has none on the wall.
  return end > now ? Math.max(1, days) : Math.min(0, days);
}

export const hasEnded = (record?: Pick<Proposal, 'expires_at'>): boolean => (daysTillEnd(record) ?? 1) <= 0;
