/*
 * Plays whole runs with simulated fingers and checks the score tap by tap, first against the bot
 * and then in an arena. signIn fixes the layout of the rows and the Power of the legs, so that
 * each expected score can be reckoned by hand. The tests interrupt the run with a pause, a stay in
 * the background and a lost connection, none of which may change the score or lose it.
 */
import type { Legs, Player } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { createFingers } from './heroTaps';
import { SLOW, button, expectRoute, swipe } from './steps';

const flags = { feature_nft_battle: true, feature_hero_access: true, feature_play_hub: false };

/** A player with legs of Power 20. Runs have rows of two, a second apart. */
async function signIn(wallet: Wallet, player: Partial<Player> = {}, raceConfig = {}) {
  return wallet.signIn({
    flags,
    async prepare({ accountId }) {
      await wallet.control(`PATCH players/${accountId}`, { onboarding_step: 'completed', ...player });
      await wallet.control(`PUT legs/${accountId}`, [{ step_boost: 20 }]);
      // Equal least and greatest distances put the rows at a steady pace, and 100 percent makes
      // each of them a pair.
      const row = { min_tile_distance: 4, max_tile_distance: 4, double_tile_percent: 100 };
      const plain = { x2_score_tiles_amount: 0, x3_score_tiles_amount: 0, x5_score_tiles_amount: 0 };
      // The test's raceConfig is spread last, so it can override any of these values.
      await wallet.control('PATCH race_config', {
        ...row,
        ...plain,
        tile_onscreen_duration_end_ms: 0,
        ...raceConfig,
      });
    },
  });
}

const score = (wallet: Wallet) => wallet.getByTestId('gameplayScore');

test('a newcomer plays the bot with several fingers, and a pause changes nothing', async ({ wallet }) => {
  await signIn(wallet, { onboarding_step: 'demo_battles' }, { steps: 8 });
  await wallet.getByTestId('nftTab').click();
  await button(wallet, 'Start Battle').tap(SLOW);
  await wallet.getByTestId('startZone').tap(SLOW);
  // Both fingers of the start count.
  await expect(score(wallet)).toHaveText('40');

  const fingers = await createFingers(wallet);
  await fingers.tapRow(40, { stays: true });
  await expect(score(wallet)).toHaveText('80');
  await expect(wallet.getByText('+40')).toBeAttached();
  // Fingers that rest on the road hold up no others.
  await fingers.tapRow();
  await expect(score(wallet)).toHaveText('120');
  await fingers.lift();

  await wallet.leaveAndReturn();
  await expect(wallet.getByText('PAUSED')).toBeVisible();
  // Several rows would have gone by in four seconds if the run had continued behind the pause.
  await wallet.page.waitForTimeout(4000);
  await expect(score(wallet)).toHaveText('120');
  await button(wallet, 'Resume').tap();
  // The larger the number, the worse the tap. 40 still earned the full 40 points, 100 earns just
  // 12 for the row, which makes 132, and 200 earns nothing.
  await fingers.tapRow(100);
  await expect(score(wallet)).toHaveText('132');
  await fingers.tapRow(200);
  await expect(wallet.getByTestId('finalScore')).toHaveText('132', SLOW);
  await expect(wallet.getByText('You did great!')).toBeVisible();

  await button(wallet, 'Retry').tap();
  await expect(score(wallet)).toHaveText('0');
  expect(await wallet.requests('onboarding/battles')).toHaveLength(1);

  // Whatever becomes of the next run, its score is sent with the summary.
  await wallet.page.setViewportSize({ width: 430, height: 932 });
  await wallet.getByTestId('startZone').tap();
  // The fingers are created anew, since the earlier ones belong to the old size of the screen. The
  // start and this one row give 40 + 40 = 80.
  await (await createFingers(wallet)).tapRow();
  await expect(wallet.getByTestId('finalScore')).toHaveText('80', SLOW);
  await button(wallet, 'See results').tap();
  await expectRoute(wallet, 'BattleSummary');
});

test('an arena holds its countdown while the user is away, and a score that can not be sent until it can', async ({
  wallet,
}) => {
  await wallet.page.setViewportSize({ width: 320, height: 640 });
  const { accountId } = await signIn(wallet, {}, { steps: 2 });
  await wallet.control('PATCH rivals', { matchMs: 0, battleMs: 0 });
  const [nft] = await wallet.control<Legs[]>(`GET legs/${accountId}`);
  const player = await wallet.control<Player>(`GET players/${accountId}`);
  const arena = { id: 'arena-rookie', label: 'Rookie', stake: 0 };
  // Opens the search directly, so the player and legs that it needs are read from the server and
  // handed over as parameters.
  await wallet.navigate('RivalSearch', { battlePlayer: { player, nft, mode: 'arena' }, arena });
  await swipe(wallet);

  const count = wallet.getByRole('timer');
  await expect(count).toHaveText('2', SLOW);
  await wallet.around('setAppState', 'background');
  // Three seconds are more than the countdown has left, so it would be over by now if it ran on in
  // the background.
  await wallet.page.waitForTimeout(3000);
  await wallet.around('setAppState', 'active');
  await expect(count).toHaveText('2');
  await expect(count).toHaveText('1');

  // The connection goes before the row is tapped, so the score is complete but can't be sent when
  // the run ends.
  await wallet.page.context().setOffline(true);
  await (await createFingers(wallet)).tapRow();
  const popup = wallet.getByText('Something went wrong');
  await expect(popup).toBeVisible(SLOW);
  // A tap beside this popup must not close it, as the score would then be left unsent.
  await wallet.page.touchscreen.tap(20, 100);
  await wallet.page.waitForTimeout(1000);
  await expect(popup).toBeVisible();
  await expectRoute(wallet, 'NftGameplay');
  await wallet.page.context().setOffline(false);
  await button(wallet, 'Try again').tap();
  await expect(wallet.getByTestId('finalScore')).toHaveText('40');
  // Two perfect taps of 20 make 40. The expected list has one entry, so it also proves that the
  // score reached the server only once.
  const played = { perfect: 40, good: 0, perfect_taps: 2, good_taps: 0, missed_taps: 0 };
  expect(await wallet.requests('/scores')).toMatchObject([{ status: 200, body: { score: played } }]);
});
