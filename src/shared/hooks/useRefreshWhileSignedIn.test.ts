import { crashReporter } from 'platform/crashReporter';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useRefreshWhileSignedIn } from './useRefreshWhileSignedIn';

it('reads again after a network gap, and reports what a loader throws, but not a lost connection', async () => {
  const { sandbox, store } = await startWallet();
  const report = jest.spyOn(crashReporter, 'notify');
  const [early, late] = [new Error('At once'), new Error('Later')];
  const refresh = jest.fn();
  const { act, waitFor } = mountHook(store, () => {
    useRefreshWhileSignedIn(refresh);
    useRefreshWhileSignedIn(() => Promise.reject(new Error('Network request failed')));
    useRefreshWhileSignedIn(() => {
      throw early;
    });
    useRefreshWhileSignedIn(() => Promise.reject(late));
  });
  await waitFor(() => expect(report.mock.calls).toEqual([[early], [late]]));

  const setOnline = (isOnline: boolean) =>
    act(async () => window.rozivWorld!.setNetwork!({ isConnected: isOnline, isInternetReachable: isOnline }));
  await setOnline(false);
  expect(refresh).toHaveBeenCalledTimes(1);
  await setOnline(true);
  expect(refresh).toHaveBeenCalledTimes(2);
  sandbox.close();
});
