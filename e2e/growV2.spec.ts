/*
 * Walks through the Grow tab: its home, categories, products, maintenance, tour, stories and step
 * jars. `openGrow` signs in a user whose jars the sandbox already knows, and takes over the page's
 * clock so that interest, terms and stories can be moved on without waiting. The tests then
 * navigate by taps or by links and check texts, routes, events and requests. The expected amounts
 * follow from the jars' principal, yearly rate and age, so a change to a jar or to the balance of
 * 1000 changes them too.
 */
import type { JarScene } from '../sandbox/features/grow/jars';
import type { FeatureMap } from '../src/shared/api/appApi';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, readAgain } from './steps';

/**
 * This jar has 365 − 10 = 355 days to go.
 */
const running = { productId: '365d_12apy', amount: '100000', ageDays: 10 };
/**
 * At 186 days this jar is 6 past its term of 180, so it earns nothing more and can be refilled.
 */
const idle = { productId: '180d_6apy', amount: '500', ageDays: 186 };

/** A user with 1000 Roziv and these jars, in the Grow tab. */
async function openGrow(wallet: Wallet, jars: JarScene[], flags: FeatureMap = {}) {
  // The clock is installed before the sign-in, so that the app's timers can be steered from the
  // start.
  await wallet.page.clock.install();
  const account = await wallet.signIn({
    balances: { ROZIV: '1000' },
    flags: { feature_jars_gas_fees_stake: 0, ...flags },
    async prepare({ accountId }) {
      for (const jar of jars) await wallet.control(`POST jars/${accountId}`, jar);
    },
  });
  await wallet.getByTestId('growTab').tap();
  return account;
}

const text = (wallet: Wallet, words: string | RegExp) =>
  wallet.getByText(words, { exact: true }).filter({ visible: true });
const expectEvent = (wallet: Wallet, name: string, params = {}) =>
  expect.poll(() => wallet.events('grow_')).toContainEqual([name, params]);
const link = (wallet: Wallet, path: string) => wallet.around('openLink', `roziv:///grow/${path}`);
/**
 * The whole list of bodies is compared, so a tour that is marked as seen twice fails the test.
 */
const marks = async (wallet: Wallet) =>
  (await wallet.requests('POST /wallet/api/v1/onboardings')).map(({ body }) => body);

/**
 * The sandbox gets the new flags first. Then the page's clock jumps 31 seconds and the app is left
 * and entered again, which gives it an occasion to read them.
 */
async function setFlags(wallet: Wallet, flags: FeatureMap) {
  await wallet.control('PATCH flags', flags);
  await wallet.page.clock.fastForward(31_000);
  await wallet.leaveAndReturn();
}

test('the home counts the interest without asking anybody, and leads to its claim and to a refill', async ({
  wallet,
}) => {
  await openGrow(wallet, [running, idle]);
  // The total counts idle jars as well: 100000 + 500. `\D` stands for the one character of the
  // currency's sign.
  await expect(wallet.getByTestId('growingValue')).toHaveText(/^\D100,500$/);
  // 100000 × 12% / (365 × 24) = 1.369863 an hour. The idle jar adds nothing.
  await expect(text(wallet, /^Jars are generating \D1\.369863\/hour$/)).toBeVisible();
  await expect(wallet.getByTestId('category-originals')).toContainText(
    /100,500\s*2\s*JARS\s*Refill available/,
  );
  await expect(wallet.getByTestId('category-promos')).toContainText(/Earn up to\s*18%/);

  // The figure is read while the clock stands, once it has stopped moving: digits that leave stay for a moment.
  const { clock } = wallet.page;
  // Returns the figure once two readings in a row, 1.5 seconds apart, agree and have exactly six
  // decimals. The first reading never passes, since it is compared with an empty text.
  const claimable = async () => {
    let figure = '';
    const hasSettled = async () => {
      const last = figure;
      figure = (await wallet.getByTestId('claimableAnimatedInterest').textContent()) ?? '';
      return figure === last && /^\d+\.\d{6}$/.test(figure);
    };
    await expect.poll(hasSettled, { intervals: [1500] }).toBe(true);
    return Number(figure);
  };
  // Sets the page's date to a fixed moment the given time ahead. Timers keep running, so the
  // figure can finish its animation while the interest stands still.
  const skip = async (ms: number) => clock.setFixedTime((await wallet.page.evaluate(() => Date.now())) + ms);
  // Forgets the requests made so far, so that the check below speaks for the time of counting
  // alone.
  await wallet.control('DELETE requests');
  // A busy machine may show the first figure late, and the second once more.
  await expect(async () => {
    await skip(5000);
    await clock.runFor(1500);
    const before = await claimable();
    await skip(10_000);
    // 10 seconds of 1.369863 an hour are 1.369863 × 10 / 3600 ≈ 0.0038.
    await expect.poll(async () => (await claimable()) - before, { timeout: 6000 }).toBeCloseTo(0.0038, 4);
  }).toPass(SLOW);
  expect(await wallet.requests('get_total_interest')).toEqual([]);
  await clock.setSystemTime(Date.now() + 20_000);

  await button(wallet, 'Redeem').tap();
  await expectRoute(wallet, 'JarsClaim');
  await link(wallet, 'home');
  // The idle jar's 500 would bring 500 × 6% × 180 / 365 ≈ 14.79 in another term.
  await expect(text(wallet, /^Refill now and earn \D\s14\.79$/)).toBeVisible();
  await button(wallet, 'Refill your jars').tap();
  await expectRoute(wallet, 'JarsRegrow');
});

