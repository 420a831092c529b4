/*
 * Tests the Grow home that shows while `feature_grow_l1_v2` is off, where jars are cards in a
 * carousel without ends. `openHome` puts jars into the sandbox, signs in and waits for the first
 * card, and the tests then turn or lift cards by finger, mouse, trackpad and keys. They judge the
 * result by the card in front and by the pager, whose page 1 is the card for a new jar, followed
 * by the jars from the youngest to the oldest.
 */
import type { JarScene } from '../sandbox/features/grow/jars';
import { finishOnboarding } from '../sandbox/wallet/onboardings';
import { expect, test } from './fixtures';
import { expectRoute } from './steps';
import type { Start, Wallet } from './wallet';

const rockstar = { productId: '365d_12apy', amount: '100000', ageDays: 10 };
const popular = { productId: '180d_6apy', amount: '500', ageDays: 20 };

/**
 * The id ends in `true` for the card in front. A locator is resolved at each use, so after a turn
 * the same call finds the new card.
 */
const card = (wallet: Wallet) => wallet.getByTestId(/^frontJar-.*-true$/);
const dots = (wallet: Wallet) => wallet.getByTestId('jarsPager');
const header = (wallet: Wallet, name: string) => wallet.getByTestId(`jarDescription-${name}`);
const cardTop = async (wallet: Wallet) =>
  Math.round((await card(wallet).getByTestId('headerTitle').boundingBox())!.y);

/**
 * Flags are taken out of `start` so that a caller's flags join the default one instead of
 * replacing it. A `prepare` in `start` would be overridden.
 */
async function openHome(wallet: Wallet, jars: JarScene[], { flags, ...start }: Start = {}) {
  const account = await wallet.signIn({
    ...start,
    flags: { feature_grow_l1_v2: false, ...flags },
    async prepare({ accountId }) {
      // Without this the stories for newcomers would cover the home, as the last test shows.
      finishOnboarding(wallet.sandbox.world, accountId, 'defi_jars');
      for (const jar of jars) await wallet.control(`POST jars/${accountId}`, jar);
    },
  });
  await wallet.navigate('Grow');
  await expect(card(wallet)).toContainText(/Create a Jar|ROZIV/);
  return account;
}

async function turn(wallet: Wallet, x: number, text: string | RegExp) {
  await wallet.fling({ x });
  await expect(card(wallet)).toContainText(text);
  // The text can be right while the card still glides. Waiting for x = 0 lets the next fling start
  // from rest.
  await expect.poll(async () => (await card(wallet).boundingBox())!.x).toBe(0);
}

// `onward` is the sign of the finger's movement towards the next card: to the left in ltr, to the
// right in rtl.
for (const [direction, onward] of [
  ['ltr', -1],
  ['rtl', 1],
] as const) {
  test(`pictures and cards follow the finger together, round and round (${direction})`, async ({
    wallet,
  }) => {
    // Init scripts run before the page's own, so the app finds the direction at its very start.
    await wallet.page.addInitScript(
      (value) => localStorage.setItem('roziv/layout_direction', value),
      direction,
    );
    if (direction === 'rtl')
      await wallet.page.addInitScript(() => Object.defineProperty(navigator, 'languages', { value: ['ar'] }));
    await openHome(wallet, [rockstar, popular], {
      flags: direction === 'rtl' ? { feature_supported_locales: ['ar'] } : {},
    });
    // Two jars and the card for a new one.
    await expect(dots(wallet)).toHaveAttribute('aria-valuemax', '3');

    // Held a third of the way, the card has moved with the mouse and the next jar has come closer.
    const picture = wallet.page.locator('[data-testid=carousel] [aria-hidden] > div:has(img[src*="365d"])');
    const nextJarWidth = async () => (await picture.first().boundingBox())!.width;
    const { mouse } = wallet.page;
    // A neighbour's picture is drawn at 0.7 of the screen's width, 262.5 of 375, and grows to the
    // full 375 once it is in front.
    await expect.poll(nextJarWidth).toBeCloseTo(375 * 0.7, 0);
    await mouse.move(187, 560);
    await mouse.down();
    await mouse.move(187 + onward * 130, 560, { steps: 13 });
    // Multiplying by `onward` makes the shift positive in both directions.
    await expect.poll(async () => onward * (await card(wallet).boundingBox())!.x).toBeGreaterThan(100);
    expect(await nextJarWidth()).toBeGreaterThan(375 * 0.77);
    // Ends in two long, quick steps, 215 in all, which is more than half of the width.
    await mouse.move(187 + onward * 180, 560, { steps: 2 });
    await mouse.move(187 + onward * 215, 560, { steps: 2 });
    await mouse.up();
    await expect(card(wallet)).toContainText('The Rockstar');
    await expect.poll(nextJarWidth).toBe(375);
    await expect(dots(wallet)).toHaveAttribute('aria-valuenow', '2');

    await turn(wallet, onward * 240, 'The Popular');
    // After the last jar comes the first card again, and one turn back from there leads to the
    // last jar, page 3.
    await turn(wallet, onward * 240, /Create a new Jar|إنشاء/);
    await turn(wallet, -onward * 240, 'The Popular');
    await expect(dots(wallet)).toHaveAttribute('aria-valuenow', '3');
  });
}

