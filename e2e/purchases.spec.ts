/*
 * Drives the wallet against a controllable sandbox through buying reward offers and entering prize
 * draws, including lost answers, restarts and changed prices. signIn gives the tests that use it a
 * known start: 100 ROZIV, an email address, purchases confirmed without delay and draw 102 with
 * nothing required. A test then queues answers or changes data through wallet.control, acts as a
 * user would, and compares the screen with the requests, transfers and balance that the sandbox
 * holds. Answers have to be queued before the step whose request they are meant for.
 */
import { transfersTo } from '../sandbox/chain/transfers';
import type { FeatureMap } from '../src/shared/api/appApi';
import { expect, test, type Wallet } from './fixtures';
import { expectNoMoreReads, expectRoute, readAgain, SLOW, swipe } from './steps';

// The first test reads the coupon code back from the clipboard, which the browser refuses to a
// page without this permission.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const ENTER = 'Enter prize draw';
const CODE = /MORNIN-\w{4}-\w{4}/;

/**
 * The locator is resolved anew at each use. Where several visible buttons carry the same exact
 * name, the last one in the document is taken.
 */
const button = (wallet: Wallet, name: string) =>
  wallet.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
/**
 * Counts transfers on the sandbox's chain, not what the app reports, so a payment whose answer got
 * lost is counted too. The memo is compared by its beginning: 'purchase:' takes in purchases of
 * whatever offer, 'opt_in:102' the fee of one draw. Transfers without a memo are left out.
 */
const countPayments = (wallet: Wallet, memo: string) =>
  transfersTo(wallet.sandbox.world, 'rewards.roziv.near').filter((transfer) =>
    transfer.memo?.startsWith(memo),
  ).length;

/**
 * Passing an empty email makes the app ask for an address before it shows the price; with the
 * default one it goes straight to the swipe. The result carries the accountId that some tests need
 * for later control calls.
 */
async function signIn(wallet: Wallet, { flags = {} as FeatureMap, email = 'kim@mail.example' } = {}) {
  return wallet.signIn({
    balances: { ROZIV: '100', NEAR: '1' },
    flags,
    async prepare({ accountId }) {
      await wallet.control(`PATCH users/${accountId}`, { email });
      await wallet.control('PATCH purchases', { confirmAfterMs: 0 });
      await wallet.control('PATCH draws/102', { required: 0 });
    },
  });
}

async function chooseCoffee(wallet: Wallet) {
  await wallet.navigate('RedeemableRewardDetails', { id: 'coffee' });
  await wallet.getByTestId('offerOption-One drink').click();
}

async function openHistory(wallet: Wallet) {
  await wallet.navigate('RewardsV2');
  await wallet.getByTestId('buyOffersButton').click();
  // The History tab is on the screen that the button opens, so the route has to be there before
  // the tab is pressed.
  await expectRoute(wallet, 'RedeemableRewards');
  await wallet.getByTestId('tabBar-History').click();
}

