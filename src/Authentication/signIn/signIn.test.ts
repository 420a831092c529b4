import { identityProvider } from 'platform/identityProvider';
import { secureStore } from 'platform/secureStore';
import { updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { sendToken } from 'src/shared/chain/sendToken';
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { legacySecureKeyStore, privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import { clearState } from 'src/shared/store/clearState';
import { balancesOf } from '../../../sandbox/chain/balances';
import { keyFromPhrase } from '../../../sandbox/chain/keyPairs';
import { demoWallet } from '../../../sandbox/createWorld';
import { findIdentity } from '../../../sandbox/identity/identities';
import { linkIdentity } from '../../../sandbox/identity/linkedAccounts';
import { recoveryKeyOf } from '../../../sandbox/mpc';
import { settingsFor, startSandbox, type Sandbox } from '../../../sandbox/startSandbox';
import { loadCore } from 'src/testing/loadCore';
import type { Units } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import { authenticationActions, getHasFastAuthRecovery } from '../store';

jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 100)),
}));

let mockDeadline = 30_000;
jest.mock('src/shared/chain/patience', () => ({
  ...jest.requireActual('src/shared/chain/patience'),
  get DEADLINE() {
    return mockDeadline;
  },
}));

const UNKNOWN_PHRASE = `${'abandon '.repeat(11)}about`;
const demoKey = keyFromPhrase(demoWallet.phrase).toString();

let sandbox: Sandbox;
afterEach(() => sandbox.close());

async function startSignedOut() {
  sandbox = await startSandbox();
  const { store } = await loadCore(settingsFor(sandbox.url));
  await clearState(store.dispatch);
  const recovery = await import('./walletRecovery');

  return {
    store,
    seedPhraseStore,
    ...(await import('./keySignIn')),
    accountId: () => store.getState().session.session?.account_id,
    secrets: async () => [await privateKeyStore.get(), await seedPhraseStore.get()],
    refuseWriteOf(refused: string) {
      const setItem = secureStore.setItem.bind(secureStore);
      jest.spyOn(secureStore, 'setItem').mockImplementation(async (name, value, options) => {
        if (name === refused) throw new Error(`Cannot keep ${value}`);
        return setItem(name, value, options);
      });
    },
    planAnswer: (answer: object) =>
      fetch(`${sandbox.url}/control/answers`, { method: 'POST', body: JSON.stringify(answer) }),
    async recoverAs(email: string) {
      const { uid } = await identityProvider.signIn('google', email);
      await recovery.recoverWallet({ store, hasVaz: false }, 'google', uid);
      return store.getState().authentication.socialSignInState;
    },
    createWallet: () => recovery.createWallet({ store, hasVaz: false }),
  };
}

