import type { Proposal } from './records';

const DAY = 86_400_000;

/** On the local clock, so that a day across a change of the clocks counts as one. */
const toLocalTime = (date: Date) => date.getTime() - date.getTimezoneOffset() * 60_000;

/** A day that has begun counts: 0 or less once a poll or topic has ended, nothing for one without an end. */
export function daysTillEnd(record?: Pick<Proposal, 'expires_at'>): number | undefined {
  if (!record?.expires_at) return undefined;
  return Math.ceil((toLocalTime(new Date(record.expires_at * 1000)) - toLocalTime(new Date())) / DAY);
}

export const hasEnded = (record?: Pick<Proposal, 'expires_at'>): boolean => (daysTillEnd(record) ?? 1) <= 0;
