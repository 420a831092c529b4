import type { ReactNode } from 'react';
import { demoWallet } from '../../../sandbox/createWorld';
import { settingsFor, startSandbox } from '../../../sandbox/startSandbox';
import { loadCore } from 'src/testing/loadCore';

process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

it('keeps the key of an open session when the phone refuses the phrase, and tells nobody the phrase', async () => {
  const sandbox = await startSandbox();
  const { store } = await loadCore(settingsFor(sandbox.url));
  const { secureStore } = await import('platform/secureStore');
  const { crashReporter } = await import('platform/crashReporter');
  const { createElement } = await import('react');
  const { Provider } = await import('react-redux');
  const { act, renderHook, waitFor } = await import('@testing-library/react');
  const { Phone } = await import('src/testing/Phone');
  const { useSignInWithPhrase } = await import('./useSignInWithPhrase');

  const report = jest.spyOn(crashReporter, 'notify');
  const setItem = secureStore.setItem.bind(secureStore);
  jest.spyOn(secureStore, 'setItem').mockImplementation(async (name, value, options) => {
    if (name === 'seed_phrase') throw new Error(`Cannot keep ${value}`);
    return setItem(name, value, options);
  });
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(Provider, { store, children: createElement(Phone, null, children) });
  const { result, unmount } = renderHook(() => useSignInWithPhrase(), { wrapper });
  await act(() => result.current.signIn(demoWallet.phrase));
  await waitFor(() => expect(report).toHaveBeenCalled(), { timeout: 4000 });
  unmount();
  sandbox.close();

  expect(store.getState().session.session?.account_id).toBe(demoWallet.accountId);
  const options = { accessible: 'whenUnlockedThisDeviceOnly' } as const;
  expect(await secureStore.getItem('private_key', options)).toMatch(/^ed25519:/);
  expect(String(report.mock.calls)).not.toContain(demoWallet.phrase);
});