test('a lifted card is down again on return; too few tokens lead to the first card', async ({ wallet }) => {
  // Just short of the one token needed. The card must show 0.999 and not round it up to 1.
  await openHome(wallet, [rockstar], { balances: { ROZIV: '0.9996' } });
  await turn(wallet, -240, 'The Rockstar');
  const resting = await cardTop(wallet);
  const lift = async () => {
    await wallet.fling({ y: -200 }, { x: 100, y: 600 });
    await expect.poll(() => cardTop(wallet)).toBeLessThan(resting - 220);
  };
  await lift();
  await wallet.fling({ y: 200 }, { x: 100, y: 300 });
  await expect.poll(() => cardTop(wallet)).toBe(resting);

  await lift();
  // With one jar there are two cards, so going on from the jar leads round to the first.
  await turn(wallet, -240, 'Create a Jar');
  await turn(wallet, 240, 'The Rockstar');
  await expect.poll(() => cardTop(wallet)).toBe(resting);

  await lift();
  await card(wallet).getByTestId('earnMoreAction').click();
  await expect(card(wallet)).toContainText(/You need 1 ROZIV to stake.*Available.*0\.999/);
  await expect(card(wallet).getByTestId('growButton')).toBeDisabled();
  await expect(dots(wallet)).toHaveAttribute('aria-valuenow', '1');
  await expectRoute(wallet, 'Grow');
});

test('the mouse lifts a card without pressing its button; trackpad and keys turn the pages', async ({
  wallet,
}) => {
  await openHome(wallet, [rockstar, popular]);
  const { mouse, keyboard } = wallet.page;
  const button = card(wallet).getByTestId('growButton');
  const getTop = async () => Math.round((await button.boundingBox())!.y);
  const resting = await getTop();
  await mouse.move(187, resting + 20);
  await mouse.down();
  await mouse.move(187, resting - 130, { steps: 15 });
  // The mouse went from 20 below the button's top to 130 above it, 150 in steps of 10. The card
  // follows by 140, as the first step goes into recognising the drag.
  await expect.poll(getTop).toBe(resting - 140);
  await mouse.up();
  await expect.poll(getTop).toBeLessThan(resting - 220);
  // The mouse went down on the button, so a press would have left this screen.
  await expectRoute(wallet, 'Grow');

  await mouse.wheel(260, 0);
  await expect(card(wallet)).toContainText('The Rockstar');
  await wallet.getByTestId('carousel').getByRole('slider').focus();
  await keyboard.press('ArrowRight');
  await expect(card(wallet)).toContainText('The Popular');
  // Past the cards that are out of sight.
  await keyboard.press('Tab');
  await expect(card(wallet).getByTestId('earnMoreAction')).toBeFocused();
});

test('of many jars only a few are drawn, and each card tells of its own', async ({ wallet }) => {
  const jars = Array.from({ length: 14 }, (_, i) => ({ ...popular, amount: `${701 + i}`, ageDays: 1 + i }));
  await openHome(wallet, jars);
  await expect(dots(wallet)).toHaveAttribute('aria-valuemax', '15');
  await wallet.getByTestId('carousel').getByRole('slider').focus();
  // Going back from the first card leads to the oldest jar, 714, and on towards younger ones.
  for (const amount of [714, 713, 712, 711, 710, 709, 708]) {
    await wallet.page.keyboard.press('ArrowLeft');
    await expect(card(wallet).getByTestId('growingAmount')).toContainText(`${amount}`);
  }
  expect(await wallet.getByTestId('growingAmount').count()).toBeLessThan(10);
  // The interest runs on a card whose view has served another jar.
  const earned = card(wallet).getByTestId('startValue');
  // The text is read first and then has to change, which proves that the interest is still
  // counting.
  await expect(earned).not.toHaveText((await earned.textContent())!);
});

