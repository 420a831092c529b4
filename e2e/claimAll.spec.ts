import type { FeatureMap } from '../src/shared/api/appApi';
import { expect, test, type Wallet } from './fixtures';
import { expectRoute, readAgain, SLOW, swipe } from './steps';

/** A walker with 12.4 Roziv, to whom 10 for steps and 2.5 for a lesson are owed. Claiming both costs 0.1. */
async function signInAsWalker(wallet: Wallet, { flags = {} as FeatureMap, mintAgeDays = 1 } = {}) {
  const { control } = wallet;
  const account = await wallet.signIn({
    flags: { feature_claim_all_cards: null, ...flags },
    async prepare({ accountId, username }) {
      const ravovozod_user = { id: '1', username, minting_delay_notice: false };
      await control(`PATCH users/${accountId}`, { ravovozod_user });
      await control(`POST mints/${accountId}`, { amount: '10', ageDays: mintAgeDays });
      await control(`POST token_rewards/${accountId}`, { cause: 'lesson_attempt', amount: '2.5' });
      await control('PATCH relayer', { fee: '0.05', delayMs: 0 });
    },
  });
  await expect(claimable(wallet)).toHaveText(/^\D12\.5$/);
  return account;
}

const widget = (wallet: Wallet) => wallet.getByTestId('claimWidget');
const claimable = (wallet: Wallet) => wallet.getByTestId('claimableAmount');
const card = (wallet: Wallet, type: string) => wallet.getByTestId(`claimCard-${type}`);
const homeAmount = (wallet: Wallet, amount: string) => wallet.getByText(new RegExp(`^\\D${amount}$`)).first();

async function openSheet(wallet: Wallet) {
  await widget(wallet).getByRole('button', { name: 'Claim' }).tap();
  await expect(wallet.getByText('Swipe to Claim')).toBeVisible();
}

/** The claim's analytics events, without their prefix. */
const events = (wallet: Wallet) => wallet.events('claim_all_');

test('one swipe pays out everything, and the home balance follows', async ({ wallet }) => {
  await signInAsWalker(wallet);
  await openSheet(wallet);
  await expect(wallet.getByText('2/6 earned')).toBeVisible();

  await wallet.control('PATCH relayer', { holdAt: 1 });
  await swipe(wallet);
  await expect(wallet.getByText('COLLECTING')).toHaveCount(2);
  // While money moves, nothing closes the sheet.
  await expect(wallet.getByRole('button', { name: 'Close' })).toHaveCount(0);
  await wallet.fling({ y: 500 }, { x: 180, y: 110 });
  // Phones show a strip of it, behind the status bar.
  await wallet.getByTestId('backdrop').dispatchEvent('click');
  await wallet.control('PATCH relayer', { holdAt: null });

  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
  await expect(wallet.getByTestId('earnings')).toHaveText('12.500000');
  await wallet.getByRole('button', { name: 'Back to home' }).tap();

  await expect(widget(wallet).getByRole('button', { name: 'Claim' })).toBeDisabled();
  await expect(homeAmount(wallet, '24.8')).toBeVisible(SLOW);
  await expect(widget(wallet)).toContainText('Nothing to claim', SLOW);
  expect(await wallet.chain.balance()).toBe('24.8');

  const total = { claimable_balance: '12.5' };
  expect(await events(wallet)).toMatchObject([
    ['widget_cta_clicked', total],
    ['bottom_sheet_viewed', total],
    ['bottom_sheet_cta_swiped', total],
    ['tx_succeed', { contract_name: 'claim', claimed_amount: '10' }],
    ['tx_succeed', { contract_name: 'token', claimed_amount: '2.5' }],
    ['succeed', {}],
    ['bottom_sheet_close_clicked', total],
    ['bottom_sheet_closed', total],
  ]);
});

test('a link that comes while the claim runs opens once the result is closed', async ({ wallet }) => {
  await signInAsWalker(wallet);
  await openSheet(wallet);
  await wallet.control('PATCH relayer', { holdAt: 1 });
  await swipe(wallet);
  await expect(wallet.getByText('COLLECTING')).toHaveCount(2);
  await wallet.around('openLink', 'roziv://profile');
  await wallet.control('PATCH relayer', { holdAt: null });

  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
  await wallet.getByRole('button', { name: 'Back to home' }).tap();
  await expectRoute(wallet, 'Profile');
});

