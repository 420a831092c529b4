/*
 * Walks through the ways into a wallet: phrase, private key, username, companion app, Google and
 * Apple, and then the first welcome. A test prepares the sandbox through control or directly in
 * its world, acts on the page, and compares three records: the requests, the logged events and
 * what the browser keeps. Flags, settings and prepared answers have to be in place before the step
 * that meets them. Since keys and phrases pass through these screens, several tests end by
 * searching the traces for them.
 */
import { keyFromPhrase } from '../sandbox/chain/keyPairs';
import { readSignedDelegate } from '../sandbox/chain/relay';
import { demoWallet } from '../sandbox/createWorld';
import { keyAddedBy } from '../sandbox/wallet/keyAdditions';
import { addWallet } from '../sandbox/wallet/wallets';
import type { AuthenticationRequest } from '../src/shared/api/authenticationApi';
import { readStorage } from './browserStorage';
import { expect, test, type Wallet } from './fixtures';
import { RELAYED, addGoogle, tap, writeDownAddition } from './securitySteps';
import { SLOW, expectRoute, swipe } from './steps';

/**
 * Eleven times the same word and then another make twelve words, the length that the secret-phrase
 * screen asks for. It is the well-known test phrase, and no wallet in the sandbox belongs to it
 * until a test adds one.
 */
const TEST_PHRASE = `${'abandon '.repeat(11)}about`;
/**
 * The key that the app has to derive from the phrase above, however that was typed.
 */
const TEST_PUBLIC_KEY = 'ed25519:6j4b6zUaty6fD1awqcGCCU9JYGCWYUgdJhQrzfZhqE25';
const SECRET_ITEMS = /private_key|seed_phrase/;

/** Screens beneath the one in front have such a field too. */
const field = (wallet: Wallet) => wallet.getByTestId('secretInput').last();
/**
 * A name given as text matches any part of the label, regardless of case, so 'Google' also finds
 * 'Continue with Google'. The last match belongs to the screen in front.
 */
const press = (wallet: Wallet, name: string | RegExp) => wallet.getByRole('button', { name }).last().click();

/**
 * The link is sent only after the first screen has appeared, because it needs a running app to
 * receive it.
 */
async function open(wallet: Wallet, link?: string) {
  await wallet.open();
  await wallet.getByTestId('loginOtherMethods').waitFor();
  if (link) await wallet.around('openLink', link);
}

async function continueWith(wallet: Wallet, text: string) {
  await field(wallet).fill(text);
  await wallet.getByTestId('continueActionButton').click();
}

const authentications = async (wallet: Wallet) =>
  (await wallet.requests('authentications.json')).map(({ body }) => body as AuthenticationRequest);

/** The account that was last opened with Google or Apple. */
async function openedAccount(wallet: Wallet): Promise<string> {
  const request = (await authentications(wallet)).at(-1);
  // The account is the sender of the signed action. A sign-in that sends no such action would make
  // this throw, so call it only after one with a provider.
  return readSignedDelegate(request!.signed_delegate_action!)!.delegateAction.senderId;
}

/**
 * Cuts the prefix off and puts the parameters beside the name: with 'universal_login_', the event
 * 'universal_login_error' becomes { name: 'error', option, message }. Events keep the order in
 * which they were logged.
 */
async function events(wallet: Wallet, prefix: string) {
  const journal = (await wallet.around('readJournal')) as { service: string; details?: unknown }[];
  return journal
    .filter(({ service }) => service === 'firebaseAnalytics')
    .map(({ details }) => details as { name?: string; params?: object })
    .filter(({ name }) => name?.startsWith(prefix))
    .map(({ name, params }) => ({ name: name!.slice(prefix.length), ...params }));
}

/** Everything that outlives the page or leaves it for a vendor. */
async function expectNoTrace(wallet: Wallet, ...secrets: string[]) {
  // Gathers the address, the history state, the storage and the journal in one text, so a secret
  // is found wherever it sits.
  const traces = JSON.stringify([
    await wallet.page.evaluate(() => [location.href, history.state]),
    await readStorage(wallet.page),
    await wallet.around('readJournal'),
  ]);
  // A key may be kept without its prefix, so only the part after it is searched for.
  for (const secret of secrets) expect(traces).not.toContain(secret.replace('ed25519:', ''));
}

