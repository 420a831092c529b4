import { createIntl } from 'react-intl';
import { identityProvider } from 'platform/identityProvider';
import { secureStore } from 'platform/secureStore';
import { checkDeviceKey } from 'src/App/hooks/checkDeviceKey';
import { authenticationActions } from 'src/Authentication/store';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { clearState } from 'src/shared/store/clearState';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { demoWallet } from '../../../../sandbox/createWorld';
import { findIdentity } from '../../../../sandbox/identity/identities';
import { linkIdentity, unlinkIdentity } from '../../../../sandbox/identity/linkedAccounts';
import { accountRecords } from '../../../../sandbox/wallet/accountRecords';
import { newRecord } from '../../../../sandbox/wallet/wallets';
import { useRelayedRemoval } from '../../components/Security/RemoveAuthMethodBottomSheet/useRelayedRemoval';
import { useRemoveSocialRecovery } from '../../components/Security/RemoveMagicKeyBottomSheet/hooks/useRemoveSocialRecovery';
import { hasAccessKey, removeKey } from './accessKeys';
import { addSocialRecovery } from './addSocialRecovery';
import { keepKey, settleKeptKeys } from './keptKeys';
import { finishRemoval, removeSocialRecovery } from './removeSocialRecovery';
import { replaceSeedPhrase } from './replaceSeedPhrase';
import { reportNewPhrase } from './reportNewPhrase';
import { editMethods, reloadMethods } from './securityApi';

const mockToast = { show: jest.fn() };
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual('src/shared/toasts'),
  useToast: () => mockToast,
}));

let wallet: Awaited<ReturnType<typeof start>>;

async function start() {
  const { sandbox, store, control } = await startWallet();
  const keys = await import('src/shared/chain/keys');
  const stores = await import('src/shared/secure/secureStores');
  await stores.seedPhraseStore.set(demoWallet.phrase);
  const readList = () => store.dispatch(reloadMethods()).unwrap();
  await readList();
  return {
    sandbox,
    store,
    control,
    secureStore,
    readList,
    ...stores,
    old: await keys.deriveKeyPair(demoWallet.phrase),
    first: await keys.deriveKeyPair(`${'abandon '.repeat(11)}about`),
    second: await keys.deriveKeyPair(`${'zoo '.repeat(11)}wrong`),
    replace: (key: Parameters<typeof replaceSeedPhrase>[1]) => replaceSeedPhrase(store, key),
    check: () => checkDeviceKey(store).catch(() => undefined),
    chainKeys: () => [...sandbox.world.chain.head.state.get(demoWallet.accountId)!.keys.keys()],
    count: async (match: string) =>
      (await control<unknown[]>(`GET requests?match=${encodeURIComponent(match)}`)).length,
  };
}

beforeEach(async () => void (wallet = await start()));
afterEach(() => wallet.sandbox.close());

/** Gives what makes the secure store work again. */
function refuseWrites(item: string): () => void {
  const { setItem } = wallet.secureStore;
  const spy = jest.spyOn(wallet.secureStore, 'setItem').mockImplementation(async (name, ...rest) => {
    if (name === item) throw new Error('The secure store is locked');
    return setItem(name, ...rest);
  });
  return () => spy.mockRestore();
}

async function expectToHold({ publicKey, secretKey, seedPhrase }: typeof wallet.old) {
  expect(wallet.store.getState().session.session).toBeTruthy();
  expect(wallet.chainKeys()).toEqual([publicKey]);
  expect([await wallet.privateKeyStore.get(), await wallet.seedPhraseStore.get()]).toEqual([
    secretKey,
    seedPhrase,
  ]);
}

