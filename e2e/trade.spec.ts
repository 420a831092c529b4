/*
 * Trades in a browser against a sandbox, and compares what the screen says with what the sandbox's
 * ledger holds. Tests steer the server, the order books and the exchange through wallet.control,
 * and read transfers and balances straight from wallet.sandbox.world. The usual path is a quote
 * for ROZIV, trading enabled, and a swipe that moves the money. A fault has to be set up before
 * the swipe that is to meet it. Ledger reads don't wait, so they are polled or follow something
 * that the screen has shown.
 */
import type { Locator } from '@playwright/test';
import { transfersTo } from '../sandbox/chain/transfers';
import { balancesOf } from '../sandbox/chain/balances';
import { enableTrading } from './featureSteps';
import { expect, test, type Wallet } from './fixtures';
import { button, expectRoute, SLOW, swipe } from './steps';

const EXCHANGE = 'asset-manager.orderly-network.near';
const BATCH = 'POST /wallet/api/v1/portfolio/trades.json';

const level = (price: number, quantity: number) => ({ price, quantity });
/**
 * Paying in NEAR sells at the bid of 2.5 and buys at the ask of 0.0485, so one ROZIV costs 0.0485
 * / 2.5 = 0.0194 NEAR. The rates and amounts expected below rest on these numbers.
 */
const books = {
  ROZIV: { asks: [level(0.0485, 90_000)], bids: [level(0.048, 90_000)] },
  NEAR: { asks: [level(2.6, 9000)], bids: [level(2.5, 9000)] },
};

/**
 * Without options the intro counts as seen and no flag is set. The intro is stored for the
 * account, so the server is set up in prepare, which is given the account's id.
 */
async function signIn(
  wallet: Wallet,
  balances: Record<string, string>,
  { hasSeenIntro = true, flags = {} } = {},
) {
  return wallet.signIn({
    balances,
    flags,
    async prepare({ accountId }) {
      await wallet.control(`PATCH users/${accountId}`, { trade_intro_viewed: hasSeenIntro });
      for (const [symbol, book] of Object.entries(books)) await wallet.control(`PUT books/${symbol}`, book);
      // Deposits show on the exchange without delay. A test that needs one to hang raises
      // holdingsDelayMs after signing in, since this line would overwrite an earlier value.
      await wallet.control('PATCH exchange', { holdingsDelayMs: 0, stepMs: 500 });
    },
  });
}

/**
 * Counts transfers, not amounts, so a payment made twice shows as 2.
 */
const countDeposits = (wallet: Wallet, symbol: string) =>
  transfersTo(wallet.sandbox.world, EXCHANGE).filter((transfer) => transfer.symbol === symbol).length;

/**
 * A reload throws away what the app held in memory, so whatever goes on afterwards comes from
 * storage or the server.
 */
async function restart(wallet: Wallet) {
  await wallet.page.reload();
  await expect(wallet.getByText('Total balance').first()).toBeVisible(SLOW);
}

async function chooseToken(wallet: Wallet, symbol: string) {
  await wallet.navigate('TradeAmountSelection');
  const tile = wallet.getByTestId(symbol).last();
  // A click would scroll it into view before its sheet has come, and nobody can tap there.
  await expect(tile).toBeInViewport({ ratio: 0.99, ...SLOW });
  await tile.click();
}

/**
 * Ends on the confirmation screen, where a swipe to confirm starts. The click waits for a button
 * whose id ends in false; the test with token_info shows the id ending in true while the button is
 * busy. No amount is typed, so the trade takes what the screen proposes.
 */
async function getQuote(wallet: Wallet) {
  await chooseToken(wallet, 'ROZIV');
  await wallet.getByTestId('actionButton-false').click(SLOW);
  await expectRoute(wallet, 'TradeConfirmation');
}