/**
 * Expects the sheet with the terms to be open already. The button must stay disabled after the
 * first consent alone and work after both.
 */
async function createWallet(wallet: Wallet) {
  const create = wallet.getByRole('button', { name: 'Create my wallet' });
  await wallet.getByText('I confirm I am not from:').click();
  await expect(create).toBeDisabled();
  await wallet.getByRole('switch', { name: 'I accept the terms' }).click();
  await create.click();
  await expectRoute(wallet, 'Home');
}

test('a phrase in capitals and with double spaces signs in under "Other methods"', async ({ wallet }) => {
  await open(wallet);
  await wallet.getByTestId('loginOtherMethods').click();
  const typed = TEST_PHRASE.toUpperCase().replaceAll(' ', '  ');
  await continueWith(wallet, typed);
  await expect(wallet.getByRole('alert')).toContainText('Secret phrase is incorrect or was not found.');
  // The field keeps the capitals and double spaces. They are evened out only for the attempt
  // itself.
  await expect(field(wallet)).toHaveValue(typed);
  expect(await readStorage(wallet.page)).not.toMatch(SECRET_ITEMS);

  // Adds the wallet straight to the sandbox's world. The text in the field stays the same, so the
  // second attempt succeeds only because the account now exists.
  addWallet(wallet.sandbox.world, 'tess', {}, TEST_PHRASE);
  await field(wallet).press('Enter');
  await expectRoute(wallet, 'Home');
  // One request for each attempt, both with the key of the properly written phrase.
  expect((await authentications(wallet)).map(({ public_key }) => public_key)).toEqual([
    TEST_PUBLIC_KEY,
    TEST_PUBLIC_KEY,
  ]);
  // Filling the field in one go counts as a paste. The option is detected once, not again for the
  // second attempt, since the text hasn't changed.
  expect(await events(wallet, 'universal_login_')).toEqual([
    { name: 'alternative_clicked' },
    { name: 'input_pasted' },
    ...['option_detected', 'continue_clicked'].map((name) => ({ name, option: 'seed_phrase' })),
    { name: 'error', option: 'seed_phrase', message: 'Account not found' },
    ...['continue_clicked', 'succeeded'].map((name) => ({ name, option: 'seed_phrase' })),
  ]);
  // Both spellings are searched for, as the typed text could leak just as well as the corrected
  // one.
  await expectNoTrace(wallet, 'abandon', 'ABANDON');
});

test('the field waits before it overrules a picked option or calls a text wrong', async ({ wallet }) => {
  // The clock must be replaced before the app loads, or its timers would run on real time.
  await wallet.page.clock.install();
  await open(wallet, 'roziv://login');
  const chip = (name: string) => wallet.getByRole('radio', { name });
  await chip('Private key').click();
  await expect(field(wallet)).toHaveAttribute('placeholder', 'Type private key');

  // From here time stands still and moves only through runFor. After 3.4 seconds the picked option
  // still holds, after 6.8 it has been let go without a complaint, and after 7.1 the complaint is
  // there.
  await wallet.page.clock.pauseAt(Date.now() + 60_000);
  await field(wallet).fill('one two three');
  await wallet.page.clock.runFor(3400);
  await expect(chip('Private key')).toBeChecked();
  await wallet.page.clock.runFor(3400);
  await expect(chip('Private key')).not.toBeChecked();
  await expect(wallet.getByRole('alert')).toHaveCount(0);
  await wallet.page.clock.runFor(300);
  await expect(wallet.getByRole('alert')).toContainText('Type a valid access method');
});

