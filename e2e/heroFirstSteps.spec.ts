/*
 * Takes somebody new from the first screen through the box with the legs and the battle against
 * the bot to the game's home. openGame signs in without preparing a player, so the app itself has
 * to create one and ask for the gift. The tests then break single requests or change the account
 * from outside, and check on the server that there is still just one pair of legs.
 */
import type { Legs } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { createFingers } from './heroTaps';
import { SLOW, button, expectRoute, findWayOut } from './steps';

const flags = { feature_play_hub: false };

/** The next request takes effect, but its answer doesn't arrive. A browser would repeat one whose connection broke. */
const loseAnswer = (wallet: Wallet, match: string) =>
  wallet.control('POST answers', { match, status: 504, carriedOut: true });

/** Signs in somebody new, who opens the game. */
async function openGame(wallet: Wallet) {
  const { accountId } = await wallet.signIn({ flags });
  await wallet.getByTestId('nftTab').tap();
  await expect(button(wallet, 'Play to win $ROZIV')).toBeVisible(SLOW);
  return { accountId, getLegs: () => wallet.control<Legs[]>(`GET legs/${accountId}`) };
}

test('a new player gets legs out of a box, and what failed after the gift is made up for', async ({
  wallet,
}) => {
  const { getLegs } = await openGame(wallet);
  // Nothing has been asked of the server yet, so leaving here must bring the same first screen on
  // the next visit.
  await wallet.getByTestId('closeButton').tap();
  await expectRoute(wallet, 'Home');
  await wallet.getByTestId('nftTab').tap();

  const match = 'POST /hero/api/v1/player';
  // The player is created, but the app is told of a failure. It must find the player and go on to
  // the box. The delay keeps the button busy long enough for the second tap to fall into the wait.
  await wallet.control('POST answers', { match, status: 504, carriedOut: true, delayMs: 1000 });
  await button(wallet, 'Play to win $ROZIV').dblclick();
  await expect(button(wallet, 'Play to win $ROZIV')).toHaveAttribute('aria-busy', 'true');
  await expect(button(wallet, 'Open box')).toBeVisible(SLOW);
  expect(await wallet.requests(match)).toHaveLength(1);

  // The gift itself succeeds. What fails is the reading of the player and the picture that follow
  // it, so trying again must repeat those and not ask for another gift.
  await wallet.control('POST answers', { match: 'GET /hero/api/v1/player', status: 500, times: 2 });
  await wallet.control('POST answers', { match: '/files/legs/', status: 404, times: 2 });
  await button(wallet, 'Open box').tap();
  await expect(button(wallet, 'Try again')).toBeVisible(SLOW);
  // A tap beside the complaint closes it. The box stays.
  await wallet.page.touchscreen.tap(20, 100);
  await expect(button(wallet, 'Try again')).toBeHidden();
  await button(wallet, 'Open box').tap();
  await button(wallet, 'Try again').tap(SLOW);
  await button(wallet, 'Let’s go').tap(SLOW);
  await expect(wallet.getByText('Beat the Bot to unlock Rookie Arena')).toBeVisible();
  // The box was tapped twice and tried again once, yet the gift was asked for a single time.
  expect(await wallet.requests('/legs_gift')).toHaveLength(1);
  expect(await getLegs()).toHaveLength(1);

  // Nobody has to beat the bot to get back to their wallet.
  await wallet.getByTestId('closeButton').tap();
  await expectRoute(wallet, 'Home');
});

test('the way from the box leads over a beaten bot to the game', async ({ wallet }) => {
  // A box, a run and its result take their time.
  test.slow();
  await openGame(wallet);
  const plain = { x2_score_tiles_amount: 0, x3_score_tiles_amount: 0, x5_score_tiles_amount: 0 };
  await wallet.control('PATCH race_config', { steps: 3, min_tile_distance: 4, ...plain });
  await button(wallet, 'Play to win $ROZIV').tap();
  await button(wallet, 'Open box').tap(SLOW);
  await button(wallet, 'Let’s go').tap(SLOW);
  await button(wallet, 'Start Battle').tap(SLOW);
  await wallet.getByTestId('startZone').tap(SLOW);
  await (await createFingers(wallet)).tapRow();
  await button(wallet, 'See results').tap(SLOW);
  await (await findWayOut(wallet, 'Next Battle')).tap();

  // The game's home points at the way on.
  await expect(wallet.getByRole('dialog').getByTestId('joinBattleButton')).toBeVisible(SLOW);
});

test('a gift whose answer is lost leads on, with one pair of legs', async ({ wallet }) => {
  const { getLegs } = await openGame(wallet);
  await button(wallet, 'Play to win $ROZIV').tap();
  // Set only now, after the player has been created, so that the gift is the next request to
  // match.
  await loseAnswer(wallet, '/legs_gift');
  await button(wallet, 'Open box').tap(SLOW);
  await expect(button(wallet, 'Start Battle')).toBeVisible(SLOW);
  expect(await getLegs()).toHaveLength(1);

  // A second box comes too late.
  await wallet.around('openLink', 'roziv://hero/claim_box');
  await button(wallet, 'Open box').tap(SLOW);
  await expect(button(wallet, 'Start Battle')).toBeVisible(SLOW);
  expect(await getLegs()).toHaveLength(1);
});

test('whoever has opened the box on another phone is led past it', async ({ wallet }) => {
  const { accountId } = await openGame(wallet);
  // Written straight to the server while the app still shows the first screen, just as another
  // phone would do it. The app has to notice on the next tap and skip the box, without any request
  // for a gift.
  await wallet.control(`PUT legs/${accountId}`, [{}]);
  await wallet.control(`PATCH players/${accountId}`, { onboarding_step: 'demo_battles' });
  await button(wallet, 'Play to win $ROZIV').tap();
  await expect(button(wallet, 'Start Battle')).toBeVisible(SLOW);
  expect(await wallet.requests('/legs_gift')).toHaveLength(0);
});