test('who has never traded registers, buys Roziv, and finds it in the balance and the history', async ({
  wallet,
}) => {
  const { accountId } = await signIn(wallet, { NEAR: '3', 'USDC.e': '50' }, { hasSeenIntro: false });
  await wallet.navigate('TradeAmountSelection');
  await expect(wallet.getByText('Trade is here')).toBeVisible(SLOW);
  await wallet.getByRole('button', { name: 'Next' }).click();
  // The coins glide in from beside the screen. Held there, they are drawn already.
  const coin = wallet.page.locator('img[src$="/tokens/near.svg"]').last();
  await coin.evaluate(() => {
    for (const motion of document.getAnimations()) {
      motion.pause();
      motion.currentTime = 0;
    }
  });
  // naturalWidth stays 0 until the picture has loaded, so a positive width proves that it was
  // there before the coin glides in.
  await expect
    .poll(() => coin.evaluate(({ naturalWidth }: HTMLImageElement) => naturalWidth))
    .toBeGreaterThan(0);
  await coin.evaluate(() => document.getAnimations().forEach((motion) => motion.play()));
  await expect(wallet.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await wallet.getByRole('switch').click();
  await wallet.getByRole('button', { name: 'Continue' }).click();
  await getQuote(wallet);
  await enableTrading(wallet);
  // The browser sends the request again by itself, and the server refuses the copy.
  await wallet.control('POST answers', { match: BATCH, drop: true, carriedOut: true });
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('ROZIV trade in progress')).toBeVisible(SLOW);
  // The first request and the browser's copy make two, yet the ledger must show one deposit. The
  // refused copy must not pass for a failed trade, nor lead to a second payment.
  expect(await wallet.requests(BATCH)).toHaveLength(2);
  expect(countDeposits(wallet, 'USDC.e')).toBe(1);
  await wallet.getByRole('button', { name: 'Close', exact: true }).last().click();
  await wallet.getByText('Back to Portfolio').click();

  // As long as the balance is undefined, Number gives NaN, which is greater than nothing, so the
  // poll goes on instead of failing.
  await expect
    .poll(() => Number(balancesOf(wallet.sandbox.world, accountId).ROZIV), SLOW)
    .toBeGreaterThan(20);
  await wallet.navigate('TradeHistory');
  await expect(wallet.getByText(/Completed/).first()).toBeVisible(SLOW);
});

// Two restarts, and what each has left to do.
test('a trade that the end of the app has cut off goes on: what was moved is used, and what was sold in vain comes back', async ({
  wallet,
}) => {
  test.slow();
  const { accountId } = await signIn(wallet, { NEAR: '3' });
  await getQuote(wallet);
  await enableTrading(wallet);

  // The app ends while the exchange doesn't show the deposit yet.
  await wallet.control('PATCH exchange', { holdingsDelayMs: 3_600_000 });
  await swipe(wallet, 'Swipe to confirm');
  // One read before the money moves, and one for it.
  const countReads = async () => (await wallet.requests('client_holding')).length;
  await expect.poll(countReads, SLOW).toBeGreaterThan(1);
  await restart(wallet);
  // The first deposit becomes visible now, while the purchase and its fallback are made to fail.
  // So the next trade gets as far as selling the NEAR and has nothing to show for it.
  await wallet.control('PATCH exchange', { holdingsDelayMs: 0, failing: ['purchase', 'fallback'] });

  await getQuote(wallet);
  // Taken after the first deposit has left the account. The second trade must spend what already
  // lies on the exchange, so less than 0.1 NEAR may go, which leaves room for fees but not for
  // another payment.
  const deposited = balancesOf(wallet.sandbox.world, accountId).NEAR;
  await swipe(wallet, 'Swipe to confirm');
  await expect.poll(() => wallet.requests(BATCH), SLOW).toHaveLength(1);
  expect(Number(deposited) - Number(balancesOf(wallet.sandbox.world, accountId).NEAR)).toBeLessThan(0.1);

  // It ends once more when the server can't buy the payment back by itself.
  await expect.poll(() => wallet.requests('/wallet/api/v1/portfolio/trades/'), SLOW).not.toHaveLength(0);
  await restart(wallet);
  await wallet.control('PATCH exchange', { failing: [] });
  await expect
    .poll(() => Number(balancesOf(wallet.sandbox.world, accountId).NEAR), SLOW)
    .toBeGreaterThan(2.8);
  // Selling at 2.5 and buying back at 2.6 returns 2.5 / 2.6 = 0.96 of the payment, so of 3 NEAR
  // more than 2.8 can be there again. No ROZIV was sent in on the way.
  expect(countDeposits(wallet, 'ROZIV')).toBe(0);
  await expect(wallet.getByText('Trade failed')).toBeVisible(SLOW);
});

