/*
 * Makes components fail on purpose under the real ErrorBoundary and checks what is reported, when
 * the next drawing comes and which saved answers survive. The crash reporter is a spy, and in the
 * first test that spy also mends the failing component. The later tests run on fake timers, which
 * pass() moves on in small steps. The last group puts a store with one saved answer around the
 * boundary, since what is forgotten depends on whether the launch is over.
 */
import { act, render, screen } from '@testing-library/react';
import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { crashReporter } from 'platform/crashReporter';
import { readJournal } from 'platform/journal';
import { Home } from 'src/Dashboard/Navigator';
import { growApi } from 'src/Grow/store/growApi';
import { createWalletStore } from 'src/testing/createWalletStore';
import { ErrorBoundary } from './ErrorBoundary';
import { TabBar } from './navigation/createTabNavigator';
import { useFirstScreen } from './useFirstScreen';

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(crashReporter, 'notify').mockImplementation(() => undefined);
});
afterEach(() => void jest.useRealTimers());

it('names the component that failed and draws the app again, also after a failure of its first screen', async () => {
  let isBroken = true;
  // Mended by the report and not by a count of renders: React may try a failed render again before
  // it turns to the boundary.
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
  // Updates within one act are drawn when it ends, so a single step of 95_000 would hold back the
  // restarts until then. A time of 250 takes three steps and so passes 300.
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
  // Two parts fail together, yet the pause must double once and not twice.
  const Parts = () => {
    useEffect(() => void drawings.push(Math.round((Date.now() - start) / 1000)), []);
    return [<Part key="balance" />, <Part key="jars" />];
  };
  render(<Parts />, { wrapper: ErrorBoundary });
  await pass(95_000);
  // The first restart has no pause. Then the pauses are 1, 2, 4, 8 and 16 seconds, and 32 is cut
  // to 30: 15 + 16 = 31, 31 + 30 = 61, 61 + 30 = 91.
  expect(drawings).toEqual([0, 0, 1, 3, 7, 15, 31, 61, 91]);

  lifetime = 11_000;
  await pass(60_000);
  // The pause begun at 91 ends at 121. From there a part lives for 11 seconds, longer than the 10
  // that count as soon, so each restart follows without a pause.
  expect(drawings.slice(9)).toEqual([121, 132, 143, 154]);
});

describe('the saved answers of servers', () => {
  const readSaved = growApi.endpoints.getDeposits.select();

  /** Draws the app on a saved answer. Returns what is left of that. */
  async function start(useAnswer: (saved: unknown) => void) {
    jest.useFakeTimers();
    [Home, TabBar].forEach((screen) => jest.spyOn(screen, 'preload').mockResolvedValue(undefined));
    const store = createWalletStore({ isSignedIn: true });
    store.dispatch(
      growApi.util.upsertQueryEntries([{ endpointName: 'getDeposits', arg: undefined, value: [] }]),
    );
    const Job = () => void useAnswer(readSaved(store.getState()).data);
    const App = () => {
      useFirstScreen(true);
      return <Job />;
    };
    const Ground = ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <ErrorBoundary>{children}</ErrorBoundary>
      </Provider>
    );
    render(<App />, { wrapper: Ground });
    await pass(200);
    return () => readSaved(store.getState()).data;
  }

  // An empty list is truthy, so the saved [] is refused, while the undefined left after forgetting
  // is let through.
  const refuse = (saved: unknown) => {
    if (saved) throw new Error('A bad answer');
  };
  const jobs: [string, (saved: unknown) => void][] = [
    ['can’t be drawn', refuse],
    ['break the work after the drawing', (saved) => useEffect(() => refuse(saved))],
    ['break the work within the drawing', (saved) => useLayoutEffect(() => refuse(saved))],
  ];
  it.each(jobs)('are forgotten where they %s before the first screen stands', async (_, useAnswer) => {
    expect((await start(useAnswer))()).toBeUndefined();
  });

  it('stay when a drawing fails later on: something may be on its way', async () => {
    let fail = () => {};
    const getLeft = await start(() => {
      const [hasFailed, setFailed] = useState(false);
      fail = () => setFailed(true);
      refuse(hasFailed);
    });
    await pass(1000);
    await act(async () => fail());
    await pass(200);
    // The new drawing starts with hasFailed false again, so there is just one failure to report.
    expect(crashReporter.notify).toHaveBeenCalledTimes(1);
    expect(getLeft()).toEqual([]);
  });
});
