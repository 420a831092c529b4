import { Period } from './Period';
import { getBars } from './useData';

const now = new Date(2024, 2, 31, 23, 30);

const summarise = (...given: [Period, Parameters<typeof getBars>[1]]) =>
  getBars(...given, now).map(
    ({ value, xAxis }) => `${xAxis.label} ${value}${xAxis.font === 'bold' ? '!' : ''}`,
  );

test('a week has a bar for each day, and one for what lies before it', () => {
  const history = [
    { date: '2024-03-31', steps: 1 },
    { date: '2024-03-31', steps: 5123 },
    { date: '2024-03-21', total_steps: 7 },
    { date: '2024-03-27', steps: null },
    { steps: 99 },
  ];
  expect(summarise(Period.WEEK, history)).toEqual([
    'Thu 7',
    'Mon 0',
    'Tue 0',
    'Wed 0',
    'Thu 0',
    'Fri 0',
    'Sat 0',
    'Sun 5123!',
  ]);
});

test('a year skips no short month, seen from the last day of a long one', () => {
  const bars = summarise(Period.YEAR, [{ month: '2024-02', total_steps: 250_000 }]);
  expect(bars).toHaveLength(12);
  expect([bars[0], ...bars.slice(-3)]).toEqual(['Apr 0', 'Jan 0', 'Feb 250000', 'Mar 0!']);
});
