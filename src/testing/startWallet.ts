/*
 * Starts a sandbox, loads the core with settings that point to it, and signs in. The order
 * matters: the settings need the sandbox's address, and signing in needs the store.
 */
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { createKeyProof, deriveKeyPair } from 'src/shared/chain/keys';
import { privateKeyStore } from 'src/shared/secure/secureStores';
import { demoWallet } from '../../sandbox/createWorld';
import { settingsFor, startSandbox } from '../../sandbox/startSandbox';
import { loadCore } from './loadCore';

/** The application core, signed in to the demo wallet of a sandbox of its own. */
export async function startWallet() {
  const sandbox = await startSandbox();
  const { store } = await loadCore({ ...settingsFor(sandbox.url), isInternal: true });

  // The key is stored before the server is asked; `unwrap` turns a refused sign-in into a
  // rejection.
  async function signIn(phrase: string) {
    const { secretKey } = await deriveKeyPair(phrase);
    await privateKeyStore.set(secretKey);
    const proof = { ...createKeyProof(secretKey), network: 'mainnet' as const };
    await store.dispatch(authenticationApi.endpoints.authenticate.initiate(proof)).unwrap();
  }
  await signIn(demoWallet.phrase);

  // `route` is a method and a path with one space between them; without `body` none is sent.
  const control = async <Answer>(route: string, body?: unknown): Promise<Answer> => {
    const [method, path] = route.split(' ');
    const answer = await fetch(`${sandbox.url}/control/${path}`, { method, body: JSON.stringify(body) });
    return (await answer.json()) as Answer;
  };
  return { sandbox, store, control, signIn };
}