test('who has too little NEAR to register can learn to earn some', async ({ wallet }) => {
  await signIn(wallet, { NEAR: '0.2', 'USDC.e': '50' }, { flags: { feature_trade_min_near_threshold: 0.5 } });
  await getQuote(wallet);
  await swipe(wallet, 'Swipe to confirm');
  await wallet.getByRole('button', { name: 'Earn NEAR' }).click(SLOW);
  await expectRoute(wallet, 'Lesson');
  await expect(wallet.getByText('Near balance low')).toHaveCount(0);
});

test('the preview of trading shows quotes and goes on to its end, and nothing is traded', async ({
  wallet,
}) => {
  const { accountId } = await wallet.signIn({
    balances: { NEAR: '3' },
    flags: { feature_trade: true, feature_trade_version: '2.5' },
    async prepare() {
      for (const [symbol, book] of Object.entries(books)) await wallet.control(`PUT books/${symbol}`, book);
    },
  });
  const portfolio = wallet.getByRole('tab', { name: 'Portfolio' });
  await portfolio.click();
  await wallet.navigate('TradeAmountSelection');
  await wallet.getByRole('textbox', { name: 'ROZIV', exact: true }).fill('100');
  await expect(wallet.getByText('Accept terms to review trade')).toBeVisible(SLOW);
  const pays = wallet.getByLabel('NEAR', { exact: true });
  // 100 ROZIV cost 100 × 0.0485 / 2.5 = 1.94 NEAR. A precision of 0 digits accepts whatever is
  // less than 0.5 away, so about 1.44 to 2.44 passes.
  expect(Number(await pays.inputValue())).toBeCloseTo(100 * (0.0485 / 2.5), 0);

  await wallet.getByRole('switch').click();
  await wallet.getByText('Review trade').click();
  await expectRoute(wallet, 'TradeReview');
  await expect(wallet.getByText(/^This is a preview/).last()).toBeVisible();
  const rate = await wallet
    .getByText(/^1 ROZIV = /)
    .last()
    .innerText();
  await swipe(wallet, 'Swipe to trade');
  await expectRoute(wallet, 'TradeDetails');
  await expect(wallet.getByText(/^This is a preview/).last()).toBeVisible();
  await expect(wallet.getByText(rate).last()).toBeVisible();
  await wallet.getByText('Continue to homescreen').click();
  await expectRoute(wallet, 'Home');
  await portfolio.click();
  await expectRoute(wallet, 'CryptoTab');
  expect(countDeposits(wallet, 'NEAR')).toBe(0);
  expect(balancesOf(wallet.sandbox.world, accountId).NEAR).toBe('3');
});

test('a trade moves nothing while the phone’s clock is wrong', async ({ wallet }) => {
  const { accountId } = await signIn(wallet, { NEAR: '3' });
  const near = () => Number(balancesOf(wallet.sandbox.world, accountId).NEAR);
  await getQuote(wallet);
  await enableTrading(wallet);
  const before = near();
  // Five minutes back, far more than the minute by which the exchange refuses signatures. It comes
  // after the quote and after enabling, so the swipe is the first step to meet the wrong time.
  await wallet.moveDate(-5 * 60_000);
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('Trade failed')).toBeVisible({ timeout: 60_000 });
  expect(before - near()).toBeLessThan(0.01);
});

