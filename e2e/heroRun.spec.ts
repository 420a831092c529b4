import type { Player } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { createFingers } from './heroTaps';
import { SLOW, button, expectRoute } from './steps';

const flags = { feature_nft_battle: true, feature_hero_access: true, feature_play_hub: false };

/** A player with legs of Power 20. Runs have rows of two, a second apart. */
async function signIn(wallet: Wallet, player: Partial<Player> = {}, raceConfig = {}) {
  return wallet.signIn({
    flags,
    async prepare({ accountId }) {
      await wallet.control(`PATCH players/${accountId}`, { onboarding_step: 'completed', ...player });
      await wallet.control(`PUT legs/${accountId}`, [{ step_boost: 20 }]);
      const row = { min_tile_distance: 4, max_tile_distance: 4, double_tile_percent: 100 };
      const plain = { x2_score_tiles_amount: 0, x3_score_tiles_amount: 0, x5_score_tiles_amount: 0 };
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
  await wallet.page.waitForTimeout(4000);
  await expect(score(wallet)).toHaveText('120');
  await button(wallet, 'Resume').tap();
  await fingers.tapRow(100);
  await expect(score(wallet)).toHaveText('132');
  await fingers.tapRow(200);
  await expect(wallet.getByTestId('finalScore')).toHaveText('132', SLOW);
  await expect(wallet.getByText('You did great!')).toBeVisible();

  await button(wallet, 'Retry').tap();
  await expect(wallet.getByTestId('startZone')).toBeVisible();
  await expect(score(wallet)).toHaveText('0');
  expect(await wallet.requests('onboarding/battles')).toHaveLength(1);

  // Whatever becomes of the next run, its score is sent with the summary.
  await wallet.getByTestId('startZone').tap();
  await button(wallet, 'See results').tap(SLOW);
  await expectRoute(wallet, 'BattleSummary');
});
