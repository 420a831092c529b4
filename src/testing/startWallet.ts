import { demoWallet } from '../../sandbox/createWorld';
import { startSandbox } from '../../sandbox/startSandbox';

/** The application core, signed in to the demo wallet of a sandbox of its own. Modules of the app load afresh. */
export async function startWallet() {
  const sandbox = await startSandbox();
  const nearNode = `${sandbox.url}/near/mainnet`;
  Object.assign(window, {
    rozivSettings: {
      apiHost: sandbox.url,
      nearNodes: { mainnet: nearNode, testnet: nearNode },
      journalUrl: `${sandbox.url}/control/journal`,
      isInternal: true,
    },
  });
  jest.resetModules();
  const { loadCore } = await import('./loadCore');
  const { authenticationApi } = await import('src/shared/api/authenticationApi');
  const { createKeyProof, deriveKeyPair } = await import('src/shared/chain/keys');
  const { privateKeyStore } = await import('src/shared/secure/secureStores');

  const { store } = await loadCore();
  const { secretKey } = await deriveKeyPair(demoWallet.phrase);
  await privateKeyStore.set(secretKey);
  const proof = { ...createKeyProof(secretKey), network: 'mainnet' as const };
  await store.dispatch(authenticationApi.endpoints.authenticate.initiate(proof)).unwrap();

  const control = async <Answer>(route: string, body?: unknown): Promise<Answer> => {
    const [method, path] = route.split(' ');
    const answer = await fetch(`${sandbox.url}/control/${path}`, { method, body: JSON.stringify(body) });
    return (await answer.json()) as Answer;
  };
  return { sandbox, store, control };
}
