import { act, render, screen } from '@testing-library/react';
import { otaUpdates } from 'platform/otaUpdates';
import type { ReactNode } from 'react';
import { CodePushGlobalErrorHandler } from './CodePushGlobalErrorHandler';

const MARKER = 'CodePushGlobalErrorHandler';

function createStorage(marker?: string) {
  const records = new Map(marker === undefined ? [] : [[MARKER, marker]]);
  return {
    getItem: (key: string) => records.get(key) ?? null,
    setItem: (key: string, text: string) => void records.set(key, text),
  };
}

const start = (
  storage: ReturnType<typeof createStorage>,
  options: { syncCodePush?: () => Promise<void>; isEnabled?: boolean; children?: ReactNode } = {},
) =>
  render(
    <CodePushGlobalErrorHandler
      getAppVersion={() => '2.0'}
      storage={storage}
      syncCodePush={options.syncCodePush ?? (async () => undefined)}
      Fallback={() => <p>Recovering</p>}
      isEnabled={options.isEnabled ?? true}
      timeout={50}
    >
      {options.children ?? <p>Wallet</p>}
    </CodePushGlobalErrorHandler>,
  );

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('looks for a newer bundle at the start after a crash, and not for longer than the time-out', async () => {
  const storage = createStorage('2.0');
  start(storage, { syncCodePush: () => new Promise(() => undefined) });
  expect(screen.getByText('Recovering')).toBeTruthy();
  expect(storage.getItem(MARKER)).toBe('');
  await wait(100);
  expect(screen.getByText('Wallet')).toBeTruthy();
});

it('restarts into a bundle that waits to be installed, and shows the app if that fails', async () => {
  const metadata = { label: 'v3', packageHash: 'h', isPending: true };
  jest.spyOn(otaUpdates, 'getUpdateMetadata').mockResolvedValue(metadata);
  const restart = jest.spyOn(otaUpdates, 'restartApp').mockImplementation(() => undefined);
  start(createStorage('2.0'));
  await wait(20);
  expect(restart).toHaveBeenCalledWith(true);
  expect(screen.queryByText('Wallet')).toBeNull();
  await wait(100);
  expect(screen.getByText('Wallet')).toBeTruthy();
});

it('lets a marker of another version be', () => {
  const storage = createStorage('1.9');
  start(storage);
  expect(screen.getByText('Wallet')).toBeTruthy();
  expect(storage.getItem(MARKER)).toBe('1.9');
});

it.each([
  [true, '2.0'],
  [false, null],
])('notes an error of rendering when that is enabled (%s), and passes it on', (isEnabled, marker) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const storage = createStorage();
  const Broken = () => {
    throw new Error('broken');
  };
  expect(() => start(storage, { isEnabled, children: <Broken /> })).toThrow('broken');
  expect(storage.getItem(MARKER)).toBe(marker);
});