test('a purchase goes to the address that the user gave last, and its code opens from History', async ({
  wallet,
}) => {
  await signIn(wallet, { email: '' });
  await chooseCoffee(wallet);
  await wallet.getByTestId('emailCancelButton').click();
  await expect(wallet.getByTestId('purchaseOfferContainer')).toHaveCount(0);

  await wallet.getByTestId('offerOption-One drink').click();
  // An address whose domain has no dot is refused: the confirm button stays disabled until a full
  // address is typed.
  await wallet.getByTestId('emailAddressInput').fill('kim@mail');
  await expect(wallet.getByTestId('emailConfirmButton')).toBeDisabled();
  await wallet.getByTestId('emailAddressInput').fill('old@mail.example');
  await wallet.getByTestId('emailConfirmButton').click();
  await expect(wallet.getByText('Swipe to Buy')).toBeVisible();
  await wallet.getByTestId('editEmailButton').click();
  await wallet.getByTestId('emailAddressInput').fill('new@mail.example');
  await wallet.getByTestId('emailConfirmButton').click();

  // Reads of the purchase that get lost, or come too early, decide nothing.
  const match = 'GET /wallet/api/v1/reward_offers_extended/coffee/purchases/';
  // Queued before the swipe, so that the app meets these three failures while it looks for the
  // state of its purchase. It has to keep asking until a real answer comes, and must neither
  // report a failure nor pay again.
  for (const status of [502, 429, 404]) {
    await wallet.control('POST answers', { match, status, body: { errors: [{ status }] } });
  }
  await swipe(wallet, 'Swipe to Buy');
  await expect(wallet.getByText('Your purchase is processing')).toBeVisible(SLOW);
  await expect(wallet.getByTestId('couponCodeContainer')).toContainText('Copied to clipboard', SLOW);

  const code = await wallet.page.evaluate(() => navigator.clipboard.readText());
  expect(code).toMatch(CODE);
  // Each confirmed address orders the same product anew, so editing the email leaves two orders,
  // the older one first. Only the order with the last address may be paid, which the single
  // transfer below checks.
  const drafts = await wallet.requests('coffee/purchases.json');
  expect(drafts.map(({ body }) => body)).toEqual(
    ['old@mail.example', 'new@mail.example'].map((contact_email) => ({
      product_id: 'coffee-1',
      contact_email,
    })),
  );
  expect(countPayments(wallet, 'purchase:')).toBe(1);

  await wallet.getByTestId('openWebsiteCTAButton').click();
  // The click returns before the request has left, hence the poll. The list is compared by length,
  // so a second redeem request seen by then would fail it as well.
  await expect.poll(() => wallet.requests('redeem.json')).toHaveLength(1);
  await wallet.page.bringToFront();
  await openHistory(wallet);
  await wallet.getByTestId('horizontalScrollView-redeemable').getByText('Bought').click();
  // Compares with the code copied at the time of the purchase, so History has to show that very
  // code and not merely one of the right form.
  await expect(wallet.getByTestId('couponCodeContainer')).toContainText(code);
});

/**
 * Maps the end of a test name to the step that breaks the payment. The loop below makes one test
 * of each entry, and both expect the same end: one payment and a code.
 */
const cuts: Record<string, (wallet: Wallet) => Promise<unknown>> = {
  'the answer to the payment is lost': (wallet) =>
    wallet.control('POST answers', {
      match: 'POST /wallet/api/v1/relayer/transaction_seq',
      status: 502,
      carriedOut: true,
    }),
  'the fee fails after the price, and no quote follows': async (wallet) => {
    // Transactions are counted from 0: the price is number 0 and the fee number 1. So the price is
    // paid and the fee is not, and with quotes failing as well the app can't get a new one to pay
    // the fee with.
    await wallet.control('PATCH relayer', { failAt: 1 });
    await wallet.control('POST answers', { match: 'relayer/quotes', status: 502, times: 99 });
  },
};
for (const [name, cut] of Object.entries(cuts)) {
  test(`what was paid gives its code when ${name}`, async ({ wallet }) => {
    await signIn(wallet);
    await chooseCoffee(wallet);
    await expect(wallet.getByText('Swipe to Buy')).toBeVisible();
    // Set only when the swipe is on screen, because the second cut makes later quotes fail, and
    // the sheet needs its price first.
    await cut(wallet);
    await swipe(wallet, 'Swipe to Buy');

    await expect(wallet.getByTestId('couponCodeContainer')).toContainText(CODE, SLOW);
    await expectRoute(wallet, 'Instructions');
    expect(countPayments(wallet, 'purchase:')).toBe(1);
  });
}

test('a purchase that ends while the app is closed shows its code at the next start, once', async ({
  wallet,
}) => {
  await signIn(wallet);
  await chooseCoffee(wallet);
  // The payment is taken, and the app never hears of it.
  await wallet.page.route('**/relayer/transaction_seq**', async (route) =>
    route.request().method() === 'POST' ? void (await route.fetch()) : route.continue(),
  );
  await swipe(wallet, 'Swipe to Buy');
  // The handler above sends the payment on with route.fetch() but never fulfils the route, so the
  // page is left waiting. The reload may come only after the transfer is on the chain; an earlier
  // one could end the page before the payment was made.
  await expect.poll(() => countPayments(wallet, 'purchase:'), SLOW).toBe(1);
  await wallet.page.reload();
  await expect(wallet.getByTestId('couponCodeContainer')).toContainText(CODE, SLOW);

  await wallet.navigate('Home');
  await expectRoute(wallet, 'Home');
  await wallet.page.reload();
  await expect(wallet.getByTestId('claimWidget')).toBeVisible(SLOW);
  // That nothing opens can't be awaited, so the test gives a wrongly repeated code screen 700 ms
  // to appear before it looks at the route again.
  await wallet.page.waitForTimeout(700);
  await expectRoute(wallet, 'Home');
});