test('the secret-phrase screen checks the form, keeps what was typed, and limits attempts', async ({
  wallet,
}) => {
  await wallet.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  // Restoration of screens is on, so that the search for traces at the end also covers a saved
  // navigation state.
  await wallet.control('PATCH flags', {
    feature_max_login_attempts_per_minute: 3,
    feature_navigation_state_restoration: true,
  });
  await open(wallet);
  await wallet.navigate('SecretPhraseLogin');
  const tryWith = async (text: string, complaint: string) => {
    await field(wallet).fill(text);
    await press(wallet, 'Log in');
    await expect(wallet.getByText(complaint)).toBeAttached();
    await expect(field(wallet)).toHaveValue(text);
  };
  // Unlike the field under "Other methods", this screen turns capitals and double spaces away
  // instead of evening them out.
  await tryWith(TEST_PHRASE.toUpperCase(), 'Secret phrase should be 12 words');
  await tryWith(TEST_PHRASE.replace(' ', '  '), 'You have two spaces somewhere');
  await tryWith(TEST_PHRASE, 'Account not found');
  // An answer that isn't from the API itself must read as a connection problem and not as a wrong
  // phrase.
  await wallet.control('POST answers', { match: 'authentications', status: 502, body: 'Bad gateway' });
  await tryWith(TEST_PHRASE, 'check your internet connection');
  expect(await readStorage(wallet.page)).not.toMatch(SECRET_ITEMS);
  // This is the fifth press and the limit is three. The fourth still got its answer, so the two
  // that failed on their form can't both have counted.
  await tryWith(TEST_PHRASE, 'You’ve tried too many times');

  const paste = async (text: string) => {
    await wallet.page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
    await wallet.getByTestId('pasteButton').click();
  };
  // An empty clipboard must neither wipe the field nor claim that something was pasted.
  await paste('');
  await expect(field(wallet)).toHaveValue(TEST_PHRASE);
  await expect(wallet.getByText('Pasted from clipboard')).toHaveCount(0);
  // Encoded, the phrase has %20 in place of its spaces. The field must show it decoded.
  await paste(encodeURIComponent(demoWallet.phrase));
  await expect(field(wallet)).toHaveValue(demoWallet.phrase);

  // 62 seconds carry the attempts out of the minute in which they count.
  await wallet.moveDate(62_000);
  await press(wallet, 'Log in');
  await expectRoute(wallet, 'Home');
  await expectNoTrace(wallet, 'abandon', demoWallet.phrase);
});

test('a username leads to its owner’s way in', async ({ wallet }) => {
  await wallet.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  // The name in the link is looked up without any press.
  await open(wallet, 'roziv://login?username=nobody');
  await expect(wallet.getByRole('alert')).toHaveText('We could not find this username.');
  await continueWith(wallet, 'liam');
  await expect(wallet.getByRole('alert')).toContainText('has not opted into crypto yet');
  // The name is known, but the lookup of its account answers that there is none. The user must
  // read the same sentence as for an unknown name.
  const body = { errors: [{ code: 'account_not_found' }] };
  await wallet.control('POST answers', { match: 'fast_auth/accounts/', status: 404, body });
  await continueWith(wallet, 'maya');
  await expect(wallet.getByRole('alert')).toHaveText('We could not find this username.');

  await continueWith(wallet, 'sandy');
  const copy = wallet.getByTestId('copyEmailButton');
  // With ratio 1 the card has to be in view completely, so a swipe that is still under way doesn't
  // pass.
  await expect(wallet.getByText('Using your activation email')).toBeInViewport({ ratio: 1 });
  await wallet.fling({ x: -300, lag: 33 });
  await expect(copy).toBeInViewport({ ratio: 1 });
  await copy.click();
  await expect(wallet.getByText('Email subject copied to clipboard')).toBeVisible();
  expect(await wallet.page.evaluate(() => navigator.clipboard.readText())).toBe(
    'Important: ROZIV wallet backup code ❗Do not delete or share ❗',
  );
});

