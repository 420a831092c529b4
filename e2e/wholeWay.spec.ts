/*
 * Leads the demo wallet through one long session, from its first sign-in by phrase to a replaced
 * phrase, after a new wallet has been created and left. `inJars` is the test's own tally of what
 * the jars hold: the steps that fill or empty a jar change it, and `expectAgreement` adds it to
 * what the chain and the lock-ups hold and compares the sum with the screens. The tally, the
 * starting balance and the history at the end span the steps, so these can't be reordered or run
 * alone.
 */
import { storedBy } from '../sandbox/chain/contract';
import { lockup } from '../sandbox/chain/contracts/lockup';
import { roziv } from '../sandbox/chain/holdings';
import { sum } from '../sandbox/chain/sum';
import { demoWallet } from '../sandbox/createWorld';
import { expect, test, type Wallet } from './fixtures';
import { findChoice, writeDownReplacement } from './securitySteps';
import { SLOW, swipe } from './steps';
import { addUp, byId, byText, expectFigure, goBackToTabs, passOnboarding, press } from './wholeWaySteps';

/** What the demo wallet's jars hold at the start, and what the idle one among them. */
const IN_JARS = roziv.toUnits('4220');
/**
 * Has to equal what the jar "The Popular" holds, as this amount is taken off the tally when that
 * jar is emptied, without being read from the app.
 */
const IDLE = roziv.toUnits('500');

/**
 * Types the phrase as a user does, starting from the sign-in screen. It doesn't wait for a result,
 * because the last step also uses it with a phrase that must be refused.
 */
async function signIn(wallet: Wallet, phrase: string) {
  await byId(wallet, 'loginOtherMethods').click();
  await byId(wallet, 'secretInput').fill(phrase);
  await byId(wallet, 'continueActionButton').click();
}

/**
 * Waits for the sign-in screen, from which `signIn` sets out.
 */
async function logOut(wallet: Wallet) {
  await byId(wallet, 'logoutButton').click();
  await byId(wallet, 'confirmLogoutButton').click();
  await expect(byId(wallet, 'loginOtherMethods')).toBeVisible(SLOW);
}

/**
 * Names the demo account itself. `wallet.chain.balance` knows its account from `wallet.signIn`,
 * which this test doesn't use, and the first reading comes before anyone has signed in.
 */
const readChain = async (wallet: Wallet) =>
  (await wallet.control<{ ROZIV: string }>(`GET balances/${demoWallet.accountId}`)).ROZIV;

/**
 * Counts what the lock-ups still owe the user, whether released yet or not: a lock-up of 100 with
 * 30 claimed adds 70.
 */
const readLockedUp = ({ sandbox }: Wallet): bigint =>
  sum(
    storedBy(lockup, sandbox.world.chain.head.state)
      .lockups.filter(({ owner }) => owner === demoWallet.accountId)
      .map(({ total, claimed }) => total - claimed),
  );

/** Home, portfolio and Grow say what the chain holds, with as many digits as each shows. Ends on the home screen. */
async function expectAgreement(wallet: Wallet, inJars: bigint) {
  // The sum is made in whole base units and turned into a decimal only at the end, so that no
  // digit gets lost on the way.
  const total = roziv.toDecimal(roziv.toUnits(await readChain(wallet)) + readLockedUp(wallet) + inJars);
  await byId(wallet, 'portfolioTab').click();
  // The portfolio's figure is expected rounded to six decimals.
  await expectFigure(wallet, 'label', Number(Number(total).toFixed(6)), byId(wallet, 'token-ROZIV'));
  await byId(wallet, 'growTab').click();
  await expectFigure(wallet, 'growingValue', Number(roziv.toDecimal(inJars)));
  await byId(wallet, 'homeTab').click();
  // The home screen's figure is cut after two decimals, not rounded: 12.349 is expected as 12.34,
  // where rounding would give 12.35. A whole number passes through as it is.
  await expectFigure(wallet, 'balance', Number(/^\d+(\.\d\d?)?/.exec(total)![0]));
}

