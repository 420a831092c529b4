import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { Login } from 'src/Authentication/Navigator';
import { afterStart } from 'src/shared/afterStart';
import { createWalletStore } from 'src/testing/createWalletStore';
import { useFirstScreen } from './useFirstScreen';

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
