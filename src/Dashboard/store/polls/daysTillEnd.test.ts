import { daysTillEnd, hasEnded } from './daysTillEnd';

const HOUR = 3600;
const DAY = 24 * HOUR;
const now = Date.UTC(2026, 9, 25, 0, 30) / 1000;

beforeEach(() => void jest.useFakeTimers({ now: now * 1000 }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it.each([
  [2.1 * DAY, 3],
  [1.5 * HOUR, 1],
  [0, 0],
  [-1.5 * DAY, -1],
])('counts %d seconds as %d days', (seconds, days) => {
  expect(daysTillEnd({ expires_at: now + seconds })).toBeCloseTo(days);
});

it('ends on time when the clocks are put back in the last hour', () => {
  const isSummer = (date: Date) => date.getTime() < (now + HOUR / 2) * 1000;
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    return isSummer(this) ? -120 : -60;
  });
  const poll = { expires_at: now + 0.75 * HOUR };
  expect([daysTillEnd(poll), hasEnded(poll)]).toEqual([1, false]);

  const past = { expires_at: now };
  jest.setSystemTime((now + 0.75 * HOUR) * 1000);
  expect([hasEnded(past), hasEnded(poll)]).toEqual([true, true]);
});
