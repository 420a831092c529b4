import { demoWallet } from '../../sandbox/createWorld';
import { settingsFor, startSandbox } from '../../sandbox/startSandbox';
import { loadCore } from './loadCore';

/** The application core, signed in to the demo wallet of a sandbox of its own. Modules of the app load afresh. */
export async function startWallet() {
  const sandbox = await startSandbox();
  const { store } = await loadCore({ ...settingsFor(sandbox.url), isInternal: true });
  const { authenticationApi } = await import('src/shared/api/authenticationApi');
  const { createKeyProof, deriveKeyPair } = await import('src/shared/chain/keys');
  const { privateKeyStore } = await import('src/shared/secure/secureStores');

  async function signIn(phrase: string) {
    const { secretKey } = await deriveKeyPair(phrase);
    await privateKeyStore.set(secretKey);
    const proof = { ...createKeyProof(secretKey), network: 'mainnet' as const };
    await store.dispatch(authenticationApi.endpoints.authenticate.initiate(proof)).unwrap();
  }
  await signIn(demoWallet.phrase);

  const control = async <Answer>(route: string, body?: unknown): Promise<Answer> => {
    const [method, path] = route.split(' ');
    const answer = await fetch(`${sandbox.url}/control/${path}`, { method, body: JSON.stringify(body) });
    return (await answer.json()) as Answer;
  };
  return { sandbox, store, control, signIn };
}
