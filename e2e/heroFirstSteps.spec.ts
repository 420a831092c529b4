import type { Legs } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute } from './steps';

const flags = { feature_nft_battle: true, feature_hero_access: true, feature_play_hub: false };

/** The next request takes effect, but its answer doesn't arrive. A browser would repeat one whose connection broke. */
const loseAnswer = (wallet: Wallet, match: string) =>
  wallet.control('POST answers', { match, status: 504, carriedOut: true });

/** Signs in somebody new, who opens the game. */
async function openGame(wallet: Wallet) {
  const { accountId } = await wallet.signIn({ flags });
  await wallet.getByTestId('nftTab').tap();
  await expect(button(wallet, 'Play to win $ROZIV')).toBeVisible(SLOW);
  return { getLegs: () => wallet.control<Legs[]>(`GET legs/${accountId}`) };
}

test('a new player gets legs out of a box, and what failed after the gift is made up for', async ({
  wallet,
}) => {
  const { getLegs } = await openGame(wallet);
  await wallet.getByTestId('closeButton').tap();
  await expectRoute(wallet, 'Home');
  await wallet.getByTestId('nftTab').tap();

  await loseAnswer(wallet, 'POST /hero/api/v1/player');
  await button(wallet, 'Play to win $ROZIV').dblclick();
  await expect(button(wallet, 'Open box')).toBeVisible(SLOW);
  expect(await wallet.requests('POST /hero/api/v1/player')).toHaveLength(1);

  await wallet.control('POST answers', { match: 'GET /hero/api/v1/player', status: 500 });
  await wallet.control('POST answers', { match: '/files/legs/', status: 404, times: 2 });
  await button(wallet, 'Open box').tap();
  await button(wallet, 'Try again').tap(SLOW);
  await button(wallet, 'Let’s go').tap(SLOW);
  await expect(wallet.getByText('Beat the Bot to unlock Rookie Arena')).toBeVisible();
  expect(await wallet.requests('/legs_gift')).toHaveLength(1);
  expect(await getLegs()).toHaveLength(1);
});

test('a gift whose answer is lost leads on, with one pair of legs', async ({ wallet }) => {
  const { getLegs } = await openGame(wallet);
  await button(wallet, 'Play to win $ROZIV').tap();
  await loseAnswer(wallet, '/legs_gift');
  await button(wallet, 'Open box').tap(SLOW);
  await expect(button(wallet, 'Start Battle')).toBeVisible(SLOW);
  expect(await getLegs()).toHaveLength(1);

  // Too late for a box.
  await wallet.around('openLink', 'roziv://hero/claim_box');
  await button(wallet, 'Open box').tap(SLOW);
  await expect(button(wallet, 'Start Battle')).toBeVisible(SLOW);
  expect(await getLegs()).toHaveLength(1);
});