describe('with a key or a phrase', () => {
  it('signs payments with a key that was typed without its prefix, and drops what was left from before', async () => {
    const { store, signInWithKey, secrets, seedPhraseStore } = await startSignedOut();
    await seedPhraseStore.set(UNKNOWN_PHRASE);
    await legacySecureKeyStore.set({ seedPhrase: UNKNOWN_PHRASE });
    const recoveryPublicKey = 'ed25519:another';
    store.dispatch(authenticationActions.authenticatedWithFastAuthRecovery({ recoveryPublicKey }));
    await signInWithKey(store, demoKey.replace('ed25519:', ''));
    expect([...(await secrets()), await legacySecureKeyStore.get()]).toEqual([demoKey, null, null]);
    expect(getHasFastAuthRecovery(store.getState())).toBe(false);

    await store.dispatch(fetchTokens()).unwrap();
    await store.dispatch(updateBalances()).unwrap();
    const five = `5${'0'.repeat(18)}` as Units;
    const payment = {
      amount: feeLess(five),
      transaction: { receiverId: 'maya.roziv.near' },
    };
    await store.dispatch(sendToken({ ...payment, isWalletRegistered: true })).unwrap();
    expect(balancesOf(sandbox.world, 'maya.roziv.near').ROZIV).toBe('315');
  });

  it.each(['before', 'after'] as const)(
    'leaves nothing of a refused phrase that is kept %s',
    async (keep) => {
      const { store, signInWithPhrase, secrets, accountId } = await startSignedOut();
      await expect(signInWithPhrase(store, UNKNOWN_PHRASE, { keep })).rejects.toMatchObject({
        errors: [{ code: 'account_not_found' }],
      });
      expect(await secrets()).toEqual([null, null]);

      await signInWithPhrase(store, demoWallet.phrase.toUpperCase(), { keep });
      expect([accountId(), ...(await secrets())]).toEqual([demoWallet.accountId, demoKey, demoWallet.phrase]);
    },
  );

  it('starts no sign-in beside a running one or an open session, and queues none', async () => {
    const { store, signInWithKey, signInWithPhrase, secrets } = await startSignedOut();
    const other = () => signInWithKey(store, keyFromPhrase(UNKNOWN_PHRASE).toString());
    const first = signInWithPhrase(store, demoWallet.phrase, { keep: 'after' });
    expect([await other(), await first, await other()]).toEqual([false, true, false]);
    expect(await secrets()).toEqual([demoKey, demoWallet.phrase]);
  });

  it('keeps the key of an open session when the phone refuses the phrase, and tells nobody the phrase', async () => {
    const { store, signInWithPhrase, secrets, accountId, refuseWriteOf } = await startSignedOut();
    const report = jest.spyOn((await import('platform/crashReporter')).crashReporter, 'notify');
    refuseWriteOf('seed_phrase');
    expect(await signInWithPhrase(store, demoWallet.phrase, { keep: 'after' })).toBe(true);
    expect([accountId(), ...(await secrets())]).toEqual([demoWallet.accountId, demoKey, null]);
    expect(report).toHaveBeenCalledTimes(1);
    expect(String(report.mock.calls)).not.toContain(demoWallet.phrase);
  });

  it('opens no session when the phone refuses the key, and tells nobody the key', async () => {
    const { store, signInWithKey, accountId, refuseWriteOf } = await startSignedOut();
    refuseWriteOf('private_key');
    await expect(signInWithKey(store, demoKey)).rejects.toThrow(
      /^The key could not be stored on this phone$/,
    );
    expect(accountId()).toBeUndefined();
  });
});

describe('with Google', () => {
  const linkDemoWalletTo = (email: string) => {
    const identity = findIdentity(sandbox.world, 'google', email);
    linkIdentity(sandbox.world, identity, demoWallet.accountId);
    const key = recoveryKeyOf(identity.uid).getPublicKey().toString();
    sandbox.world.chain.change((state) =>
      state.get(demoWallet.accountId)!.keys.set(key, { nonce: 1n, permission: 'FullAccess' }),
    );
  };

  it('opens an older account for the identity that was added to it, and for no other', async () => {
    const { recoverAs, accountId } = await startSignedOut();
    linkDemoWalletTo('sandy@work.example');
    expect([await recoverAs('sandy@example.com'), accountId()]).toEqual([
      'account_already_exists',
      undefined,
    ]);
    expect([await recoverAs('sandy@work.example'), accountId()]).toEqual(['preparing', demoWallet.accountId]);
  });

  it.each(['claim_oidc', 'existing_accounts', 'user_credentials', 'mpc/sign', 'authentications'])(
    'gives up when %s gets no answer, and lets the user try again',
    async (match) => {
      const { recoverAs, planAnswer, secrets, accountId } = await startSignedOut();
      linkDemoWalletTo('sandy@work.example');
      await planAnswer({ match, delayMs: 5000 });
      mockDeadline = 500;
      await expect(recoverAs('sandy@work.example')).rejects.toBeDefined();
      mockDeadline = 30_000;
      expect(await secrets()).toEqual([null, null]);
      await recoverAs('sandy@work.example');
      expect(accountId()).toBe(demoWallet.accountId);
    },
  );

  it('leaves no key after a creation that broke off, and finishes it at the next attempt', async () => {
    const { store, recoverAs, createWallet, planAnswer, secrets, accountId } = await startSignedOut();
    expect(await recoverAs('alex@example.com')).toBe('confirming');
    await planAnswer({ match: 'authentications', status: 500 });
    await expect(createWallet()).rejects.toBeDefined();
    expect(await secrets()).toEqual([null, null]);
    expect(store.getState().authentication.hasFastAuthRecovery).toBe(false);

    // The server has the account by now, and the token belongs to the key that is gone.
    await createWallet();
    expect(accountId()).toMatch(/^[0-9a-f]{64}$/);
  });
});
