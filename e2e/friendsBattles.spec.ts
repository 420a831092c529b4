/*
 * Plays battles against friends through the app's own screens, while calls to `wallet.control` act
 * for the server and the friend: they set up players and invitations, move the clock and spoil
 * answers. A test begins with `openGame`, whose returned handle is bound to the new account. It
 * then taps its way through the app and compares the coins and battles that the sandbox holds. An
 * answer has to be spoiled before the tap that sends its request.
 */
import type { Challenge, Player } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { createFingers } from './heroTaps';
import { SLOW, button, expectRoute, findWayOut, swipe } from './steps';

const flags = { feature_play_hub: false, feature_nft_battle: true, feature_hero_access: true };

/** Signs in a player who has learnt the game. */
async function openGame(wallet: Wallet, player: Partial<Player> = {}) {
  const { accountId } = await wallet.signIn({
    flags,
    async prepare(account) {
      const settled = { onboarding_step: 'completed', onboarding_challenges_played: 5, battle_coins: 1000 };
      // The test's own values are spread last and so win: `{ battle_coins: 200 }` replaces the
      // 1000 that the sums below otherwise start from.
      await wallet.control(`PATCH players/${account.accountId}`, { ...settled, ...player });
      await wallet.control(`PUT legs/${account.accountId}`, [{ step_boost: 20 }]);
    },
  });
  const game = {
    // Coins and battles are read from the sandbox and not from the page, so they tell what was
    // really booked, whatever the app shows.
    getCoins: async () => (await wallet.control<Player>(`GET players/${accountId}`)).battle_coins,
    getBattles: () => wallet.control<Challenge[]>(`GET challenges/${accountId}`),
    create: (battle: object) =>
      wallet.control<{ id: string; token: string }>(`POST challenges/${accountId}`, battle),
    invite: (name: string, battle: object) =>
      wallet.control<{ id: string; token: string }>(`POST invitations/${accountId}/${name}`, battle),
    accept: (id: string, points?: number) => wallet.control(`POST challenges/${id}/friends/maya`, { points }),
    pass: (advanceMs: number) => wallet.control('POST clock', { advanceMs }),
    setEnergy: (current_energy: number) =>
      wallet.control(`PATCH legs/${accountId}/legs-1`, { current_energy }),
  };
  return game;
}
type Game = Awaited<ReturnType<typeof openGame>>;

/**
 * The exact match keeps a short word from being found inside a longer text, and the filter drops
 * matches that are in the page but hidden.
 */
const card = (wallet: Wallet, text: string) =>
  wallet.getByText(text, { exact: true }).filter({ visible: true });

/** Opens the log by the way to it, which reads the lists. */
async function openLog(wallet: Wallet) {
  await wallet.getByTestId('nftTab').click();
  await wallet.getByTestId('joinBattleButton').tap(SLOW);
  await wallet.getByTestId('bellIcon').tap(SLOW);
  await expectRoute(wallet, 'BattleChallenges');
}

test('a battle that was left without a wager gets it from the log, once, though its answer is lost', async ({
  wallet,
}) => {
  const game = await openGame(wallet);
  await game.create({});
  // Leaves the app unable to tell whether its wager was taken. Submitting answers 502, with
  // `carriedOut` deciding whether the server did the work all the same, and reading the challenges
  // answers 500, so a look at the list doesn't settle it either.
  const stakeInDoubt = async (carriedOut: boolean) => {
    await openLog(wallet);
    await card(wallet, 'Pending').tap(SLOW);
    await expectRoute(wallet, 'ChallengeStake');
    await wallet.getByTestId('input').fill('700');
    await wallet.control('POST answers', { match: '/submitted', status: 502, carriedOut });
    await wallet.control('POST answers', { match: 'GET /hero/api/v1/challenges/', status: 500, times: 99 });
    await swipe(wallet, 'Create battle');
    // Nobody can tell yet.
    await expect(wallet.getByText('Not confirmed yet')).toBeVisible(SLOW);
    // With the spoiled answers gone, the next reading can find out what really happened.
    await wallet.control('DELETE answers');
  };
  await stakeInDoubt(false);
  // Whoever leaves it at that is not told that the battle is lost.
  await wallet.page.touchscreen.tap(20, 60);
  await expectRoute(wallet, 'Nft');
  // The first round left the battle without a wager, so it can be opened as pending again. This
  // time the server has taken the wager, and checking again must find that out and not pay anew.
  await stakeInDoubt(true);
  await button(wallet, 'Check again').tap();
  await expect(wallet.getByText('Battle created!')).toBeVisible(SLOW);
  // 1000 − 700 = 300: over both rounds the wager was taken a single time.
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
  // Both invitations exist before either link is followed, so the app can't pick the right battle
  // merely because there is just one.
  const fromNoah = await game.invite('noah', { stake: 300 });
  const fromMaya = await game.invite('maya', { stake: 200 });
  await follow(fromNoah);
  await expect(card(wallet, 'noah')).toBeVisible(SLOW);
  await follow(fromMaya);
  await expect(card(wallet, 'maya')).toBeVisible(SLOW);
  // The first one's lies below it.
  await wallet.swipeToConfirm(wallet.getByTestId('animatedView').last().locator('..'));
  await expectRoute(wallet, 'NftGameplay');
  // The stakes differ so that the coins tell the battles apart: 1000 − 200 = 800 is Maya's, while
  // Noah's would leave 700.
  await expect.poll(game.getCoins).toBe(800);
  expect(await game.getBattles()).toMatchObject([{ id: fromMaya.id, state: 'accepted' }]);
});

