/*
 * Changes and uses the ways into a wallet (secret phrases, Google keys, the private key screen,
 * the screen lock) and compares what the screens tell with two records in the sandbox: the keys
 * the chain holds for the account and the keys the server lists. A test signs in, goes to a route
 * and acts through the shared steps. Delays and failures are set through `control` before the tap
 * or swipe that is to meet them, and have to be lifted before a later step that needs a normal
 * answer.
 */
import { keyFromPhrase } from '../sandbox/chain/keyPairs';
import { demoWallet } from '../sandbox/createWorld';
import { methodsOf } from '../sandbox/features/security/authenticationMethods';
import { findIdentity } from '../sandbox/identity/identities';
import { linkIdentity } from '../sandbox/identity/linkedAccounts';
import { readStorage } from './browserStorage';
import { expect, test, type Wallet } from './fixtures';
import {
  RELAYED,
  addGoogle,
  findChoice,
  tap,
  writeDownAddition,
  writeDownReplacement,
} from './securitySteps';
import { SLOW, expectRoute, swipe } from './steps';

const publicKeyOf = (phrase: string) => keyFromPhrase(phrase).getPublicKey().toString();

/**
 * Reads the chain's head at the moment of the call and copies the keys into a new array, so a list
 * taken earlier doesn't follow later changes. The account must exist, or this throws.
 */
const chainKeys = ({ sandbox }: Wallet, accountId: string) => [
  ...sandbox.world.chain.head.state.get(accountId)!.keys.keys(),
];

/**
 * A method may carry its key under either name, and the second counts only if the first is null or
 * undefined. Comparing this list with `chainKeys` by `toEqual` also demands the same order, not
 * just the same keys.
 */
const listedKeys = ({ sandbox }: Wallet, accountId: string) =>
  methodsOf(sandbox.world, accountId)
    .read()
    .map((method) => method.public_key ?? method.recovery_public_key);

const open = async (wallet: Wallet, route: string, start?: Parameters<Wallet['signIn']>[0]) => {
  const account = await wallet.signIn(start);
  await wallet.navigate(route);
  return account;
};

async function expectShownPhrase(wallet: Wallet, words: string[]) {
  await wallet.navigate('Security');
  await wallet.getByText(/^(Original )?Secret Phrase$/).click();
  // An array makes the check strict in number and order: the words "apple, river" pass only as
  // exactly two texts, "1. apple" and "2. river".
  await expect(wallet.getByText(/^\d+\. [a-z]+$/)).toHaveText(
    words.map((word, index) => `${index + 1}. ${word}`),
  );
}

test('logging out from the profile warns of the e-mail link, and leaves no secret', async ({ wallet }) => {
  await open(wallet, 'Profile');
  await wallet.getByTestId('logoutButton').click();
  await tap(wallet, 'I understand, continue');
  await expect(wallet.getByTestId('loginOtherMethods')).toBeVisible();
  // Polled, so that the wipe may end a little after the login screen has appeared.
  await expect.poll(() => readStorage(wallet.page)).not.toMatch(/private_key|seed_phrase/);
});

test('a phrase is replaced on the chain, the server and the phone, and is written nowhere else', async ({
  wallet,
}) => {
  const { accountId } = await open(wallet, 'Profile');
  await wallet.getByTestId('securityItem').click();
  await wallet.getByTestId('replaceSecretPhraseOption').click();
  const words = await writeDownReplacement(wallet);
  // The line of the word that is asked for shows its number alone, such as "4.", so the check
  // doesn't give the answer away.
  await expect(wallet.getByTestId(/^\d+-true$/)).toHaveText(/^\d+\.$/);

  // The screenshot brings up a notice, which has to be tapped away before a word can be chosen.
  await wallet.around('takeScreenshot');
  await tap(wallet, 'I understand');
  await (await findChoice(wallet, words, false)).click();
  await tap(wallet, 'Try again');
  await expect(wallet.getByRole('alertdialog')).toHaveCount(0);
  // Two quick clicks on the right word must start one replacement only; the single `send_tx`
  // request below proves it.
  await (await findChoice(wallet, words)).dblclick();
  await wallet.getByText('secret phrase saved').waitFor();
  // Collected while the success message stands, before the phrase is shown again, and searched
  // further down. Storage, requests and journal go into one string, so one search covers the
  // three.
  const traces = JSON.stringify([
    await readStorage(wallet.page),
    await wallet.requests(),
    await wallet.journal(),
  ]);
  await tap(wallet, 'Got it');
  await expectRoute(wallet, 'Profile');

  const phrase = words.join(' ');
  // Three words in a row are enough to find the phrase even where only its beginning was written.
  expect(traces).not.toContain(words.slice(0, 3).join(' '));
  // The first 8 characters are the prefix "ed25519:". Leaving them out also finds a key that was
  // written without its prefix, and 32 characters in the middle find one that was cut at its end.
  expect(traces).not.toContain(keyFromPhrase(phrase).toString().slice(8, 40));
  expect(await wallet.requests('send_tx')).toHaveLength(1);
  expect(chainKeys(wallet, accountId)).toEqual([publicKeyOf(phrase)]);
  expect(listedKeys(wallet, accountId)).toEqual([publicKeyOf(phrase)]);
  await expectShownPhrase(wallet, words);
  await wallet.navigate('AddMagicKey');
  await expect(wallet.getByText('Secure with Google')).toBeVisible();
});