test('a balance that is short leads to the top-up, and a refused order pays nothing', async ({ wallet }) => {
  await signIn(wallet);
  await wallet.navigate('RedeemableRewardDetails', { id: 'coffee' });
  await wallet.getByTestId('offerOption-Five drinks').click();
  await expect(wallet.getByTestId('balanceAvailableContainer')).toContainText(/Insufficient balance.*100/);
  await button(wallet, 'Top up to Buy').click();
  await expectRoute(wallet, 'TopUp');
  await wallet.navigate('RedeemableRewardDetails', { id: 'meals' });

  await wallet.getByTestId('offerOption-50% off one box').click();
  await expect(wallet.getByText('Swipe to Buy')).toBeVisible();
  // The offer sells out while its sheet is open. Its price of 75 is below the balance of 100, so
  // the refusal comes from the stock and not from a lack of funds.
  const products = [{ id: 'meals-1', title: 'Gone', description: '', price: 75, stock: 0 }];
  await wallet.control('PATCH offers/meals', { products });
  await swipe(wallet, 'Swipe to Buy');
  await expect(wallet.getByText('Offer is out of stock')).toBeVisible(SLOW);
  await button(wallet, 'Back to Offers').click();
  await expectRoute(wallet, 'RedeemableRewardDetails');
  // Exactly the starting balance: neither the price nor a fee has been taken.
  expect(await wallet.chain.balance()).toBe('100');
});

