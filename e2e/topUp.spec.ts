/*
 * Follows purchases from the top-up sheet to the balance: on a provider's page in a new tab, and
 * for a booster in a widget inside an iframe. The control calls plan failures, set a booster's
 * state or move the clock, and the results are read from the screen, the chain, the request log
 * and the reported events. Booster tests depend on order, as the sheet's offer reads differently
 * once a payment has gone through. Plain purchases switch that offer off by a flag.
 */
import { expect, test, type Wallet } from './fixtures';
import { expectRoute, readAgain } from './steps';

/**
 * The name isn't exact here, so 'Top up with' matches the buttons of all providers and can be used
 * to count them.
 */
const button = (wallet: Wallet, name: string | RegExp) => wallet.getByRole('button', { name });
const widget = (wallet: Wallet) => wallet.page.frameLocator('iframe');
/**
 * The names come back without the prefix: balance_boosters_nft_redeem_succeeded is read as
 * nft_redeem_succeeded.
 */
const boosterEvents = async (wallet: Wallet) =>
  (await wallet.events('balance_boosters_')).map(([name]) => name);

async function inWidget(wallet: Wallet, name: string) {
  // A button doesn't know that its frame is still sliding in.
  await expect(wallet.page.locator('iframe')).toBeInViewport({ ratio: 0.99 });
  // Hovering waits until the iframe has stopped moving. The click inside checks just the button
  // within its frame, and could land beside it.
  await wallet.page.locator('iframe').hover();
  await widget(wallet).getByRole('button', { name }).click();
}

/** Opens the sheet from the home screen, and the offer that reads so. */
async function openOffer(wallet: Wallet, caption: string) {
  await expectRoute(wallet, 'Home');
  // A widget that is sliding out takes the clicks wherever it was painted last, which is not where the page has it.
  await expect(wallet.page.locator('iframe')).toHaveCount(0);
  await wallet.getByTestId('buyButton').first().click();
  await button(wallet, new RegExp(`Get 12 USD.*${caption}`)).click();
}

async function openProvider(wallet: Wallet, name: string) {
  // The wait begins before the click and is awaited after it, or a page that opens at once would
  // be missed.
  const opened = wallet.page.context().waitForEvent('page');
  await button(wallet, `Top up with ${name}`).click();
  return opened;
}

test('tokens are bought on a provider’s page, with or without an order', async ({ wallet }) => {
  await wallet.signIn({ flags: { feature_balance_boosters_offer: false } });
  await wallet.navigate('TopUp', { source: 'Portfolio' });
  await expect(wallet.getByText('Lumapay will open securely in your browser')).toBeVisible();
  const shop = await openProvider(wallet, 'Lumapay');
  await expect(shop.getByRole('heading')).toHaveText('Lumapay');
  await shop.getByLabel('You buy ROZIV').fill('100');
  await shop.getByRole('button', { name: 'Pay' }).click();
  // 100 bought on top of the 12.4 that the account starts with.
  await expect.poll(() => wallet.chain.balance()).toBe('112.4');
  await shop.close();
  await expectRoute(wallet, 'Home');
  // Without an order the provider opens with no link requested from the server. With one, exactly
  // one request carries it.
  expect(await wallet.requests('widget_links')).toEqual([]);

  const customParams = { fiat_symbol: 'usd', crypto_amount: '2.5', crypto_symbol: 'NEAR' };
  await wallet.navigate('TopUp', { symbol: 'NEAR', source: 'TradeLowNear', customParams });
  await expect(button(wallet, 'Top up with')).toHaveCount(2);
  const order = await openProvider(wallet, 'Lumapay');
  await expect(order.getByLabel('You buy NEAR')).toHaveValue('2.5');
  await order.close();
  expect(await wallet.requests('widget_links')).toMatchObject([
    { body: { order: { ...customParams, provider_name: 'lumapay' } } },
  ]);

  await wallet.control('POST answers', { match: 'widget_links', status: 500 });
  await wallet.navigate('TopUp', { customParams });
  await expect(button(wallet, 'Top up with')).toHaveCount(3);
  await button(wallet, 'Top up with Lumapay').click();
  // The events cover the whole test: two pages opened, and the third attempt reported just its
  // failure.
  await expect
    .poll(async () => (await wallet.events('topup_widget_')).map(([name]) => name))
    .toEqual(['open', 'open', 'failed_to_open']);
});

test('that nobody sells is said only once the providers are known', async ({ wallet }) => {
  await wallet.signIn({
    flags: { feature_balance_boosters_offer: false },
    // The failures are planned in such number that the app's own repeated reads can't use them up.
    // They last until readAgain ends them together with its press.
    prepare: () => wallet.control('POST answers', { match: 'provider_links', times: 99, status: 500 }),
  });
  await wallet.navigate('TopUp');
  await expect(button(wallet, 'Try again')).toBeVisible();
  // A failed read must not be shown as an empty list of providers.
  await expect(wallet.getByText('Buy is not available')).toHaveCount(0);
  await readAgain(wallet);
  await expect(button(wallet, 'Top up with')).toHaveCount(3);
});

