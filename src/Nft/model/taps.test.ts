/*
 * Feeds fingers to `batchTaps` on a frame 400 wide under fake timers, and reads each batch as its
 * lanes and closing time. The clock stands still while fingers are added; running the timers
 * afterwards closes the last batch.
 */
import { StepDirection } from './steps';
import { batchTaps } from './taps';

const { left, center, right } = StepDirection;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function tap(...fingers: [x: number, at: number][]) {
  const onTap = jest.fn();
  const addFinger = batchTaps(onTap);
  const start = performance.now();
  for (const [x, at] of fingers) addFinger({ x, moment: start + at }, 400);
  jest.runAllTimers();
  return onTap.mock.calls.map(([taps, end]: [{ direction: StepDirection }[], number]) => [
    taps.map(({ direction }) => direction),
    end - start,
  ]);
}

it('gives each finger the lane under it', () => {
  const places = [0, 146, 147, 254, 255, 400];
  expect(tap(...places.map((x): [number, number] => [x, 0]))).toEqual([
    [[left, left, center, center, right, right], 16],
  ]);
  expect(tap([-1, 0], [401, 0])).toEqual([]);
});

it('batches fingers by when they went down, not by when they are heard of', () => {
  // The finger at 16 meets the first batch's end and closes it; the one at 15 still belongs to it.
  expect(tap([10, 0], [390, 15], [10, 16], [200, 100])).toEqual([
    [[left, right], 16],
    [[left], 32],
    [[center], 116],
  ]);
});