for (const carriedOut of [true, false]) {
  test(`the app is killed while a replacement is on its way, which ${carriedOut ? 'runs' : 'is lost'}`, async ({
    wallet,
  }) => {
    const { accountId, phrase } = await open(wallet, 'SeedPhraseImprove');
    const words = await writeDownReplacement(wallet);
    // The answer is held for 20 seconds and then dropped, so the app can't learn the outcome from
    // this request. `carriedOut` decides whether the chain runs the transaction all the same, and
    // with it which of the two phrases counts after the restart.
    await wallet.control('POST answers', { match: 'send_tx', drop: true, delayMs: 20_000, carriedOut });
    await (await findChoice(wallet, words)).click();
    // Reloading before the request has left would test a replacement that was never sent.
    await expect.poll(() => wallet.requests('send_tx')).toHaveLength(1);
    await wallet.page.reload();

    // The node that answers may lag behind: the app asks again after half a minute.
    await expect(
      wallet.getByText(carriedOut ? 'Your new secret phrase counts' : 'Keep both secret phrases'),
    ).toBeVisible({ timeout: 45_000 });
    if (carriedOut) await tap(wallet, 'Got it');
    const counting = carriedOut ? words.join(' ') : phrase;
    expect(chainKeys(wallet, accountId)).toEqual([publicKeyOf(counting)]);
    // The chain is compared at once, but the server's list is polled: it may come into line with
    // the chain only after the message is shown.
    await expect.poll(() => listedKeys(wallet, accountId)).toEqual([publicKeyOf(counting)]);
    await expectShownPhrase(wallet, counting.split(' '));
  });
}

test('a Magic Key that was being added as the app was killed is told of, and can be added again', async ({
  wallet,
}) => {
  const { accountId } = await open(wallet, 'Security');
  // Holding this answer for a minute leaves the app between two steps: the chain gets its second
  // key while the app still waits for the server. The reload then falls into that gap.
  await wallet.control('POST answers', { match: 'fast_auth/keys.json', delayMs: 60_000 });
  await tap(wallet, 'Add a Magic Key', 'Secure with Google');
  await expect.poll(() => chainKeys(wallet, accountId), SLOW).toHaveLength(2);
  await wallet.page.reload();

  await expect(wallet.getByText('It was not added, and doesn’t open this wallet')).toBeVisible(SLOW);
  // Without this the second attempt could run into the same delay.
  await wallet.control('DELETE answers');
  await wallet.navigate('Security');
  await addGoogle(wallet);
  // Two keys and not three: the key of the interrupted attempt has left the chain, and only the
  // first key and the one just added remain.
  expect(chainKeys(wallet, accountId)).toHaveLength(2);
  expect(listedKeys(wallet, accountId)).toEqual(chainKeys(wallet, accountId));
});

test('a phrase that is added while the app restarts is told of, and listed', async ({ wallet }) => {
  await open(wallet, 'NewSecretPhraseNavigator', { flags: RELAYED });
  await writeDownAddition(wallet);
  // Holds the relayer at its first step, so the phrase is neither added nor refused when the page
  // reloads. Setting `holdAt` to null further down lets it go on.
  await wallet.control('PATCH relayer', { holdAt: 0 });
  await swipe(wallet, 'Swipe to confirm');
  await expect.poll(() => wallet.requests('POST /wallet/api/v1/relayer')).not.toEqual([]);
  await wallet.page.reload();

  await expectRoute(wallet, 'Home');
  await wallet.navigate('Security');
  // Looked at while the relayer is still held, so the original phrase has to be listed even with
  // an addition pending.
  await expect(wallet.getByText('Original secret phrase')).toBeVisible();
  await wallet.control('PATCH relayer', { holdAt: null });
  await expect(wallet.getByText('It was added, and opens this wallet.')).toBeVisible(SLOW);
  // The exact match matters: a loose one would also be met by "Original secret phrase", which was
  // there from the start.
  await expect(wallet.getByText('Secret phrase', { exact: true })).toBeVisible();
});

