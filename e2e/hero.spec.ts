/*
 * Drives the hero part of the app end to end: choosing legs, waiting for energy, paying for
 * levels, and coping with failing or slow requests. A test signs in with a prepared player and
 * legs, then uses the returned setters to change that account on the test server in mid-test. The
 * app isn't told of such a change, so a test either makes it read again by leaving the tab and
 * returning, or goes on with the outdated screen on purpose. Answers set with `POST answers` make
 * matching requests fail, lag or get lost, and the request log shows what the app has really sent.
 */
import type { Legs, Player } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, findWayOut, readAgain, swipe } from './steps';

// Energy that can't be had for an ad has to be waited for.
const flags = { feature_play_hub: false, feature_nft_ad_refill: false };
const heroTab = (wallet: Wallet) => wallet.getByTestId('nftTab');
/**
 * Finds several elements at once, the step boost first and the energy second. An array in
 * toHaveText also fixes their number, so hidden matches have to be filtered out.
 */
const figure = (wallet: Wallet) => wallet.getByTestId('metaValue').filter({ visible: true });
const joinButton = (wallet: Wallet) => wallet.getByTestId('joinBattleButton');

/**
 * The default progress of 8 meets the threshold, which gives an unlocked level. level(2, 7) is one
 * short and stays locked. The price of 800 is what the coin balances in the purchase tests are
 * reckoned with.
 */
const level = (number: number, progress = 8): Legs['next_level'] => ({
  id: `level-${number}`,
  number,
  price: 800,
  progress,
  threshold: 8,
  status: progress < 8 ? 'locked' : 'unlocked',
});

/** Signs in a player past the first steps who has these legs. */
async function signIn(wallet: Wallet, legs: Partial<Legs>[], player: Partial<Player> = {}) {
  const { accountId } = await wallet.signIn({
    flags,
    async prepare(account) {
      // These defaults are spread before the caller's player, so a test can override either of
      // them.
      const settled: Partial<Player> = { onboarding_step: 'completed', onboarding_challenges_played: 5 };
      await wallet.control(`PATCH players/${account.accountId}`, { ...settled, ...player });
      // Fields that a test leaves out are filled in by the server: legs given as {} show up with a
      // boost of 10 and an energy of 3/3.
      await wallet.control(`PUT legs/${account.accountId}`, legs);
    },
  });
  return {
    setPlayer: (changes: Partial<Player>) => wallet.control(`PATCH players/${accountId}`, changes),
    // Reaches only the legs with the id legs-1, so the tests that use it sign in with a single
    // pair.
    setLegs: (changes: Partial<Legs>) => wallet.control(`PATCH legs/${accountId}/legs-1`, changes),
    openBattle: (points = {}) => wallet.control(`POST arena_battles/${accountId}`, points),
  };
}

async function openHome(wallet: Wallet) {
  await heroTab(wallet).click();
  await expect(wallet.getByTestId('detailsContainer')).toBeVisible(SLOW);
}

/**
 * The route is checked after each click, so that the second click can't come before the first has
 * led anywhere. Tests rely on the return to show what they have changed on the server.
 */
async function leaveAndReturn(wallet: Wallet) {
  await wallet.getByTestId('homeTab').click();
  await expectRoute(wallet, 'Home');
  await heroTab(wallet).click();
  await expectRoute(wallet, 'Nft');
}

test('the chosen legs stay chosen, and their picture and stats are at hand', async ({ wallet }) => {
  await signIn(wallet, [
    { step_boost: 10 },
    { step_boost: 20 },
    { step_boost: 46, title: 'Strider', max_energy: 5 },
  ]);
  await openHome(wallet);
  // Legs stand in the order given to signIn, starting with the first. Each tap moves on by one:
  // 10, 20, 46.
  await wallet.getByTestId('cheveronRight').tap();
  await expect(figure(wallet)).toHaveText(['20', '3/3']);
  await wallet.getByTestId('cheveronRight').tap();
  await expect(figure(wallet)).toHaveText(['46', '5/5']);

  await wallet.getByTestId('rozivNft').tap();
  await expect(wallet.getByTestId('imageView')).toBeVisible();
  await button(wallet, 'Close').tap();
  await wallet.getByTestId('stats').tap();
  await expect(wallet.getByText('Strider #1002')).toBeVisible();
  await button(wallet, 'Back').tap();

  await leaveAndReturn(wallet);
  await expect(figure(wallet)).toHaveText(['46', '5/5']);

  // The app sees the new flag when it comes back to the front. The date moves on by a minute while
  // it is in the background, so that its return looks like one after a real absence.
  const setAccess = async (hasAccess: boolean) => {
    await wallet.control('PATCH flags', { feature_hero_access: hasAccess });
    await wallet.around('setAppState', 'background');
    await wallet.moveDate(60_000);
    await wallet.around('setAppState', 'active');
  };
  await setAccess(false);
  await expect(wallet.getByText('Closed for new sign-ups')).toBeVisible(SLOW);
  await setAccess(true);
  await expect(figure(wallet)).toHaveText(['46', '5/5'], SLOW);

  await wallet.getByTestId('shareButton').tap();
  await expect.poll(() => wallet.journal('share')).toMatchObject([{ call: 'sharePicture' }]);
  // A fling to the right goes back by one pair, from 46 to 20.
  await wallet.fling({ x: 250 });
  await expect(figure(wallet)).toHaveText(['20', '3/3']);
});

