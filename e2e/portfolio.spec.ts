import { addLockup } from '../sandbox/chain/holdings';
import { addWalking } from '../sandbox/features/portfolio/history';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, expectRoute, readAgain } from './steps';
import type { Start } from './wallet';

async function openPortfolio(wallet: Wallet, start?: Start) {
  const account = await wallet.signIn(start);
  await wallet.getByTestId('portfolioTab').tap();
  return account;
}

const token = (wallet: Wallet, symbol: string) => wallet.getByTestId(`token-${symbol}`);
const shown = (wallet: Wallet, id: string) => wallet.getByTestId(id).filter({ visible: true });
const goBack = (wallet: Wallet) => wallet.getByRole('button', { name: 'Back', exact: true }).last().tap();

test('rows round, balances are cut, and both USDC count as one', async ({ wallet }) => {
  // The account's storage takes 0.00182 NEAR.
  const balances = { ROZIV: '0', NEAR: '1.23638789', USDT: '233.7678', USDC: '0.7', 'USDC.e': '0.1' };
  const prices = { usdt: { usd: 1 }, usdc: { usd: 1 }, 'usdc.e': { usd: 1 } };
  await openPortfolio(wallet, {
    balances,
    flags: {
      feature_trade: false,
      feature_tokens_actions: { default: { show: ['swap'], available: ['swap'] } },
    },
    prepare: () =>
      wallet.control('POST answers', { match: 'rates', times: 99, status: 200, body: { data: prices } }),
  });
  await expect(shown(wallet, 'portfolioBalance')).toHaveText('$234.56');
  await expect(shown(wallet, 'symbol')).toHaveText(['ROZIV', 'USDT', 'USDC', 'ETH', 'WBTC', 'NEAR']);

  await shown(wallet, 'swap').tap();
  await expectRoute(wallet, 'CryptoTab');

  await expect(token(wallet, 'NEAR').getByTestId('label')).toHaveText('1.234568');
  await token(wallet, 'NEAR').tap();
  await expect(wallet.getByTestId('portfolioBalance').last()).toHaveText(/^1\.234567 ?NEAR$/);
  await goBack(wallet);

  await token(wallet, 'USDC').tap();
  await expect(wallet.getByTestId('portfolioBalance').last()).toHaveText(/^0\.8 ?USDC$/);
  await wallet.getByTestId('buttonsTab').getByTestId('swap').last().tap();
  await wallet.getByTestId('usdcChoice-USDC.e').tap();
  await expect(wallet.getByText('Select token', { exact: true })).toBeHidden();
});

test('there is no total, and no amount of NEAR, until NEAR has been read', async ({ wallet }) => {
  await openPortfolio(wallet, {
    balances: { USDT: '5', NEAR: '2.00182' },
    prepare: () => wallet.control('POST answers', { match: 'view_account', times: 99, status: 400 }),
  });
  await expect(token(wallet, 'USDT').getByTestId('value')).toHaveText('$5.00');
  await expect(token(wallet, 'ROZIV').getByTestId('label')).toBeVisible();
  await expect(token(wallet, 'NEAR').getByTestId('label')).toHaveCount(0);
  await expect(shown(wallet, 'portfolioBalance')).toHaveText('$Reload balance');

  // There is no amount to send either.
  await wallet.navigate('AmountSelection', {
    selectedToken: 'NEAR',
    account: { account_id: 'maya.roziv.near' },
  });
  await readAgain(wallet);
  await expect(wallet.getByTestId('availableAmount')).toHaveText('1.999 available');
  await goBack(wallet);
  await expect(token(wallet, 'NEAR').getByTestId('label')).toHaveText('2.00');
  await expect(shown(wallet, 'portfolioBalance')).toHaveText(/^\$[\d,.]+$/);
});

test('a token’s screen tells neither a price nor what is in jars before it knows them', async ({
  wallet,
}) => {
  const fail = { times: 99, status: 400 };
  await openPortfolio(wallet, {
    async prepare() {
      await wallet.control('POST answers', { match: 'jars.json', ...fail });
      await wallet.control('POST answers', { match: 'rates', ...fail });
    },
  });
  await token(wallet, 'ROZIV').tap();
  const reload = wallet.getByTestId('jarSubCard').getByRole('button', { name: 'Try again' });
  await expect(reload).toBeVisible(SLOW);
  await expect(wallet.getByTestId('priceCard')).toHaveText('Prices powered byCoingecko');

  await readAgain(wallet, reload);
  await expect(wallet.getByTestId('jarSubCard').getByTestId('subCardValue')).toHaveText(/^\D0$/);
  await expect(wallet.getByTestId('fiatPrice')).toHaveText(/^\$ 0\.\d+$/, { timeout: 15_000 });
});

