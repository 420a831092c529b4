/*
 * Fills the phone's secure store at different moments and checks that no session, wallet, new
 * phrase or trading key comes about whose secret could not be stored. Each test starts its own
 * wallet against a sandbox, sets `phone.isFull`, and runs the real sign-in, replacement or
 * registration code. What must not have happened is read from the store's state, the sandbox's
 * chain, or the requests that the sandbox has counted.
 */
import { identityProvider } from 'platform/identityProvider';
import { androidStore as phone } from 'platform/secureStore/androidForTests';
import { signInWithPhrase } from 'src/Authentication/signIn/keySignIn';
import { createWallet } from 'src/Authentication/signIn/walletRecovery';
import { settleKeptKeys } from 'src/Dashboard/store/security/keptKeys';
import { replaceSeedPhrase } from 'src/Dashboard/store/security/replaceSeedPhrase';
import { reloadMethods } from 'src/Dashboard/store/security/securityApi';
import { getUserTradingKey } from 'src/Portfolio/store/trade/orderlyAccount';
import { findRegistrationSteps } from 'src/Portfolio/trade/registration';
import { startWallet } from 'src/testing/startWallet';
import { demoWallet } from '../../../sandbox/createWorld';
import { deriveKeyPair } from '../chain/keys';
import { clearState } from '../store/clearState';

// The mock hands out the same object that is imported here as `phone`, so setting `isFull` or
// calling `restart` in a test acts on the store that the app's code writes to.
jest.mock('expo-secure-store', () => jest.requireActual('platform/secureStore/androidForTests').androidStore);
jest.mock('platform/secureStore', () => jest.requireActual('platform/secureStore/index.native'));

let wallet: Awaited<ReturnType<typeof startWallet>>;

beforeEach(async () => {
  phone.isFull = false;
  wallet = await startWallet();
});
afterEach(() => wallet.sandbox.close());

const count = async (match: string) =>
  (await wallet.control<unknown[]>(`GET requests?match=${match}`)).length;
const isSignedIn = () => Boolean(wallet.store.getState().session.session);

it.each(['before', 'after'] as const)(
  'opens no session whose key it can’t keep (phrase kept %s)',
  async (keep) => {
    await clearState(wallet.store.dispatch);
    phone.isFull = true;
    await expect(signInWithPhrase(wallet.store, demoWallet.phrase, { keep })).rejects.toThrow(
      'could not be stored',
    );
    expect(isSignedIn()).toBe(false);
  },
);

it('makes no wallet whose key it can’t keep', async () => {
  await clearState(wallet.store.dispatch);
  await identityProvider.signIn('google', 'alex@example.com');
  phone.isFull = true;
  await expect(createWallet({ store: wallet.store, hasVaz: false })).rejects.toThrow('could not be stored');
  // No request for `accounts` may have gone out either: an account made before its key is stored
  // would have a key that nobody holds.
  expect([isSignedIn(), await count('accounts')]).toEqual([false, 0]);
});

describe('replacing the phrase', () => {
  it('sends nothing', async () => {
    await wallet.store.dispatch(reloadMethods()).unwrap();
    const key = await deriveKeyPair(`${'abandon '.repeat(11)}about`);
    phone.isFull = true;
    expect((await replaceSeedPhrase(wallet.store, key)).type).toBe('failed');
    expect(await count('send_tx')).toBe(0);
  });

  it('has the new key after a restart when the phone is full only then', async () => {
    await wallet.store.dispatch(reloadMethods()).unwrap();
    const key = await deriveKeyPair(`${'abandon '.repeat(11)}about`);
    // Holds the answer back for half a second, which leaves a gap between the sending of the
    // transaction and its outcome in which the phone can fill up.
    await wallet.control('POST answers', { match: 'send_tx', delayMs: 500 });
    const replacement = replaceSeedPhrase(wallet.store, key);
    // Each round awaits a request to the sandbox, which lets the replacement go on meanwhile. The
    // loop ends once the transaction has been sent, so the new key was stored while there was
    // still room.
    while ((await count('send_tx')) === 0);
    phone.isFull = true;
    // Not 'failed' as in the test above: the transaction is already out and may have changed the
    // account's keys.
    expect((await replacement).type).toBe('undecided');
    phone.restart();
    phone.isFull = false;
    await settleKeptKeys(wallet.store);
    phone.restart();
    expect([phone.getItem('private_key'), phone.getItem('seed_phrase')]).toEqual([
      key.secretKey,
      key.seedPhrase,
    ]);
  });
});

it('announces no key for trades that it can’t keep', async () => {
  const getKeys = async () => [
    wallet.sandbox.world.chain.head.state.get(demoWallet.accountId)!.keys.size,
    await wallet.store.dispatch(getUserTradingKey()).unwrap(),
  ];
  // The deposit is run on its own, with room on the phone; only the two steps after it are tried
  // on a full one.
  const [deposit, ...steps] = await findRegistrationSteps(wallet.store);
  await deposit!.operation();
  expect(steps).toHaveLength(2);
  for (const { operation } of steps) {
    const before = await getKeys();
    phone.isFull = true;
    await expect(operation()).rejects.toBeDefined();
    // Neither the number of keys on the chain nor the trading key known to the app may differ
    // after the failed attempt. The same operation must then succeed once there is room.
    expect(await getKeys()).toEqual(before);
    phone.isFull = false;
    await operation();
    expect(await getKeys()).not.toEqual(before);
  }
  phone.restart();
  expect([phone.getItem('orderly_access_key'), phone.getItem('orderly_trading_key')]).not.toContain(null);
});
