/*
 * Lists the login and onboarding screens as scenes: a route, with what to prepare, what to do on
 * the page and how long to wait. Helpers such as tap, type, swipe and next take their arguments
 * while the list is built and return a function that does the work once it gets a wallet. The
 * scenes of the slides are generated from page indexes that start at 0, while their names count
 * from 1. Scenes before the sign-in spread signedOut; those of the Onboarding route leave it out.
 */
import { demoWallet } from '../../sandbox/createWorld';
import type { Scene } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';

/**
 * Twelve words, so the one that the 'too long' scene adds makes thirteen.
 */
const PHRASE = 'legal winner thank year wave sausage worth useful legal winner thank yellow';

const signedOut = { user: 'signedOut' } as const;
const withCompanionApp = (wallet: Wallet) => wallet.control('PATCH settings', { hasCompanionApp: true });
const asSandy = (wallet: Wallet) => wallet.control('PATCH dialogs', { google: 'sandy@example.com' });

/** Taps each of the texts in turn. */
const tap =
  (...texts: string[]) =>
  async (wallet: Wallet) => {
    // One after the other, since a text may appear only through the tap before it. With several
    // matches the last in the document is taken.
    for (const text of texts) await wallet.getByText(text).last().click();
  };

const type =
  (text: string, ...taps: string[]) =>
  async (wallet: Wallet) => {
    await wallet.getByTestId('secretInput').fill(text);
    await tap(...taps)(wallet);
  };

const swipe =
  (times: number) =>
  async ({ page }: Wallet) => {
    // From right to left the next page lies on the other side, so the drag runs from 50 to 270
    // instead of from 270 to 50.
    const isRTL = await page.evaluate(() => localStorage.getItem('roziv/layout_direction') === 'rtl');
    for (let done = 0; done < times; done++) {
      await page.mouse.move(isRTL ? 50 : 270, 160);
      await page.mouse.down();
      // The 220 pixels are covered in 40 moves of 5.5 each, so the page sees a drag and not one
      // jump.
      await page.mouse.move(isRTL ? 270 : 50, 160, { steps: 40 });
      await page.waitForTimeout(100);
      await page.mouse.up();
      await page.waitForTimeout(500);
    }
  };

const next = (times: number) => async (wallet: Wallet) => {
  // The number of presses equals the index of the slide: 0 stays on the first, 3 leads to the
  // fourth.
  for (let done = 0; done < times; done++) await wallet.getByTestId('onboardingActionButton').click();
};

/**
 * pages(3) gives [0, 1, 2].
 */
const pages = (count: number) => Array.from({ length: count }, (_, page) => page);

/**
 * The indexes in shown are those of the slides to picture: [0, 3] makes 'classic 1' and 'classic
 * 4'. Together the three editions give 5 + 2 + 3 = 10 scenes.
 */
const editions = [
  { name: 'modern', flags: {}, shown: pages(5) },
  { name: 'classic', flags: { feature_crypto_modern_slides: false }, shown: [0, 3] },
  { name: 'conference', flags: { feature_crypto_razudav_onboarding: true }, shown: [1, 3, 4] },
];

const GOOGLE = 'Continue with Google';

async function openTerritories(wallet: Wallet) {
  await tap(GOOGLE)(wallet);
  await wallet.getByText('Albania, Cambodia').getByRole('link').click();
}

export const scenes: Scene[] = [
  { ...signedOut, route: 'Login' },
  {
    ...signedOut,
    route: 'Login',
    name: 'the first minute',
    prepare: (wallet) => wallet.control('PATCH settings', { isE2E: false }),
    film: (wallet) => wallet.around('signIn', demoWallet.phrase),
    waitMs: 2500,
  },
  { ...signedOut, route: 'Login', name: 'companion app', prepare: withCompanionApp },
  { ...signedOut, route: 'Login', name: 'new wallet', act: tap(GOOGLE), waitMs: 1500 },
  { ...signedOut, route: 'Login', name: 'territories', act: openTerritories, waitMs: 600 },
  {
    ...signedOut,
    route: 'Login',
    name: 'preparing',
    waiting: 'user_credentials',
    act: tap(GOOGLE, 'I confirm', 'I accept', 'Create my wallet'),
    waitMs: 1000,
  },
  { ...signedOut, route: 'Login', name: 'account exists', prepare: asSandy, act: tap(GOOGLE), waitMs: 1500 },
  { ...signedOut, route: 'LoginHelp' },
  { ...signedOut, route: 'SecretPhraseLogin' },
  { ...signedOut, route: 'SecretPhraseLogin', name: 'too long', act: type(`${PHRASE} more`, 'Log in') },
  { ...signedOut, route: 'LoginProcessing', params: { secretPhrase: PHRASE }, waiting: 'authentications' },
  { ...signedOut, route: 'UniversalLogin', prepare: withCompanionApp },
  { ...signedOut, route: 'UniversalLogin', name: 'hint', act: tap('You can login'), waitMs: 600 },
  {
    ...signedOut,
    route: 'UniversalLogin',
    name: 'busy',
    waiting: 'authentications',
    act: type(PHRASE, 'Continue to'),
  },
  { ...signedOut, route: 'UniversalLogin', name: 'refused', act: type(PHRASE, 'Continue to'), waitMs: 2500 },
  ...pages(3).map((page): Scene => ({
    ...signedOut,
    route: 'OnboardingAccount',
    name: `${page + 1}`,
    act: swipe(page),
  })),
  ...pages(5).map((page): Scene => ({
    ...signedOut,
    route: 'OnboardingEmail',
    name: `${page + 1}`,
    act: swipe(page),
  })),
  ...editions.flatMap(({ name, flags, shown }) =>
    shown.map((page): Scene => ({
      route: 'Onboarding',
      name: `${name} ${page + 1}`,
      flags,
      act: next(page),
      waitMs: 1800,
    })),
  ),
];