test('a Google account that opens another wallet is refused, and another one can be chosen', async ({
  wallet,
}) => {
  const { accountId } = await open(wallet, 'Security', {
    // The link to the demo wallet's account has to exist before Google is chosen, so that the
    // first sign-in meets an identity that is already taken.
    prepare() {
      const { world } = wallet.sandbox;
      linkIdentity(world, findIdentity(world, 'google', 'alex@example.com'), demoWallet.accountId);
    },
  });
  await tap(wallet, 'Add a Magic Key', 'Secure with Google');
  await expect(wallet.getByText('This sign-in already opens another wallet')).toBeVisible(SLOW);
  // After the refusal neither side may hold a key that the other lacks. The second attempt then
  // brings both to two.
  expect(chainKeys(wallet, accountId)).toEqual(listedKeys(wallet, accountId));
  await tap(wallet, 'Try again', 'Secure with Google');
  await expect(wallet.getByText('Magic Key enabled!')).toBeVisible(SLOW);
  expect(listedKeys(wallet, accountId)).toHaveLength(2);
  expect(chainKeys(wallet, accountId)).toEqual(listedKeys(wallet, accountId));
});

for (const isRelayed of [false, true]) {
  test(`a Magic Key is added and removed ${isRelayed ? 'by the relayer' : 'directly'}`, async ({
    wallet,
  }) => {
    const { accountId, phrase } = await open(wallet, 'Security', { flags: isRelayed ? RELAYED : {} });
    await addGoogle(wallet);
    expect(chainKeys(wallet, accountId)).toHaveLength(2);
    expect(listedKeys(wallet, accountId)).toEqual(chainKeys(wallet, accountId));

    // The two roads have different screens: the relayed one has a card that must be opened before
    // its delete text can be tapped, the direct one a labelled button on the list.
    if (isRelayed) {
      await tap(wallet, 'Magic Key - Google');
      // The card unfolds.
      await wallet.page.waitForTimeout(500);
      await tap(wallet, 'Delete magic key');
    } else await wallet.getByLabel('Delete magic key').click();
    await expect(wallet.getByText(/associated to\s+alex@example.com/)).toBeVisible();
    await swipe(wallet, 'Swipe to confirm');
    await expect(wallet.getByText('Magic Key removed successfully')).toBeVisible({ timeout: 20_000 });
    await expect(wallet.getByText('Magic Key - Google')).toHaveCount(0);
    expect(chainKeys(wallet, accountId)).toEqual([publicKeyOf(phrase)]);
    expect(listedKeys(wallet, accountId)).toEqual([publicKeyOf(phrase)]);

    if (!isRelayed) return;
    await tap(wallet, 'Original secret phrase');
    await expect(wallet.getByText('Seed phrase can’t be deleted unless')).toBeVisible();
    // 12.4 less the fee.
    await wallet.navigate('Home');
    // Of 12.4, 0.8 has gone, which only the relayed road takes. `\W` stands for the one sign in
    // front of the number.
    await expect(wallet.getByTestId('availableLabel')).toHaveText(/^\W11\.6$/);
  });
}

test('the Magic Key can’t be removed while the only phrase is being removed', async ({ wallet }) => {
  await open(wallet, 'Security', { flags: RELAYED });
  await addGoogle(wallet);
  await tap(wallet, 'Original secret phrase', 'Delete secret phrase');
  // Keeps the removal of the phrase under way for 30 seconds, long enough to leave the screen and
  // try the Magic Key.
  await wallet.control('POST answers', { match: 'POST /wallet/api/v1/relayer', delayMs: 30_000 });
  await swipe(wallet, 'Swipe to confirm');
  // The event shows that the swipe was taken. Cancelling earlier would leave no removal pending,
  // and the Magic Key could then rightly be deleted.
  await expect.poll(() => wallet.events('security_secretphrase_metatx_swiped')).toHaveLength(1);
  await tap(wallet, 'Cancel', 'Magic Key - Google');
  await expect(wallet.getByText('Magic key can’t be deleted unless')).toBeVisible();
});