test('after a claim that was partly paid, only the rest is offered', async ({ wallet }) => {
  await signInAsWalker(wallet);
  await wallet.control('PATCH relayer', { failAt: 1 });
  await openSheet(wallet);
  await swipe(wallet);

  await expect(wallet.getByText('Your funds will be returned to you')).toBeVisible(SLOW);
  await expect(wallet.getByTestId('earnings')).toHaveText('2.500000');
  await expect(card(wallet, 'STEPS')).toContainText('COLLECTED');
  await expect(card(wallet, 'LESSONS')).toContainText('DELAYED');

  await wallet.control('PATCH relayer', { failAt: null });
  await wallet.getByRole('button', { name: 'Close' }).tap(SLOW);
  await expect(claimable(wallet)).toHaveText(/^\D2\.5$/);
  await expect(homeAmount(wallet, '22.4')).toBeVisible();
  await openSheet(wallet);
  await expect(wallet.getByText('1/6 earned')).toBeVisible();
  await swipe(wallet);
  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
  expect(await wallet.chain.balance()).toBe('24.85');
});

test('a claim that the end of the app has cut off halfway is told of, and the rest can be claimed', async ({
  wallet,
}) => {
  await signInAsWalker(wallet);
  const match = 'PATCH /wallet/api/v1/relayer/transaction_sequences';
  await wallet.control('POST answers', { match, drop: true, delayMs: 60_000, carriedOut: false });
  await openSheet(wallet);
  await swipe(wallet);
  await expect.poll(() => wallet.requests(match), SLOW).toHaveLength(1);
  await wallet.page.reload();

  await expect(wallet.getByText('Only a part of it went through')).toBeVisible(SLOW);
  await expect(claimable(wallet)).toHaveText(/^\D2\.5$/);
  await openSheet(wallet);
  await swipe(wallet);
  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
  expect(await wallet.chain.balance()).toBe('24.85');
});

test('a claim outlasts a gap in the network, a hidden tab and missing pictures, and counts once', async ({
  wallet,
  page,
}) => {
  await page.route('**/*.webp', (route) => route.abort());
  await signInAsWalker(wallet);
  await wallet.control('PATCH relayer', { holdAt: 1 });
  await openSheet(wallet);
  await swipe(wallet);
  await expect
    .poll(
      async () => (await wallet.requests('PATCH /wallet/api/v1/relayer/transaction_sequences')).length,
      SLOW,
    )
    .toBe(1);

  await page.context().setOffline(true);
  await wallet.around('setAppState', 'background');
  await wallet.control('PATCH relayer', { holdAt: null });
  await page.waitForTimeout(2500);
  await page.context().setOffline(false);
  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);

  // The return reads the balances, which hold the claim already.
  await wallet.around('setAppState', 'active');
  await wallet.getByRole('button', { name: 'Back to home' }).tap();
  await expect(widget(wallet)).toContainText('Nothing to claim', SLOW);
  await expect(homeAmount(wallet, '24.8')).toBeVisible();
  expect(await wallet.chain.balance()).toBe('24.8');
});

test('a claim that ended while the phone was offline for minutes is no longer offered afterwards', async ({
  wallet,
  page,
}) => {
  await page.clock.install();
  await signInAsWalker(wallet);
  await wallet.control('PATCH relayer', { holdAt: 0 });
  await openSheet(wallet);
  await swipe(wallet);
  const submissions = () => wallet.requests('POST /wallet/api/v1/relayer/transaction_sequences');
  await expect.poll(async () => (await submissions())[0]?.status, SLOW).toBe(200);

  await page.context().setOffline(true);
  await wallet.control('PATCH relayer', { holdAt: null });
  const close = wallet.getByRole('button', { name: 'Close' });
  await expect(async () => {
    await page.clock.fastForward(60_000);
    await expect(close).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });
  await expect(wallet.getByText('Your funds will be returned to you')).toHaveCount(0);
  await close.tap();
  // The reads that followed the claim give up.
  for (let minutes = 0; minutes < 15; minutes++) await page.clock.fastForward(60_000);

  await page.context().setOffline(false);
  await expect(claimable(wallet)).toHaveText(/^\D2\.5$/, SLOW);
  await expect(homeAmount(wallet, '22.4')).toBeVisible(SLOW);
});

test('what has left the contracts unseen is no longer offered once the relayer finds nothing', async ({
  wallet,
}) => {
  await wallet.signIn({
    async prepare({ accountId, username }) {
      await wallet.control(`PATCH users/${accountId}`, { ravovozod_user: { id: '1', username } });
      await wallet.control(`POST mints/${accountId}`, { amount: '10', ageDays: 29 });
    },
  });
  await expect(claimable(wallet)).toHaveText(/^\D10$/);
  await wallet.control('POST clock', { advanceMs: 48 * 3600 * 1000 });
  await widget(wallet).getByRole('button', { name: 'Claim' }).tap();
  await expect(wallet.getByTestId('earnings')).toHaveText('0.000000', SLOW);
});

