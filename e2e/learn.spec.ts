import { addTokenReward } from '../sandbox/features/claimAll/tokenRewards';
import { runs } from '../sandbox/features/learn/quests';
import { answerQuiz, quizAnswer, readToQuiz } from './featureSteps';
import { expect, test } from './fixtures';
import { button, expectRoute, SLOW, swipe } from './steps';
import type { Wallet } from './wallet';

const quick = { feature_learn_time_to_unlock_page: 0 };

const openHub = (wallet: Wallet) => wallet.getByTestId('learnButton').click();
const card = (wallet: Wallet, title: string) => wallet.getByTestId(`lesson-${title}`);
const title = 'How steps become Roziv';

for (const isNewDesign of [false, true]) {
  test(`a lesson is read, its quiz failed and then passed, and its reward claimed, ${isNewDesign ? 'second' : 'first'} design`, async ({
    wallet,
  }) => {
    test.slow();
    const flags = { ...quick, feature_lessons_new_design: isNewDesign };
    const account = await wallet.signIn({ flags });
    await openHub(wallet);
    await expect(card(wallet, title)).toContainText(/EARN 2\.5 ROZIV.*2 min read/);
    await card(wallet, title).click();
    await readToQuiz(wallet, 3);

    // The verdict belongs to the answer that was sent, whatever is tapped meanwhile.
    await wallet.control('POST answers', { match: 'lesson_quizzes', delayMs: 1500 });
    await answerQuiz(wallet, 'A daily lottery');
    await quizAnswer(wallet, 'Minting').click({ force: true });
    await expect(wallet.getByText('You’ve answered incorrectly')).toBeVisible();
    await expect(quizAnswer(wallet, 'A daily lottery').getByTestId('cross')).toBeVisible();
    await expect(quizAnswer(wallet, 'Minting').getByTestId('checkBox').locator('svg > *')).toHaveCount(2);

    await button(wallet, 'Redo the lesson').click();
    await readToQuiz(wallet, 3);
    await answerQuiz(wallet, 'Minting');
    await answerQuiz(wallet, 'It gets harder');
    await answerQuiz(wallet, 'They burn after thirty days');
    if (isNewDesign) {
      await expect(wallet.getByText('Received 2.5 ROZIV')).toBeVisible(SLOW);
      await button(wallet, 'Back to Earn').click();
    } else {
      await expect(wallet.getByText('You earned')).toContainText('2.5');
    }
    await expectRoute(wallet, 'Learn');
    await expect(card(wallet, title)).toContainText(/2\.5 ROZIV.*Completed/);
    await button(wallet, 'Back').click();
    await expect(wallet.getByTestId('claimWidget')).toContainText('2.5', SLOW);

    // On another phone nothing is known of what was read.
    await wallet.navigate('Profile');
    await wallet.getByTestId('logoutButton').click();
    await wallet.getByTestId('confirmLogoutButton').click();
    await expectRoute(wallet, 'Login');
    await wallet.signIn({ account, flags });
    await openHub(wallet);
    await expect(card(wallet, title)).toContainText('Completed');
    await wallet.navigate('ClaimAll');
    await swipe(wallet, 'Swipe to Claim');
    await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
    // 12.4 and 2.5, less the fee.
    await expect.poll(async () => Number(await wallet.chain.balance())).toBeGreaterThan(14);
  });
}

test('a partner’s tokens are claimed by a swipe, and the next step follows', async ({ wallet }) => {
  await wallet.signIn({ flags: quick });
  await wallet.around('openLink', 'roziv://learn/lesson/44');
  await readToQuiz(wallet, 1);
  await answerQuiz(wallet, 'About one dollar');
  await expect(wallet.getByText('Amount to receive')).toBeVisible(SLOW);
  await swipe(wallet, 'Swipe to claim');
  await expect(wallet.getByText('1.5 USDC claimed!')).toBeVisible(SLOW);
  await expect(wallet.getByText('Next step below')).toBeVisible();
  expect(await wallet.chain.balance('USDC')).toBe('1.5');

  await button(wallet, 'Open portfolio').click();
  await expectRoute(wallet, 'CryptoTab');
  await expect(wallet.getByTestId('token-USDC').last()).toContainText('1.50', SLOW);
});