test('a price that has moved is asked for anew, and a trade that the exchange keeps waiting can be left', async ({
  wallet,
}) => {
  test.slow();
  const { clock } = wallet.page;
  // The fake clock has to be in place before the sign-in, so that the app sets its timers on it
  // and fastForward can make them due.
  await clock.install();
  // The base delay of 35 seconds can be skipped by one jump of 56, which still stays under the
  // minute after which signatures are refused.
  const flags = { feature_orderly_balance_polling: { maxRetries: 2, baseDelay: 35_000 } };
  const { accountId } = await signIn(wallet, { NEAR: '3' }, { flags });
  const near = () => Number(balancesOf(wallet.sandbox.world, accountId).NEAR);
  await getQuote(wallet);
  await enableTrading(wallet);

  const before = near();
  // The ask rises after the quote was given. The new rate is 0.05 / 2.5 = 0.02 NEAR instead of
  // 0.0194, and the caption has to begin with it once a new quote was requested.
  await wallet.control('PUT books/ROZIV', { asks: [level(0.05, 90_000)], bids: [level(0.049, 90_000)] });
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('Quote Timeout')).toBeVisible(SLOW);
  expect(near()).toBe(before);
  await wallet.getByText('Request a new quote').click();
  await expectRoute(wallet, 'TradeConfirmation');
  await expect(wallet.getByTestId('rateCaption').last()).toHaveText(/^1 ROZIV = 0.02/);

  await wallet.control('PATCH exchange', { holdingsDelayMs: 3_600_000 });
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('We’re submitting your trade')).toBeVisible(SLOW);
  await expect.poll(() => wallet.requests('client_holding'), SLOW).toHaveLength(2);
  const moved = before - near();
  expect(moved).toBeGreaterThan(0.4);
  // The exchange refuses signatures that are a minute off.
  await clock.fastForward(56_000);
  await wallet.getByRole('button', { name: 'Close', exact: true }).last().click(SLOW);
  await expectRoute(wallet, /Portfolio|Home/);
  // Where nodes lag, the pause between two looks may begin only after the clock was moved.
  const notice = wallet.getByText(/that you have paid lie on the exchange/);
  await expect(notice).toBeVisible({ timeout: 100_000 });

  await wallet.control('PATCH exchange', { holdingsDelayMs: 0 });
  await getQuote(wallet);
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('ROZIV trade in progress')).toBeVisible(SLOW);
  // What was moved before is taken off, so this is the cost of the last trade alone. It must use
  // the deposit that was left behind; a second payment of more than 0.4 would fail here.
  expect(before - near() - moved).toBeLessThan(0.05);
});

test('who has nothing to trade with chooses a currency, and buys at a provider', async ({ wallet }) => {
  await signIn(wallet, { NEAR: '0.1' });
  await chooseToken(wallet, 'NEAR');
  await wallet.getByTestId('paymentMethodCurrency').click(SLOW);
  await wallet.getByTestId('viewSupportedCurrenciesButton').click();
  await wallet.getByLabel('Search currency').fill('pound');
  await wallet.getByTestId('GBP').click();
  await expectRoute(wallet, 'TradeAmountSelection');
  await expect(wallet.getByTestId('paymentMethodCurrency')).toHaveText('GBP');
  await wallet.getByLabel('NEAR', { exact: true }).fill('12.5');
  await wallet.getByRole('button', { name: 'Buy', exact: true }).last().click();
  // Not awaited yet: the listener must be there before the click, or a page that opens quickly
  // would be missed.
  const opened = wallet.page.context().waitForEvent('page');
  await wallet.getByRole('button', { name: 'Top up with Lumapay' }).click();
  const shop = await opened;
  await expect(shop.getByLabel('You buy NEAR')).toHaveValue('12.5');
  // On an array toMatchObject demands the same length, so exactly one link was asked for, while
  // further fields are ignored. The currency goes out in small letters, though the screen shows
  // GBP.
  expect(await wallet.requests('widget_links')).toMatchObject([
    { body: { order: { fiat_symbol: 'gbp', crypto_amount: '12.5', crypto_symbol: 'NEAR' } } },
  ]);
});