test('after a first sign-in the widget shows no figure until it is whole', async ({ wallet, page }) => {
  await page.addInitScript(() => {
    const seen = new Set<string>();
    Object.assign(window, { seen });
    // Looks whenever a frame is drawn.
    const look = () => {
      const text = document.querySelector('[data-testid=claimWidget]')?.textContent ?? '';
      seen.add(/\d+|Nothing/.exec(text)?.[0] ?? '');
      requestAnimationFrame(look);
    };
    look();
  });
  await wallet.signIn({
    async prepare({ accountId, username }) {
      await wallet.control(`PATCH users/${accountId}`, { ravovozod_user: { id: '1', username } });
      await wallet.control(`POST mints/${accountId}`, { amount: '10' });
      await wallet.control(`POST jars/${accountId}`, {
        productId: '365d_12apy',
        amount: '1000',
        ageDays: 100,
      });
      await wallet.control('POST answers', { match: 'jars.json', delayMs: 2000 });
    },
  });
  await expect(claimable(wallet)).toHaveText(/^\D42\./, SLOW);
  const seen = await page.evaluate(() => [...(window as unknown as { seen: Set<string> }).seen]);
  expect(seen.filter((figure) => figure !== '' && figure !== '42')).toEqual([]);
});

test('whoever opens the sheet before the jars are read isn’t told that there is nothing', async ({
  wallet,
}) => {
  await wallet.signIn({
    async prepare({ accountId }) {
      const jar = { productId: '365d_12apy', amount: '500', ageDays: 100 };
      await wallet.control(`POST jars/${accountId}`, jar);
      await wallet.control('POST answers', { match: 'jars.json', status: 500, times: 99 });
    },
  });
  await wallet.navigate('ClaimAll');
  await expect(wallet.getByText('Something went wrong')).toBeVisible(SLOW);
  await expect(wallet.getByText('Start earning now.')).toBeHidden();
  await readAgain(wallet);
  await expect(wallet.getByTestId('earnings')).toHaveText(/^16\.43/, SLOW);
  await expect(wallet.getByText('Swipe to Claim')).toBeVisible(SLOW);
});

test('interest that the phone counts by itself is shown, offered and paid, whatever else can’t be read', async ({
  wallet,
}) => {
  await wallet.signIn({
    async prepare({ accountId }) {
      await wallet.control(`POST mints/${accountId}`, { amount: '10', ageDays: 1 });
      const jar = { productId: '365d_12apy', amount: '500', ageDays: 100 };
      await wallet.control(`POST jars/${accountId}`, jar);
      for (const match of ['get_total_interest', 'deposits.json', 'jar_products.json'])
        await wallet.control('POST answers', { match, status: 500, times: 999 });
      await wallet.control('PATCH relayer', { delayMs: 0 });
    },
  });
  await wallet.getByTestId('growTab').tap();
  await expect(wallet.getByTestId('claimableAnimatedInterest')).toHaveText(/^16\.43/, SLOW);
  await wallet.navigate('ClaimAll');
  await expect(wallet.getByTestId('earnings')).toHaveText(/^26\.43/, SLOW);
  await swipe(wallet);
  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
  await expect(wallet.getByTestId('earnings')).toHaveText(/^26\.43/);
});

test('a claim that is swiped as the jars arrive pays what it has offered', async ({ wallet }) => {
  let arrive = () => {};
  const arrived = new Promise<void>((resolve) => (arrive = resolve));
  await wallet.page.route('**/api/v1/jars.json', async (route) => {
    await arrived;
    await route.continue();
  });
  await wallet.signIn({
    async prepare({ accountId }) {
      await wallet.control(`POST mints/${accountId}`, { amount: '10', ageDays: 1 });
      await wallet.control(`POST jars/${accountId}`, {
        productId: '365d_12apy',
        amount: '500',
        ageDays: 100,
      });
      await wallet.control('PATCH relayer', { delayMs: 0, ttlSec: 12 });
    },
  });
  await wallet.navigate('ClaimAll');
  await expect(wallet.getByText('Swipe to Claim')).toBeVisible(SLOW);
  // The quote has grown too old to be signed: the swipe asks for another first.
  await wallet.page.waitForTimeout(9000);
  await wallet.control('POST answers', { match: 'relayer/quotes', delayMs: 3000 });
  await wallet.swipeToConfirm();
  arrive();
  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
  expect(await events(wallet)).toContainEqual(['bottom_sheet_cta_swiped', { claimable_balance: '10' }]);
  await wallet.getByText('Back to home').click();
  await expect(claimable(wallet)).toHaveText(/^\D16\.43/, SLOW);
});