test('with one kind of USDC listed, nobody is asked which', async ({ wallet }) => {
  const listed = await (await fetch(`${wallet.sandbox.url}/wallet/api/v1/tokens_metadata.json`)).json();
  const data = listed.data.filter(({ symbol }: { symbol: string }) => symbol !== 'USDC.e');
  await openPortfolio(wallet, {
    flags: { feature_tokens_actions: { default: { show: ['swap'], available: ['swap'] } } },
    prepare: () =>
      wallet.control('POST answers', { match: 'tokens_metadata', times: 99, status: 200, body: { data } }),
  });
  await token(wallet, 'USDC').tap();
  await wallet.getByTestId('tokenDetailsScrollView').getByTestId('swap').tap();
  await expectRoute(wallet, /^(Trade|Intro)/);
  // The token is taken over once the exchange's list has come.
  await expect.poll(async () => (await wallet.requests('rates.json')).length).toBeGreaterThan(0);
  await expect(wallet.getByText('Buying', { exact: true })).toBeAttached();
});

test('prices follow the market while one looks, and only then', async ({ wallet }) => {
  const { clock } = wallet.page;
  await clock.install();
  await openPortfolio(wallet);
  await token(wallet, 'NEAR').tap();
  const price = wallet.getByTestId('fiatPrice');
  await expect(price).toHaveText(/^\$ 2\.\d+$/);
  const before = await price.innerText();

  await wallet.control('POST clock', { advanceMs: 3_600_000 });
  await clock.fastForward(10_000);
  await expect(price).not.toHaveText(before);

  await wallet.navigate('Feed');
  await expect(wallet.getByText('There is nothing here yet')).toBeVisible();
  await wallet.control('DELETE requests');
  await clock.fastForward(30_000);
  expect(await wallet.requests('rates')).toEqual([]);

  await wallet.control('POST answers', { match: 'rates', times: 99, status: 500 });
  await wallet.navigate('Portfolio');
  const reload = wallet.getByRole('button', { name: 'Reload balance' });
  await expect(reload).toBeVisible();
  await expect(shown(wallet, 'portfolioBalance').first()).toContainText(/\$3\.\d/);
  await readAgain(wallet, reload);
  await expect(reload).toBeHidden();
});

test('the history pages on by day, and is there without the server', async ({ wallet }) => {
  await openPortfolio(wallet, {
    prepare: ({ accountId }) => addWalking(wallet.sandbox.world, accountId, 24, 5),
  });
  await token(wallet, 'ROZIV').tap();
  await expect(wallet.getByTestId('recentTransactions').getByTestId('amountValue')).toHaveCount(3);
  await wallet.getByTestId('seeAllButton').tap();

  const list = wallet.getByTestId('sectionList');
  await expect(list.getByText('Yesterday')).toBeVisible();
  await expect(async () => {
    await list.evaluate((element) => element.scrollBy(0, 5000));
    expect(await wallet.requests('feed.json')).toHaveLength(1 + 120 / 20);
  }).toPass({ intervals: [200] });
  await expect(list.getByTestId('amountValue')).toHaveCount(120);
  // On the way back the days must stay in order, also for a screen reader.
  for (let step = 0; step < 5; step++) {
    await list.evaluate((element) => element.scrollBy(0, -500));
    await expect(async () => {
      const headings = await list
        .getByRole('heading')
        .evaluateAll((all) =>
          all.map((one) => ({ day: Date.parse(one.textContent), top: one.getBoundingClientRect().top })),
        );
      expect(headings[0]!.top).toBeLessThan(-1000);
      expect(headings).toEqual(headings.toSorted((a, b) => b.day - a.day));
      expect(headings).toEqual(headings.toSorted((a, b) => a.top - b.top));
    }).toPass({ intervals: [100] });
  }

  // A pull refreshes the list from its top, also after a scroll, and from nowhere else.
  const pull = () => wallet.fling({ y: 200, coasts: false }, { x: 180, y: 250 });
  const { length } = await wallet.requests('feed.json');
  await pull();
  await list.evaluate((element) => void (element.scrollTop = 0));
  await expect(list.getByText('Yesterday')).toBeInViewport();
  await pull();
  await expect(list.getByTestId('amountValue')).toHaveCount(20);
  expect(await wallet.requests('feed.json')).toHaveLength(length + 1);

  await wallet.control('POST answers', { match: 'feed.json', times: 99, drop: true });
  await wallet.page.reload();
  await wallet.getByTestId('portfolioTab').tap();
  await token(wallet, 'ROZIV').tap();
  await wallet.getByTestId('seeAllButton').tap();
  await expect(list.getByText('Earned from steps').first()).toBeVisible();
  await goBack(wallet);
  await expectRoute(wallet, 'TokenDetails');
});

