/*
 * Runs `checkDeviceKey` against a sandbox chain and asks one question of it: is the user still
 * signed in afterwards? The tests change the key in the phone's store, the answers of the chain,
 * or both, through the wallet that is started afresh before each of them. Only a definite answer
 * that the phone cannot sign may end the session; silence, delay or a key on the move must not.
 */
import { authenticationActions } from 'src/Authentication/store/authenticationSlice';
import { onLockedOut } from 'src/Dashboard/store/security/lockOut';
import { sendDirectly } from 'src/Portfolio/store/send/directTransfer';
import { KeyPair } from 'src/shared/chain/keys';
import { keyStore } from 'src/shared/chain/keyStores';
import { fetchTokens } from 'src/shared/chain/tokens/tokensSlice';
import { whileKeysChange } from 'src/shared/secure/keyChanges';
import { privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import { startWallet } from 'src/testing/startWallet';
import type { Units } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import { balancesOf } from '../../../sandbox/chain/balances';
import { demoWallet } from '../../../sandbox/createWorld';
import { checkDeviceKey } from './checkDeviceKey';

let wallet: Awaited<ReturnType<typeof start>>;

async function start() {
  const { sandbox, store, control } = await startWallet();
  const ownKey = (await privateKeyStore.get())!;
  const accountId = store.getState().session.session!.account_id;
  return {
    sandbox,
    store,
    control,
    privateKeyStore,
    ownKey,
    accountId,
    // A random key is well formed but is not among the account's keys, so the chain has to be
    // asked to tell it from the right one.
    holdStrangeKey: () => privateKeyStore.set(KeyPair.random().privateKey),
    /** Tells whether the user is still signed in afterwards. */
    check: () =>
      checkDeviceKey(store)
        .catch(() => undefined)
        .then(() => Boolean(store.getState().session.session)),
  };
}

beforeEach(async () => void (wallet = await start()));
afterEach(() => wallet.sandbox.close());

it('keeps a user whose key is the account’s, and logs out one whose key is not', async () => {
  expect(await wallet.check()).toBe(true);
  await wallet.holdStrangeKey();
  expect(await wallet.check()).toBe(false);
});

// The account is gone from the chain in the first half and the requests are refused in the second.
// `check` swallows a failure, so true here covers both a check that ends quietly and one that
// rejects.
it('logs nobody out when the chain gives no answer, or does not know the account yet', async () => {
  await wallet.holdStrangeKey();
  const unknown = { jsonrpc: '2.0', id: 1, result: { keys: [] } };
  await wallet.control('POST answers', { match: 'view_access_key_list', status: 200, body: unknown });
  wallet.sandbox.world.chain.change((state) => state.delete(wallet.accountId));
  expect(await wallet.check()).toBe(true);

  await wallet.control('POST answers', { match: '/near/', status: 400, times: 20 });
  expect(await wallet.check()).toBe(true);
});

// The phone holds the right key throughout, but the staged list names a former one and the staged
// lookup denies it. The count of requests shows that such a denial is not taken as final.
it('asks again where the answering node lags behind the one that has just added the key', async () => {
  const answer = (result: object) => ({ status: 200, body: { jsonrpc: '2.0', id: 1, result } });
  const list = { keys: [{ public_key: 'ed25519:former' }] };
  await wallet.control('POST answers', { match: 'view_access_key_list', ...answer(list) });
  const missing = { error: 'access key does not exist while viewing' };
  await wallet.control('POST answers', { match: 'view_access_key', ...answer(missing) });
  expect(await wallet.check()).toBe(true);
  expect(await wallet.control('GET requests?match=view_access_key')).toHaveLength(3);
});

it('waits for work that is moving the key', async () => {
  await wallet.privateKeyStore.delete();
  // Not awaited, so that the check starts while the key is gone. Reading the store at once would
  // find nothing and log the user out. The error after the key is back shows that failed work does
  // not count against the user.
  void whileKeysChange(async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    await wallet.privateKeyStore.set(wallet.ownKey);
    throw new Error('A later step failed');
  }).catch(() => undefined);
  expect(await wallet.check()).toBe(true);
});

it('ignores a late answer about a key that has been replaced since', async () => {
  await wallet.holdStrangeKey();
  await wallet.control('POST answers', { match: 'view_access_key_list', delayMs: 500 });
  const check = wallet.check();
  // Waits until the request has gone out, so the check has already read the strange key when the
  // right one replaces it. The delayed answer is then about a key that the phone no longer holds.
  while ((await wallet.control<unknown[]>('GET requests?match=view_access_key_list')).length === 0);
  await wallet.privateKeyStore.set(wallet.ownKey);
  expect(await check).toBe(true);
});

it('logs out a user whose phone has lost the key', async () => {
  await wallet.privateKeyStore.delete();
  expect(await wallet.check()).toBe(false);
});

describe('with a kept phrase', () => {
  // Leaves the phrase as the one thing on the phone that can still open the account.
  const keepPhrase = async (phrase: string) => {
    await seedPhraseStore.set(phrase);
    await wallet.privateKeyStore.delete();
    // A restart forgets what the store had read.
    keyStore.clear();
  };

  it('finds a lost key again as soon as the chain answers, and can pay', async () => {
    await keepPhrase(demoWallet.phrase);
    // While the chain is silent, the key derived from the phrase cannot be confirmed, so the user
    // stays signed in and nothing is written to the key store.
    await wallet.control('POST answers', { match: '/near/', status: 400, times: 50 });
    expect(await wallet.check()).toBe(true);
    expect(await wallet.privateKeyStore.get()).toBeNull();

    await wallet.control('DELETE answers');
    expect(await wallet.check()).toBe(true);
    await wallet.store.dispatch(fetchTokens()).unwrap();
    const getBalance = () => Number(balancesOf(wallet.sandbox.world, 'maya.roziv.near').ROZIV);
    const before = getBalance();
    // Five whole tokens in the smallest units, at 18 decimals. The payment proves that the
    // recovered key really signs, beyond being present in the store.
    const five = `5${'0'.repeat(18)}` as Units;
    await sendDirectly(wallet.store, {
      token: { symbol: 'ROZIV' },
      receiverId: 'maya.roziv.near',
      amount: feeLess(five),
    });
    expect(getBalance()).toBe(before + 5);
  });

  it('takes none that the account does not have, and tells whom it logs out', async () => {
    const tell = jest.fn();
    const stop = onLockedOut(tell);
    // A valid, well-known phrase whose key the account does not list, so it must not be adopted.
    await keepPhrase(`${'abandon '.repeat(11)}about`);
    expect(await wallet.check()).toBe(false);
    expect(tell).toHaveBeenCalledTimes(1);
    stop();
  });
});

it('asks for a new key instead, where the signing service can add one', async () => {
  wallet.store.dispatch(
    authenticationActions.authenticatedWithFastAuthRecovery({ recoveryPublicKey: 'key' }),
  );
  // Set to true first, so that the false at the end can only come from the check.
  wallet.store.dispatch(authenticationActions.updateIsKeyAddedToChain(true));
  await wallet.privateKeyStore.delete();
  expect(await wallet.check()).toBe(true);
  expect(wallet.store.getState().authentication.isKeyAddedToChain).toBe(false);
});