test('whoever beats a friend has won, though the app ends at once', async ({ wallet }) => {
  const game = await openGame(wallet);
  // With a race of one step, a single tapped row ends the run.
  await wallet.control('PATCH race_config', { steps: 1 });
  const { id, token } = await game.invite('maya', { stake: 200, points: 1 });
  await wallet.around('openLink', `roziv://hero/invite/${token}`);
  await swipe(wallet, 'Battle Now');
  await wallet.getByTestId('startZone').tap(SLOW);
  await (await createFingers(wallet)).tapRow();
  await expect(button(wallet, 'See results')).toBeVisible(SLOW);
  // Going to a blank page ends the app as soon as the results are offered, before anything is
  // claimed. The rest of the test starts from a freshly opened app.
  await wallet.page.goto('about:blank');

  await game.pass(10_000);
  await wallet.open();
  await openLog(wallet);
  await wallet.getByRole('tab', { name: 'Received' }).tap(SLOW);
  await card(wallet, 'See results').tap(SLOW);
  await (await findWayOut(wallet, 'Claim prize')).tap();
  // The stake of 200 went off first, and the prize is 90% of both stakes: 1000 − 200 + 0.9 × 400 =
  // 1160.
  await expect.poll(game.getCoins, SLOW).toBe(1160);
  expect(await game.getBattles()).toMatchObject([{ id, state: 'completed' }]);
});

/** Accepts a friend's battle and runs it, until its score is on its way to a server that `cut` has kept from answering. */
async function runForStake(wallet: Wallet, game: Game, cut: () => Promise<unknown>) {
  await wallet.control('PATCH race_config', { steps: 1 });
  const { token } = await game.invite('maya', { stake: 200, points: 1 });
  await wallet.around('openLink', `roziv://hero/invite/${token}`);
  await swipe(wallet, 'Battle Now');
  await wallet.getByTestId('startZone').tap(SLOW);
  // The connection is cut between the start and the tap that ends the run. Earlier, the invitation
  // could not be opened or accepted; later, the score might already have arrived.
  await cut();
  await (await createFingers(wallet)).tapRow();
  await expect(wallet.getByText('Collecting your battle data')).toBeVisible(SLOW);
}

test('whoever gives up waiting for a friend’s battle to take the score has run for the stake all the same', async ({
  wallet,
}) => {
  const game = await openGame(wallet);
  await runForStake(wallet, game, () => wallet.page.context().setOffline(true));
  await expect(wallet.getByText('Something went wrong')).toBeVisible(SLOW);
  await button(wallet, 'Close').tap();
  await expectRoute(wallet, 'Nft');
  await wallet.page.context().setOffline(false);
  // Nothing is tapped after the connection is back, so the app has to deliver the score by itself.
  await expect.poll(game.getBattles, SLOW).toMatchObject([{ state: 'completed' }]);
  const [battle] = await game.getBattles();
  const won = battle!.racer_profiles.find(({ player_id }) => player_id === battle!.winner_id);
  // A completed battle alone doesn't show that the run counted. The winner's score must also hold
  // the one perfect tap of the one-step race.
  expect(won!.score).toMatchObject({ perfect_taps: 1 });
});

test('whoever follows a link while the score is on its way has run for the stake, too', async ({
  wallet,
}) => {
  const game = await openGame(wallet);
  // The delay of 4 seconds keeps the score under way while the link is followed, and the 429 then
  // makes that first attempt fail.
  const busy = { status: 429, body: { errors: [{ status: 429 }] }, delayMs: 4000 };
  await runForStake(wallet, game, () => wallet.control('POST answers', { match: '/scores', ...busy }));
  await wallet.around('openLink', 'roziv://hero');
  await expectRoute(wallet, 'Nft');
  await expect.poll(game.getBattles, SLOW).toMatchObject([{ state: 'completed' }]);
});

