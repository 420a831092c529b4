import { act, renderHook, waitFor } from '@testing-library/react';
import { identityProvider } from 'platform/identityProvider';
import { secureStore } from 'platform/secureStore';
import type { ReactNode } from 'react';
import { createElement } from 'react';
import { createIntl } from 'react-intl';
import { Provider } from 'react-redux';
import { addSocialRecovery } from 'src/Dashboard/store/security/addSocialRecovery';
import { reloadMethods } from 'src/Dashboard/store/security/securityApi';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { getNetwork } from 'src/shared/chain/account';
import { createKeyProof, deriveKeyPair, KeyPair } from 'src/shared/chain/keys';
import { createKeyPair } from 'src/shared/chain/mpc/deviceKey';
import { mpcApi } from 'src/shared/chain/mpc/mpcApi';
import { addressFromPublicKey, createProofs, verifyMpcSignature } from 'src/shared/chain/mpc/payloads';
import { addKeyAction, sign } from 'src/shared/chain/mpc/sign';
import { getMpcSalt } from 'src/shared/chain/network';
import { privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import { clearState } from 'src/shared/store/clearState';
import type { WalletStore } from 'src/shared/store/hooks';
import { loadCore } from 'src/testing/loadCore';
import { mountHook } from 'src/testing/mountHook';
import { demoWallet } from '../../../sandbox/createWorld';
import { mpcSettings } from '../../../sandbox/mpc/settings';
import { settingsFor, startSandbox, type Sandbox } from '../../../sandbox/startSandbox';
import { useAddKey } from '../hooks/useAddKey';
import { authenticationActions } from '../store';
import { addDeviceKey } from './addDeviceKey';
import { claimIfNeeded, getOidcToken } from './claimOidc';

let mockHaste = 100;
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / mockHaste)),
}));

const { publicKey: servicePublicKey } = mpcSettings('');

process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

