import { act, render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { crashReporter } from 'platform/crashReporter';
import { readJournal } from 'platform/journal';
import { ErrorBoundary } from './ErrorBoundary';

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(crashReporter, 'notify').mockImplementation(() => undefined);
});
afterEach(() => void jest.useRealTimers());

it('names the component that failed and draws the app again, also after a failure of its first screen', async () => {
  let isBroken = true;
  jest.spyOn(crashReporter, 'notify').mockImplementation(() => void (isBroken = false));
  const Balance = () => {
    if (isBroken) throw new Error('No balance');
    return <p>Wallet</p>;
  };
  render(<Balance />, { wrapper: ErrorBoundary });
  expect(await screen.findByText('Wallet')).toBeTruthy();
  const events = readJournal().filter(({ call }) => call === 'logEvent');
  expect(events.map(({ details }) => details)).toEqual([
    { name: 'app_render_error', params: { componentName: 'Balance' } },
  ]);
});

/** React draws at the end of each step. */
async function pass(time: number) {
  for (let passed = 0; passed < time; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
}

it('draws again at once, and later each time that the new drawing soon fails', async () => {
  jest.useFakeTimers();
  const [start, drawings]: [number, number[]] = [Date.now(), []];
  let lifetime = 0;
  const Part = () => {
    const [hasFailed, setFailed] = useState(lifetime === 0);
    useEffect(() => {
      if (hasFailed) throw new Error('A bad answer');
      const timer = setTimeout(() => setFailed(true), lifetime);
      return () => clearTimeout(timer);
    }, [hasFailed]);
    return null;
  };
  const Parts = () => {
    useEffect(() => void drawings.push(Math.round((Date.now() - start) / 1000)), []);
    return [<Part key="balance" />, <Part key="jars" />];
  };
  render(<Parts />, { wrapper: ErrorBoundary });
  await pass(95_000);
  expect(drawings).toEqual([0, 0, 1, 3, 7, 15, 31, 61, 91]);

  lifetime = 11_000;
  await pass(60_000);
  expect(drawings.slice(9)).toEqual([121, 132, 143, 154]);
});