// Each row is a way into a run. Its `open` does what has to come first and returns a function that
// the test calls twice: with false to pay and start, and with true after the restart, when the run
// is already paid for. `request` names the call whose answer gets lost and which is counted at the
// end.
for (const { whose, open, request } of [
  {
    whose: 'a friend’s battle',
    request: 'POST /hero/api/v1/challenge_invitations/',
    async open(wallet: Wallet, { invite }: Game) {
      const { token } = await invite('maya', { stake: 200 });
      return async (isPaid: boolean) => {
        await wallet.around('openLink', `roziv://hero/invite/${token}`);
        // Once the battle is paid for, the link alone has to lead into the run, without another
        // swipe to confirm.
        if (!isPaid) await swipe(wallet, 'Battle Now');
      };
    },
  },
  {
    whose: 'a friend’s battle, without its link,',
    request: 'POST /hero/api/v1/challenge_invitations/',
    async open(wallet: Wallet, { invite }: Game) {
      const { token } = await invite('maya', { stake: 200 });
      return async (isPaid: boolean) => {
        // The game's home leads there.
        if (isPaid) return wallet.getByTestId('nftTab').click();
        await wallet.around('openLink', `roziv://hero/invite/${token}`);
        await swipe(wallet, 'Battle Now');
      };
    },
  },
  {
    whose: 'a new battle',
    request: 'POST /hero/api/v1/challenges',
    // There is nothing to prepare here, as the battle comes into being through the app's own
    // buttons, which are the same before and after the restart.
    open: async (wallet: Wallet) => async (isPaid: boolean) => {
      await wallet.getByTestId('nftTab').click();
      await wallet.getByTestId('joinBattleButton').tap(SLOW);
      await wallet.getByTestId('unlocked-friendsBattle').tap(SLOW);
      // The first time it is explained.
      for (const next of isPaid ? [] : ['Next', 'Next', 'Next', 'Start'])
        await button(wallet, next).tap(SLOW);
    },
  },
]) {
  test(`the run of ${whose} is paid for once, and had after a restart`, async ({ wallet }) => {
    // The coins cover a friend's stake of 200 exactly once.
    const game = await openGame(wallet, { battle_coins: 200 });
    await game.setEnergy(1);
    const play = await open(wallet, game);
    // The server carries the request out but its answer is dropped, so the app has paid without
    // hearing of it.
    await wallet.control('POST answers', { match: request, drop: true, carriedOut: true });
    await play(false);
    await expectRoute(wallet, 'NftGameplay');
    await expect.poll(game.getBattles, SLOW).toHaveLength(1);
    // The app has to be through with its preparation before the page is ended, or the restart
    // would interrupt that instead.
    await expect(wallet.getByText('Preparing a new battle')).toBeHidden(SLOW);
    const [battle] = await game.getBattles();

    await wallet.page.goto('about:blank');
    await wallet.open();
    await expect(wallet.getByTestId('nftTab')).toBeVisible(SLOW);
    await play(true);
    await expectRoute(wallet, 'NftGameplay');
    await expect(wallet.getByText('Preparing a new battle')).toBeHidden(SLOW);
    // The list must hold this one battle with its old id and state, so the second start took up
    // the paid run and made no new one.
    expect(await game.getBattles()).toMatchObject([{ id: battle!.id, state: battle!.state }]);
    // The second one is the browser's copy.
    expect(await wallet.requests(request)).toHaveLength(2);
  });
}

test('a friend who plays in the last second is shown in the log, not refunded', async ({ wallet }) => {
  const game = await openGame(wallet);
  const { id } = await game.create({ stake: 700, expiresInMs: 60_000 });
  await openLog(wallet);
  // The card shows both wagers together: 2 × 700 = 1,400.
  await card(wallet, '1,400').tap(SLOW);
  await expect(button(wallet, 'Send Battle')).toBeVisible();
  // The friend plays while the battle is still open. The date then moves 70 seconds, past the 60
  // after which it expires, so an app that went by the time alone would take it for expired.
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
  // 1000 − 700 + 1260 = 1560, where 1260 is 90% of the 1400 staked. A prize paid twice would show
  // here.
  expect(await game.getCoins()).toBe(1560);
});

test('a swipe uncovers how to delete a battle, and its wager comes back', async ({ wallet }) => {
  const game = await openGame(wallet);
  await game.create({ stake: 150 });
  await openLog(wallet);
  // The log shows once by itself what a swipe uncovers.
  const remove = button(wallet, 'Delete');
  // Looks and clicks in one step inside the page, so the button can't be covered in between. While
  // covered it reaches beyond the right edge of the window, and then nothing is clicked and false
  // is returned.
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
  // The entry leaves the log without a further tap.
  await expect(card(wallet, 'Deleted')).toBeHidden(SLOW);
  // 1000 − 150 + 150: the wager is back in full.
  expect(await game.getCoins()).toBe(1000);
});