test('energy comes back by the clock, without a question to the server', async ({ wallet }) => {
  // There cooldowns are over at once.
  await wallet.control('PATCH settings', { isE2E: false });
  // With no free recharge either, the clock is the only source of energy left.
  const { setLegs } = await signIn(wallet, [{}], { free_recharge_available: false });
  const { now } = await wallet.control<{ now: number }>('GET clock');
  // The clock gives milliseconds, cooldowns are in whole seconds. A now of 50,900 gives 50 + 20 =
  // 70. Twenty seconds leave time to see the button disabled first.
  const due = Math.floor(now / 1000) + 20;
  await setLegs({ current_energy: 0, energy_cooldowns: [due, due + 600] });
  await wallet.navigate('Nft');
  await expect(joinButton(wallet)).toBeDisabled(SLOW);
  await expect(wallet.getByText('Energy takes time to recover')).toBeVisible(SLOW);
  await wallet.getByTestId('tipButton').tap();
  // Counted while the button is still disabled. The same count after it is enabled proves that the
  // app worked out the new energy by itself.
  const reads = (await wallet.requests('/hero/api/v1/legs')).length;
  await expect(joinButton(wallet)).toBeEnabled(SLOW);
  await expect(figure(wallet)).toHaveText(['10', '1/3']);
  // The second cooldown ends 600 seconds after the first, so just after the first one the timer
  // stands a little below ten minutes.
  await expect(wallet.getByRole('timer')).toContainText('09m');
  expect(await wallet.requests('/hero/api/v1/legs')).toHaveLength(reads);
  await joinButton(wallet).tap();
  await expectRoute(wallet, 'BattleModeSelection');
});

test('a battle makes a level ready, which is paid once whatever happens to the answer', async ({
  wallet,
}) => {
  // Each reveal takes its time.
  test.slow();
  const { setLegs, setPlayer } = await signIn(wallet, [{ next_level: level(2, 7) }], { battle_coins: 900 });
  const purchases = async () => (await wallet.requests('/purchased')).length;
  // Stops short of paying. The purchase is sent by the tap on Reveal, so a test can still arrange
  // its answer after this.
  const buy = async () => {
    await swipe(wallet, 'Level up');
    await expect(button(wallet, 'Reveal')).toBeVisible();
  };
  await openHome(wallet);
  await expect(button(wallet, 'Level Up')).toBeHidden();

  await setLegs({ next_level: level(2) });
  await leaveAndReturn(wallet);
  await expect(wallet.getByText('Level Up ready!')).toBeVisible(SLOW);
  await wallet.getByTestId('tipButton').tap();
  await expectRoute(wallet, 'LegsInfo');

  await buy();
  // Both taps come before the answer.
  await wallet.control('POST answers', { match: '/purchased', delayMs: 1000 });
  await button(wallet, 'Reveal').dblclick();
  await button(wallet, 'View stats').tap(SLOW);
  await expect(figure(wallet)).toHaveText(['13', '3/3']);
  expect(await purchases()).toBe(1);
  await button(wallet, 'Back').tap();
  // 900 coins less the price of 800. A second charge would not leave 100.
  await expect(wallet.getByTestId('battleCoinAmount')).toHaveAttribute('aria-label', '100');

  // The 100 coins left would not pay for another level. From 1000, one payment leaves the 200
  // expected at the end.
  await setPlayer({ battle_coins: 1000 });
  await setLegs({ next_level: level(3) });
  await leaveAndReturn(wallet);
  await button(wallet, 'Level Up').tap(SLOW);
  await buy();
  // The server takes the coins, but the app never hears of it. It still has to arrive at the new
  // stats.
  await wallet.control('POST answers', { match: '/purchased', drop: true, carriedOut: true });
  await button(wallet, 'Reveal').tap();
  await button(wallet, 'View stats').tap(SLOW);
  await button(wallet, 'Back').tap();
  await expect(wallet.getByTestId('battleCoinAmount')).toHaveAttribute('aria-label', '200');
});