test('the companion app hands over a key, which leaves no trace', async ({ wallet }) => {
  // The private key in the form in which the field shows it, used below to look for traces and to
  // check the field.
  const key = keyFromPhrase(demoWallet.phrase).toString();
  await wallet.control('PATCH settings', { hasCompanionApp: true });
  await wallet.control('PATCH flags', { feature_navigation_state_restoration: true });
  await open(wallet);

  // An unknown key falls back on the name.
  await wallet.control('PUT companion', { phrase: TEST_PHRASE, username: 'liam' });
  await press(wallet, 'Continue with Ravovozod');
  await expect(wallet.getByRole('alert')).toContainText('has not opted into crypto yet');
  await expect(field(wallet)).toHaveValue('liam');

  // A replaced one leads to the phrase, with the key still in the screen beneath.
  await wallet.control('PUT companion', { phrase: demoWallet.phrase, username: 'sandy', vazId: 'walker-7' });
  // The key is known but has lost its access, which must lead to the phrase and not to an error
  // under the field.
  const body = { errors: [{ code: 'key_has_no_access' }] };
  await wallet.control('POST answers', { match: 'authentications', status: 403, body });
  await press(wallet, 'Ravovozod');
  await expectRoute(wallet, 'SecretPhraseLogin');
  await expectNoTrace(wallet, key);

  // The very same link once more.
  await press(wallet, 'Back');
  // Back uncovers the first screen with the key still in its field. The check for traces just
  // before was made while it sat there.
  await expect(field(wallet)).toHaveValue(key);
  // The companion app hands over the same content as before. It has to be handled again and not
  // skipped as a repeat, and this time the sign-in goes through.
  await press(wallet, 'Ravovozod');
  await expectRoute(wallet, 'Home');
  await expectNoTrace(wallet, key);
  // The id may appear in the journal, unlike the key.
  expect(JSON.stringify(await wallet.around('readJournal'))).toContain('walker-7');
});

test('Google makes a new wallet, and opens it again for its username', async ({ wallet }) => {
  await open(wallet);
  await press(wallet, 'Continue with Google');
  await createWallet(wallet);

  const requests = (await wallet.requests()).filter(({ line }) =>
    /mpc|fast_auth|authentications.json/.test(line),
  );
  // Compares the last part of each path, which fixes the order: the token is claimed and existing
  // accounts are looked up before a new one is made, and the signature comes before the sign-in
  // that carries it.
  expect(requests.slice(0, 6).map(({ line }) => line.split('/').at(-1))).toEqual([
    'claim_oidc',
    'existing_accounts.json',
    'user_credentials',
    'accounts.json',
    'sign',
    'authentications.json',
  ]);
  const [request] = await authentications(wallet);
  const signed = readSignedDelegate(request!.signed_delegate_action!)!;
  // The key that the signed action adds must be the very one the sign-in presents, or the session
  // would belong to a key without access.
  expect([keyAddedBy(signed), signed.delegateAction.nonce]).toEqual([request!.public_key, 0n]);
  expect((await events(wallet, 'social_login_')).map(({ name }) => name)).toEqual([
    'clicked',
    'initiated',
    'received_social_token',
    'received_oidc_token',
    'oidc_token_claimed',
    'account_state_received',
    'confirming_account',
    'create_clicked',
    'address_received',
    'account_created',
    'add_key_signed',
    'authenticated',
  ]);
  // The token from the second request was needed only for that exchange and must not be kept or
  // logged.
  await expectNoTrace(wallet, requests[1]!.query['query[firebase_token]']!);

  const accountId = signed.delegateAction.senderId;
  // The key reaches the chain some time after Home has appeared. The second sign-in below depends
  // on it, so the test waits here.
  await expect
    .poll(() => wallet.sandbox.world.chain.head.state.get(accountId)?.keys.has(request!.public_key))
    .toBe(true);
  await wallet.control(`DELETE sessions/${accountId}`);
  await wallet.leaveAndReturn();
  await wallet.getByTestId('loginOtherMethods').click();
  await wallet.control('DELETE requests');
  // The username alone is enough: the app finds out that this wallet was made with Google and
  // opens it that way.
  await continueWith(wallet, 'alex');
  await expectRoute(wallet, 'Home');
  expect(await openedAccount(wallet)).toBe(accountId);
});