describe('replacing the phrase', () => {
  it('sends nothing when the new key can’t be kept', async () => {
    refuseWrites('kept_keys');
    expect((await wallet.replace(wallet.first)).type).toBe('failed');
    expect(await wallet.count('send_tx')).toBe(0);
    await expectToHold(wallet.old);
  });

  it('is a plain failure when the chain refuses', async () => {
    await wallet.control(`PATCH balances/${demoWallet.accountId}`, { NEAR: '0' });
    expect((await wallet.replace(wallet.first)).type).toBe('failed');
    await expectToHold(wallet.old);
  });

  it.each(['private_key', 'seed_phrase'])('survives a refused write of %s', async (item) => {
    const mend = refuseWrites(item);
    expect((await wallet.replace(wallet.first)).type).toBe('undecided');
    await wallet.check();
    mend();
    await wallet.check();
    await settleKeptKeys(wallet.store);
    await expectToHold(wallet.first);
    expect(await wallet.keptKeysStore.get()).toBeNull();
  });

  it('logs nobody out while the question for a kept key has no answer', async () => {
    await keepKey(wallet.store, demoWallet.accountId, wallet.first);
    await wallet.seedPhraseStore.delete();
    await wallet.privateKeyStore.delete();
    await wallet.control('POST answers', { match: '/near/', status: 400, times: 20 });
    await wallet.check();
    expect(wallet.store.getState().session.session).toBeTruthy();

    await wallet.control('DELETE answers');
    await wallet.check();
    expect(wallet.store.getState().session.session).toBeFalsy();
    expect(await wallet.keptKeysStore.get()).toBeNull();
  });

  it('keeps the user and the new phrase while the last final block still shows the old key', async () => {
    const body = { jsonrpc: '2.0', id: 1, result: { keys: [{ public_key: wallet.old.publicKey }] } };
    await wallet.control('POST answers', { match: 'view_access_key_list', status: 200, body });
    await Promise.all([wallet.replace(wallet.first), wallet.check()]);
    await expectToHold(wallet.first);
  });

  it('lets a phone that had signed in with Google hear that its new phrase was taken off the account', async () => {
    const { store, old, first, sandbox } = wallet;
    const recovery = { recoveryPublicKey: wallet.second.publicKey };
    store.dispatch(authenticationActions.authenticatedWithFastAuthRecovery(recovery));
    store.dispatch(authenticationActions.updateIsKeyAddedToChain(true));
    await wallet.replace(first);
    await wallet.check();
    await expectToHold(first);

    sandbox.world.chain.change((state) => {
      const { keys } = state.get(demoWallet.accountId)!;
      keys.set(old.publicKey, keys.get(first.publicKey)!);
      keys.delete(first.publicKey);
    });
    await wallet.check();
    expect(store.getState().session.session).toBeFalsy();
    expect(wallet.chainKeys()).toEqual([old.publicKey]);
  });

  it('finds that an earlier attempt is the one that went through', async () => {
    const mend = refuseWrites('private_key');
    await wallet.replace(wallet.first);
    mend();
    expect(await wallet.replace(wallet.second)).toEqual({
      type: 'replaced',
      publicKey: wallet.first.publicKey,
    });
    await expectToHold(wallet.first);
  });

  it('stores nothing for a user who has logged out meanwhile', async () => {
    await wallet.control('POST answers', { match: 'send_tx', delayMs: 500 });
    const replacement = wallet.replace(wallet.first);
    while ((await wallet.count('send_tx')) === 0);
    await clearState(wallet.store.dispatch);
    await replacement;
    for (const entry of [wallet.privateKeyStore, wallet.seedPhraseStore, wallet.keptKeysStore]) {
      expect(await entry.get()).toBeNull();
    }
  });

  it.each([false, true])(
    'tells the server later when its answer was an error (carried out: %s)',
    async (carriedOut) => {
      const match = 'POST /wallet/api/v1/security';
      await wallet.control('POST answers', { match, status: 500, carriedOut });
      expect((await wallet.replace(wallet.first)).type).toBe('replaced');
      for (const _start of [1, 2]) await reportNewPhrase(wallet.store, { looksFirst: true });
      expect(await wallet.count(match)).toBe(carriedOut ? 1 : 2);
      expect(await wallet.readList()).toMatchObject([{ public_key: wallet.first.publicKey }]);
    },
  );
});