test('tokens that burn leave the offer, also when the app slept through the moment', async ({
  wallet,
  page,
}) => {
  await page.clock.install();
  await signInAsWalker(wallet, { mintAgeDays: 29 });
  await expect(widget(wallet).getByRole('timer')).toHaveText(/^(23h:59m|24h:00m):\d\ds$/);

  const advanceMs = 25 * 3600 * 1000;
  await wallet.control('POST clock', { advanceMs });
  await page.clock.fastForward(advanceMs);
  await expect(widget(wallet)).toContainText('is evaporating!');
  await expect(claimable(wallet)).toHaveText(/^\D2\.5$/, SLOW);
  await expect(widget(wallet)).toContainText('Claimable $ROZIV');
});

test('a user connects the companion app from the widget, and the signature goes nowhere else', async ({
  wallet,
}) => {
  await wallet.control('PATCH settings', { hasCompanionApp: true });
  await wallet.signIn();
  await expect(widget(wallet)).toContainText('Connect Ravovozod account to claim $ROZIV');
  await widget(wallet).getByRole('button', { name: 'Connect to claim' }).tap();
  await wallet.getByRole('button', { name: 'Connect Ravovozod' }).tap();

  await expect.poll(async () => (await wallet.requests('/companion/roziv/connect/'))[0]?.status).toBe(200);
  await expect(wallet.getByText('Step into Crypto')).toBeHidden();
  const [request] = await wallet.requests('/companion/roziv/connect/');
  await expect
    .poll(async () => JSON.stringify(await wallet.journal()))
    .toContain('ravovozod_connect_redirected');
  expect(JSON.stringify(await wallet.journal())).not.toContain(request!.query.signature);

  await expect(wallet.getByText('Ravovozod Connected!')).toBeVisible();
  await wallet.getByRole('button', { name: 'Continue' }).tap();
  await expect(wallet.getByText('Ravovozod Connected!')).toBeHidden();
  await expect(widget(wallet)).toContainText('Nothing to claim');
});

test('the cards lead to their sources; those of a user who is not verified are locked', async ({
  wallet,
}) => {
  const flags = {
    feature_require_antifraud_checks_for_claiming: true,
    feature_claim_all_cards: ['JARS', 'OF_A_LATER_BUILD', 'WHEEL', 'STEPS'],
  };
  const { accountId } = await signInAsWalker(wallet, { flags });
  await wallet.control(`PATCH users/${accountId}`, { fraud_check_passed: false });
  await wallet.open();
  await widget(wallet).tap({ position: { x: 100, y: 20 } });

  await expect(wallet.getByText('Start earning', { exact: true })).toBeVisible();
  await expect(wallet.getByText('0/3 earned')).toBeVisible();
  await expect(card(wallet, 'STEPS')).toContainText('WALK A BIT MORE');
  await expect(card(wallet, 'WHEEL')).toHaveCount(0);
  await wallet.getByRole('button', { name: 'Grow now' }).tap();
  await expectRoute(wallet, 'Grow');

  // The hub takes the place of Grow's tab.
  await wallet.control('PATCH flags', { feature_rewards_hub: true });
  await wallet.open();
  await expect(wallet.getByTestId('rewardsHubTab')).toBeVisible();
  await widget(wallet).tap({ position: { x: 100, y: 20 } });
  await wallet.getByRole('button', { name: 'Grow now' }).tap();
  await expectRoute(wallet, /^(RewardsHub|Grow)$/);
});

test('the jars’ card leads to their own claim, also where the hub takes the place of Grow’s tab', async ({
  wallet,
}) => {
  await wallet.signIn({ account: 'demo', flags: { feature_rewards_hub: true } });
  await widget(wallet).getByRole('button', { name: 'Claim' }).tap();
  await card(wallet, 'JARS').getByText('Claim from jars').tap();
  await expectRoute(wallet, 'JarsClaim');
  await swipe(wallet, 'Swipe to Claim');
  await expect(wallet.getByText('You claimed $ROZIV')).toBeVisible(SLOW);
  await wallet.getByRole('button', { name: 'Close' }).tap();
  await expectRoute(wallet, /^(RewardsHub|Grow)$/);
});