test('a wallet made with Google opens with the account that has taken the first one’s place', async ({
  wallet,
}) => {
  await wallet.control('PATCH flags', RELAYED);
  await open(wallet);
  await press(wallet, 'Continue with Google');
  await createWallet(wallet);
  const accountId = await openedAccount(wallet);
  await wallet.control(`PATCH balances/${accountId}`, { ROZIV: '10' });
  await wallet.leaveAndReturn();
  // One character that is neither letter nor digit, then the amount: the balance has arrived
  // before the next steps begin.
  await expect(wallet.getByTestId('availableLabel')).toHaveText(/^\W10$/);

  // The phrase is added before the Google key is deleted, so the wallet has another way in at
  // every moment.
  await wallet.navigate('NewSecretPhraseNavigator');
  await writeDownAddition(wallet);
  await swipe(wallet, 'Swipe to confirm');
  await wallet.getByText('secret phrase saved').waitFor();
  await tap(wallet, 'Got it');

  await wallet.navigate('Security');
  await tap(wallet, 'Magic Key - Google', 'Delete magic key');
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('Magic Key - Google')).toHaveCount(0, SLOW);
  // From now on the dialog answers with a different Google account, which addGoogle then ties to
  // the same wallet.
  await wallet.control('PATCH dialogs', { google: 'kim@example.com' });
  await addGoogle(wallet);

  await wallet.navigate('LogOut');
  await wallet.getByTestId('confirmLogoutButton').click();
  await press(wallet, 'Continue with Google');
  await expectRoute(wallet, 'Home');
  // Signing in with the second Google account must open the first wallet and not make a new one.
  expect(await openedAccount(wallet)).toBe(accountId);
});

test('whose wallet has another way in is led there, or makes a new one', async ({ wallet }) => {
  await open(wallet, 'roziv://login');
  await press(wallet, 'Apple');
  // The app has recognised an existing wallet and asks. This choice leads to its way in, the other
  // one below to a new wallet.
  await press(wallet, 'Login with your account');
  await expectRoute(wallet, 'OnboardingEmail');
  await expect(wallet.getByText('Looks like you already have an account')).toHaveCount(0);

  await press(wallet, 'Back');
  await press(wallet, 'Apple');
  await press(wallet, 'Create a new account');
  await createWallet(wallet);
  await expect(wallet.getByText('Looks like you already have an account')).toHaveCount(0);
});

test('a provider’s dialog that ends without a sign-in blocks nothing', async ({ wallet }) => {
  await open(wallet, 'roziv://login');
  // Each row names the provider, what its dialogs answer and the toast that should follow. Rows
  // without a toast are endings that pass in silence.
  const endings: [provider: string, dialogs: object, toast?: string][] = [
    ['Google', { 'google/saved_credential': 'cancelled' }],
    ['Google', { 'google/saved_credential': { code: 'IN_PROGRESS', message: 'Busy' } }],
    ['Google', { 'google/saved_credential': { code: 'PLAY_SERVICES_NOT_AVAILABLE', message: 'None' } }],
    [
      'Google',
      {
        'google/saved_credential': { code: 'ONE_TAP_START_FAILED', message: 'No dialog' },
        'google/explicit': { message: 'unexpected end of stream' },
      },
      'The connection was interrupted',
    ],
    ['Apple', { 'apple/page': 'cancelled' }],
    ['Apple', { 'apple/page': 'noToken' }, 'Failed to continue with Apple'],
    ['Apple', { 'apple/page': 'wrongState' }, 'does not belong to this sign-in'],
  ];
  for (const [provider, dialogs, toast] of endings) {
    // Cleared in every round, so that the requests checked below belong to this ending alone.
    await wallet.control('DELETE requests');
    await wallet.control('PATCH dialogs', dialogs);
    await press(wallet, provider);
    // Shows that the attempt really began. Without this wait the button could be found enabled
    // before anything had happened.
    await expect.poll(() => wallet.requests('/identity/')).not.toEqual([]);
    if (toast) await expect(wallet.getByText(toast)).toBeAttached();
    await expect(wallet.getByRole('button', { name: provider }).last()).toBeEnabled();
    expect(await wallet.requests('/identity/sign_in')).toEqual([]);
  }
  // Of the seven endings, only the three with a toast are logged as failures.
  expect(await events(wallet, 'social_login_failed')).toHaveLength(3);

  // A sheet that was put away signs nobody in either.
  await wallet.control('PATCH dialogs', { 'google/saved_credential': 'success' });
  await press(wallet, 'Google');
  await expect(wallet.getByText('Create my wallet')).toBeInViewport({ ratio: 1 });
  // A click above the sheet puts it away after Google has already answered, so a sign-in that is
  // half done has to be dropped.
  await wallet.page.mouse.click(180, 300);
  await expect(wallet.getByText('Create my wallet')).toHaveCount(0);
  // A private key must still work afterwards, which shows that the dropped attempt holds nothing
  // up.
  await continueWith(wallet, keyFromPhrase(demoWallet.phrase).toString());
  await expectRoute(wallet, 'Home');
});

