/*
 * Takes a user through a topic's form, its stake and its results, and through the questionnaire
 * that pays a reward. What the screen shows is compared with the bodies of the requests and with
 * the transfers on the sandbox chain, so a stake paid twice or too early is noticed. Delays in
 * counting votes, in the server's answers and in the sending of a transaction open the gaps in
 * which the app has to rely on what it knows itself.
 */
import { transfersTo } from '../sandbox/chain/transfers';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, readAgain, swipe } from './steps';

/**
 * Read from the chain and not from the app. The tests use the number of memos as the number of
 * stakes paid.
 */
const getStakes = (wallet: Wallet) =>
  transfersTo(wallet.sandbox.world, 'polls.roziv.near').map(({ memo }) => memo);

/**
 * Fills in the form from its intro up to the swipe. The amount is entered before the currency is
 * changed from USD to JPY, so 80 has to survive the change.
 */
async function answer(wallet: Wallet, comment: string) {
  await button(wallet, 'I’ve read everything').click(SLOW);
  await wallet.getByTestId('topicValue').fill('80');
  await button(wallet, 'USD').click();
  await wallet.getByText('Japanese Yen').click(SLOW);
  await expect(button(wallet, 'JPY')).toBeVisible();
  await wallet.getByRole('combobox').click();
  await wallet.getByRole('radio', { name: 'On some days' }).click();
  await button(wallet, 'Select').click();
  await wallet.getByTestId('topicComment').fill(comment);
  await wallet.getByTestId('topicComment').blur();
}

test('a reply holds what the fields show at the swipe, costs one stake, and is the user’s own at once', async ({
  wallet,
}) => {
  test.slow();
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' } });
  // An hour, far longer than the test, so the user's own reply can't come from the counted votes.
  await wallet.control('PATCH votes', { countAfterMs: 3_600_000 });
  await wallet.navigate('Topic', { topicId: 3 });
  await answer(wallet, 'Fresh');
  // The reward's sign may be drawn as another single character, and the label may not be a button
  // then.
  await expect(button(wallet, 'Get R0.5').or(wallet.getByText(/^Get .0\.5$/))).toBeVisible();

  // A refused stake leaves all answers where they are.
  await wallet.control('POST answers', { match: 'POST /wallet/api/v1/dao/topics', status: 500 });
  await swipe(wallet, 'Swipe to submit');
  await expect(wallet.getByText('Submission failed').last()).toBeVisible(SLOW);
  await button(wallet, 'Close').last().click();
  // The next swipe counts once the sheet is gone.
  await expect(wallet.getByRole('heading', { name: 'Submission failed' })).toHaveCount(0);
  await expect(wallet.getByTestId('topicComment')).toHaveValue('Fresh');
  // The reply was refused, so nothing may have been paid for it.
  expect(getStakes(wallet)).toEqual([]);

  await wallet.getByTestId('topicComment').click();
  // Unlike in answer, the field isn't left before the swipe, so the reply has to take the text as
  // it stands there.
  await wallet.getByTestId('topicComment').fill('Fresh air');
  await swipe(wallet, 'Swipe to submit');
  await button(wallet, 'View recent estimates').click(SLOW);
  await expectRoute(wallet, 'TopicResults');
  const own = wallet.getByTestId('ownEstimate');
  await expect(own).toContainText('¥80');
  await expect(own).toContainText('Fresh air');
  // The refused reply is in the log as well, so the last request is the one to look at.
  const [post] = (await wallet.requests('POST /wallet/api/v1/dao/topics/3/replies')).slice(-1);
  // The order counts too. Currency and amount travel as one text, 'JPY;80', and the option 'On
  // some days' is sent as its value '32'.
  expect(post?.body).toEqual({
    answers: [
      { id: 1, type: 'currency', value: 'JPY;80' },
      { id: 3, type: 'select', value: '32' },
      { id: 2, type: 'text', value: 'Fresh air' },
    ],
  });
  expect(getStakes(wallet)).toHaveLength(1);

  // The server counts it in its own time, and the home knows of it meanwhile.
  await wallet.page.reload();
  await expect(wallet.getByTestId('balance')).toBeVisible(SLOW);
  await wallet.navigate('Votes');
  await expect(button(wallet, 'Check results').first()).toBeVisible(SLOW);
  // From here on votes are counted at once, and the user's estimate must still be shown as the
  // latest one.
  await wallet.control('PATCH votes', { countAfterMs: 0 });
  await wallet.navigate('TopicResults', { topicId: 3 });
  await expect(own).toContainText('¥80');
  await expect(wallet.getByText('Your latest estimation')).toBeVisible();
});

test('whoever leaves while the stake is being paid comes back to the results, not to a second swipe', async ({
  wallet,
}) => {
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' } });
  await wallet.control('PATCH votes', { countAfterMs: 3_600_000 });
  await wallet.navigate('Topic', { topicId: 3 });
  await answer(wallet, 'Air');
  // Holds the stake's transaction until send is called. Promise functions run at once, so send is
  // the real resolve before the route can need it.
  let send = () => {};
  const isSent = new Promise<void>((resolve) => (send = resolve));
  await wallet.page.route('**/near/**', async (route) => {
    // Other calls to the chain use the same address and go through, so the app stalls at the
    // payment alone.
    if (route.request().postData()?.includes('send_tx')) await isSent;
    await route.continue();
  });
  await swipe(wallet, 'Swipe to submit');
  await expect(wallet.getByText('Entering your estimation')).toBeVisible(SLOW);

  // Leaves and comes back while the transaction is held. The form must give way to the notice, and
  // the results follow by themselves after send.
  await wallet.navigate('Home');
  await wallet.navigate('Topic', { topicId: 3 });
  await expect(wallet.getByText('Your estimate isn’t confirmed yet')).toBeVisible(SLOW);
  send();
  await expectRoute(wallet, 'TopicResults');
  await expect(wallet.getByTestId('ownEstimate')).toContainText('¥80');
  // Coming back has not led to a second payment.
  expect(getStakes(wallet)).toHaveLength(1);
});

