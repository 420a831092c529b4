/*
 * Pins down the wording and the month count of getAge at its boundaries, with both times given so
 * that no real clock matters.
 */
import { getAge } from './useQuestionTimestamp';

// In the January case 30 days and an hour pass within one month, so the count is raised from 0 to
// 1.
it.each<[string, string, string, number?]>([
  ['2026-03-06T12:00', '2026-03-06T18:00', 'Today'],
  ['2026-03-06T12:00', '2026-03-05T13:00', 'Today'],
  ['2026-03-06T12:00', '2026-03-05T11:00', 'Yesterday'],
  ['2026-03-06T12:00', '2026-03-01T11:00', 'Last week'],
  ['2026-03-06T12:00', '2026-02-20T12:00', 'Last month'],
  ['2026-03-06T12:00', '2026-01-20T12:00', '{n, number} months ago', 2],
  ['2026-01-31T12:00', '2026-01-01T11:00', '{n, number} months ago', 1],
  ['2026-01-05T12:00', '2025-11-20T12:00', '{n, number} months ago', 2],
])('on %s, a question of %s reads "%s"', (now, created, text, ...[n]) => {
  const age = getAge(new Date(created), new Date(now));
  expect(age.message.defaultMessage).toBe(text);
  expect(age.n).toBe(n);
});
