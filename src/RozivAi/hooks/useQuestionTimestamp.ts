/*
 * Turns the time of a question into a short translated age. getAge takes both times and only picks
 * a message, while useQuestionTimestamp supplies the current clock and does the formatting.
 */
import { useIntl, type MessageDescriptor } from 'react-intl';

const messages = {
  today: { id: 'RozivAi.hooks.useQuestionTimestamp.today', defaultMessage: 'Today' },
  yesterday: { id: 'RozivAi.hooks.useQuestionTimestamp.yesterday', defaultMessage: 'Yesterday' },
  twoDaysAgo: { id: 'RozivAi.hooks.useQuestionTimestamp.twoDaysAgo', defaultMessage: '2 days ago' },
  lastWeek: { id: 'RozivAi.hooks.useQuestionTimestamp.lastWeek', defaultMessage: 'Last week' },
  lastMonth: { id: 'RozivAi.hooks.useQuestionTimestamp.lastMonth', defaultMessage: 'Last month' },
  nMonthsAgo: {
    id: 'RozivAi.hooks.useQuestionTimestamp.nMonthsAgo',
    defaultMessage: '{n, number} months ago',
  },
};

const DAY = 86_400_000;

/** How long ago something was, in whole days or calendar months. */
export function getAge(created: Date, now: Date): { message: MessageDescriptor; n?: number } {
  // These are spans of 24 hours, not dates, so something from 23 hours ago is 0 days old even
  // after midnight. A time ahead of `now` also ends up below 1.
  const days = Math.trunc((now.getTime() - created.getTime()) / DAY);
  if (days < 1) return { message: messages.today };
  if (days < 2) return { message: messages.yesterday };
  if (days < 3) return { message: messages.twoDaysAgo };
  if (days < 7) return { message: messages.lastWeek };
  if (days < 30) return { message: messages.lastMonth };
  // From 3 December 2025 to 10 February 2026 this is 1 - 11 + 12 * 1 = 2.
  const months = now.getMonth() - created.getMonth() + 12 * (now.getFullYear() - created.getFullYear());
  // 30 days may lie within one month.
  return { message: messages.nMonthsAgo, n: Math.max(1, months) };
}

/** `createdAt` is in seconds. */
export function useQuestionTimestamp(createdAt: number): string {
  const { formatMessage } = useIntl();
  const { message, n } = getAge(new Date(createdAt * 1000), new Date());
  return formatMessage(message, { n });
}
