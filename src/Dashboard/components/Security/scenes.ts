/*
 * Lists the states in which the profile, security and secret phrase screens are to be shown, each
 * as a route with its parameters and conditions. Where a state can't be reached by parameters, an
 * `act` function drives the wallet there by tapping and typing. The helpers above the list build
 * those functions, some by wrapping another. They find elements by visible text, label or test id,
 * so a changed wording in a screen can break a scene.
 */
import type { Scene } from '../../../../e2e/Scene';
import {
  RELAYED,
  addGoogle,
  findChoice,
  tap,
  writeDownAddition,
  writeDownReplacement,
} from '../../../../e2e/securitySteps';
import type { Wallet } from '../../../../e2e/wallet';
import { keyFromPhrase } from '../../../../sandbox/chain/keyPairs';
import { demoWallet } from '../../../../sandbox/createWorld';
import type { PhraseKeys } from '../../navigation/securityRoutes';

/**
 * Derived from the demo wallet's own phrase, so that the methods in the scenes below carry a key
 * that belongs to that wallet.
 */
const demoKey = keyFromPhrase(demoWallet.phrase).getPublicKey().toString();

/**
 * Route parameters shared by the three scenes that open a phrase screen directly, without first
 * walking through the steps that create a phrase.
 */
const keys: PhraseKeys = {
  key: {
    seedPhrase: 'legal winner thank year wave sausage worth useful legal winner thank yellow',
    secretKey: '',
    publicKey: 'ed25519:none',
  },
  fakeKey: { seedPhrase: 'letter advice cage absurd amount doctor acoustic avoid' },
};

/**
 * The replacement has to be written down first, since its result tells `findChoice` which word is
 * right. `guess(false)` leads to the popup for a wrong word, `guess(true)` to the replaced phrase.
 */
const guess = (isRight: boolean) => async (wallet: Wallet) =>
  (await findChoice(wallet, await writeDownReplacement(wallet), isRight)).click();

/**
 * Wraps an action so that a Google method exists before it runs. The scenes for removal and for
 * open cards need one to tap on.
 */
const afterGoogle = (act: (wallet: Wallet) => unknown) => async (wallet: Wallet) => {
  await addGoogle(wallet);
  await act(wallet);
};

/**
 * One tap serves four scenes, which differ in what happens to the request: it is held back, goes
 * through, is filmed or fails.
 */
const secure = (wallet: Wallet) => tap(wallet, 'Secure with Google');

/** Only a phone that has signed in with Google hides its key. */
async function openHiddenKey(wallet: Wallet) {
  // The order is that of the sign-in, and each click is awaited before the next text is looked
  // for. `last()` picks one element if several carry the same text.
  for (const text of ['Continue with Google', 'I confirm', 'I accept', 'Create my wallet'])
    await wallet.getByText(text).last().click();
  // The sign-in may end on either route, and the next step must not navigate before that. A route
  // that can't be read yet counts as an empty name, which is not in the list, so the wait goes on.
  await wallet.page.waitForFunction(() =>
    ['Home', 'Onboarding'].includes(window.rozivWorld?.getRoute?.() ?? ''),
  );
  await wallet.navigate('ViewPrivateKey');
  // Longer than the 600 ms after which `Input` focuses its field, so that the focus does not
  // normally fall into the typing.
  await wallet.page.waitForTimeout(800);
  await wallet.getByTestId('secretInput').fill('not the right words');
  await tap(wallet, 'View private key');
}

/**
 * Goes on from where `writeDownAddition` stops, which is the state that the "fee" scene shows. The
 * wait for "Got it" ends the action once the success is on the screen.
 */
async function addPhrase(wallet: Wallet) {
  await writeDownAddition(wallet);
  await wallet.swipeToConfirm();
  await wallet.getByRole('button', { name: 'Got it' }).waitFor();
}

/**
 * Several scenes share a route and are told apart by `name`, so keep each pair of route and name
 * unique.
 */