test('of two links the second lesson opens, and back from its end leads to the hub', async ({ wallet }) => {
  await wallet.signIn({ flags: { ...quick, feature_lessons_new_design: false } });
  await wallet.control('POST answers', { match: 'lessons/42', delayMs: 2500 });
  await wallet.around('openLink', 'roziv://learn/lesson/42');
  await expectRoute(wallet, 'Lesson');
  await wallet.around('openLink', 'roziv://learn/lesson/45');
  await expect(wallet.getByText('Swapping')).toBeVisible(SLOW);
  await wallet.page.waitForTimeout(2500);
  await readToQuiz(wallet, 1);
  await answerQuiz(wallet, 'The market');

  await expectRoute(wallet, 'Summary');
  await button(wallet, 'Close').click();
  await expectRoute(wallet, 'Learn');
  await button(wallet, 'Back').click();
  await expectRoute(wallet, 'Home');
});

test('a quest is started, its hints cost a half, and its end shows after a stay in another app', async ({
  wallet,
}) => {
  test.slow();
  await wallet.signIn({ account: 'demo' });
  await openHub(wallet);
  const quest = wallet.getByTestId('quest-Find your way around');
  await expect(quest).toContainText('EARN 4.3 ROZIV');
  await quest.click();
  const rewards = (amount: string) =>
    wallet.getByText(`${amount} ROZIV`, { exact: true }).filter({ visible: true });
  // The pill and the prize, and the card below.
  await expect(rewards('4.3')).toHaveCount(3, SLOW);
  // While the quest is read anew, nothing else begins.
  await expect(button(wallet, 'Start quest')).toHaveAttribute('aria-busy', 'false', SLOW);
  await button(wallet, 'Start quest').click();
  await expect(wallet.getByText('COMPLETE ACTION')).toHaveCount(3);

  await button(wallet, 'View hint').click();
  await expect(wallet.getByText('New reward')).toBeVisible();
  // They have cost it, though their answer is lost.
  await wallet.control('POST answers', { match: 'hints.json', status: 502, carriedOut: true });
  await button(wallet, 'I want to see the hints').click();
  await expect(wallet.getByText('Look for “maya”')).toBeVisible();
  await button(wallet, 'Close').last().click();
  await expect(wallet.getByText('You used the hints. Your earning have been updated')).toBeVisible();
  await expect(rewards('2.15')).toHaveCount(2);
  await expect(rewards('4.3')).toHaveCount(0);

  await wallet.navigate('ClaimAll');
  await swipe(wallet, 'Swipe to Claim');
  await expect(wallet.getByText('Earnings claimed!')).toBeVisible(SLOW);
  await button(wallet, 'Back to home').click();
  await button(wallet, 'Check progress').click();
  await expect(wallet.getByText('1 task completed, 2 more to go')).toBeVisible(SLOW);
  await expect(wallet.getByText('+0.05 ROZIV')).toBeVisible();

  await wallet.control('POST clock', { advanceMs: 8 * 24 * 3600_000 });
  await wallet.moveDate(8 * 24 * 3600_000);
  await wallet.leaveAndReturn();
  await expect(button(wallet, 'Check progress')).toHaveCount(0, SLOW);
  await expect(wallet.getByText('COMPLETE ACTION')).toHaveCount(0, SLOW);
});

test('what a finished quest has earned waits on the home screen', async ({ wallet }) => {
  const { accountId } = await wallet.signIn();
  await openHub(wallet);
  await wallet.getByTestId('quest-Find your way around').click();
  await expect(button(wallet, 'Start quest')).toHaveAttribute('aria-busy', 'false', SLOW);
  await button(wallet, 'Start quest').click();
  await expect(button(wallet, 'Check progress')).toHaveAttribute('aria-busy', 'false', SLOW);
  const { world } = wallet.sandbox;
  Object.assign(runs(world, accountId).get(7)!, { state: 'completed', earned: '4.3' });
  addTokenReward(world, accountId, 'quest_progress', '4.3');

  await wallet.getByText('Quest info').scrollIntoViewIfNeeded();
  await button(wallet, 'Check progress').click();
  await expect(wallet.getByText('You have completed the quest')).toBeInViewport(SLOW);
  await button(wallet, 'Close').click();
  await button(wallet, 'Back').click();
  await expect(wallet.getByTestId('claimWidget')).toContainText('4.3', SLOW);
});

