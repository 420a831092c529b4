/*
 * Drives the interval with a fake clock and events on the document, to show when work is held
 * back, caught up or dropped.
 */
import { setSpareInterval } from './setSpareInterval';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

/** Sends the event every 50 ms. */
function keepSending(type: string, ms: number) {
  for (let time = 0; time < ms; time += 50) {
    document.dispatchEvent(new Event(type));
    jest.advanceTimersByTime(50);
  }
}

it('waits for a drag and its fling, catches up once, and keeps its pace under a scroll of the app itself', () => {
  const work = jest.fn();
  const stop = setSpareInterval(work, 1000);
  keepSending('touchmove', 2500);
  // A scroll that follows touches counts as their fling. By now 3500 ms have passed and the work
  // was due at 1000, 2000 and 3000, yet it has not run.
  keepSending('scroll', 1000);
  expect(work).not.toHaveBeenCalled();
  // Stops at 3900 ms, short of the next tick, so the single call is the catch-up for all three.
  jest.advanceTimersByTime(400);
  expect(work).toHaveBeenCalledTimes(1);
  // No touch precedes this scroll, so the ticks at 4000 and 5000 ms both run: 1 + 2 = 3 calls.
  keepSending('scroll', 2000);
  expect(work).toHaveBeenCalledTimes(3);
  stop();
});

it('does nothing once it is stopped, not even what was due', () => {
  const work = jest.fn();
  const stop = setSpareInterval(work, 1000);
  keepSending('wheel', 1500);
  stop();
  jest.advanceTimersByTime(3000);
  expect(work).not.toHaveBeenCalled();
});

it('goes on after a piece of work has thrown', () => {
  const work = jest.fn().mockImplementationOnce(() => {
    throw new Error('broken');
  });
  const stop = setSpareInterval(work, 1000);
  expect(() => jest.advanceTimersByTime(1500)).toThrow('broken');
  jest.advanceTimersByTime(1000);
  expect(work).toHaveBeenCalledTimes(2);
  stop();
});

it('gives everybody a turn where more is due than there is time for', () => {
  const works = Array.from({ length: 100 }, () => jest.fn());
  const stops = works.map((work) => setSpareInterval(work, 1000));
  // Five ticks, each with a hundred pieces of work due at once.
  jest.advanceTimersByTime(5000);
  stops.forEach((stop) => stop());
  expect(works.filter((work) => work.mock.calls.length === 0)).toHaveLength(0);
});
