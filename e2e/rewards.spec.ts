/*
 * Checks the lists of prize draws and offers: what unlocks a card, how lists move under finger,
 * mouse and wheel, and where links and buttons lead. The screens come in three forms, chosen by
 * feature flags, and openWinList brings a test to the same list of draws in each of them. Flags
 * passed to signIn and to openWinList have to agree, since the first decides what the app shows
 * and the second which way the test takes. Expected balances follow from the jars that addJar puts
 * into the sandbox.
 */
import { findFlaws } from '../scripts/look/findFlaws.mjs';
import type { FeatureMap } from '../src/shared/api/appApi';
import { expect, test } from './fixtures';
import { SLOW, button, expectRoute, readAgain } from './steps';
import type { Wallet } from './wallet';

/**
 * The flag has to be false outright: openWinList compares with === false, so a missing flag means
 * the second generation.
 */
const firstGeneration = { feature_reward_offers_v2_enabled: false };

const card = (wallet: Wallet, title: string) => wallet.getByTestId(`rewardCardContainer-${title}`);
const bottomTab = (wallet: Wallet, name: string) => wallet.getByRole('tab', { name });
const pill = (wallet: Wallet, name: string) => button(wallet, name).filter({ visible: true }).last();
/**
 * Splits the journal's text at the quoted name: one occurrence gives two pieces and so 1, none
 * gives 0. The quotes keep a longer event name that begins or ends with this one from being
 * counted.
 */
const countEvents = async (wallet: Wallet, name: string) =>
  JSON.stringify(await wallet.journal('firebaseAnalytics')).split(`"${name}"`).length - 1;

/**
 * The jar is made 100 days old, so it has already earned interest when the app first reads it.
 */
const addJar = (wallet: Wallet, accountId: string, amount: string) =>
  wallet.control(`POST jars/${accountId}`, { productId: '365d_12apy', amount, ageDays: 100 });

async function openWinList(wallet: Wallet, flags: FeatureMap = {}) {
  if (flags.feature_rewards_hub) await wallet.navigate('RewardsHub', { screen: 'Rewards' });
  else await wallet.navigate(flags.feature_reward_offers_v2_enabled === false ? 'Rewards' : 'RewardsV2');

  // The hub opens the list directly, but with the first generation's flag set as well there is
  // still the "Let's go" button to press.
  if (flags.feature_reward_offers_v2_enabled === false) await button(wallet, "Let's go").click();
  else if (!flags.feature_rewards_hub) await button(wallet, 'Win Prizes').click();
  await expectRoute(wallet, 'Rewards');
  // Waits for the first card to be in place, so callers can press or move the list at once.
  await expect(card(wallet, 'Studio headphones')).toBeInViewport({ ratio: 0.9 });
}

test('what is in the jars unlocks a draw, and the balance popup leads on to more', async ({ wallet }) => {
  const { accountId } = await wallet.signIn({
    flags: firstGeneration,
    async prepare(account) {
      await addJar(wallet, account.accountId, '120');
      await wallet.control('POST answers', { match: 'jars.json', times: 99, status: 400 });
    },
  });
  await openWinList(wallet, firstGeneration);

  // Jars that can't be read may hold enough.
  await card(wallet, 'Sports watch').click();
  const reload = button(wallet, 'Try again').filter({ visible: true });
  await expect(reload).toBeVisible(SLOW);
  // Unread jars must not be taken for empty ones, or the user would be told to grow more without
  // need.
  await expect(wallet.getByText(/^Grow (to unlock|more)/)).toHaveCount(0);
  await readAgain(wallet, reload);
  await button(wallet, 'Back').click();
  await expect(card(wallet, 'Sports watch')).toContainText(/Grow to unlock.*120\/500/);

  await addJar(wallet, accountId, '630');
  await wallet.page.reload();
  await bottomTab(wallet, 'Rewards').click();
  // The jars now hold 120 + 630 = 750, but the card stops counting at the 500 that the draw
  // requires.
  await expect(card(wallet, 'Sports watch')).toContainText(/Unlocked.*500\/500/);

  await wallet.getByTestId('stackedBalanceContainer').click();
  // 750 in the jars and 12.4 outside them make 762.4.
  await expect(wallet.getByTestId('balancePopupTitle')).toContainText('762.4');
  await button(wallet, 'Learn about jars').click();
  await expect(wallet.getByText('How do Vovivi Zede work?')).toBeVisible();
  await expect(wallet.getByTestId('balancePopup')).toBeHidden();
  await wallet.getByTestId('closeButton').click();

  await wallet.getByTestId('stackedBalanceContainer').click();
  await button(wallet, 'Grow more ROZIV').click();
  await expectRoute(wallet, 'GrowSelectDuration');
});

