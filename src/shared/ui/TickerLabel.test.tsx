import { act, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { IntlProvider } from 'react-intl';
import { device } from 'platform/device';
import { triggerHaptic } from 'platform/haptics';
import { isWeakDevice } from './isWeakDevice';
import { TickerLabel } from './TickerLabel';

const system = { OS: 'android' };
jest.mock('platform/os', () => ({
  get OS() {
    return system.OS;
  },
}));
jest.mock('platform/haptics', () => ({ triggerHaptic: jest.fn() }));
jest.mock('platform/device', () => ({ device: { totalMemory: 0, apiLevel: 0 } }));

const GIBIBYTE = 2 ** 30;
const haptic = jest.mocked(triggerHaptic);

type Props = ComponentProps<typeof TickerLabel>;

const drawNeighbour = jest.fn(() => null);
const Neighbour = () => drawNeighbour();

const withTexts = (props: Props) => (
  <IntlProvider locale="en" defaultRichTextElements={{ roziv: 'R', steps: 'S' } as never}>
    <TickerLabel {...props} />
    <Neighbour />
  </IntlProvider>
);
const show = (props: Props) => {
  const { rerender } = render(withTexts(props));
  return (next: Props) => rerender(withTexts({ ...props, ...next }));
};
const label = (currency = 'roziv') => screen.getByTestId(`label-${currency}`).textContent;
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  haptic.mockClear();
  Object.assign(device, { totalMemory: 8 * GIBIBYTE, apiLevel: 34 });
});
afterEach(() => jest.useRealTimers());

test.each<[string, Props, string]>([
  ['roziv', { value: '1234567.125' }, 'R1,234,567.13'],
  ['roziv', { value: 0.005 }, 'R0.01'],
  ['roziv', { value: 0, minDisplayedAmount: 0.01 }, '< R0.01'],
  ['roziv', {}, 'R0'],
  ['usd', { value: 1.5, currency: 'usd' }, '1.5 USD'],
  ['usd', { value: 0.004, currency: 'usd', minDisplayedAmount: 0.01 }, '0.01 USD'],
  ['steps', { value: 234.6, currency: 'steps', maxPrecision: 0 }, 'S235'],
])('shows %s with %j as "%s" at once', (currency, props, text) => {
  show(props);
  expect(label(currency)).toBe(text);
  expect(haptic).not.toHaveBeenCalled();
});

test('counts to a new value in twenty ticks and reports the start and the end', async () => {
  const onStart = jest.fn();
  const onFinish = jest.fn();
  const change = show({ value: 10, onStart, onFinish });
  change({ value: 11 });
  expect(onStart).toHaveBeenCalledTimes(1);
  drawNeighbour.mockClear();
  await pass(999);
  expect(label()).toBe('R10');
  await pass(1);
  expect(label()).toBe('R10.05');
  await pass(20);
  expect(label()).toBe('R10.1');
  await pass(380);
  expect([label(), haptic.mock.calls.length, onFinish.mock.calls.length]).toEqual(['R11', 20, 0]);
  await pass(1000);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(drawNeighbour).not.toHaveBeenCalled();

  change({ value: 11.009 });
  change({ value: 20, skipAnimation: true });
  expect([label(), onStart.mock.calls.length]).toEqual(['R20', 1]);
});

test('ends on the latest value however counts overlap, and ends every one it began', async () => {
  const onStart = jest.fn();
  const onFinish = jest.fn();
  const change = show({ value: 0, onStart, onFinish });
  change({ value: 10 });
  await pass(1100);
  change({ value: 10.0000001 });
  expect(onStart).toHaveBeenCalledTimes(1);
  change({ value: 2 });
  await pass(5000);
  expect([label(), onStart.mock.calls.length, onFinish.mock.calls.length]).toEqual(['R2', 2, 2]);

  change({ value: 50 });
  await pass(1100);
  change({ value: 7, skipAnimation: true });
  await pass(5000);
  expect([label(), onFinish.mock.calls.length]).toEqual(['R7', 3]);
});

test.each([true, false])(
  'a count that goes back to where it began ends there (at once: %s)',
  async (skipAnimation) => {
    const change = show({ value: 11, maxPrecision: 0 });
    change({ value: 31 });
    await pass(1100);
    expect(label()).toBe('R17');
    change({ value: 11, skipAnimation });
    await pass(skipAnimation ? 0 : 5000);
    expect(label()).toBe('R11');
  },
);

test('takes one step on a weak phone', async () => {
  device.totalMemory = 3 * GIBIBYTE;
  const onFinish = jest.fn();
  const change = show({ value: 10, delay: 500, onFinish });
  change({ value: 11 });
  expect([label(), haptic.mock.calls.length]).toEqual(['R11', 1]);
  await pass(20);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test.each([
  ['android', 4, 30, true],
  ['android', 6, 24, true],
  ['android', 6, 30, false],
  ['ios', 3, 0, false],
  ['ios', 2, 0, true],
])('on %s with %i GiB and API level %i a phone is weak: %s', (os, memory, apiLevel, isWeak) => {
  system.OS = os;
  Object.assign(device, { totalMemory: memory * GIBIBYTE, apiLevel });
  expect(isWeakDevice()).toBe(isWeak);
  system.OS = 'android';
});