test('the whole way, from a new wallet to a new phrase', async ({ wallet }) => {
  // Six minutes for the steps together, as they form a single test.
  test.setTimeout(360_000);
  // The settings are those of "npm start".
  await wallet.control('PATCH settings', {
    isE2E: false,
    isInternal: false,
    hasCompanionApp: true,
    hasAds: true,
  });
  await wallet.control('PATCH relayer', { delayMs: 0 });
  // Taken before anything happens to the demo wallet. The proposal for the jar and the sums of the
  // history are measured against it.
  const atFirst = Number(await readChain(wallet));
  let inJars = IN_JARS;
  await wallet.open();

  await test.step('create a wallet, see the onboarding, log out', async () => {
    await press(wallet, 'Continue with Google');
    await byText(wallet, 'I confirm I am not from:').click();
    await wallet.getByRole('switch', { name: 'I accept the terms' }).click();
    await press(wallet, 'Create my wallet');
    await passOnboarding(wallet, 2);
    await press(wallet, 'Profile');
    await logOut(wallet);
  });

  await test.step('sign in with the demo phrase', async () => {
    await signIn(wallet, demoWallet.phrase);
    await passOnboarding(wallet, 3);
    await expectAgreement(wallet, inJars);
  });

  await test.step('claim', async () => {
    await press(wallet, 'Claim');
    await swipe(wallet, 'Swipe to Claim');
    await press(wallet, 'Back to home');
    // The tally stays as it was: what a claim brings shows in the chain's balance, which is read
    // afresh at each comparison.
    await expectAgreement(wallet, inJars);
  });

  await test.step('buy an offer', async () => {
    await byId(wallet, 'rewardsTab').click();
    await byId(wallet, 'buyOffersButton').click();
    await wallet
      .getByText(/Morning/)
      .first()
      .click();
    await byId(wallet, 'offerOption-One drink').click();
    await swipe(wallet, 'Swipe to Buy');
    await expect(byId(wallet, 'couponCodeContainer')).toBeVisible(SLOW);
    await goBackToTabs(wallet);
    await expectAgreement(wallet, inJars);
  });

  await test.step('enter a draw', async () => {
    await byId(wallet, 'rewardsTab').click();
    await byId(wallet, 'tabBar-Win').click();
    await byId(wallet, 'rewardCardContainer-Sports watch').click();
    await press(wallet, 'Enter prize draw');
    await swipe(wallet, 'Swipe to opt in');
    await expect(byText(wallet, /^You’re in/)).toBeVisible(SLOW);
    await press(wallet, 'Close');
    await goBackToTabs(wallet);
    await expectAgreement(wallet, inJars);
  });

  await test.step('put all into a jar, as the app proposes', async () => {
    await byId(wallet, 'growTab').click();
    await press(wallet, 'Grow');
    await byId(wallet, 'product-The Rockstar').click();
    const proposed = byId(wallet, 'input');
    // More than the balance: the lock-up has released some.
    await expect.poll(async () => Number(await proposed.inputValue())).toBeGreaterThan(atFirst);
    // Read after the poll, when the proposal has risen above the first balance, and before the
    // swipe, while the field is still there. The text goes straight into units, without the
    // rounding of a `Number`.
    inJars += roziv.toUnits(await proposed.inputValue());
    await press(wallet, 'Continue');
    await swipe(wallet, 'Swipe to Grow');
    await press(wallet, 'Back to Jars');
    await expectAgreement(wallet, inJars);
  });

  await test.step('empty a jar', async () => {
    await byId(wallet, 'growTab').click();
    await byId(wallet, 'category-originals').click();
    await byId(wallet, 'product-The Popular').click();
    await press(wallet, 'Empty Jar');
    await swipe(wallet, 'Empty your Jar');
    await expect(byText(wallet, 'Your Jar is now empty')).toBeVisible(SLOW);
    await goBackToTabs(wallet);
    // The chain's balance has grown by what the jar gave back, so the tally must shrink, or the
    // 500 would be counted twice.
    inJars -= IDLE;
    await expectAgreement(wallet, inJars);
  });

  await test.step('send all', async () => {
    await press(wallet, 'Transfer');
    await byId(wallet, 'token-ROZIV').click();
    await press(wallet, 'Sounds good');
    await byId(wallet, 'addressInput').fill('maya');
    await press(wallet, 'Continue');
    await press(wallet, 'MAX');
    await press(wallet, 'Preview');
    await swipe(wallet, 'Swipe to send');
    await expect(byText(wallet, 'ROZIV sent successfully')).toBeVisible(SLOW);
    await press(wallet, 'Close');
    await goBackToTabs(wallet);
    await expectAgreement(wallet, inJars);
  });

  await test.step('find it all in the history', async () => {
    await byId(wallet, 'portfolioTab').click();
    await byId(wallet, 'token-ROZIV').click();
    await press(wallet, 'See all Transactions');
    await expect(byText(wallet, 'All Transactions')).toBeVisible(SLOW);
    await expect(byText(wallet, 'Earned from steps')).toBeVisible(SLOW);
    // The token's screen beneath repeats the newest rows. The newest from before this visit is of steps.
    const history = (await wallet.page.locator('body').innerText()).split('All Transactions').pop()!;
    // The newest entries come first, so what precedes the first "Earned from steps" belongs to
    // this visit.
    const [visit = ''] = history.split('Earned from steps');
    // Reads backwards through the steps: the sending, the emptied jar, the filled jar with the
    // lock-up's release, the draw and the offer as two purchases, then the claim. The `s` flag
    // lets the dots run across line breaks.
    expect(visit).toMatch(
      /To @maya.*From Jars.*To Jars.*From @lockup.*Purchase.*Purchase.*From Jars.*Claimed from steps/s,
    );
    // The first balance plus the visit's amounts must give the present one, to within 0.000005. An
    // entry that is missing, doubled or of the wrong sign would break the sum.
    expect(atFirst + addUp(visit)).toBeCloseTo(Number(await readChain(wallet)), 5);
    await goBackToTabs(wallet);
    await byId(wallet, 'homeTab').click();
  });

  await test.step('replace the phrase, and sign in with the new one only', async () => {
    await press(wallet, 'Profile');
    await byId(wallet, 'securityItem').click();
    await byId(wallet, 'replaceSecretPhraseOption').click();
    const words = await writeDownReplacement(wallet);
    await (await findChoice(wallet, words)).click();
    await press(wallet, 'Got it');
    await logOut(wallet);

    // The old phrase goes first and has to be refused. The app then still shows the input, so the
    // new words replace the old ones there without another call of `signIn`.
    await signIn(wallet, demoWallet.phrase);
    await expect(byText(wallet, /no longer valid|incorrect/)).toBeVisible(SLOW);
    await byId(wallet, 'secretInput').fill(words.join(' '));
    await byId(wallet, 'continueActionButton').click();
    // The figures are still those of the demo account: a new phrase changes the way in, not what
    // the wallet holds.
    await expectAgreement(wallet, inJars);
  });
});