test('a verdict that was lost is told of the answer that was sent', async ({ wallet }) => {
  await wallet.signIn({ flags: quick });
  await wallet.around('openLink', 'roziv://learn/lesson/44');
  await readToQuiz(wallet, 1);
  await wallet.control('POST answers', { match: 'lesson_quizzes', status: 502, carriedOut: true });
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/lessons' });
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/lessons', status: 502, times: 99 });
  await answerQuiz(wallet, 'Whatever it was yesterday, plus interest');
  await expect(wallet.getByText('No verdict yet')).toBeVisible(SLOW);
  await wallet.control('DELETE answers');
  await quizAnswer(wallet, 'About one dollar').click({ force: true });
  await button(wallet, 'Check and continue').click();
  await expect(wallet.getByText('You’ve answered incorrectly')).toBeVisible(SLOW);
  await expect(
    quizAnswer(wallet, 'Whatever it was yesterday, plus interest').getByTestId('cross'),
  ).toBeVisible();
});

test('the fee of a direct claim is paid once, whatever is refused or lost', async ({ wallet }) => {
  const flags = { ...quick, feature_lessons_new_design: false };
  await wallet.signIn({ flags });
  await wallet.around('openLink', 'roziv://learn/lesson/44');
  await readToQuiz(wallet, 1);
  await answerQuiz(wallet, 'About one dollar');
  await expectRoute(wallet, 'Summary');
  const before = await wallet.chain.balance();

  await wallet.control('POST answers', { match: 'token_rewards/1/claim', status: 422 });
  await button(wallet, 'Claim now').click();
  await expect(wallet.getByText('Can’t add winnings to the wallet')).toBeVisible(SLOW);
  expect(await wallet.chain.balance()).toBe(before);

  // The transfer arrives, and nobody tells the app.
  await wallet.control('POST answers', { match: 'send_tx', drop: true, carriedOut: true });
  await wallet.control('POST answers', { match: ' tx', times: 99, drop: true });
  await button(wallet, 'Claim now').click();
  await expect.poll(() => wallet.chain.balance(), SLOW).not.toBe(before);
  const after = await wallet.chain.balance();
  await wallet.page.reload();
  await wallet.control('DELETE answers');
  await expect(wallet.getByTestId('learnButton')).toBeVisible(SLOW);
  await wallet.navigate('LessonNavigator', { screen: 'Summary', params: { id: 44 } });
  const claimNow = button(wallet, 'Claim now');
  const claimed = wallet.getByText('Claimed', { exact: true });
  await expect(claimNow.or(claimed)).toBeVisible(SLOW);
  if (await claimNow.isVisible()) await claimNow.click();
  await expect(claimed).toBeVisible(SLOW);
  expect(await wallet.chain.balance()).toBe(after);
  expect(await wallet.chain.balance('USDC')).toBe('1.5');
});

test('a direct claim that costs nothing brings its reward to whoever has no NEAR', async ({ wallet }) => {
  const flags = { ...quick, feature_lessons_new_design: false, feature_learn_claim_fee: 0 };
  await wallet.signIn({ flags, balances: { ROZIV: '1', USDC: '0.5' } });
  await wallet.around('openLink', 'roziv://learn/lesson/44');
  await readToQuiz(wallet, 1);
  await answerQuiz(wallet, 'About one dollar');
  await expectRoute(wallet, 'Summary');
  await button(wallet, 'Claim now').click();
  await expect(wallet.getByText('Claimed', { exact: true })).toBeVisible(SLOW);
  expect(await wallet.chain.balance('USDC')).toBe('2');
  expect(await wallet.chain.balance()).toBe('1');
});