test('the promo folds with the finger and stays away', async ({ wallet }) => {
  await wallet.signIn();
  await wallet.navigate('RewardsV2');
  const promo = wallet.getByTestId('offersPromo');
  await expect(promo).toHaveCSS('opacity', '1');

  const { mouse } = wallet.page;
  // Leaves the button pressed, so the test can look at the half-folded promo before it lets go.
  const dragUpTo = async (y: number) => {
    await mouse.move(190, 380);
    await mouse.down();
    await mouse.move(190, y, { steps: 8 });
  };
  // A drag of 380 - 200 = 180 pixels is too short: the promo comes back when released. The next
  // one, of 230 pixels, is enough to close it.
  await dragUpTo(200);
  await expect(promo).toHaveCSS('opacity', /^0\.5/);
  await mouse.up();
  await expect(promo).toHaveCSS('opacity', '1');

  await dragUpTo(150);
  await expect(promo).toHaveCSS('opacity', /^0\.4/);
  await mouse.up();
  await wallet.getByTestId('tabBar-Win').click();
  await expect(wallet.getByTestId('stakedBalance')).toHaveText('0.00');
  // One event for two drags: the one that sprang back must not count as closing.
  await expect.poll(() => countEvents(wallet, 'offers_promo_closed')).toBe(1);

  await wallet.page.reload();
  await bottomTab(wallet, 'Offers').click();
  await wallet.getByTestId('tabBar-Buy').click();
  // The balance shows that the screen has loaded; without it the promo could be missing merely
  // because nothing is drawn yet.
  await expect(wallet.getByTestId('availableBalance')).toHaveText('12.40');
  await expect(promo).toHaveCount(0);
});

test('all cards can be read in windows as wide as phones, also after a change of width', async ({
  wallet,
}) => {
  await wallet.signIn({ account: 'demo' });
  await openWinList(wallet);
  // The widths go down and up, so a layout that adapts in one direction only is caught.
  for (const width of [375, 360, 430, 390]) {
    await wallet.page.setViewportSize({ width, height: 812 });
    // The next card shows its edge.
    await expect(card(wallet, 'Studio headphones')).toHaveCSS('width', `${width - 52}px`);
    // Polled, because the layout may need a moment to settle after the change of size.
    await expect.poll(() => wallet.page.evaluate(findFlaws)).toEqual([]);
  }
});

test('a draw ends while one watches', async ({ wallet }) => {
  // Installed before the app starts, so that its timers run on the clock that is moved forward
  // below.
  await wallet.page.clock.install();
  await wallet.signIn();
  await openWinList(wallet);
  const within = (section: string) =>
    wallet.getByTestId(`horizontalScrollView-${section}`).getByTestId('rewardCardContainer-Lightning draw');
  await expect(within('prizedraw')).toContainText('Unlocked');

  // The offers can't be read when the draw ends, so the card has to change lists by the app's own
  // reckoning of time.
  await wallet.control('POST answers', { match: 'reward_offers', status: 500 });
  await wallet.page.clock.fastForward('05:01');
  await expect(within('expired')).toContainText('View results');
  await expect(within('prizedraw')).toHaveCount(0);
});

const generations = { first: firstGeneration, second: {}, hub: { feature_rewards_hub: true } };
for (const [generation, generationFlags] of Object.entries(generations)) {
  // Three generations in two layouts give six tests.
  for (const isVertical of [false, true]) {
    test(`${generation}, ${isVertical ? 'vertical' : 'carousels'}: pills and scroll follow each other, and draws open`, async ({
      wallet,
    }) => {
      const flags = { ...generationFlags, feature_opt_in_offers_vertical_view: isVertical };
      await wallet.signIn({ account: 'demo', flags });
      await openWinList(wallet, flags);

      // A control that gets the focus scrolls like this. It must not push the pages sideways.
      await pill(wallet, 'Finished').evaluate((node) =>
        node.scrollIntoView({ inline: 'start', block: 'nearest' }),
      );
      await pill(wallet, 'Finished').click();
      await expect(card(wallet, 'Festival weekend')).toBeInViewport({ ratio: 0.9 });
      await expect(pill(wallet, 'Finished')).toHaveAttribute('aria-selected', 'true');
      // The wheel acts on what lies under the pointer, so the pointer has to be over the list
      // first.
      await wallet.page.mouse.move(190, 400);
      await expect(async () => {
        // A turn of the wheel is lost while the page still glides.
        await wallet.page.mouse.wheel(0, -9000);
        await expect(pill(wallet, 'Prize draws')).toHaveAttribute('aria-selected', 'true', { timeout: 1500 });
      }).toPass();

      // The second generation keeps the entered draw in History.
      const fourth = generation === 'second' ? 'The Roziv Wanderer' : 'Games console';
      if (isVertical) await wallet.page.mouse.wheel(0, 3 * 470);
      else {
        // One short movement per card, each finished before the next begins, so a skipped or
        // half-shown card is noticed.
        for (const next of ['Sports watch', 'Lightning draw', fourth]) {
          await wallet.fling({ x: -120, coasts: false });
          await expect(card(wallet, next)).toBeInViewport({ ratio: 0.99 });
        }
        // Three swipes, but a single event: it is reported once and not for each card.
        await expect.poll(() => countEvents(wallet, 'rewards_list_swiped')).toBe(1);
      }
      await card(wallet, fourth).click();
      await expectRoute(wallet, 'RewardDetails');
    });
  }
}