test('where nobody sells, the sheet offers notifications once', async ({ wallet }) => {
  await wallet.signIn({ balances: { NEAR: '0.01' }, flags: { feature_multiple_top_up_providers: false } });
  await wallet.navigate('TopUp');
  await button(wallet, 'Notify me').click();
  await expect(wallet.getByText('Notifications are now turned on!')).toBeVisible();
  await expectRoute(wallet, 'Home');
  await wallet.navigate('TopUp');
  await expect(wallet.getByRole('heading', { name: /Buy is not available/ })).toBeVisible();
  await expect(button(wallet, 'Notify me')).toHaveCount(0);
});

test('a booster can be claimed until it is paid, is opened, and arrives once', async ({ wallet }) => {
  test.slow();
  await wallet.signIn();
  await openOffer(wallet, 'Claim offer');
  await expect(widget(wallet).getByRole('heading')).toHaveText('Balance Booster');
  await expect(widget(wallet).getByText('Redirects are off')).toBeVisible();
  // Posts a success message from the page's own window, not from the widget. The offer must still
  // read 'Claim offer' when the sheet is opened next.
  await wallet.page.evaluate(() =>
    window.postMessage({ type: 'payment-status', data: { status: 'success' } }, '*'),
  );
  await inWidget(wallet, 'Close widget');

  await openOffer(wallet, 'Claim offer');
  await inWidget(wallet, 'Pay 10 USD');
  await inWidget(wallet, 'Decline payment');
  await expect(widget(wallet).getByText('has declined')).toBeVisible();
  await inWidget(wallet, 'Close widget');

  // The declined payment leaves the offer open to another try.
  await openOffer(wallet, 'Claim offer');
  await inWidget(wallet, 'Pay 10 USD');
  await inWidget(wallet, 'Approve payment');
  await expectRoute(wallet, 'BoostersOpening');
  await expect(wallet.getByText('250.00*')).toBeVisible({ timeout: 20_000 });
  await button(wallet, 'Back to home').click();

  // Paid but not yet redeemed, the same offer reads 'Pending' and leads to the status instead of
  // the widget.
  await openOffer(wallet, 'Pending');
  await expectRoute(wallet, 'BoostersStatus');
  await button(wallet, 'Back to home').click();
  await expectRoute(wallet, 'Home');

  // Moves the clock of the sandbox on by 20 seconds, and the reloaded app then finds the booster
  // ready to redeem.
  await wallet.control('POST clock', { advanceMs: 20_000 });
  await wallet.page.reload();
  await expect.poll(() => boosterEvents(wallet)).toContain('nft_redeem_succeeded');
  // 12.4 at the start and 250 from the booster.
  expect(await wallet.chain.balance()).toBe('262.4');
  await expect(wallet.getByText('262.4').first()).toBeVisible();
  await wallet.navigate('TopUp');
  await expect(wallet.getByText('Recommended')).toBeVisible();
  await expect(wallet.getByText('Get 12 USD')).toHaveCount(0);
  // Two payments were begun, the declined and the approved one. The visit with the posted message
  // adds none, and the redemption appears once despite the reload.
  expect((await boosterEvents(wallet)).filter((name) => name !== 'cta_clicked')).toEqual([
    'payment_initiated',
    'payment_initiated',
    'payment_succeeded',
    'nft_redeem_started',
    'nft_redeem_succeeded',
  ]);
});

for (const [state, shown] of [
  ['pending', (wallet: Wallet) => widget(wallet).getByRole('button', { name: 'Pay 10 USD' })],
  ['bought', (wallet: Wallet) => button(wallet, 'Back to home')],
] as const) {
  test(`a card that comes late as "${state}" still decides what the flow shows`, async ({ wallet }) => {
    // The promise runs its function at once, so answer already holds the real resolve when the
    // route is set up.
    let answer = () => {};
    const answered = new Promise<void>((resolve) => (answer = resolve));
    // Set up before the sign-in, so that the first request for the card is held too. Once
    // answered, later requests pass without delay.
    await wallet.page.route('**/balance_boosters/card*', (route) => answered.then(() => route.continue()));
    await wallet.signIn({
      prepare: ({ accountId }) => wallet.control(`PUT boosters/${accountId}`, { state }),
    });
    await wallet.around('openLink', 'roziv://modals/balance-boosters-offer');
    // The ordinary sheet has to be in front while the card is still held, otherwise the late
    // answer would have nothing to change.
    await expect(wallet.getByRole('heading', { name: 'Buy crypto' })).toBeVisible();
    answer();
    await expect(shown(wallet)).toBeVisible();
  });
}