test('a token that its own page wants to buy is on its way until the exchange answers', async ({
  wallet,
}) => {
  await wallet.signIn({
    balances: { NEAR: '3', 'USDC.e': '50' },
    async prepare({ accountId }) {
      await wallet.control(`PATCH users/${accountId}`, { trade_intro_viewed: true });
      // Up to 999 failures outlast the app's own repeats, so the button stays busy until the
      // answers are deleted. Nothing is pressed after that, and the token has to appear by itself.
      await wallet.control('POST answers', { match: 'token_info', status: 500, times: 999 });
    },
  });
  await wallet.navigate('TradeAmountSelection', { selectedToken: 'NEAR' });
  await expect(wallet.getByTestId('actionButton-true')).toHaveAttribute('aria-busy', 'true', SLOW);
  await wallet.control('DELETE answers');
  await expect(wallet.getByTestId('purchaseTokenCurrency')).toHaveText('NEAR', SLOW);
});

test('a mouse reaches the tokens below the currencies, and chooses none while it drags', async ({
  wallet,
}) => {
  await signIn(wallet, { ROZIV: '500', NEAR: '1', 'USDC.e': '50' });
  await chooseToken(wallet, 'NEAR');
  const method = wallet.getByTestId('paymentMethodCurrency');
  await expect(method).toHaveText('USDC.e', SLOW);
  const { mouse } = wallet.page;
  const roziv = wallet.getByTestId('currency-ROZIV');
  // Hovering puts the pointer on the part's centre, and ten steps make the movement a drag instead
  // of a jump. The height is counted from the top of the viewport, so 300 lies high and 800 low.
  const drag = async (part: Locator, y: number) => {
    await part.hover();
    await mouse.down();
    await mouse.move(187, y, { steps: 10 });
    await mouse.up();
  };

  await method.click();
  const row = wallet.getByTestId('currency-EUR');
  const title = wallet.getByTestId('paymentMethodBottomSheet');
  await drag(row, 300);
  await expect(title).toBeInViewport();
  await expect(method).toHaveText('USDC.e');

  // Once it has come up, the sheet leaves nothing beside it to press.
  await drag(title, 800);
  await expect(row).not.toBeInViewport();
  await method.click();
  await row.hover();
  // The wheel acts where the pointer is, hence the hover before it. One turn may not be enough, so
  // turning and looking are repeated together, and the short timeout brings the next turn soon.
  await expect(async () => {
    await mouse.wheel(0, 300);
    await expect(roziv).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  // Fully up, the sheet stays where it is.
  await drag(roziv, 300);
  await roziv.click();
  await expect(method).toHaveText('ROZIV');
});

test('the notice of a pause scrolls on a low phone, and its button leaves trading', async ({ wallet }) => {
  await wallet.page.setViewportSize({ width: 320, height: 480 });
  await signIn(wallet, { NEAR: '3' }, { flags: { feature_trade_pause: true } });
  await wallet.navigate('TradeAmountSelection');
  const understood = button(wallet, 'I understand');
  await expect(wallet.getByTestId('tradingPausedBottomSheetHeading')).toBeInViewport({ ratio: 1, ...SLOW });
  await expect(async () => {
    await wallet.fling({ y: -200 }, { x: 160, y: 400 });
    await expect(understood).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass(SLOW);
  await understood.tap();
  await expectRoute(wallet, 'Home');
});
