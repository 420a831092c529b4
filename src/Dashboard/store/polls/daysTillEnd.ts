import { wallClockDays } from 'src/utils/wallClockDays';
import type { Proposal } from './records';

/** A day that has begun counts: 0 or less once a poll or topic has ended, nothing for one without an end. */
export function daysTillEnd(record?: Pick<Proposal, 'expires_at'>): number | undefined {
  if (!record?.expires_at) return undefined;
  return Math.ceil(wallClockDays(Date.now(), record.expires_at * 1000));
}

export const hasEnded = (record?: Pick<Proposal, 'expires_at'>): boolean => (daysTillEnd(record) ?? 1) <= 0;