test('a second phrase counts although its fee fails, and removing the phone’s own logs out', async ({
  wallet,
}) => {
  const { accountId } = await open(wallet, 'Security', { flags: RELAYED });
  await wallet.navigate('NewSecretPhraseNavigator');
  // Step 0 is the addition of the key and step 1 the fee. Only the fee fails, so the new key is on
  // the chain and the app has to report success.
  await wallet.control('PATCH relayer', { failAt: 1 });
  const phrase = (await writeDownAddition(wallet)).join(' ');
  const added = publicKeyOf(phrase);
  await swipe(wallet, 'Swipe to confirm');
  await wallet.getByText('secret phrase saved').waitFor();
  await tap(wallet, 'Got it');
  // Lifted before the removal below, which goes through the same relayer and would otherwise fail
  // at its fee too.
  await wallet.control('PATCH relayer', { failAt: null });

  // With two phrases nobody is led to write down a replacement.
  await wallet.navigate('SeedPhraseImprove');
  // Replacing needs one old phrase to take the place of. With two the app can't tell which is
  // meant, so it shows an error and stays on this route.
  await wallet.getByTestId('secureYourAccountButton').getByRole('button').click();
  await expect(wallet.getByText('Unable to find the public key for the old seed phrase')).toBeVisible();
  expect(await wallet.around('getRoute')).toBe('SeedPhraseImprove');
  await wallet.navigate('Security');

  // The phone keeps the words of the original phrase only.
  await wallet.getByText('Secret phrase', { exact: true }).click();
  await expect(wallet.getByText('Delete secret phrase')).toBeVisible();
  await tap(wallet, 'Original secret phrase');
  await expect(wallet.getByText('View secret phrase')).toHaveCount(1);

  await tap(wallet, 'Delete secret phrase');
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('you have been logged out')).toBeVisible({ timeout: 30_000 });
  await expect(wallet.getByTestId('loginOtherMethods')).toBeVisible();
  // The removed key was the one this phone signed in with, so the phone is logged out, while the
  // added phrase still opens the account and is the only key left in both records.
  expect(chainKeys(wallet, accountId)).toEqual([added]);
  expect(listedKeys(wallet, accountId)).toEqual([added]);

  // Nothing of the removal stands in the way of the next payment.
  await wallet.around('signIn', phrase);
  await expectRoute(wallet, 'Home');
  await wallet.navigate('NewSecretPhraseNavigator');
  await writeDownAddition(wallet);
  await expect(wallet.getByText('Swipe to confirm')).toBeVisible();
});

test('a campaign opens only what needs no parameters, and the key only after a tap', async ({ wallet }) => {
  const { phrase } = await wallet.signIn({ flags: { feature_moengage_custom_inapps: true } });
  // Gives one name for each journal entry: `details.what` where there is one, otherwise the name
  // of the call.
  const calls = async () =>
    (await wallet.journal('engagement')).map(
      ({ call, details }) => (details as { what?: string })?.what ?? call,
    );
  const deliver = (roziv_inapp_screen_name: string) =>
    wallet.around('deliverCampaign', { campaign: { payload: JSON.stringify({ roziv_inapp_screen_name }) } });
  // The app has to have asked for campaigns before one is delivered, or the route checks below
  // would prove nothing.
  await expect.poll(calls).toContain('requestSelfHandledInApp');

  await deliver('SeedPhraseConfirm');
  expect(await wallet.around('getRoute')).toBe('Home');
  await deliver('AddMagicKey');
  await tap(wallet, 'I’ll do it later in settings');
  // The list holds one "shown" and one "dismissed", both from `AddMagicKey`. Had the refused
  // `SeedPhraseConfirm` been reported as shown, there would be a third entry.
  await expect
    .poll(async () => (await calls()).filter((call) => /^(shown|clicked|dismissed)$/.test(call)))
    .toEqual(['shown', 'dismissed']);

  await deliver('ViewPrivateKey');
  await expect(wallet.getByText('Don’t share it with anyone')).toBeVisible();
  // Opening the screen from outside must not draw the key; the prefix would give it away before
  // the tap.
  await expect(wallet.getByText('ed25519:')).toHaveCount(0);
  await tap(wallet, 'View private key');
  await expect(wallet.getByText(keyFromPhrase(phrase).toString())).toBeVisible();
});

