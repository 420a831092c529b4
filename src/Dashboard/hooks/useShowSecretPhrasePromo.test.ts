import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';

it('urges a user whose phrase came by e-mail to change it, until that is done', async () => {
  const { sandbox, store } = await startWallet();
  const { deriveKeyPair } = await import('src/shared/chain/keys');
  const { reloadMethods } = await import('../store/security/securityApi');
  const { replaceSeedPhrase } = await import('../store/security/replaceSeedPhrase');
  const { useShowSecretPhrasePromo } = await import('./useShowSecretPhrasePromo');
  await store.dispatch(reloadMethods()).unwrap();
  const { result, act, waitFor, unmount } = await mountHook(store, useShowSecretPhrasePromo);
  await waitFor(() => expect(result.current).toBe(true));

  const key = await deriveKeyPair(`${'abandon '.repeat(11)}about`);
  await act(() => replaceSeedPhrase(store, key));
  await waitFor(() => expect(result.current).toBe(false));
  unmount();
  sandbox.close();
});