test('from a category to its products, round the carousel, and a jar unlocks while one watches', async ({
  wallet,
}) => {
  // The second jar lacks 0.01 of a day, which is 14.4 minutes, to the end of its 90 days.
  await openGrow(wallet, [running, { productId: '90d_3apy', amount: '300', ageDays: 89.99 }]);
  await wallet.getByTestId('category-steps').getByText('Start growing').tap();
  await expect(text(wallet, '*20%')).toBeVisible();
  await wallet.getByTestId('categoryPicker').tap();
  await wallet.getByRole('menuitem', { name: 'The OG’s' }).tap();
  await expect(wallet.getByRole('menu')).toHaveCount(0);
  await expect(wallet.getByTestId(/^product-/).getByRole('heading')).toHaveText([
    'The Rockstar',
    'The Popular',
    'The Starter',
  ]);

  await wallet.getByTestId('product-The Rockstar').tap();
  const title = wallet.getByTestId('productTitle');
  const page = wallet.getByTestId('productPage');
  await expect(title).toHaveText('The Rockstar');
  await expect(page).toContainText('Ending in 355 days');
  await page.hover();

  await wallet.fling({ x: -260 });
  await expect(title).toHaveText('The Popular');
  // Offered for the user's 1000 and not for a jar's amount: 1000 × 6% × 180 / 365 ≈ 29.59.
  await expect(page).toContainText(/Earn up to \D\s29\.59/);
  await wallet.fling({ x: 260 });
  await expect(title).toHaveText('The Rockstar');
  // The Rockstar is the first product, so another fling back goes round to the last one.
  await wallet.fling({ x: 260 });
  await expect(title).toHaveText('The Starter');
  await expect
    .poll(async () => (await wallet.events('grow_product_')).map(([, { id }]) => id))
    .toEqual(['365d_12apy', '180d_6apy', '365d_12apy', '90d_3apy']);

  // An upward drag scrolls the page and turns none.
  await wallet.fling({ x: -20, y: -400 });
  await expect(page.getByText('Ending today')).toBeInViewport();
  await expect(title).toHaveText('The Starter');
  // While the term still runs, even on its last day, the jar can't be emptied.
  await expect(page.getByText('Empty Jar')).toHaveCount(0);

  // 15 minutes are just more than the 14.4 that were left, so the jar completes while its page is
  // open.
  await wallet.page.clock.setSystemTime(Date.now() + 15 * 60_000);
  await expect(page).toContainText(/1 Jar are now idle.*Completed Jars.*Jar completed/);
  await page.getByRole('button', { name: 'Empty Jar' }).click();
  await expectRoute(wallet, 'JarWithdraw');
});