/** Gives what the wallet had been opened with before. */
async function returnWithGoogle(wallet: Wallet) {
  // Taken before the logout, so the `phrase` in it is the original one, which the phone no longer
  // has from its own sign-in when it comes back through Google.
  const account = await open(wallet, 'Security');
  await addGoogle(wallet);
  await wallet.navigate('LogOut');
  await wallet.getByTestId('confirmLogoutButton').click();
  await wallet.getByText('Continue with Google').click();
  await expectRoute(wallet, 'Home');
  return account;
}

test('whoever has signed in with Google is told when another phone has removed the new phrase', async ({
  wallet,
}) => {
  const { accountId } = await returnWithGoogle(wallet);
  await wallet.navigate('SeedPhraseImprove');
  const words = await writeDownReplacement(wallet);
  await (await findChoice(wallet, words)).click();
  await wallet.getByText('secret phrase saved').waitFor();
  await tap(wallet, 'Got it');

  const { chain } = wallet.sandbox.world;
  // Changes the chain behind the app's back, as a removal on another phone would. The app can
  // notice it only by asking the chain, which it does after the reload.
  chain.change((state) => state.get(accountId)!.keys.delete(publicKeyOf(words.join(' '))));
  const keys = chainKeys(wallet, accountId);
  await wallet.page.reload();
  await expect(wallet.getByText('you have been logged out')).toBeVisible(SLOW);
  await wallet.getByText('Continue with Google').click();
  await expectRoute(wallet, 'Home');
  // `keys` was read after the removal. The Google sign-in must leave those keys as they are, in
  // their order, and put exactly one new key behind them.
  await expect.poll(() => chainKeys(wallet, accountId)).toEqual([...keys, expect.any(String)]);
});

test('after a sign-in with Google the key shows only for a phrase of the account', async ({ wallet }) => {
  const { phrase } = await returnWithGoogle(wallet);
  await wallet.navigate('ViewPrivateKey');

  // Without `text` the field keeps what was filled in before, so the last call tries the same
  // phrase again.
  const unlock = async (text?: string) => {
    if (text) await wallet.getByTestId('secretInput').fill(text);
    await tap(wallet, 'View private key');
  };
  await unlock('some other words');
  await expect(wallet.getByText('is incorrect or was not found')).toBeVisible();

  // Twenty failing answers outlast the app's own repeats. A chain that can't be asked must give an
  // alert of its own, and not the message that the phrase is wrong.
  await wallet.control('POST answers', { match: 'view_access_key', status: 400, times: 20 });
  // Capitals and a line break in place of the first space, as a pasted phrase may have, must still
  // be read as the same words.
  await unlock(phrase.toUpperCase().replace(' ', '\n'));
  await expect(wallet.getByText('is incorrect or was not found')).toHaveCount(0);
  await expect(wallet.getByRole('alert').last()).toBeVisible({ timeout: 15_000 });
  await wallet.control('DELETE answers');
  await unlock();
  await expect(wallet.getByText(keyFromPhrase(phrase).toString())).toBeVisible();
});

test('after an empty answer the ways into the wallet can be read again', async ({ wallet }) => {
  // A success without data, set before the app starts. The screen has to offer another try instead
  // of taking null for a list.
  const answer = { match: 'GET /wallet/api/v1/security', status: 200, body: { data: null } };
  await open(wallet, 'Security', { prepare: () => wallet.control('POST answers', answer) });
  await tap(wallet, 'Try again');
  await expect(wallet.getByText(/^(Original )?Secret Phrase$/)).toBeVisible();
});

test('the screen lock asks at the next return once it is switched on', async ({ wallet }) => {
  await wallet.signIn();
  await wallet.around('setDeviceAuthentication', { level: 3 });
  await wallet.navigate('Security');
  await wallet.getByRole('switch').click();
  // The tap on the switch only opens the choice of a method; the switch turns on once biometrics
  // are chosen.
  await expect(wallet.getByRole('switch')).not.toBeChecked();
  await tap(wallet, 'Biometrics to unlock wallet');
  await expect(wallet.getByRole('switch')).toBeChecked();
  // Going to the background and back is what counts as a return, and it must ask exactly once.
  await wallet.around('setAppState', 'background');
  await wallet.around('setAppState', 'active');
  await expect.poll(() => wallet.journal('deviceAuthentication')).toHaveLength(1);
});
