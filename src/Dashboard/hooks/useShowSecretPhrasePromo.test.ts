import { deriveKeyPair } from 'src/shared/chain/keys';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { replaceSeedPhrase } from '../store/security/replaceSeedPhrase';
import { reloadMethods } from '../store/security/securityApi';
import { useShowSecretPhrasePromo } from './useShowSecretPhrasePromo';

it('urges a user whose phrase came by e-mail to change it, until that is done', async () => {
  const { sandbox, store } = await startWallet();
  await store.dispatch(reloadMethods()).unwrap();
  const { result, act, waitFor, unmount } = mountHook(store, useShowSecretPhrasePromo);
  await waitFor(() => expect(result.current).toBe(true));

  const key = await deriveKeyPair(`${'abandon '.repeat(11)}about`);
  await act(() => replaceSeedPhrase(store, key));
  await waitFor(() => expect(result.current).toBe(false));
  unmount();
  sandbox.close();
});