it.each(['result', 'error'])(
  'knows a missing key that the node reports as %s from a node that is down',
  async (missingKeyAs) => {
    const ask = ({ publicKey }: { publicKey: string }) =>
      wallet.store.dispatch(hasAccessKey(publicKey)).unwrap();
    await wallet.control('PATCH near', { missingKeyAs });
    expect([await ask(wallet.old), await ask(wallet.first)]).toEqual([true, false]);
    await wallet.control('POST answers', { match: '/near/', status: 400, times: 20 });
    await expect(ask(wallet.first)).rejects.toBeDefined();
  },
);

it('has no list to change after an empty answer, and goes on', async () => {
  await wallet.control('POST answers', { match: 'methods', status: 200, body: { data: null } });
  await wallet.readList();
  expect(() => wallet.store.dispatch(editMethods((list) => [...list]))).not.toThrow();
});

describe('Magic Keys', () => {
  const getAddingState = () => wallet.store.getState().security.addingSocialRecoveryState;
  const taken = 'Diese Anmeldung öffnet schon eine andere Wallet';
  const german = createIntl({
    locale: 'de',
    messages: { 'Dashboard.store.security.addSocialRecovery.identityTaken': taken },
    onError: () => undefined,
  });

  async function add(method: 'google' | 'apple', whilePending?: () => Promise<unknown>) {
    await identityProvider.signIn(method, 'kim@example.com');
    await addSocialRecovery(wallet.store, method, german);
    await whilePending?.();
    while (getAddingState() === 'activating') await new Promise((resolve) => setTimeout(resolve, 20));
    return getAddingState();
  }

  it('waits for a pending key, and only posts the method at a second try', async () => {
    await wallet.control('PATCH key_additions', { isHeld: true });
    await wallet.control('POST answers', { match: 'POST /wallet/api/v1/security', status: 500 });
    const release = async () => {
      while ((await wallet.count('fast_auth/keys/')) === 0);
      await wallet.control('PATCH key_additions', { isHeld: false });
    };
    expect(await add('google', release)).toBe('failed');
    expect(await add('google')).toBe('enabled');
    expect(await wallet.count('fast_auth/keys.json')).toBe(1);
    expect(await wallet.readList()).toHaveLength(2);
  });

  it('gives no key to a sign-in that opens another wallet, unless the server can’t tell', async () => {
    const { world } = wallet.sandbox;
    const kim = (provider: string) => findIdentity(world, provider, 'kim@example.com');
    accountRecords(world).set('kim.near', { ...newRecord('kim.near', 'kim'), email: 'kim@example.com' });

    // The e-mail address alone says nothing of this sign-in.
    expect(await add('apple')).toBe('enabled');
    linkIdentity(world, kim('google'), 'kim.near');
    expect(await add('google')).toBe('failed');
    expect(wallet.store.getState().security).toMatchObject({
      errorMessage: taken,
      method: undefined,
    });
    expect(wallet.chainKeys()).toHaveLength(2);

    unlinkIdentity(world, kim('google'));
    await wallet.control('POST answers', { match: 'existing_accounts', status: 500 });
    expect(await add('google')).toBe('enabled');
    expect(wallet.chainKeys()).toHaveLength(3);
  });

  it('finds in the list what was done without an answer, also where the phone starts no service', async () => {
    const loseAnswer = (method: string, path = 'security') =>
      wallet.control('POST answers', {
        match: `${method} /wallet/api/v1/${path}`,
        status: 500,
        carriedOut: true,
      });
    jest.spyOn(BackgroundTasks, 'execute').mockRejectedValueOnce(new Error('No service'));
    await loseAnswer('POST', 'fast_auth/keys');
    await loseAnswer('POST');
    expect(await add('google')).toBe('enabled');
    expect(wallet.store.getState().runningPayments.payments).toEqual({});

    const [, google] = await wallet.readList();
    await loseAnswer('DELETE');
    await removeSocialRecovery(wallet.store, google!);
    expect(await wallet.readList()).toHaveLength(1);
  });

  it('takes only the record of a deleted key off the list after a restart', async () => {
    await add('google');
    await add('apple');
    const [phrase, google, apple] = await wallet.readList();
    await wallet.store.dispatch(removeKey(google!.recovery_public_key!)).unwrap();
    await finishRemoval(wallet.store);
    expect(await wallet.readList()).toEqual([phrase, apple]);
  });

  it('removes one of the last two methods, with its key, when both are asked for at once', async () => {
    await add('google');
    await add('apple');
    const [, google, apple] = await wallet.readList();
    wallet.store.dispatch(editMethods(() => [google!, apple!]));

    const ends = await Promise.allSettled(
      [google, apple].map((method) => removeSocialRecovery(wallet.store, method!)),
    );
    expect(ends.map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
    expect(wallet.chainKeys()).toEqual([wallet.old.publicKey, apple!.recovery_public_key]);
    expect(wallet.store.getState().security.hiddenAuthenticationMethodsIds).toEqual([]);
  });

  it('lets the relayer remove a method only while another key is on the chain', async () => {
    await add('google');
    const list = await wallet.readList();
    const [phrase, google] = [list[0]!, list[1]!];
    const check = async (removed: typeof phrase, other: typeof phrase) => {
      wallet.store.dispatch(editMethods(() => [removed, other]));
      const { result, unmount } = mountHook(wallet.store, () =>
        useRelayedRemoval(removed, { success: {}, fail: {} }),
      );
      unmount();
      return result.current.check();
    };

    await check(phrase, google);
    await expect(check(google, { ...google, id: 9, type: 'apple' })).rejects.toThrow('single auth method');
    await wallet.store.dispatch(removeKey(google.recovery_public_key!)).unwrap();
    await expect(check(phrase, google)).rejects.toThrow('single auth method');
    await wallet.control('POST answers', { match: '/near/', status: 400, times: 20 });
    await expect(check(google, phrase)).rejects.toBeDefined();
  });

  it('can be added, removed and added again at once while nodes lag behind', async () => {
    await wallet.control('PATCH near', { behind: [2500] });
    expect(await add('google')).toBe('enabled');
    // The answer to a repeat of the request.
    await wallet.control('POST answers', {
      match: 'POST /wallet/api/v1/fast_auth/keys',
      status: 422,
      carriedOut: true,
    });
    expect(await add('apple')).toBe('enabled');
    const [, google, apple] = await wallet.readList();
    await removeSocialRecovery(wallet.store, google!);
    expect(wallet.chainKeys()).toEqual([wallet.old.publicKey, apple!.recovery_public_key]);
    expect(await add('google')).toBe('enabled');
    expect([wallet.chainKeys().length, (await wallet.readList()).length]).toEqual([3, 3]);
  });

  it('says nothing of a removal that a log-out has cut off', async () => {
    await add('google');
    const [, google] = await wallet.readList();
    let removal: Promise<unknown> | undefined;
    jest.spyOn(BackgroundTasks, 'execute').mockImplementation(async (task) => void (removal = task()));

    mountHook(wallet.store, useRemoveSocialRecovery).result.current(google!);
    await Promise.all([clearState(wallet.store.dispatch), removal]);
    expect([mockToast.show.mock.calls, wallet.chainKeys().length]).toEqual([[], 2]);
  });

  it('keeps the last working key when the other is gone from the chain but not from the list', async () => {
    await add('google');
    await add('apple');
    const [, google, apple] = await wallet.readList();
    await wallet.control('POST answers', { match: 'DELETE /wallet/api/v1/security', status: 500 });
    await expect(removeSocialRecovery(wallet.store, google!)).rejects.toBeDefined();
    wallet.store.dispatch(editMethods(() => [google!, apple!]));

    await expect(removeSocialRecovery(wallet.store, apple!)).rejects.toThrow('single auth method');
    expect(wallet.chainKeys()).toEqual([wallet.old.publicKey, apple!.recovery_public_key]);
  });
});
