/*
 * Plays arena battles for a stake, from the search for a rival to the prize, and covers recharges
 * and the newcomer's gift of coins. signIn prepares an account and opens the game, openArenas and
 * findRival lead on from there, and the tests then disturb the course with double taps, lost
 * answers or an app that is closed. Balances are compared with the server's record as well as the
 * screen, since the point of most steps is that coins are taken or given exactly once.
 */
import type { Legs, Player } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { createFingers } from './heroTaps';
import { SLOW, button, expectRoute, swipe, findWayOut } from './steps';

/** Signs in a player with 2,000 battle coins, before whom the arena with a stake of 250 is open. Runs are short. */
async function signIn(wallet: Wallet, legs: Partial<Legs> = {}, changes: Partial<Player> = {}) {
  const { accountId } = await wallet.signIn({
    flags: {
      feature_nft_battle: true,
      feature_hero_access: true,
      feature_play_hub: false,
      feature_nft_ad_refill: true,
    },
    async prepare(account) {
      const player: Partial<Player> = {
        onboarding_step: 'completed',
        battle_coins: 2000,
        free_recharge_available: false,
      };
      // The test's own changes come last and win, even over the completed onboarding.
      await wallet.control(`PATCH players/${account.accountId}`, {
        ...player,
        onboarding_challenges_played: 5,
        ...changes,
      });
      await wallet.control(`PUT legs/${account.accountId}`, [{ step_boost: 20, ...legs }]);
      // Battles played are what opens arenas. These three let the tests find Challenger, with its
      // stake of 250, unlocked.
      await wallet.control(`PATCH arenas/${account.accountId}`, { played: { 'arena-novice': 3 } });
      await wallet.control('PATCH rivals', { matchMs: 1000, runMs: 1000, skill: 0 });
      const plain = { x2_score_tiles_amount: 0, x3_score_tiles_amount: 0, x5_score_tiles_amount: 0 };
      // Four rows of two tiles without any bonus tiles keep a run short and its score predictable.
      await wallet.control('PATCH race_config', { steps: 4, double_tile_percent: 100, ...plain });
    },
  });
  await wallet.getByTestId('nftTab').click();
  return {
    setFeats: (feats: object) => wallet.control(`PATCH arenas/${accountId}`, feats),
    // Asks the server, so it tells what has really been taken even while the screen shows
    // something older.
    getCoins: async () => (await wallet.control<Player>(`GET players/${accountId}`)).battle_coins,
  };
}

async function openArenas(wallet: Wallet) {
  await wallet.getByTestId('joinBattleButton').tap(SLOW);
  await expectRoute(wallet, 'BattleModeSelection');
}

/**
 * Once the rival is found the stake has been paid: 2000 - 250 = 1750.
 */
async function findRival(wallet: Wallet) {
  await openArenas(wallet);
  await wallet.getByTestId('unlocked-Challenger').tap();
  await swipe(wallet, 'Search for rival');
  await expect(wallet.getByText('Rival found, get ready!')).toBeVisible(SLOW);
}

test('a player stakes battle coins, beats a rival and takes the prize', async ({ wallet }) => {
  test.slow();
  const { getCoins } = await signIn(wallet);
  // Pictures of the legs never come.
  await wallet.page.route('**/files/legs/**', () => undefined);
  await findRival(wallet);
  expect(await getCoins()).toBe(1750);
  await expectRoute(wallet, 'NftGameplay');
  const fingers = await createFingers(wallet);
  await fingers.tapRow();
  await button(wallet, 'See results').tap(SLOW);

  await expect(wallet.getByText('Fee (10%)')).toBeVisible(SLOW);
  // Two stakes of 250 make 500. The fee of 10% takes 50, which leaves 450, and 1750 + 450 gives
  // the 2,200 below.
  await expect(wallet.getByText('450', { exact: true })).toBeVisible();
  // Without exact, 50 would also match inside 450 and 250.
  await expect(wallet.getByText('50', { exact: true }).last()).toBeVisible();
  // The second tap must not settle the battle again, hence the single acknowledgement expected
  // below.
  await (await findWayOut(wallet, 'Claim prize')).dblclick();
  await expectRoute(wallet, 'BattleModeSelection');
  await expect(wallet.getByTestId('battleCoinAmount').last()).toHaveAttribute('aria-label', '2,200');
  expect(await wallet.requests('/acknowledged')).toHaveLength(1);
});

test('a wager that has changed is told before it is taken', async ({ wallet }) => {
  const { getCoins } = await signIn(wallet);
  await openArenas(wallet);
  await wallet.getByTestId('unlocked-Challenger').tap();
  const access = { granted: true };
  const dearer = { id: 'arena-challenger', label: 'Challenger', stake: 400, position: 3, access };
  const answer = { status: 200, body: { data: [dearer] } };
  // Replaces one answer only. The first search learns of 400 where the screen said 250. The second
  // gets the real list again, so the wager changes back to 250 and has to be told once more. The
  // third finds nothing changed and goes ahead.
  await wallet.control('POST answers', { match: 'GET /hero/api/v1/arenas', ...answer });
  for (const stake of [400, 250]) {
    await swipe(wallet, 'Search for rival');
    await expect(wallet.getByText(`now takes ${stake} Battle Coins`)).toBeVisible(SLOW);
    // Being told of the new wager costs nothing. The stake is taken only by the search that finds
    // the known wager confirmed.
    expect(await getCoins()).toBe(2000);
    await button(wallet, 'Continue').tap();
    await expect(wallet.getByText(String(stake), { exact: true }).last()).toBeVisible();
  }
  await swipe(wallet, 'Search for rival');
  await expect(wallet.getByText('Rival found, get ready!')).toBeVisible(SLOW);
  expect(await getCoins()).toBe(1750);
});

