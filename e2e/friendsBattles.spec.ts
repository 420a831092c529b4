import type { Challenge, Player } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, findWayOut, swipe } from './steps';

const flags = { feature_play_hub: false, feature_nft_battle: true, feature_hero_access: true };

/** Signs in a player who has learnt the game. */
async function openGame(wallet: Wallet, player: Partial<Player> = {}) {
  const { accountId } = await wallet.signIn({
    flags,
    async prepare(account) {
      const settled = { onboarding_step: 'completed', onboarding_challenges_played: 5, battle_coins: 1000 };
      await wallet.control(`PATCH players/${account.accountId}`, { ...settled, ...player });
      await wallet.control(`PUT legs/${account.accountId}`, [{ step_boost: 20 }]);
    },
  });
  const game = {
    getCoins: async () => (await wallet.control<Player>(`GET players/${accountId}`)).battle_coins,
    getBattles: () => wallet.control<Challenge[]>(`GET challenges/${accountId}`),
    create: (battle: object) =>
      wallet.control<{ id: string; token: string }>(`POST challenges/${accountId}`, battle),
    invite: (name: string, battle: object) =>
      wallet.control<{ id: string; token: string }>(`POST invitations/${accountId}/${name}`, battle),
    accept: (id: string, points?: number) => wallet.control(`POST challenges/${id}/friends/maya`, { points }),
    pass: (advanceMs: number) => wallet.control('POST clock', { advanceMs }),
  };
  return game;
}

const card = (wallet: Wallet, text: string) =>
  wallet.getByText(text, { exact: true }).filter({ visible: true });

/** Opens the log by the way to it, which reads the lists. */
async function openLog(wallet: Wallet) {
  await wallet.getByTestId('nftTab').click();
  await wallet.getByTestId('joinBattleButton').tap(SLOW);
  await wallet.getByTestId('bellIcon').tap(SLOW);
  await expectRoute(wallet, 'BattleChallenges');
}

test('a wager whose answer is lost is taken once, and its refund comes back', async ({ wallet }) => {
  const game = await openGame(wallet);
  const { id } = await game.create({});
  await wallet.getByTestId('nftTab').click();
  await expect(wallet.getByTestId('detailsContainer')).toBeVisible(SLOW);
  await wallet.navigate('ChallengeStake', { challengeId: id });
  await wallet.getByTestId('input').fill('700');
  await wallet.control('POST answers', { match: '/submitted', status: 502, carriedOut: true });
  await swipe(wallet, 'Create battle');
  await expect(wallet.getByText('Battle created!')).toBeVisible(SLOW);
  expect(await game.getCoins()).toBe(300);
  expect(await game.getBattles()).toMatchObject([{ stake: 700, state: 'submitted' }]);

  await button(wallet, 'Send Battle').tap();
  await expect.poll(() => wallet.journal('share')).toMatchObject([{ call: 'shareText' }]);
});

test('each invitation opens its own battle, also right after a sign-in, and the run stakes on that one', async ({
  wallet,
}) => {
  const game = await openGame(wallet);
  const follow = ({ token }: { token: string }) => wallet.around('openLink', `roziv://hero/invite/${token}`);
  const fromNoah = await game.invite('noah', { stake: 300 });
  const fromMaya = await game.invite('maya', { stake: 200 });
  await follow(fromNoah);
  await expect(card(wallet, 'noah')).toBeVisible(SLOW);
  await follow(fromMaya);
  await expect(card(wallet, 'maya')).toBeVisible(SLOW);
  // The first one's lies below it.
  await wallet.swipeToConfirm(wallet.getByTestId('animatedView').last().locator('..'));
  await expectRoute(wallet, 'NftGameplay');
  await expect.poll(game.getCoins).toBe(800);
  expect(await game.getBattles()).toMatchObject([{ id: fromMaya.id, state: 'accepted' }]);
});

test('a friend who plays in the last second is shown in the log, not refunded', async ({ wallet }) => {
  const game = await openGame(wallet);
  const { id } = await game.create({ stake: 700, expiresInMs: 60_000 });
  await openLog(wallet);
  await card(wallet, '1,400').tap(SLOW);
  await expect(button(wallet, 'Send Battle')).toBeVisible();
  await game.accept(id, 100);
  await wallet.moveDate(70_000);
  await expectRoute(wallet, 'BattleSummary');
});

test('a won battle pays its prize once, and says so in the log', async ({ wallet }) => {
  const game = await openGame(wallet);
  const { id } = await game.create({ stake: 700 });
  await game.accept(id, 100);
  await game.pass(10_000);
  await openLog(wallet);
  await card(wallet, 'See results').tap(SLOW);
  await expectRoute(wallet, 'BattleSummary');
  await (await findWayOut(wallet, 'Claim prize')).tap();
  await expect(card(wallet, '+1,260')).toBeVisible(SLOW);
  expect(await game.getCoins()).toBe(1560);
});

test('a swipe uncovers how to delete a battle, and its wager comes back', async ({ wallet }) => {
  const game = await openGame(wallet);
  await game.create({ stake: 150 });
  await openLog(wallet);
  // The log shows once by itself what a swipe uncovers.
  const remove = button(wallet, 'Delete');
  const press = () =>
    remove.evaluate((element: HTMLElement) => {
      const isUncovered = element.getBoundingClientRect().right <= innerWidth;
      if (isUncovered) element.click();
      return isUncovered;
    });
  // It is covered again soon.
  await expect.poll(press, { ...SLOW, intervals: [50] }).toBe(true);
  await remove.last().tap();
  await expect(card(wallet, 'Deleted')).toBeVisible(SLOW);
  await expect(card(wallet, '+150')).toBeVisible();
  await expect(card(wallet, 'Deleted')).toBeHidden(SLOW);
  expect(await game.getCoins()).toBe(1000);
});
