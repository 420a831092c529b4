/*
 * Checks what the app requests, reports and stores around a start, a sign-in and a return to the
 * front. The evidence comes from three records: the request log, the journal of calls to services
 * such as analytics and engagement, and the browser's storage. Tests about time install the page
 * clock before they sign in, then move it by hand, so due times are reached without waiting.
 * Counts that must start from nothing are preceded by a control call that empties the request log.
 */
import type { JournalEntry } from '../platform/journal/types';
import { readStorage } from './browserStorage';
import { expect, test, type Wallet } from './fixtures';

const count = async (wallet: Wallet, match: string) => (await wallet.requests(match)).length;

/**
 * Flattens an entry, so that its details sit beside the call name: logEvent with a name in its
 * details becomes { call: 'logEvent', name }. The details are spread last, so a detail named call
 * would win.
 */
const told = async (wallet: Wallet, service: string) =>
  (await wallet.journal(service)).map(({ call, details }: JournalEntry) => ({
    call,
    ...(details as object),
  }));

const events = async (wallet: Wallet) =>
  (await told(wallet, 'firebaseAnalytics')).filter(({ call }) => call === 'logEvent');

test('a start without a session asks for the configuration alone, and tells no secret of its links', async ({
  wallet,
}) => {
  const link = 'roziv://telegram-connect?token=TOKEN123&pk=KEY123';
  // The script has to be registered before the page is opened, or the app would start without the
  // link and the referrer. The same secret link goes in both ways, and within the referrer it is
  // encoded twice.
  await wallet.page.addInitScript((world) => Object.assign(window, { rozivWorld: world }), {
    initialLink: `https://roziv.example/go?continueUrl=${encodeURIComponent(link)}`,
    installReferrer: encodeURIComponent(
      `vazUserId=77&utm_source=ad&initial_link=${encodeURIComponent(link)}`,
    ),
  });
  await wallet.open();

  for (const name of ['app_opened', 'app_launched', 'social_login_referrer_received']) {
    await expect.poll(() => events(wallet)).toContainEqual(expect.objectContaining({ name }));
  }
  const attribute = { call: 'setUserAttribute', name: 'ravovozod_user_id', value: '77' };
  expect(await told(wallet, 'engagement')).toContainEqual(attribute);
  // Read without a service name, the journal is searched as one text, so the token and the key may
  // not turn up in the details of any call in it.
  expect(JSON.stringify(await wallet.journal())).not.toMatch(/TOKEN123|KEY123/);
  expect(await readStorage(wallet.page)).not.toContain('KEY123');

  // Polling waits for the first request, and the exact counts then show that it was the sole one
  // under /wallet/ and that the chain wasn't asked.
  await expect.poll(() => count(wallet, 'config.json')).toBe(1);
  expect(await count(wallet, '/wallet/')).toBe(1);
  expect(await count(wallet, '/near/')).toBe(0);
});

test('what screens need is loaded after the sign-in, and again only when it has grown old', async ({
  wallet,
}) => {
  await wallet.page.clock.install();
  const games = [
    'feature_wallet_spin_the_wheel',
    'feature_trivia_api_access',
    'feature_nft_battle',
    'feature_hero_access',
  ];
  const flags = Object.fromEntries(games.map((flag) => [flag, true]));
  await wallet.signIn({ account: 'demo', flags });
  const reads = [
    'authentication_methods',
    'wheel.json',
    'pools/12',
    '/player',
    'polls/8',
    'topics/3',
    'accepted.json',
    'formula',
  ];
  for (const read of reads) await expect.poll(() => count(wallet, read), read).toBeGreaterThan(0);
  // The first NEAR balance turns the boosters' offer on, and starts no second pass for that.
  await expect(wallet.getByTestId('balance')).toBeVisible();
  expect(await count(wallet, 'authentication_methods')).toBe(1);

  // Empties the log, lets the time pass, brings the app back and counts what was read. The formula
  // is read again on both returns below, so its request marks that the new pass has begun.
  const after = async (time: string) => {
    await wallet.control('DELETE requests');
    await wallet.page.clock.fastForward(time);
    await wallet.leaveAndReturn();
    await expect.poll(() => count(wallet, 'formula')).toBe(1);
    return Promise.all(
      ['authentication_methods', 'deposits.json', 'wheel.json'].map((read) => count(wallet, read)),
    );
  };
  // A lone number is in seconds. After 1 second just the wheel is read again. After 40 more the
  // authentication methods have grown old too, while the deposits still haven't.
  expect(await after('01')).toEqual([0, 0, 1]);
  expect(await after('40')).toEqual([1, 0, 1]);
});