test('the questionnaire pays once, and a link to an ended topic leads to its results', async ({ wallet }) => {
  await wallet.signIn({ balances: { ROZIV: '10', NEAR: '1' } });
  // Fixes the balance before the reward, so that the 10.5 further down can be put down to the
  // questionnaire.
  await expect(wallet.getByTestId('balance')).toHaveText(/10$/, SLOW);
  await wallet.navigate('Topic', { topicId: 3 });
  await button(wallet, 'I’ve read everything').click(SLOW);
  await expect(wallet.getByText('Please submit additional')).toBeVisible();
  await wallet.navigate('DemographicQuestionnaire');
  for (const [index, option] of ['26 to 45', 'Other', 'Middle School'].entries()) {
    await wallet.getByRole('combobox').nth(index).click();
    await wallet.getByRole('radio', { name: option }).click();
    await button(wallet, 'Select').click();
    // The options of one question must be gone before the next is opened, or the search for a
    // radio could meet the old list.
    await expect(wallet.getByRole('radio')).toHaveCount(0);
  }
  // It isn't offered again while the server is asked for what it has just been told.
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/demographics', delayMs: 60_000 });
  await button(wallet, 'Submit and get')
    .or(wallet.getByText(/^Submit and get/))
    .first()
    .click();
  // This waits 30 seconds at most, while the planned delay is 60, so the flow has to go on without
  // that answer. The delay names GET, so the PUT that saves the answers isn't held up.
  await button(wallet, 'Continue').click(SLOW);
  expect((await wallet.requests('PUT /wallet/api/v1/demographics')).at(-1)?.body).toEqual({
    age_group: '26to45',
    gender_group: 'other',
    education_group: 'midl_school',
  });
  await expect(wallet.getByText('You completed the')).toBeVisible();
  await wallet.navigate('Home');
  // 10 and the reward of 0.5.
  await expect(wallet.getByTestId('balance')).toHaveText(/10\.5$/, SLOW);

  // The expiry is in whole seconds, while Date.now gives milliseconds: 1700000000500 becomes
  // 1700000000, and less 60 it is 1699999940, a minute ago.
  await wallet.control('PATCH topics/3', { expires_at: Math.floor(Date.now() / 1000) - 60 });
  await wallet.page.reload();
  // The link is handed over once the reloaded app has a route. Until then the world or its
  // function may not exist, hence the optional calls.
  await wallet.page.waitForFunction(() => window.rozivWorld?.getRoute?.());
  await wallet.around('openLink', 'roziv://topic/3');
  await expectRoute(wallet, 'TopicResults');
  await expect(wallet.getByText('Latest users estimations')).toBeVisible(SLOW);
  await expect(button(wallet, 'Change estimation')).toHaveCount(0);

  // Without a method in the match, reads of topics fail as well. There are enough failures to
  // outlast the app's own attempts, until readAgain ends them.
  await wallet.control('POST answers', { match: 'dao/topics', status: 500, times: 99 });
  await wallet.page.reload();
  await wallet.page.waitForFunction(() => window.rozivWorld?.getRoute?.());
  await wallet.navigate('TopicResults', { topicId: 3 });
  await readAgain(wallet);
  await expect(wallet.getByText('Latest users estimations')).toBeVisible(SLOW);
});

test('the last line of a long comment stays above the keyboard', async ({ wallet }) => {
  const keyboard = 320;
  // Replaces the visual viewport before the app loads. Its height is computed from covered at each
  // reading, so changing that one value acts as a keyboard sliding up.
  await wallet.page.addInitScript(() => {
    const visible = Object.assign(new EventTarget(), { covered: 0, offsetTop: 0, scale: 1 });
    Object.defineProperty(visible, 'height', { get: () => innerHeight - visible.covered });
    Object.defineProperty(window, 'visualViewport', { value: visible });
  });
  await wallet.signIn();
  await wallet.navigate('Topic', { topicId: 3 });
  await button(wallet, 'I’ve read everything').click(SLOW);
  const field = wallet.getByTestId('topicComment');
  await field.click();
  await wallet.page.evaluate((covered) => {
    // The covered height is set before the event goes out, as listeners read the new height when
    // they are called.
    Object.assign(window.visualViewport!, { covered }).dispatchEvent(new Event('resize'));
  }, keyboard);
  // 30 characters twelve times make 360, typed key by key, so the field grows as it would under a
  // user's hands.
  await field.pressSequentially('I walk to the river and back. '.repeat(12));
  // The bottom edge of the text itself: the field's bottom less its padding, which may lie behind
  // the keyboard.
  const lastLine = () =>
    field.evaluate(
      (element) =>
        element.getBoundingClientRect().bottom - parseFloat(getComputedStyle(element).paddingBottom),
    );
  // In a window 900 high, for example, the text would have to end at 580 or above.
  await expect.poll(lastLine).toBeLessThanOrEqual(wallet.page.viewportSize()!.height - keyboard);
});
