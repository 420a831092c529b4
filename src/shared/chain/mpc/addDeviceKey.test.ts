import { settingsFor, startSandbox, type Sandbox } from '../../../../sandbox/startSandbox';
import { mpcSettings } from '../../../../sandbox/mpc/settings';
import { loadCore } from 'src/testing/loadCore';

const { publicKey: servicePublicKey } = mpcSettings('');

describe('an account made with Google', () => {
  let sandbox: Sandbox;
  beforeEach(async () => {
    sandbox = await startSandbox();
  });
  afterEach(() => sandbox.close());

  /** What a sign-in with a new Google account does, up to the opened session. */
  async function signUp() {
    const { store } = await loadCore(settingsFor(sandbox.url));
    const { identityProvider } = await import('platform/identityProvider');
    const { authenticationApi } = await import('src/shared/api/authenticationApi');
    const { authenticationActions } = await import('src/Authentication/store');
    const { createKeyProof } = await import('../keys');
    const { createKeyPair } = await import('./deviceKey');
    const { claimIfNeeded, getOidcToken } = await import('./claimOidc');
    const { addressFromPublicKey, createProofs } = await import('./payloads');
    const { mpcApi } = await import('./mpcApi');
    const { getMpcSalt } = await import('../network');
    const { addKeyAction, sign } = await import('./sign');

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
    const { addDeviceKey } = await import('./addDeviceKey');
    await addDeviceKey(store);
    expect(store.getState().authentication.pendingAddKeyId).toBeDefined();
    expect(keysOf(accountId)).toContain(keyPair.publicKey);
  });

  it('goes on with a fresh token when the last one belongs to another key', async () => {
    const { store, token } = await signUp();
    const { KeyPair } = await import('../keys');
    const { privateKeyStore } = await import('src/shared/secure/secureStores');
    const { claimIfNeeded } = await import('./claimOidc');
    const another = KeyPair.random();
    await privateKeyStore.set(another.privateKey);
    const claimed = await claimIfNeeded(store, token, another);
    expect(claimed).not.toBe(token);
    expect(store.getState().authentication.claimedOidcTokenMeta?.publicKey).toBe(another.publicKey);
  });

  it('logs out when the identity is lost', async () => {
    const { store } = await signUp();
    const { identityProvider } = await import('platform/identityProvider');
    const { addDeviceKey } = await import('./addDeviceKey');
    await identityProvider.signOut();
    await addDeviceKey(store);
    expect(store.getState().session.session).toBeUndefined();
  });

  it('trusts only answers that the service itself has signed', async () => {
    const { KeyPair } = await import('../keys');
    const { createProofs, verifyMpcSignature } = await import('./payloads');
    const proof = createProofs(7, 'tøken', KeyPair.random()).claim();
    expect(verifyMpcSignature('00'.repeat(64), proof, { publicKey: servicePublicKey, salt: 7 })).toBe(false);
    expect(verifyMpcSignature('nonsense', proof, { publicKey: servicePublicKey, salt: 7 })).toBe(false);
  });
});