test('a link to a pending purchase shows no success, and History pages through all purchases', async ({
  wallet,
}) => {
  const { accountId } = await signIn(wallet);
  const add = (purchase: object) => wallet.control(`POST purchases/${accountId}`, purchase);
  // The yoga purchase is added first and so is the oldest of eleven. The test finds it at the far
  // end of the list, which it can reach only once the later pages are loaded.
  await add({ offerId: 'yoga', productId: 'yoga-3' });
  for (let count = 0; count < 9; count++) await add({ offerId: 'coffee', productId: 'coffee-1' });
  await add({ id: 'open', offerId: 'shoes', productId: 'shoes-15', state: 'pending' });

  await wallet.around('openLink', 'roziv://rewards/history/shoes/open');
  await expect(wallet.getByText('Finalising your purchase')).toBeVisible();
  // Moves the sandbox's clock on by 121 seconds instead of waiting. The open screen has to notice
  // by itself that the pending purchase has ended.
  await wallet.control('POST clock', { advanceMs: 121_000 });
  await expect(wallet.getByText('Purchase has been canceled')).toBeVisible();
  await button(wallet, 'Keep browsing').click();

  await openHistory(wallet);
  const purchases = wallet.getByTestId('horizontalScrollView-redeemable');
  // A finger moves the list: at a jump it hears nothing of the way, and asks for no page.
  const fling = async (x: number) => {
    const { y, width } = (await purchases.boundingBox())!;
    // Starts the movement so that it is centred on the list. With a width of 390 and x = -300 it
    // runs from (390 + 300) / 2 = 345 to 45, which keeps both ends within the list.
    await wallet.fling({ x }, { x: (width - x) / 2, y: y + 100 });
  };
  // A page that can't be read is asked for once each time the user comes to the end.
  const pages = 'extended/purchases.json';
  await expectNoMoreReads(wallet, pages);
  // Taken only after the reads have come to rest, since a page still loading would raise the count
  // without a fling.
  const { length } = await wallet.requests(pages);
  await wallet.control('POST answers', { match: pages, status: 500, times: 999 });
  // One fling may stop short of the end, so the block is repeated until a further read is seen.
  await expect(async () => {
    await fling(-300);
    expect((await wallet.requests(pages)).length).toBeGreaterThan(length);
  }).toPass();
  // The failed page must not be asked for again by itself; a retry loop in the app would show up
  // here.
  await expectNoMoreReads(wallet, pages);
  await wallet.control('DELETE answers');
  // Moves away from the end first, because only coming to it anew asks for the failed page again.
  await fling(300);
  await expect(async () => {
    await fling(-300);
    await expect(purchases.getByText('Three months of yoga')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await purchases.getByText('Three months of yoga').click();
  await expect(wallet.getByText('Click the unique link below to checkout')).toBeVisible();
});

// The two roads differ in the feature flag and in the label of the swipe; the rest of the test has
// to hold for both.
for (const [road, label] of [
  ['direct', 'Swipe to opt in for'],
  ['relayed', 'Swipe to opt in'],
] as const) {
  test(`a ${road} entry fee is paid once, through two failures and a restart`, async ({ wallet }) => {
    const flags = {
      feature_meta_txns: { rewardsOptIn: road === 'relayed' },
      feature_rewards_phone_number_opt_in: false,
    };
    const { accountId } = await signIn(wallet, { flags });
    // The entry is sent three times: after the payment, after the restart, and at the last press.
    // The first two use up these failures, so the third goes through.
    await wallet.control('POST answers', { match: 'optin.json', status: 500, times: 2 });
    await wallet.navigate('RewardDetails', { id: 102 });
    await button(wallet, ENTER).click();
    // The read before the payment is answered, the one after the entry is not.
    await wallet.control('POST answers', { match: 'reward_offers/102.json' });
    await wallet.control('POST answers', { match: 'reward_offers/102.json', status: 500 });
    await swipe(wallet, label);
    await expect(wallet.getByText('Your entry fee is paid')).toBeVisible(SLOW);

    // With nothing left in the account, a second fee could not be paid, so the entry can only
    // succeed on the payment already made.
    await wallet.control(`PATCH balances/${accountId}`, { ROZIV: '0' });
    await wallet.page.reload();
    // The entry is sent again by itself, and fails once more.
    await expect(wallet.getByText('This prize draw still waits for you')).toBeVisible(SLOW);
    await wallet.navigate('RewardDetails', { id: 102 });
    await button(wallet, ENTER).click();
    await expect(wallet.getByText('Your entry fee is paid')).toBeVisible();
    await button(wallet, ENTER).click();

    await expect(wallet.getByText('You’re in the prize draw')).toBeVisible(SLOW);
    await button(wallet, 'Close').click();
    await expect(button(wallet, 'Winners to be announced')).toBeDisabled();
    expect(countPayments(wallet, 'opt_in:102')).toBe(1);
  });
}

test('a price or an entry fee that rises behind an open sheet is shown before it is paid', async ({
  wallet,
}) => {
  await signIn(wallet, { flags: { feature_rewards_phone_number_opt_in: false } });
  // Quotes now last six seconds, so the open sheet has to get a new one, and with it the new
  // price, while the test waits.
  await wallet.control('PATCH relayer', { ttlSec: 6 });
  await chooseCoffee(wallet);
  await expect(wallet.getByText('Swipe to Buy')).toBeVisible();
  const products = [{ id: 'coffee-1', title: 'One drink', description: '', price: 37, stock: 5 }];
  await wallet.control('PATCH offers/coffee', { products });
  await expect(wallet.getByTestId('purchaseOfferPrice')).toHaveText(/37/, SLOW);
  await swipe(wallet, 'Swipe to Buy');
  await expect(wallet.getByTestId('couponCodeContainer')).toBeVisible(SLOW);
  // 100 - 37 for the coffee leaves 63, and 0.8 more goes in fees: 62.2. The old price would give
  // another sum.
  expect(await wallet.chain.balance()).toBe('62.2');

  await wallet.navigate('RewardDetails', { id: 102 });
  await button(wallet, ENTER).click();
  await expect(wallet.getByText('Swipe to opt in')).toBeVisible(SLOW);
  await wallet.control('PATCH draws/102', { fee: 30 });
  // The draw's new fee is picked up when the user comes back to the app; the sheet stays open
  // meanwhile.
  await wallet.leaveAndReturn();
  await expect(wallet.getByText(/^.30$/)).toBeVisible(SLOW);
  await swipe(wallet, 'Swipe to opt in');
  await expect(wallet.getByText('You’re in the prize draw')).toBeVisible(SLOW);
  // 62.2 - 30 - 0.8 = 31.4, so the raised entry fee was charged, and once.
  expect(await wallet.chain.balance()).toBe('31.4');
});

test('an offer can be chosen once its present price is read', async ({ wallet }) => {
  await signIn(wallet);
  await wallet.navigate('RewardsV2');
  await wallet.getByTestId('buyOffersButton').click();
  await expect(wallet.getByText(/Morning/).first()).toBeVisible(SLOW);
  const products = [{ id: 'coffee-1', title: 'One drink', description: '', price: 37, stock: 5 }];
  await wallet.control('PATCH offers/coffee', { products });
  // The list was read at the earlier price, and the details now take five seconds. In that time
  // the option must be absent, as it could otherwise be chosen at a price that no longer holds.
  await wallet.control('POST answers', { match: 'reward_offers_extended/coffee.json', delayMs: 5000 });
  await wallet.navigate('RedeemableRewardDetails', { id: 'coffee' });
  await expectRoute(wallet, 'RedeemableRewardDetails');
  const option = wallet.getByTestId('offerOption-One drink');
  await expect(option).toHaveCount(0);
  await expect(option).toContainText('37', SLOW);
});

test('a phone number that was not stored is asked for again', async ({ wallet }) => {
  await signIn(wallet);
  await wallet.control('PATCH draws/101', { required: 0 });
  // Fails the saving of the number in the first round, for draw 101. The second round, for draw
  // 103, then has to ask for it again.
  await wallet.control('POST answers', { match: 'PATCH /wallet/api/v1/rewards/', status: 500 });
  const field = wallet.getByLabel('Phone number', { exact: true });

  for (const id of [101, 103]) {
    await wallet.navigate('RewardDetails', { id });
    await button(wallet, ENTER).click();
    await expect(button(wallet, 'Cancel')).toBeVisible();
    await button(wallet, ENTER).click();
    await button(wallet, 'Country: US').click();
    await wallet.getByRole('radio', { name: 'Uzbekistan (+998)' }).click();
    await button(wallet, 'Submit').click();
    await button(wallet, 'Clear').click();
    await expect(wallet.getByText('Phone number is invalid')).toHaveCount(0);
    await field.pressSequentially('9123');
    await button(wallet, 'Submit').click();
    await expect(wallet.getByText('Phone number is invalid')).toBeVisible();
    await button(wallet, 'Clear').click();
    // The field groups the digits for reading, while the request checked at the end carries them
    // without spaces.
    await field.fill('+998 912345678');
    await expect(field).toHaveValue('+998 91 234 56 78');
    await button(wallet, 'Submit').click();
    if (id === 101) await expect(wallet.getByText('Your phone number wasn’t saved')).toBeVisible();
    await expect(field).toHaveCount(0);
  }
  expect((await wallet.requests('v1/rewards/')).at(-1)?.body).toEqual({ phone_number: '+998912345678' });
});

test('results are revealed after a wait, and the details keep them', async ({ wallet }) => {
  await wallet.signIn({ account: 'demo' });
  // Plays one reveal from the details and back to them. The waiting text is checked before the
  // result, so a result shown without the wait fails.
  const reveal = async (id: number, result: string) => {
    await wallet.navigate('RewardDetails', { id });
    await button(wallet, 'Find out if you’ve won').click();
    await expect(wallet.getByText('We’re looking for the winners')).toBeVisible();
    await expect(button(wallet, 'Close')).toBeVisible();
    await expect(wallet.getByText(result).last()).toBeVisible();
    await button(wallet, 'Close').click();
    await expectRoute(wallet, 'RewardDetails');
  };
  await reveal(109, 'CONGRATULATIONS');
  await reveal(110, '+7 more');

  await wallet.page.reload();
  // Each draw has a screen of its own.
  const details = wallet.getByTestId('rewardCardContent').last();
  // After the reload either the details or the home balance may come up; one of them is enough to
  // know that the app has started.
  await expect(details.or(wallet.getByTestId('balance'))).toBeVisible(SLOW);
  await wallet.navigate('RewardDetails', { id: 110 });
  await expect(details.getByTestId('profileIcon')).toHaveCount(5);
  await wallet.navigate('RewardDetails', { id: 109 });
  await expect(details).toContainText(/You’re the winner.*sandy@example.com/);
});

test('a list that could not be read says so, and loads at the next try', async ({ wallet }) => {
  // Set before signing in, so that reads made while the app starts fail too and leave no list
  // behind to show.
  await wallet.control('POST answers', { match: 'reward_offers_extended.json', status: 500, times: 99 });
  await signIn(wallet);
  await wallet.navigate('RewardsV2');
  await wallet.getByTestId('buyOffersButton').click();
  await readAgain(wallet);
  await expect(wallet.getByText('A coffee on us')).toBeVisible();
});