test('maintenance takes the jars and their operations away, and gives them back', async ({ wallet }) => {
  await openGrow(wallet, [running]);
  // The user is in the middle of creating a jar when maintenance begins, and has to be taken back
  // to the tab's home.
  await button(wallet, 'Grow available $ROZIV').tap();
  await expectRoute(wallet, 'GrowSelectDuration');

  await setFlags(wallet, { feature_jars_maintenance_mode_forced: true });
  await expect(text(wallet, 'Jars need an update')).toBeVisible();
  await expectRoute(wallet, 'Grow');
  for (const path of ['duration', 'claim', 'withdraw/1']) await link(wallet, path);
  // An unknown category falls back to the first one, and an unknown product, further down, to the
  // category's screen.
  await link(wallet, 'category/unheard-of');
  await expect(wallet.getByTestId('categoryPicker')).toHaveText('The OG’s');
  await link(wallet, 'category/promos');
  await expect(wallet.getByTestId('categoryPicker')).toHaveText('Promos');
  await link(wallet, 'defi_product/365d_12apy');
  await expect(wallet.getByTestId('productTitle')).toHaveText('The Rockstar');
  await link(wallet, 'defi_product/90d_3apy');
  // 1000 × 3% × 90 / 365 ≈ 7.4.
  await expect(wallet.getByTestId('productPage')).toContainText(/Earn up to \D\s7\.4/);
  await link(wallet, 'defi_product/unheard-of');
  await expectRoute(wallet, 'Category');
  await button(wallet, 'Back').tap();
  // Back leads to the home, and not to one of the operations whose links were followed.
  await expectRoute(wallet, 'Grow');

  await setFlags(wallet, { feature_jars_maintenance_mode_forced: false });
  await expect(text(wallet, 'What’s in Jars')).toBeVisible();
});

test('a user without jars is told so only on the server’s word, and is led to a first one or to a prize draw', async ({
  wallet,
}) => {
  // Set before the sign-in, so that already the first reading of the jars fails.
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/jars.json', status: 500, times: 1000 });
  await openGrow(wallet, [], { feature_jars_actual_update_rate: 3_600_000 });
  await readAgain(wallet);
  // 200 is what the user's 1000 would earn in a year at 20%.
  await expect(text(wallet, /^earn up to \D200$/)).toBeVisible(SLOW);

  await button(wallet, 'Introducing Vovivi Zede').tap();
  await expect(text(wallet, 'What are Jars?')).toBeInViewport();
  await button(wallet, 'Start growing').click();
  await expectRoute(wallet, 'GrowSelectDuration');

  await link(wallet, 'home');
  await wallet.getByTestId('growScreenScrollView').getByRole('link').first().click();
  await expectRoute(wallet, 'RewardDetails');
});

test('legacy deposits are not taken for all jars while those can’t be read', async ({ wallet }) => {
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/jars.json', status: 500, times: 1000 });
  await wallet.signIn({ account: 'demo' });
  await wallet.getByTestId('growTab').tap();
  // The button is no longer busy once the reading has failed. Without this wait, the missing total
  // below would prove nothing, as it could merely not be there yet.
  await expect(button(wallet, 'Try again')).toHaveAttribute('aria-busy', 'false', { timeout: 20_000 });
  await expect(text(wallet, 'Total growing:')).toHaveCount(0);

  await wallet.getByTestId('rewardsTab').tap();
  await wallet.getByTestId('winRewardsButton').click();
  await expect(wallet.getByTestId('stakedBalance')).toHaveCount(0);
  await wallet.control('DELETE answers');
  await wallet.leaveAndReturn();
  // The balance appears as soon as the jars can be read, so it was their failure that kept it away
  // before.
  await expect(wallet.getByTestId('stakedBalance')).toHaveText('4,220.00', { timeout: 20_000 });
});

test('the tour puts each block into its spotlight, once, and ends in a new jar', async ({ wallet }) => {
  await openGrow(wallet, [running], { feature_grow_v2_onboarding: true });
  const lit = ['Total growing:', 'Lifetime Earnings', 'Claimable rewards', 'What’s in Jars'];
  await expect(text(wallet, 'What’s new')).toBeVisible();
  for (const [index, words] of lit.entries()) {
    await expect(text(wallet, `${index + 1} of 4`)).toBeVisible();
    // Repeated until the light has come to rest: the block's words must begin less than 30 pixels
    // below its upper edge. A box that isn't there yet throws, and that is tried again as well.
    await expect(async () => {
      const light = (await wallet.getByTestId('highlighter').boundingBox())!;
      const { y } = (await text(wallet, words).boundingBox())!;
      expect(y - light.y).toBeGreaterThan(0);
      expect(y - light.y).toBeLessThan(30);
    }).toPass();
    await button(wallet, index < 3 ? 'Next' : 'Start Growing').tap();
  }
  await expectRoute(wallet, 'GrowSelectDuration');
  await expect.poll(() => marks(wallet)).toEqual([{ feature: 'jars_v2', reason: 'completed' }]);
  await link(wallet, 'home');
  await expect(text(wallet, 'What’s in Jars')).toBeVisible();
  await expect(text(wallet, 'What’s new')).toHaveCount(0);
});

