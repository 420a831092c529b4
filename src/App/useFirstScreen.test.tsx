import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { Login } from 'src/Authentication/Navigator';
import { afterStart } from 'src/shared/afterStart';
import { createWalletStore } from 'src/testing/createWalletStore';
import { loadFirstScreen, useFirstScreen } from './useFirstScreen';

const mockPrefetch = jest.fn();
jest.mock('platform/picture/prefetch', () => ({ prefetch: () => mockPrefetch() }));

it('holds the background work back for the first painting, and not again after a failure of drawing', () => {
  jest.spyOn(Login, 'preload').mockReturnValue(new Promise(() => undefined));
  const store = createWalletStore({});
  const Start = () => void useFirstScreen(true);
  const start = () =>
    render(<Start />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const [atLaunch, afterFailure] = [jest.fn(), jest.fn()];

  const failing = start();
  afterStart(atLaunch);
  expect(atLaunch).not.toHaveBeenCalled();
  failing.unmount();

  start();
  afterStart(afterFailure);
  expect(afterFailure).toHaveBeenCalled();
});

it('waits for the logo of the sign-in, but not for long', async () => {
  jest.useFakeTimers();
  jest.spyOn(Login, 'preload').mockResolvedValue(undefined);
  const finish = jest.fn();
  const start = () => void loadFirstScreen(createWalletStore({}).getState()).then(finish);

  let showLogo = () => {};
  mockPrefetch.mockReturnValueOnce(new Promise<void>((resolve) => (showLogo = resolve)));
  start();
  await jest.advanceTimersByTimeAsync(100);
  expect(finish).not.toHaveBeenCalled();
  showLogo();
  await jest.advanceTimersByTimeAsync(0);
  expect(finish).toHaveBeenCalledTimes(1);

  mockPrefetch.mockReturnValueOnce(new Promise(() => undefined));
  start();
  await jest.advanceTimersByTimeAsync(500);
  expect(finish).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
