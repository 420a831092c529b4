import { transfersTo } from '../sandbox/chain/transfers';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, swipe } from './steps';

const direct = { feature_meta_txns: { pollsVote: false } };
const getVotes = (wallet: Wallet) =>
  transfersTo(wallet.sandbox.world, 'polls.roziv.near').map(({ amount, memo }) => [
    String(amount / 10n ** 18n),
    memo,
  ]);
const result = (wallet: Wallet, option: number) => wallet.getByTestId(`pollResult-option${option}`);

async function read(wallet: Wallet) {
  await button(wallet, 'I’ve read everything').click(SLOW);
  await expect(wallet.getByText('Proposal Summary')).toHaveCount(0);
}

test('a link leads to a poll, whose vote is paid once, though its answer is lost and the app restarted', async ({
  wallet,
}) => {
  test.slow();
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' }, flags: direct });
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/polls/', delayMs: 1500, times: 9 });
  await wallet.page.reload();
  await wallet.page.waitForFunction(() => window.rozivWorld?.getRoute?.());
  await wallet.around('openLink', 'roziv://vote/9');
  await read(wallet);
  await expect(wallet.getByText('Choose one option')).toBeVisible();
  await wallet.getByText('Night lights', { exact: true }).click();
  await expect(wallet.getByText(/Swipe to vote for .3$/)).toBeVisible();

  // The transfer arrives, and nothing is heard of it before the restart.
  await wallet.page.route('**/near/**', async (route) => {
    const request = route.request().postData() ?? '';
    if (request.includes('send_tx')) await route.fetch();
    else if (!/"(tx|EXPERIMENTAL_tx_status)"/.test(request)) await route.continue();
  });
  await wallet.control('PATCH votes', { countAfterMs: 3_600_000 });
  await swipe(wallet);
  await expect(wallet.getByText('Entering Vote')).toBeVisible();
  await expect.poll(() => getVotes(wallet), SLOW).toEqual([['3', 'vote:9:2']]);
  await wallet.page.unrouteAll({ behavior: 'ignoreErrors' });
  await wallet.page.reload();

  await wallet.page.waitForFunction(() => window.rozivWorld?.getRoute?.());
  await expect(wallet.getByTestId('balance')).toBeVisible(SLOW);
  await wallet.navigate('Vote', { pollId: 9 });
  await expectRoute(wallet, 'VoteResults');
  await expect(result(wallet, 2)).toContainText('Your vote');
  await expect(wallet.getByText('Voting failed')).toHaveCount(0);
  expect(getVotes(wallet)).toHaveLength(1);
  expect(await wallet.chain.balance()).toBe('7');

  // Now the server counts it too.
  await wallet.control('PATCH votes', { countAfterMs: 0 });
  await wallet.leaveAndReturn();
  await expect(
    wallet
      .getByText('You and 26351 people voted')
      .or(wallet.getByText(/26,351/))
      .first(),
  ).toBeVisible(SLOW);
  await wallet.navigate('Feed');
  await expect(wallet.getByText('Voting fee').first()).toBeVisible(SLOW);
});

test('a relayed vote has a quote for each choice, and leads to the sorted results', async ({ wallet }) => {
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' } });
  await wallet.navigate('Votes');
  await button(wallet, 'Vote now').first().click();
  await read(wallet);
  await wallet.getByText('Signposts', { exact: true }).click();
  await expect(wallet.getByText('Swipe to submit')).toBeVisible(SLOW);
  await wallet.getByText('Water fountains', { exact: true }).click();
  await swipe(wallet, 'Swipe to submit');
  await expectRoute(wallet, 'VoteResults');
  await expect(result(wallet, 3)).toContainText(/37%.*Your vote/);
  const order = await wallet
    .getByTestId(/^pollResult-/)
    .evaluateAll((bars) => bars.map((bar) => bar.dataset.testid));
  expect(order).toEqual([3, 1, 2, 4].map((option) => `pollResult-option${option}`));
  expect(getVotes(wallet)).toEqual([['3', 'vote:9:3']]);

  // The server has counted it, and a second vote finds no way in.
  await expect.poll(async () => (await wallet.requests('polls/9')).length).toBeGreaterThan(1);
  await button(wallet, 'Back').click();
  await expectRoute(wallet, 'Votes');
  await expect(button(wallet, 'Live results')).toBeVisible();
});

test('a link to a second poll finds nothing chosen there, and leaves the first as it was', async ({
  wallet,
}) => {
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' }, flags: direct });
  const chosen = wallet.getByRole('radio', { checked: true });
  await wallet.around('openLink', 'roziv://vote/9');
  await read(wallet);
  await wallet.getByText('Night lights', { exact: true }).click();
  await expect(chosen).toHaveCount(1);
  await wallet.around('openLink', 'roziv://vote/8');
  await read(wallet);
  await expect(wallet.getByText('Choose one option')).toBeVisible();
  await expect(chosen).toHaveCount(0);
  await button(wallet, 'Back').last().click();
  await expect(chosen).toHaveCount(1);
});

test('a relayed vote in a second poll is quoted and paid for, though the first one stands ready behind it', async ({
  wallet,
}) => {
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' } });
  await wallet.around('openLink', 'roziv://vote/9');
  await read(wallet);
  await wallet.getByText('Night lights', { exact: true }).click();
  await expect(wallet.getByText('Swipe to submit')).toBeVisible(SLOW);
  await wallet.around('openLink', 'roziv://vote/8');
  await read(wallet);
  await wallet.getByText('Burn them').click();
  await swipe(wallet, 'Swipe to submit');
  await expectRoute(wallet, 'VoteResults');
  expect(getVotes(wallet)).toEqual([['1', 'vote:8:1']]);

  await button(wallet, 'Back').last().click();
  await swipe(wallet, 'Swipe to submit');
  await expect.poll(() => getVotes(wallet), SLOW).toContainEqual(['3', 'vote:9:2']);
});

test('nobody pays for a poll that has ended behind its open screen', async ({ wallet }) => {
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' }, flags: direct });
  await wallet.navigate('Vote', { pollId: 8 });
  await read(wallet);
  await wallet.getByText('Burn them').click();
  await wallet.control('PATCH polls/8', { expires_at: Math.floor(Date.now() / 1000) - 60 });
  await swipe(wallet, 'Swipe to vote for');
  await expectRoute(wallet, 'VoteResults');
  await expect(wallet.getByText('Final results')).toBeVisible();
  expect(getVotes(wallet)).toEqual([]);
});