test('whoever closes the app after the match hears of the lost battle once', async ({ wallet }) => {
  const { getCoins } = await signIn(wallet);
  await findRival(wallet);
  await wallet.page.goto('about:blank');
  // Moves the server's clock past the end of the battle, so that it counts as lost by the time the
  // app is opened again.
  await wallet.control('POST clock', { advanceMs: 150_000 });

  await wallet.open();
  await wallet.getByTestId('nftTab').click(SLOW);
  await expectRoute(wallet, 'BattleSummary');
  await expect(wallet.getByText('Did not finish the battle in time')).toBeVisible(SLOW);
  await (await findWayOut(wallet, 'Close')).tap();
  await expectRoute(wallet, 'Nft');
  // A new visit would open the summary again if closing it had not settled the battle. The balance
  // stays at 1,750, as a lost stake doesn't come back.
  await wallet.getByTestId('homeTab').click();
  await wallet.getByTestId('nftTab').click();
  await expect(wallet.getByTestId('battleCoinAmount')).toHaveAttribute('aria-label', '1,750');
  await expectRoute(wallet, 'Nft');
  expect(await getCoins()).toBe(1750);
});

test('whoever ends the app before the run still has the battle for the stake', async ({ wallet }) => {
  const { getCoins } = await signIn(wallet);
  await wallet.control('PATCH rivals', { runMs: null });
  // The stake is paid, but the answer with the battle is lost. The app has to find the battle it
  // already has: a second payment would leave 1500 instead of 1750.
  await wallet.control('POST answers', { match: '/tickets', drop: true, carriedOut: true });
  await findRival(wallet);
  await expectRoute(wallet, 'NftGameplay');
  await wallet.page.goto('about:blank');

  await wallet.open();
  await wallet.getByTestId('nftTab').click(SLOW);
  await expect(wallet.getByText('Rival found, get ready!')).toBeVisible(SLOW);
  await expectRoute(wallet, 'NftGameplay');
  expect(await getCoins()).toBe(1750);
});

test('a free recharge is asked for once, and shows that it is on its way', async ({ wallet }) => {
  // With no cooldown running, no energy is on its way by itself, so what enables the button is the
  // recharge.
  await signIn(wallet, { current_energy: 0, energy_cooldowns: [] }, { free_recharge_available: true });
  // The second of delay keeps the first request open during the second tap and the look at
  // aria-busy.
  await wallet.control('POST answers', { match: '/recharges', delayMs: 1000 });
  const recharge = button(wallet, 'Free recharge');
  await recharge.dblclick(SLOW);
  await expect(recharge).toHaveAttribute('aria-busy', 'true');
  await expect(wallet.getByTestId('joinBattleButton')).toBeEnabled(SLOW);
  expect(await wallet.requests('/recharges')).toHaveLength(1);
});

test('an ad gives legs without energy another battle', async ({ wallet }) => {
  await signIn(wallet, { current_energy: 0, energy_cooldowns: [] });
  await button(wallet, 'Add Energy').tap(SLOW);
  await expect(wallet.getByText('Energy is getting recharged')).toBeVisible(SLOW);
  await button(wallet, 'Keep Battling').tap(SLOW);
  await openArenas(wallet);
  // The ad gives one unit of energy, not a full charge.
  await expect(wallet.getByTestId('energyValue').last()).toHaveText('1/3');
  await wallet.getByTestId('unlocked-Rookie').tap();
  await swipe(wallet, 'Search for rival');
  await expect(wallet.getByText('Rival found, get ready!')).toBeVisible(SLOW);
});

test('a newcomer is given battle coins once, and trains until the next arena opens', async ({ wallet }) => {
  test.slow();
  const { setFeats } = await signIn(wallet, {}, { onboarding_step: 'battle_coins_acquisition' });
  // One Rookie battle is already behind the player, so the single one below is enough to unlock
  // Novice.
  await setFeats({ played: { 'arena-rookie': 1 } });
  await openArenas(wallet);
  // The gift is booked although the answer reports a failure. 2000 and one gift make 3,000, and a
  // second gift would show as more.
  const lost = { status: 500, carriedOut: true };
  await wallet.control('POST answers', { match: 'POST /hero/api/v1/onboarding/battle_coins_gift', ...lost });
  await button(wallet, 'Claim Battle Coins').tap(SLOW);
  await expect(wallet.getByTestId('battleCoinAmount').last()).toHaveAttribute('aria-label', '3,000', SLOW);

  await expect(wallet.getByText('Unlock the Novice Arena')).toBeVisible(SLOW);
  await wallet.getByTestId('tipButton').tap();
  await wallet.getByTestId('unlocked-Rookie').tap();
  await swipe(wallet, 'Search for rival');
  // Nobody taps a tile here, so the run has to come to its end by itself, which needs the longer
  // timeout. The battle counts towards the next arena all the same.
  await button(wallet, 'See results').tap({ timeout: 60_000 });
  await (await findWayOut(wallet, 'Next Battle')).tap();
  await expect(wallet.getByText('Novice Arena unlocked!')).toBeVisible(SLOW);
});