test('no sign-in is offered while one that was left still runs', async ({ wallet }) => {
  await open(wallet);
  await wallet.navigate('SecretPhraseLogin');
  // The eight seconds keep the attempt open while the test goes to another screen.
  await wallet.control('POST answers', { match: 'authentications', status: 502, delayMs: 8000 });
  await field(wallet).fill(TEST_PHRASE);
  await press(wallet, 'Log in');
  // The request must be out before the screen is left, or there would be no running sign-in to
  // respect.
  await expect.poll(() => authentications(wallet)).toHaveLength(1);

  await wallet.navigate('Login');
  const google = wallet.getByRole('button', { name: 'Continue with Google' });
  await expect(google).toBeDisabled();
  await wallet.getByTestId('loginOtherMethods').click();
  // The same holds on the second screen: leaving the first one doesn't free the buttons.
  await expect(wallet.getByRole('button', { name: 'Google', exact: true })).toBeDisabled();
});

test('the onboarding welcomes a user once', async ({ wallet }) => {
  // With isE2E off, the sign-in ends on the welcome and not at Home.
  await wallet.control('PATCH settings', { isE2E: false });
  const { username, phrase } = await wallet.signIn();
  const heading = (text: string) => wallet.getByRole('heading', { name: text });
  await expect(heading(`Hey ${username}`)).toBeInViewport({ ratio: 1 });
  await press(wallet, 'Let’s start');
  await expect(heading('Step into crypto')).toBeVisible();
  // A busy machine may move the finger too slowly for a fling.
  await expect(async () => {
    await wallet.fling({ x: -330 });
    await expect(heading('Move now, earn more')).toBeVisible({ timeout: 3000 });
  }).toPass({ timeout: 20_000 });
  // The path is 0 to 1 by button, 1 to 2 by swipe, back to 1, then on to 2 and to the last page,
  // whose button opens the wallet.
  await press(wallet, 'Back');
  await press(wallet, 'Next');
  await press(wallet, 'Next');
  await press(wallet, 'Open your wallet');
  await expectRoute(wallet, 'Home');
  // The screen number is that of the page being left, counted from 0. The length of the list must
  // match too, so no step may be logged twice.
  expect(await events(wallet, 'onboarding_')).toMatchObject([
    { name: 'opened' },
    { name: 'next_clicked', screen_number: 0, screen_title: 'welcome', navigation_type: 'button' },
    { name: 'next_clicked', screen_number: 1, screen_title: 'balance', navigation_type: 'swipe' },
    { name: 'back_clicked', screen_number: 2, screen_title: 'real_crypto' },
    { name: 'next_clicked', screen_number: 1 },
    { name: 'next_clicked', screen_number: 2 },
  ]);
  // The server is told that the welcome is done, which the sign-in at the end of this test relies
  // on.
  await expect
    .poll(async () => (await wallet.requests('POST /wallet/api/v1/onboardings')).map(({ body }) => body))
    .toContainEqual({ feature: 'main_flow', reason: 'completed' });

  const expectHomeAlone = async () => {
    // The balance must show first: before that, an empty list of events would prove nothing.
    await expect(wallet.getByTestId('balance')).toBeVisible();
    expect(await events(wallet, 'onboarding_')).toEqual([]);
    await expectRoute(wallet, 'Home');
  };
  // The reload also begins a new journal, so the six events from above no longer count.
  await wallet.page.reload();
  await expectHomeAlone();

  // The server remembers it for the next sign-in.
  await wallet.control('DELETE sessions');
  // Returning makes the app notice that its session is gone. The page isn't reloaded, so an event
  // from a second welcome would show up in the same journal.
  await wallet.leaveAndReturn();
  await wallet.getByTestId('loginOtherMethods').click();
  await continueWith(wallet, phrase);
  await expectHomeAlone();
});