describe('an account made with Google', () => {
  let sandbox: Sandbox;
  beforeEach(async () => {
    sandbox = await startSandbox();
  });
  afterEach(() => {
    mockHaste = 100;
    return sandbox.close();
  });

  /** What a sign-in with a new Google account does, up to the opened session. */
  async function signUp() {
    const { store } = await loadCore(settingsFor(sandbox.url));

    await identityProvider.signIn('google', 'nina@mail.example');
    const keyPair = await createKeyPair();
    const token = await claimIfNeeded(store, await getOidcToken(store), keyPair);
    const proofs = createProofs(getMpcSalt(store.getState()), token, keyPair);
    const { recovery_pk } = await store
      .dispatch(
        mpcApi.endpoints.userCredentials.initiate({
          oidc_token: token,
          frp_signature: proofs.userCredentials(),
          frp_public_key: keyPair.publicKey,
        }),
      )
      .unwrap();
    const accountId = addressFromPublicKey(recovery_pk);
    const proof = createKeyProof(keyPair.privateKey);
    const { authenticate, createAccount } = authenticationApi.endpoints;
    const account = { ...proof, account_id: accountId, firebase_token: token, network: 'mainnet' as const };
    await store.dispatch(createAccount.initiate(account)).unwrap();
    const signed_delegate_action = await sign(store, {
      token,
      keyPair,
      accountId,
      network: await getNetwork(store.getState(), accountId),
      signerPublicKey: recovery_pk,
      actions: [addKeyAction(keyPair)],
      isNewAccount: true,
    });
    store.dispatch(
      authenticationActions.authenticatedWithFastAuthRecovery({ recoveryPublicKey: recovery_pk }),
    );
    await store
      .dispatch(authenticate.initiate({ ...proof, signed_delegate_action, network: 'mainnet' }))
      .unwrap();
    return { store, keyPair, accountId, token };
  }

  const keysOf = (accountId: string) => [...sandbox.world.chain.head.state.get(accountId)!.keys.keys()];

  it('gets the key of this device, signed for by the signing service', async () => {
    const { store, keyPair, accountId } = await signUp();
    expect(keysOf(accountId)).not.toContain(keyPair.publicKey);
    await addDeviceKey(store);
    expect(store.getState().authentication.pendingAddKeyId).toBeDefined();
    expect(keysOf(accountId)).toContain(keyPair.publicKey);
  });

  const expectAddition = ({ getState }: WalletStore, state: string) =>
    waitFor(() => expect(getState().security.addingSocialRecoveryState).toBe(state), { timeout: 15_000 });

  const plan = (answer: object) =>
    fetch(`${sandbox.url}/control/answers`, { method: 'POST', body: JSON.stringify(answer) });

  it('gets one key, though the answer to its addition is lost, and that to a repeat is a failure', async () => {
    const { store, accountId } = await signUp();
    const before = keysOf(accountId).length;
    await plan({ match: 'POST /wallet/api/v1/fast_auth/keys', status: 502, carriedOut: true });
    await addDeviceKey(store);
    expect(store.getState().authentication.isKeyAddedToChain).toBe(false);
    await addDeviceKey(store);
    expect(store.getState().authentication.isKeyAddedToChain).toBe(true);

    store.dispatch(authenticationActions.updateIsKeyAddedToChain(false));
    store.dispatch(authenticationActions.updatePendingAddKeyId('repeat'));
    await plan({ match: 'fast_auth/keys/repeat', status: 200, body: { data: { state: 'failed' } } });
    const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children });
    const { unmount } = renderHook(() => useAddKey(), { wrapper });
    await waitFor(() => expect(store.getState().authentication.isKeyAddedToChain).toBe(true));
    unmount();
    expect(keysOf(accountId)).toHaveLength(before + 1);
  });

  it.each([
    ['a new key when the server could not add the first one', false],
    ['no second key when a repeated request has failed, and nodes lag behind', true],
  ])('gets %s', async (_, carriedOut) => {
    const { store, keyPair, accountId } = await signUp();
    const before = keysOf(accountId).length;
    // The nodes' lag doesn't hasten.
    const behind = [carriedOut ? 2500 : 0];
    if (carriedOut) mockHaste = 1;
    await fetch(`${sandbox.url}/control/near`, { method: 'PATCH', body: JSON.stringify({ behind }) });
    const body = { data: { id: 'x' } };
    await plan({ match: 'POST /wallet/api/v1/fast_auth/keys', status: 200, body, carriedOut });
    await plan({ match: 'fast_auth/keys/x', status: 200, body: { data: { state: 'failed' } } });

    const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children });
    const { unmount } = renderHook(() => useAddKey(), { wrapper });
    const isAdded = () => expect(store.getState().authentication.isKeyAddedToChain).toBe(true);
    await waitFor(isAdded, { timeout: 15_000 });
    unmount();
    const newKey = KeyPair.fromPrivateKey((await privateKeyStore.get())!).publicKey;
    expect(newKey === keyPair.publicKey).toBe(carriedOut);
    expect(keysOf(accountId)).toContain(newKey);
    expect(keysOf(accountId)).toHaveLength(before + 1);
  });

  it.each([false, true])(
    'outlives a request that the server has forgotten, also if the key is there (%s)',
    async (isThere) => {
      const { store, keyPair, accountId } = await signUp();
      if (isThere) await addDeviceKey(store);
      store.dispatch(authenticationActions.updatePendingAddKeyId('forgotten'));

      const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children });
      const { unmount } = renderHook(() => useAddKey(), { wrapper });
      const isAdded = () => expect(store.getState().authentication.isKeyAddedToChain).toBe(true);
      await waitFor(isAdded, { timeout: 15_000 });
      unmount();
      expect(KeyPair.fromPrivateKey((await privateKeyStore.get())!).publicKey).toBe(keyPair.publicKey);
      expect(keysOf(accountId)).toContain(keyPair.publicKey);
    },
  );

  it('gets it though the network is back before the attempt without it has failed', async () => {
    const { store } = await signUp();
    await plan({ match: 'POST /wallet/api/v1/fast_auth/keys', status: 503 });
    const { unmount } = mountHook(store, useAddKey);
    for (const change of ['offline', 'online'])
      await act(async () => window.dispatchEvent(new Event(change)));
    await waitFor(() => expect(store.getState().authentication.isKeyAddedToChain).toBe(true));
    unmount();
  });

  it('goes on with a fresh token when the last one belongs to another key', async () => {
    const { store, token } = await signUp();
    const another = KeyPair.random();
    await privateKeyStore.set(another.privateKey);
    const claimed = await claimIfNeeded(store, token, another);
    expect(claimed).not.toBe(token);
    expect(store.getState().authentication.claimedOidcTokenMeta?.publicKey).toBe(another.publicKey);
  });

  it('logs out when the identity is lost', async () => {
    const { store } = await signUp();
    await identityProvider.signOut();
    await addDeviceKey(store);
    expect(store.getState().session.session).toBeUndefined();
  });

  it('logs out when the phone has lost the identity’s tokens along with the key', async () => {
    const { store } = await signUp();
    await privateKeyStore.delete();
    await secureStore.deleteItem('identity_session', { accessible: 'whenUnlockedThisDeviceOnly' });
    await addDeviceKey(store);
    expect([store.getState().session.session, identityProvider.getCurrentUser()]).toEqual([undefined, null]);
  });

  it.each(['identity', 'key of the identity'])(
    'goes on with a kept phrase that the account has when the %s is lost',
    async (lost) => {
      const { store, accountId } = await signUp();
      const { publicKey, secretKey } = await deriveKeyPair(demoWallet.phrase);
      sandbox.world.chain.change((state) => {
        const { keys } = state.get(accountId)!;
        if (lost !== 'identity') keys.clear();
        keys.set(publicKey, { nonce: 1n, permission: 'FullAccess' });
      });
      await seedPhraseStore.set(demoWallet.phrase);
      if (lost === 'identity') await identityProvider.signOut();
      await addDeviceKey(store);
      expect([await privateKeyStore.get(), store.getState().authentication.isKeyAddedToChain]).toEqual([
        secretKey,
        true,
      ]);
    },
  );

  it('gets a new key by the Magic Key that has replaced the first one', async () => {
    const { store, keyPair, accountId } = await signUp();
    await addDeviceKey(store);
    sandbox.world.chain.change((state) => {
      const { keys } = state.get(accountId)!;
      for (const key of keys.keys()) if (key !== keyPair.publicKey) keys.delete(key);
    });
    await identityProvider.signIn('google', 'kim@mail.example');
    await addSocialRecovery(store, 'google', createIntl({ locale: 'en' }));
    await expectAddition(store, 'enabled');

    await privateKeyStore.delete();
    store.dispatch(authenticationActions.updateIsKeyAddedToChain(false));
    await addDeviceKey(store);
    expect(keysOf(accountId)).toContain(KeyPair.fromPrivateKey((await privateKeyStore.get())!).publicKey);
  });

  it('gets a new key though somebody else has signed in since, for a Magic Key that was refused', async () => {
    const { store, accountId } = await signUp();
    await addDeviceKey(store);
    await store.dispatch(reloadMethods());
    await identityProvider.signIn('google', 'kim@mail.example');
    await plan({ match: 'POST /wallet/api/v1/security/authentication_methods', status: 409 });
    await addSocialRecovery(store, 'google', createIntl({ locale: 'en' }));
    await expectAddition(store, 'failed');

    await privateKeyStore.delete();
    store.dispatch(authenticationActions.updateIsKeyAddedToChain(false));
    await addDeviceKey(store);
    expect(keysOf(accountId)).toContain(KeyPair.fromPrivateKey((await privateKeyStore.get())!).publicKey);
  });

  it('logs nobody out because the chain gives no answer', async () => {
    const { store, accountId } = await signUp();
    sandbox.world.chain.change((state) => state.get(accountId)!.keys.clear());
    await plan({ match: '/near/', status: 500, times: 200 });
    await addDeviceKey(store);
    expect(store.getState().session.session?.account_id).toBe(accountId);
  });

  it('leaves alone whoever has signed in since', async () => {
    const { store } = await signUp();
    let loseIdentity: (() => void) | undefined;
    const getIdToken = () =>
      new Promise<string>((_, reject) => (loseIdentity = () => reject(new Error('Signed out'))));
    jest
      .spyOn(identityProvider, 'getCurrentUser')
      .mockReturnValueOnce({ uid: 'u', email: null, providerData: [], getIdToken });

    const run = addDeviceKey(store);
    while (!loseIdentity) await new Promise((resolve) => setTimeout(resolve, 10));
    await clearState(store.dispatch);
    const { secretKey } = await deriveKeyPair(demoWallet.phrase);
    const proof = { ...createKeyProof(secretKey), network: 'mainnet' as const };
    await store.dispatch(authenticationApi.endpoints.authenticate.initiate(proof)).unwrap();
    loseIdentity();
    await run;
    expect(store.getState().session.session?.account_id).toBe(demoWallet.accountId);
  });

  it('trusts only answers that the service itself has signed', async () => {
    const proof = createProofs(7, 'tøken', KeyPair.random()).claim();
    expect(verifyMpcSignature('00'.repeat(64), proof, { publicKey: servicePublicKey, salt: 7 })).toBe(false);
    expect(verifyMpcSignature('nonsense', proof, { publicKey: servicePublicKey, salt: 7 })).toBe(false);
  });
});