test('only an offer on sale opens, and a drag with the mouse opens none', async ({ wallet }) => {
  await wallet.signIn();
  // There is no History tab yet.
  await wallet.around('openLink', 'roziv://rewards/history');
  await expectRoute(wallet, 'RedeemableRewards');
  await wallet.getByTestId('buyOffersButton').click();
  await expect(card(wallet, 'Up to 40% off shoes')).toContainText(/From.*120/);
  await expect(card(wallet, 'Hiking gear for less')).not.toContainText('From');

  await pill(wallet, 'Sold out').click();
  await expect(card(wallet, 'Two cinema tickets').getByRole('button')).toBeDisabled();
  await expect(card(wallet, 'Three audiobooks')).toContainText('Finished on');
  await pill(wallet, 'Active').click();

  // The button goes down and up with a drag in between, which must scroll to the next card and not
  // count as a press on an offer.
  await card(wallet, 'Up to 40% off shoes').hover();
  await wallet.page.mouse.down();
  await wallet.page.mouse.move(60, 350, { steps: 6 });
  await wallet.page.mouse.up();
  await expect(card(wallet, 'A coffee on us')).toBeInViewport({ ratio: 0.99 });
  await expectRoute(wallet, 'RedeemableRewards');

  await wallet.getByTestId('tabBar-Win').click();
  await wallet.around('openLink', 'roziv://rewards/history');
  await expectRoute(wallet, 'RedeemableRewards');
  await card(wallet, 'A coffee on us').getByRole('button').click();
  await expectRoute(wallet, 'RedeemableRewardDetails');
});

test('the hub shows the user’s own figures, and its buttons end in no error', async ({ wallet }) => {
  const flags = { ...firstGeneration, feature_rewards_hub: true };
  await wallet.signIn({
    flags,
    async prepare({ accountId }) {
      await addJar(wallet, accountId, '3650');
      await wallet.control('POST answers', { match: 'jars.json', times: 99, status: 400 });
      const amount = { roziv: '7000000000000000000', human: '7' };
      // The index serves as the age in minutes: trade is the newest at 0, top_up the oldest at 3.
      for (const [agoMs, type] of ['trade', 'mint', 'deposit', 'top_up'].entries()) {
        await wallet.control(`POST feed/${accountId}`, { type, resource: { amount }, agoMs: agoMs * 60_000 });
      }
    },
  });
  await wallet.navigate('RewardsHub');
  const inJars = wallet.getByTestId('hubInJars');
  const reload = inJars.getByRole('button', { name: 'Try again' });
  await readAgain(wallet, reload);
  await expect(async () => {
    // A press may join a read that had left before it, and fails with that one.
    if (await reload.isVisible()) await reload.click();
    // Only the dollar value's first digit is fixed, so anything from $100 to $199 passes.
    await expect(inJars).toContainText(/3,650\(\$1\d\d/, { timeout: 3000 });
  }).toPass(SLOW);
  // 3650 at 12% a year earns 3650 × 0.12 / 365 = 1.2 a day, so 120 in 100 days. 119.9 allows for a
  // figure just below that.
  await expect(wallet.getByTestId('hubClaimable')).toContainText(/120\.0|119\.9/);
  // A list given to toHaveText fixes number and order: of the four entries only mint and deposit
  // appear, the newer first.
  await expect(wallet.getByTestId('transactionDescription')).toHaveText(['Earned from steps', 'Deposit']);

  await wallet.getByText('Flex Jars').click();
  await button(wallet, 'See all').click();
  await expectRoute(wallet, 'Feed');

  // The hub makes no jars, and shows its ways to grow instead.
  await openWinList(wallet, flags);
  await wallet.getByTestId('stackedBalanceContainer').click();
  // Without the hub this button leads to GrowSelectDuration, as the first test shows; here it has
  // to end at Grow.
  await button(wallet, 'Grow more ROZIV').click();
  await expect(wallet.getByTestId('balancePopup')).toBeHidden();
  await expectRoute(wallet, 'Grow');
  await button(wallet, 'Claim').click();
  await expectRoute(wallet, 'ClaimAll');
});