test('a key that has left the account ends the session, at the first check that is due', async ({
  wallet,
}) => {
  await wallet.page.clock.install();
  const { accountId } = await wallet.signIn();
  await wallet.leaveAndReturn();
  await expect.poll(() => count(wallet, 'view_access_key_list')).toBe(1);

  // The keys go once the first check is counted, so the app can learn of it from a later check
  // alone.
  wallet.sandbox.world.chain.change((state) => state.get(accountId)!.keys.clear());
  await wallet.page.clock.fastForward('02:00');
  await wallet.leaveAndReturn();
  await wallet.page.clock.fastForward('04:00');
  // Six minutes have passed, but the return at two minutes brought no check, so the key is still
  // stored. The next return makes the second request and ends the session.
  expect(await readStorage(wallet.page)).toContain('private_key');

  await wallet.leaveAndReturn();
  await expect.poll(() => readStorage(wallet.page)).not.toContain('private_key');
  expect(await count(wallet, 'view_access_key_list')).toBe(2);
});

test('a paid booster is followed until it is minted, and redeemed once', async ({ wallet }) => {
  await wallet.page.clock.install();
  const { accountId } = await wallet.signIn({
    balances: { ROZIV: '10', NEAR: '1' },
    prepare: (account) => wallet.control(`PUT boosters/${account.accountId}`, { state: 'bought' }),
  });
  await expect.poll(() => count(wallet, 'balance_boosters/card')).toBeGreaterThan(0);
  await wallet.control(`PUT boosters/${accountId}`, { state: 'minted' });

  // Each attempt moves the clock on by 3.5 seconds before it looks, so the app's own timers come
  // due while the test polls.
  const redeemed = expect.objectContaining({ name: 'balance_boosters_nft_redeem_succeeded' });
  await expect
    .poll(() => wallet.page.clock.fastForward(3500).then(() => events(wallet)))
    .toContainEqual(redeemed);
  // The account began with 10, so the booster added 250.
  expect(await wallet.chain.balance()).toBe('260');

  // The log is emptied first, or the transaction of the redemption would be counted. The formula
  // request shows that the restarted app is loading before the absence of a second transaction is
  // checked.
  await wallet.control('DELETE requests');
  await wallet.page.reload();
  await expect.poll(() => count(wallet, 'formula')).toBeGreaterThan(0);
  expect(await count(wallet, 'send_tx')).toBe(0);
});

test('the ad network and the engagement service learn who the user is, and of a change of mind', async ({
  wallet,
}) => {
  await wallet.control('PATCH settings', { isE2E: false });
  const { accountId, username } = await wallet.signIn({ flags: { feature_wallet_spin_the_wheel: true } });
  const consents = async () =>
    (await told(wallet, 'adNetwork')).filter(({ call }) => /setConsent|init/.test(call));
  // The array must match in length and order: consent is passed on before the network is
  // initialised, and neither happens twice.
  await expect.poll(consents).toMatchObject([{ isGiven: false }, { adUnits: ['REWARDED_VIDEO'] }]);
  expect(await told(wallet, 'adNetwork')).toContainEqual({ call: 'setUserId', id: `mainnet:${accountId}` });
  await expect
    .poll(() => told(wallet, 'engagement'))
    .toEqual(
      expect.arrayContaining([
        { call: 'setUserName', name: username },
        { call: 'setAppStatus', status: 'install' },
        { call: 'setUserAttribute', name: 'ROZIV_available', value: 12.4 },
      ]),
    );

  await wallet.control(`PATCH users/${accountId}`, { gdpr_consent: true });
  await wallet.page.reload();
  await expect
    .poll(async () => (await consents()).slice(-2))
    .toMatchObject([{ isGiven: true }, { call: 'init' }]);
  // The journal outlives the reload, which is why the last two calls were cut out above. It also
  // means that one status over both starts proves the second didn't report an install again.
  expect((await told(wallet, 'engagement')).filter(({ call }) => call === 'setAppStatus')).toHaveLength(1);
});