test('one swipe takes what has unlocked out of the lock-up, and a later claim begins anew', async ({
  wallet,
}) => {
  const { world } = wallet.sandbox;
  await openPortfolio(wallet, {
    balances: { ROZIV: '10', NEAR: '1' },
    // The lock-up is so slow that nothing more unlocks during the test.
    prepare: ({ accountId }) => addLockup(world, accountId, '400', 0.2500005, 100),
  });
  await expect(wallet.getByText('Claim available')).toBeVisible();
  await token(wallet, 'ROZIV').tap();
  await expect(wallet.getByTestId('tgeClaimValue')).toHaveText(/^\D100$/);

  await wallet.control('PATCH relayer', { fee: '0.5', delayMs: 0, holdAt: 0 });
  await wallet.getByTestId('tgeClaimButton').tap();
  await wallet.getByText('Swipe to Claim').waitFor();
  await wallet.swipeToConfirm();
  await expect(wallet.getByRole('button', { name: 'Close' })).toHaveCount(0);
  // It waits, and doesn't take the result away.
  await wallet.around('openLink', 'roziv://portfolio/token/ROZIV');
  await wallet.control('PATCH relayer', { holdAt: null });
  await expect(wallet.getByText('$ROZIV claimed!')).toBeVisible({ timeout: 25_000 });
  await expect(wallet.getByTestId('tgeAllocation')).toHaveText(/^\D100$/);
  await wallet.control('POST answers', { match: 'ft_balance_of', times: 99, delayMs: 2500 });
  await wallet.getByText('Back to home').tap();

  await expect(wallet.getByTestId('tgeClaimValue')).toHaveText(/^\D0$/);
  // What has left the lock-up is not missing while the balance is still being read.
  await expect(wallet.getByTestId('balanceTotal')).toHaveText(/^\D(—|409\.5\s*)$/);
  await wallet.control('DELETE answers');
  await expect(wallet.getByRole('button', { name: /^Min \D+10$/ })).toBeDisabled();
  await expect(wallet.getByTestId('balanceTotal')).toHaveText(/^\D409\.5\s*$/);
  await expect(wallet.getByTestId('balanceAvailable')).toHaveText(/^\D109\.5\s*$/);
  expect(await wallet.chain.balance()).toBe('109.5');
  await expect(wallet.getByTestId('recentTransactions')).toContainText('+100');

  // A link that finds nothing to claim waits until there is something.
  await wallet.around('openLink', 'roziv://tge-claim');
  await wallet.control('POST clock', { advanceMs: 10 * 365 * 86_400_000 });
  await wallet.leaveAndReturn();
  await expect(wallet.getByText('Your allocation')).toBeVisible();
  await expect(wallet.getByTestId('tgeAllocation')).toHaveText(/^\D30(\.0+\d*)?$/);

  // Neither is one lost that comes while the sheet slides out.
  await wallet.getByText('Swipe to Claim').waitFor();
  await wallet.getByRole('button', { name: 'Close' }).tap();
  await expect(wallet.getByText('Swipe to Claim')).not.toBeInViewport({ ratio: 1 });
  await wallet.around('openLink', 'roziv://tge-claim');
  const openings = async () =>
    (await wallet.events('tge_claim_')).filter(([name]) => name === 'drawer_viewed').length;
  await expect.poll(openings).toBe(3);
  await expect(wallet.getByText('Your allocation')).toBeVisible();
});

test('the address to receive at can be copied and shared', async ({ wallet, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { accountId } = await openPortfolio(wallet);
  await shown(wallet, 'transfer').tap();
  await wallet.getByRole('tab', { name: 'Receive' }).tap();
  await wallet.getByTestId('copyButton').tap();
  await expect(wallet.getByText('Wallet address copied to clipboard')).toHaveCount(1);
  expect(await wallet.page.evaluate(() => navigator.clipboard.readText())).toBe(accountId);

  await wallet.page.evaluate(
    () => void (navigator.share = () => Promise.reject(new Error('No share sheet'))),
  );
  await wallet.getByTestId('shareButton').tap();
  await expect(wallet.getByText('Something went wrong')).toBeVisible();
  await expect.poll(() => wallet.journal('share')).toMatchObject([{ details: { message: accountId } }]);

  await wallet.navigate('Transfer', { tab: 'send' });
  await wallet.navigate('Transfer', { tab: 'receive' });
  await expect(wallet.getByTestId('barButton-true')).toHaveText('Receive');
  await wallet.getByRole('tab', { name: 'Send' }).tap();
  await wallet.navigate('Transfer', { tab: 'receive' });
  await expect(wallet.getByTestId('barButton-true')).toHaveText('Receive');
  await goBack(wallet);
  await expectRoute(wallet, 'CryptoTab');
});