export const scenes: Scene[] = [
  { route: 'Profile' },
  { route: 'LogOut', through: ['Profile'] },
  {
    route: 'Security',
    through: ['Profile'],
    // The level is changed while the Security screen may already be open. Leaving for Profile and
    // waiting until the old screen is detached makes the return mount a new one, which starts out
    // with the new level. Without the wait, the old screen could still be found.
    async act(wallet) {
      await wallet.around('setDeviceAuthentication', { level: 3 });
      await wallet.navigate('Profile');
      await wallet.getByTestId('securityScreenScrollView').waitFor({ state: 'detached' });
      await wallet.navigate('Security');
    },
    waitMs: 800,
  },
  { route: 'Security', name: 'loading', waiting: 'authentication_methods' },
  { route: 'Security', name: 'server down', failing: 'authentication_methods' },
  {
    route: 'SecretPhrase',
    through: ['Security'],
    params: {
      method: {
        id: 1,
        type: 'seed_phrase',
        name: 'Seed phrase',
        original: true,
        created_at: 1.75e9,
        last_used_at: 1.79e9,
        public_key: demoKey,
      },
    },
  },
  {
    route: 'RemoveAuthMethod',
    name: 'last method',
    params: {
      method: { id: 1, type: 'seed_phrase', name: 'Seed phrase', created_at: 1.75e9, public_key: demoKey },
    },
    waitMs: 1000,
  },
  {
    route: 'RemoveMagicKey',
    params: { method: { id: 2, type: 'google', name: 'Google', created_at: 1.75e9 } },
    narrow: true,
  },
  { route: 'Security', name: 'with Google', act: addGoogle },
  {
    route: 'Security',
    name: 'direct removal',
    act: afterGoogle((wallet) => wallet.getByLabel('Delete magic key').click()),
    waitMs: 900,
  },
  {
    route: 'Security',
    name: 'open cards',
    flags: RELAYED,
    act: afterGoogle((wallet) => tap(wallet, 'Magic Key - Google', 'Original secret phrase')),
    waitMs: 600,
  },
  {
    route: 'Security',
    name: 'relayed removal',
    flags: RELAYED,
    act: afterGoogle((wallet) => tap(wallet, 'Magic Key - Google', 'Delete magic key')),
    waitMs: 1500,
  },
  { route: 'ViewPrivateKey' },
  { route: 'ViewPrivateKey', name: 'by link', params: { isOpenedByLink: true } },
  { route: 'Login', name: 'hidden key', user: 'signedOut', act: openHiddenKey, waitMs: 1500 },
  { route: 'AddMagicKey' },
  { route: 'AddMagicKey', name: 'activating', waiting: 'user_credentials', act: secure, waitMs: 1200 },
  { route: 'AddMagicKey', name: 'enabled', act: secure, waitMs: 1100 },
  { route: 'AddMagicKey', name: 'step by step', film: secure },
  { route: 'AddMagicKey', name: 'failed', failing: 'user_credentials', act: secure, waitMs: 2500 },
  { route: 'SeedPhraseImprove' },
  { route: 'SeedPhraseIntro' },
  { route: 'SeedPhraseView' },
  { route: 'SeedPhraseView', name: 'uncovered', act: (wallet) => tap(wallet, 'View secret phrase') },
  {
    route: 'SeedPhraseView',
    name: 'information',
    act: (wallet) => wallet.getByTestId('infoIcon').last().click(),
    waitMs: 600,
  },
  { route: 'SeedPhraseConfirm', params: keys },
  { route: 'SeedPhraseImprove', name: 'wrong word', act: guess(false), waitMs: 600 },
  { route: 'SeedPhraseImprove', name: 'replaced', act: guess(true), waitMs: 2500 },
  { route: 'NewSecretPhraseIntro', waitMs: 800 },
  { route: 'NewSecretPhraseView', params: keys },
  { route: 'NewSecretPhraseConfirm', params: keys },
  { route: 'NewSecretPhraseIntro', name: 'fee', act: writeDownAddition, waitMs: 1500 },
  { route: 'NewSecretPhraseIntro', name: 'added', act: addPhrase, waitMs: 1500 },
];
