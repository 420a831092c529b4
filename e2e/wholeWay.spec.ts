import { roziv } from '../sandbox/chain/holdings';
import { demoWallet } from '../sandbox/createWorld';
import { expect, test, type Wallet } from './fixtures';
import { findChoice, writeDownReplacement } from './securitySteps';
import { expectRoute, SLOW, swipe } from './steps';
import { byId, byText, expectFigure, goBackToTabs, passOnboarding, press } from './wholeWaySteps';

/** What the demo wallet holds in its lock-up, and in its jars at the start. */
const LOCKED_UP = 600;
const IN_JARS = 4220;

async function signIn(wallet: Wallet, phrase: string) {
  await byId(wallet, 'loginOtherMethods').click();
  await byId(wallet, 'secretInput').fill(phrase);
  await byId(wallet, 'continueActionButton').click();
}

async function logOut(wallet: Wallet) {
  await byId(wallet, 'logoutButton').click();
  await byId(wallet, 'confirmLogoutButton').click();
  await expectRoute(wallet, 'Login');
}

const readChain = async (wallet: Wallet) =>
  (await wallet.control<{ ROZIV: string }>(`GET balances/${demoWallet.accountId}`)).ROZIV;

/** Home, portfolio and Grow say what the chain holds, alike to the hundredth. Ends on the home screen. */
async function expectAgreement(wallet: Wallet, inJars: number) {
  const total = roziv.toDecimal(roziv.toUnits(await readChain(wallet)) + roziv.toUnits(LOCKED_UP + inJars));
  await byId(wallet, 'portfolioTab').click();
  const shown = Number(/^\d+(\.\d\d?)?/.exec(total)![0]);
  await expectFigure(wallet, 'label', shown, byId(wallet, 'token-ROZIV'));
  await byId(wallet, 'growTab').click();
  await expectFigure(wallet, 'growingValue', inJars);
  await byId(wallet, 'homeTab').click();
  await expectFigure(wallet, 'balance', shown);
}

test('the whole way, from a new wallet to a new phrase', async ({ wallet }) => {
  test.setTimeout(360_000);
  // The settings are those of "npm start".
  await wallet.control('PATCH settings', { isE2E: false, hasCompanionApp: true });
  await wallet.control('PATCH relayer', { delayMs: 0 });
  const atFirst = Number(await readChain(wallet));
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
    await expectAgreement(wallet, IN_JARS);
  });

  await test.step('claim', async () => {
    await press(wallet, 'Claim');
    await swipe(wallet, 'Swipe to Claim');
    await press(wallet, 'Back to home');
    await expectAgreement(wallet, IN_JARS);
  });

  await test.step('put tokens into a jar', async () => {
    await byId(wallet, 'growTab').click();
    await press(wallet, 'Grow');
    await byId(wallet, 'product-The Rockstar').click();
    await byId(wallet, 'input').fill('100');
    await press(wallet, 'Continue');
    await swipe(wallet, 'Swipe to Grow');
    await press(wallet, 'Back to Jars');
    await expectAgreement(wallet, IN_JARS + 100);
  });

  await test.step('send some', async () => {
    await press(wallet, 'Transfer');
    await byId(wallet, 'token-ROZIV').click();
    await press(wallet, 'Sounds good');
    await byId(wallet, 'addressInput').fill('maya');
    await press(wallet, 'Continue');
    await byId(wallet, 'input').pressSequentially('12.34');
    await press(wallet, 'Preview');
    await swipe(wallet, 'Swipe to send');
    await expect(byText(wallet, 'ROZIV sent successfully')).toBeVisible(SLOW);
    await press(wallet, 'Close');
    await goBackToTabs(wallet);
    await expectAgreement(wallet, IN_JARS + 100);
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
    await expectAgreement(wallet, IN_JARS + 100);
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
    await expectAgreement(wallet, IN_JARS + 100);
  });

  await test.step('find it all in the history', async () => {
    await byId(wallet, 'portfolioTab').click();
    await byId(wallet, 'token-ROZIV').click();
    await press(wallet, 'See all Transactions');
    await expectRoute(wallet, 'Feed');
    await expect(byText(wallet, 'Earned from steps')).toBeVisible(SLOW);
    // The token's screen beneath repeats the newest rows. The newest from before this visit is of steps.
    const history = (await wallet.page.locator('body').innerText()).split('All Transactions').pop()!;
    const [visit = ''] = history.split('Earned from steps');
    expect(visit).toMatch(/Purchase.*Purchase.*To @maya.*To Jars.*From Jars.*Claimed from steps/s);
    const moved = visit.match(/[+-]\d+(\.\d+)?/g)!.reduce((sum, amount) => sum + Number(amount), 0);
    expect(atFirst + moved).toBeCloseTo(Number(await readChain(wallet)), 5);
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

    await signIn(wallet, demoWallet.phrase);
    await expect(byText(wallet, /no longer valid|incorrect/)).toBeVisible(SLOW);
    await byId(wallet, 'secretInput').fill(words.join(' '));
    await byId(wallet, 'continueActionButton').click();
    await expectAgreement(wallet, IN_JARS + 100);
  });
});