test('after a refused purchase the user can leave', async ({ wallet }) => {
  const { setPlayer } = await signIn(wallet, [{ next_level: level(2) }], { battle_coins: 900 });
  await openHome(wallet);
  await button(wallet, 'Level Up').tap();
  await swipe(wallet, 'Level up');
  // The coins go after the swipe, while the app still reckons with 900. So it is the server that
  // refuses, not the screen.
  await setPlayer({ battle_coins: 0 });
  await button(wallet, 'Reveal').tap(SLOW);
  await expect(button(wallet, 'Try again')).toBeVisible(SLOW);
  // Two close buttons lie on top of each other, and the last belongs to the complaint. Once that
  // is gone, the same locator finds the one that leaves the screen.
  await wallet.getByTestId('closeButton').last().tap();
  await expect(button(wallet, 'Try again')).toBeHidden();
  await wallet.getByTestId('closeButton').last().tap();
  await expectRoute(wallet, 'Nft');
});

test('the home waits for the network, keeps what it has, and opens nothing over whoever has gone on', async ({
  wallet,
}) => {
  const { openBattle } = await signIn(wallet, [{}]);
  await wallet.control('POST answers', { match: '/hero/api/v1/legs', status: 500, times: 100 });
  await heroTab(wallet).click();
  await readAgain(wallet);
  await expect(wallet.getByTestId('detailsContainer')).toBeVisible(SLOW);

  await wallet.control('POST answers', { match: '/hero/api/v1/legs', status: 500 });
  await leaveAndReturn(wallet);
  // Without waiting for the failed read to be logged, the button could be checked before the
  // failure had any effect.
  await expect.poll(async () => (await wallet.requests('/hero/api/v1/legs')).at(-1)?.status).toBe(500);
  await expect(joinButton(wallet)).toBeEnabled();

  await openBattle();
  // The delay lets the user open the stats before the home learns of the open battle. The wait of
  // 4000 ms below outlasts it, so a late answer has had its chance to open the summary over them.
  await wallet.control('POST answers', { match: '/hero/api/v1/', delayMs: 1500, times: 100 });
  await leaveAndReturn(wallet);
  await wallet.getByTestId('stats').tap();
  await wallet.page.waitForTimeout(4000);
  await expectRoute(wallet, 'LegsInfo');
  await wallet.control('DELETE answers');
  await button(wallet, 'Back').tap();
  await expectRoute(wallet, 'BattleSummary');
});

test('a summary that can not be settled stays closed until the next visit of the game', async ({
  wallet,
}) => {
  const { openBattle } = await signIn(wallet, [{}]);
  await openBattle({ own: 1240, rival: 980 });
  await wallet.control('POST answers', { match: '/acknowledged', status: 500, times: 100 });
  await heroTab(wallet).click();
  await (await findWayOut(wallet, 'Claim prize')).tap();
  await expect(button(wallet, 'Try again')).toBeVisible(SLOW);
  await wallet.getByTestId('closeButton').last().tap();
  await expectRoute(wallet, 'Nft');
  const reads = async () => (await wallet.requests('/hero/api/v1/arena_battles')).length;
  // A higher count after the return proves that the home has asked for battles again. Only then
  // does staying on the Nft route mean that the summary was held back.
  const before = await reads();
  await wallet.getByTestId('stats').tap();
  await button(wallet, 'Back').tap();
  await expect.poll(reads).toBeGreaterThan(before);
  await wallet.page.waitForTimeout(1000);
  await expectRoute(wallet, 'Nft');

  await wallet.control('DELETE answers');
  // Coming back from the stats belongs to the same visit. Going by way of the home tab starts a
  // new one, in which the summary may open again.
  await wallet.getByTestId('homeTab').click();
  await heroTab(wallet).click();
  await (await findWayOut(wallet, 'Claim prize')).tap();
  await expectRoute(wallet, 'Nft');
});

test('the leagues that a gap in the network has kept out come when it is over', async ({ wallet }) => {
  await signIn(wallet, [{}]);
  await wallet.control('POST answers', { match: 'leagues', status: 500, times: 99 });
  await wallet.navigate('Leagues');
  await expect(wallet.getByText('Something went wrong')).toBeVisible(SLOW);
  await wallet.control('DELETE answers');
  // The app has to see the connection go before it can see it return. No button is tapped: the
  // change alone makes it ask for the leagues again.
  for (const isConnected of [false, true])
    await wallet.around('setNetwork', { isConnected, isInternetReachable: isConnected });
  await expect(wallet.getByText('Something went wrong')).toBeHidden();
  await expectRoute(wallet, 'DailyTab');
});