test('a tap right after many flings empties the jar that is shown', async ({ wallet }) => {
  // Jars of 370 days and more are past their term of 365, so they can be emptied.
  const jars = Array.from({ length: 10 }, (_, i) => ({
    ...rockstar,
    amount: `${701 + i}`,
    ageDays: 370 + i,
  }));
  await openHome(wallet, jars);
  // Six turns lead past the first card to 706. A tap that still went to an earlier card would show
  // another amount below.
  for (const amount of [701, 702, 703, 704, 705, 706]) await turn(wallet, -240, `Grown${amount}`);
  await card(wallet).getByTestId('unstakeButton').tap();
  await expectRoute(wallet, 'JarWithdraw');
  await expect(wallet.getByText('706.00')).toBeVisible();
});

test('a jar stays in view when a newer one comes, and unlocks while one watches', async ({ wallet }) => {
  // 0.01 of a day is left, which is 864 seconds. The 900 seconds added below are just enough to
  // unlock the jar.
  const { accountId } = await openHome(wallet, [{ productId: '90d_3apy', amount: '300', ageDays: 89.99 }]);
  await turn(wallet, -240, /The Starter.*Growing/);

  await wallet.control(`POST jars/${accountId}`, rockstar);
  // The sandbox and the page keep separate clocks, so both have to be moved by the same time.
  await wallet.control('POST clock', { advanceMs: 900_000 });
  await wallet.moveDate(900_000);
  // 300 at 3 percent for 90 of 365 days gives 2.219, shown as 2.22.
  await expect(card(wallet)).toContainText(/Your Jar unlocked!.*Grown.*300.*Total earned.*2\.22/);
  await wallet.leaveAndReturn();
  // The newer jar has taken page 2, so the one in view is now page 3 without having left the
  // screen.
  await expect(dots(wallet)).toHaveAttribute('aria-valuenow', '3');
  await expect(card(wallet).locator(header(wallet, 'The Starter'))).toBeVisible();

  await card(wallet).getByRole('button', { name: 'Refill' }).click();
  await expectRoute(wallet, 'JarTerms');
});

test('idle jars are offered a refill together, until maintenance hides it all', async ({ wallet }) => {
  const idle = (amount: string) => ({ ...rockstar, amount, ageDays: 370 });
  const noRefill = { productId: 'sprint_30d_18apy', amount: '70', ageDays: 31 };
  await openHome(wallet, [idle('100'), idle('50'), noRefill]);
  await expect(wallet.getByText('2 of your Jars unlocked')).toBeVisible();
  // A year at 12 percent brings 12 on 100 and 6 on 50, together 18. The sprint jar is unlocked too
  // but counts neither here nor among the two.
  await expect(wallet.getByTestId('restakableAmountLabel')).toHaveText(/^\D*18$/);
  await turn(wallet, -240, 'The Sprint');
  await expect(card(wallet).getByTestId('unstakeButton')).toBeVisible();
  await expect(card(wallet).getByTestId('restakeButton')).toHaveCount(0);

  await wallet.control('PATCH flags', { feature_jars_maintenance_mode_forced: true });
  await wallet.moveDate(60_000);
  await wallet.leaveAndReturn();
  await expect(wallet.getByText('Jars need an update')).toBeVisible();
  await expect(wallet.getByTestId('carousel')).toHaveCount(0);
  await expect(wallet.getByTestId('stackedBalanceContainer')).toHaveCount(0);

  await wallet.control('PATCH flags', { feature_jars_maintenance_mode_forced: false });
  await wallet.moveDate(60_000);
  await wallet.leaveAndReturn();
  await wallet.getByTestId('regrowButton').click();
  await expectRoute(wallet, 'JarsRegrow');
});

test('a newcomer sees the stories once, then the invitation and the way to the rewards', async ({
  wallet,
}) => {
  // Signs in without `openHome`, which would mark the stories as seen.
  await wallet.signIn({ flags: { feature_grow_l1_v2: false } });
  await wallet.navigate('Grow');
  await expect(wallet.getByText('Vovivi Zede are here!')).toBeVisible();
  await wallet.getByRole('button', { name: 'Close' }).click();
  await expect(wallet.getByText('by putting ROZIV away in a Jar')).toBeVisible();

  await wallet.getByRole('button', { name: 'View all rewards' }).click();
  await expectRoute(wallet, 'Rewards');
  await wallet.getByRole('tab', { name: 'Grow' }).click();
  // The cards of the home use the id `growButton` too, so the search is limited to the rewards'
  // own scroll view.
  await wallet.getByTestId('growScreenScrollView').getByTestId('growButton').click();
  await expectRoute(wallet, 'GrowSelectDuration');
});