test('a skipped tour takes no touch while it fades away', async ({ wallet }) => {
  await openGrow(wallet, [running], { feature_grow_v2_onboarding: true });
  // All of this happens in one call inside the page, because the fading might be over before a
  // second call arrived. One frame after the click the button must still be in the page, while a
  // touch at its place already reaches the screen below.
  const touched = button(wallet, 'Skip').evaluate(async (skip: HTMLElement) => {
    const { x, y } = skip.getBoundingClientRect();
    skip.click();
    await new Promise(requestAnimationFrame);
    const isPage = !!document.elementFromPoint(x, y)?.closest('[data-testid=growScreenScrollView]');
    return { isFading: skip.isConnected, isPage };
  });
  expect(await touched).toEqual({ isFading: true, isPage: true });
});

test('stories move by time and by taps, wait under a finger, and leave the creation that they open', async ({
  wallet,
}) => {
  await openGrow(wallet, []);
  await expect(text(wallet, 'Your $ROZIV isn’t growing')).toBeVisible();
  await wallet.navigate('JarsOnboarding');
  const story = wallet.getByTestId('stories');
  const tapAt = (x: number) => story.click({ position: { x, y: 400 } });
  const { clock, mouse } = wallet.page;

  await expect(story).toContainText('Vovivi Zede are here!');
  // Waits until the stories have come up to the top, so that the taps at fixed positions hit them.
  await expect.poll(async () => (await story.boundingBox())?.y).toBeLessThan(20);
  await mouse.move(180, 400);
  await mouse.down();
  await clock.runFor(400);
  await expect(story).toContainText('Vovivi Zede are here!');
  // The finger rests for 8.4 seconds and the story stays. After its release 5 seconds are enough
  // to move on, so the time under the finger didn't count.
  await clock.runFor(8000);
  await expect(story).toContainText('Vovivi Zede are here!');
  await mouse.up();
  await clock.runFor(5000);
  await expect(story).toContainText('You are in control');

  // A tap near the left edge goes back, and one further right goes forward.
  await tapAt(40);
  await expect(story).toContainText('Vovivi Zede are here!');
  for (const title of ['You are in control', 'Earn in real time', 'Unlock awesome rewards']) {
    await tapAt(300);
    await expect(story).toContainText(title);
  }
  await tapAt(300);
  await button(wallet, 'Create a Jar').tap();
  // The stories are gone, but the creation of a jar that they opened stays.
  await expect(story).toHaveCount(0);
  await expectRoute(wallet, 'GrowSelectDuration');
  await expect.poll(() => marks(wallet)).toEqual([{ feature: 'defi_jars', reason: 'completed' }]);
});

test('a step jar asks for the companion app, and later for its steps', async ({ wallet }) => {
  // Set before the app is opened, so that it finds the companion app from the start.
  await wallet.control('PATCH settings', { hasCompanionApp: true });
  const { accountId } = await openGrow(wallet, []);
  await link(wallet, 'category/steps');
  await button(wallet, 'Connect Ravovozod to create').tap();
  await expectEvent(wallet, 'stepper_start_growing', { state: 'no_vaz_user' });
  await expect(
    wallet
      .getByText(/Connect/)
      .filter({ visible: true })
      .nth(1),
  ).toBeInViewport();

  // The jar is added behind the app's back, so the app has to be left and entered again to learn
  // of it.
  await wallet.control(`POST jars/${accountId}`, {
    productId: 'steps_365d_20apy',
    amount: '400',
    ageDays: 5,
  });
  await wallet.leaveAndReturn();
  await button(wallet, 'Refresh rate').click();
  await expect.poll(() => wallet.requests('wake-up-tracker')).toHaveLength(1);
  await expectRoute(wallet, 'Category');
  const card = wallet.getByTestId('stepsRateCard');
  // Every attempt returns to the app anew, and the short timeout gives way to the next one soon if
  // the card hasn't changed yet.
  await expect(async () => {
    await wallet.leaveAndReturn();
    await expect(card).toContainText(/Calculating.*We’re syncing your steps/, { timeout: 1000 });
  }).toPass();

  await link(wallet, 'category/promos');
  // The card belongs to the steps category and must not linger when a link changes the category.
  await expect(card).toHaveCount(0);
  await link(wallet, 'category/steps');
  await card.getByText('Calculating').click();
  await expectRoute(wallet, 'StepsRate');
});
