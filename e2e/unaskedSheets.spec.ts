/*
 * Watches the sheets that open without being asked for, such as a rating, jar offers, a poll's
 * reminder and a link that waits behind the lock. Flags make the sheets due, and seen() tells
 * which of the known ones are open at that moment. Nothing announces that a sheet will stay away,
 * so the tests wait a while and look again, and reload to see whether it comes a second time.
 * Answers of the server, the store and the device are set before the step that is to meet them.
 */
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, swipe } from './steps';

const RATING = 'Let us know how you feel';
const LOYAL_JAR = 'with The Loyal Jar';
const PREMIUM_JAR = 'with The Premium Jar';
const REMINDER = 'Don’t show anymore';
/**
 * This order is the one in which seen() reports, whatever lies on top on the screen.
 */
const ALL = [RATING, LOYAL_JAR, PREMIUM_JAR, REMINDER];

const DAY = 86_400_000;
const fromFirstView = { feature_app_rating: true, feature_app_rating_dashboard_views: 1 };

/** The sheets that are open. */
async function seen(wallet: Wallet) {
  // isVisible answers at once, so the result is a snapshot; callers poll it or wait beforehand.
  const isSeen = await Promise.all(ALL.map((text) => wallet.getByText(text).isVisible()));
  return ALL.filter((_, index) => isSeen[index]);
}

/**
 * Wants this sheet open and no other of the list. It is content with the first such moment, so a
 * test that fears a latecomer pauses and calls it again.
 */
const expectOnly = (wallet: Wallet, text: string) => expect.poll(() => seen(wallet), SLOW).toEqual([text]);

/** Long enough for whatever would open by itself. */
async function expectNone(wallet: Wallet) {
  await expect(wallet.getByTestId('balance').first()).toContainText(/\d/, SLOW);
  // The time counts from when the balance shows a digit, not from the reload. The look after it is
  // a single one, because a poll would pass at the first empty moment.
  await wallet.page.waitForTimeout(3500);
  expect(await seen(wallet)).toEqual([]);
}

test('what opens by itself waits its turn, and comes once', async ({ wallet }) => {
  await wallet.signIn({
    flags: {
      ...fromFirstView,
      feature_restake_popup: true,
      feature_jars_promo_popup: true,
      feature_cta_poll_id: '8',
    },
  });
  await expectOnly(wallet, RATING);
  await wallet.page.waitForTimeout(2500);
  await expectOnly(wallet, RATING);
  await button(wallet, 'Ask me later').tap();
  await expectOnly(wallet, LOYAL_JAR);
  await wallet.page.waitForTimeout(1500);
  await expectOnly(wallet, LOYAL_JAR);
  await wallet.getByText('Thank you for being loyal').waitFor();
  await button(wallet, 'Create your Jar now').tap();
  await expectRoute(wallet, 'JarSelectAmount');
  await wallet.page.waitForTimeout(2500);
  expect(await seen(wallet)).toEqual([]);
  await wallet.navigate('Home');
  await expectOnly(wallet, REMINDER);
  // Near the top of the backdrop, away from the sheet; without a position the tap would go to the
  // centre.
  await wallet
    .getByTestId('backdrop')
    .last()
    .tap({ position: { x: 180, y: 20 } });
  await expectOnly(wallet, PREMIUM_JAR);
  await button(wallet, 'Create your Jar now').tap();
  await expectRoute(wallet, 'JarSelectAmount');

  await wallet.navigate('Home');
  // Each of the four has had its turn, and that must outlast a restart.
  await wallet.page.reload();
  await expectNone(wallet);
});

test('the first transfer and the first jar ask for a rating, until the store has asked', async ({
  wallet,
}) => {
  test.slow();
  await wallet.signIn({
    balances: { ROZIV: '500', NEAR: '1' },
    flags: { feature_app_rating: true },
    prepare: () => wallet.control('PATCH relayer', { delayMs: 0 }),
  });
  await wallet.around('openLink', 'roziv://send/token/roziv');
  await button(wallet, 'Sounds good').tap();
  await wallet.getByTestId('addressInput').fill('maya');
  await button(wallet, 'Continue').tap();
  await wallet.getByTestId('input').pressSequentially('5');
  await button(wallet, 'Preview').tap();
  await swipe(wallet);
  await wallet.getByTestId('successCloseButton').tap(SLOW);
  await expectOnly(wallet, RATING);
  // Set before the tap that makes the app ask the store. After a no, a later occasion may bring
  // the rating again; after a yes, none does.
  await wallet.around('setStoreReview', { answer: 'no' });
  await wallet.getByTestId('yayEmoji').tap();
  await expect(wallet.getByText(RATING)).toBeHidden();

  // Days later, after a restart.
  await wallet.control('POST clock', { advanceMs: 11 * DAY });
  // The server's clock and the page's date are moved separately, both by 11 × 86,400,000 =
  // 950,400,000 ms. The script runs on each later load, before the app's own code. It shifts
  // Date.now() and a new Date() without arguments, while a date built from given values stays as
  // it is. The traps call the original Date, so nothing is shifted twice.
  await wallet.page.addInitScript((by) => {
    window.Date = new Proxy(Date, {
      construct: (date, given) => Reflect.construct(date, given.length > 0 ? given : [date.now() + by]),
      get: (date, key) => (key === 'now' ? () => date.now() + by : Reflect.get(date, key)),
    });
  }, 11 * DAY);
  await wallet.page.reload();
  await expectNone(wallet);
  await wallet.navigate('JarSuccess');
  await expect(wallet.getByText('Jar created')).toBeVisible();
  await wallet.navigate('Home');
  await expectOnly(wallet, RATING);
  await wallet.around('setStoreReview', { answer: 'yes' });
  await wallet.getByTestId('yayEmoji').tap();
  await expect(wallet.getByText(RATING)).toBeHidden();
  await wallet.control('PATCH flags', { feature_app_rating_growth_creations: 2 });
  await wallet.page.reload();
  await expectNone(wallet);
});

test('what the unhappy write reaches us once, though the server was down', async ({ wallet }) => {
  const { accountId } = await wallet.signIn({ flags: fromFirstView });
  const read = () => wallet.control(`GET feedback/${accountId}`);
  // The app ends before the first answer.
  for (const delayMs of [10_000, 0])
    await wallet.control('POST answers', { match: 'feedback.json', status: 500, delayMs });
  await wallet.getByTestId('mehEmoji').tap(SLOW);
  await expect(button(wallet, 'Write your feedback')).toBeDisabled();
  await wallet.getByTestId('input').fill('More jars, please');
  await button(wallet, 'Submit your feedback').tap();
  await expect(wallet.getByText('Thank you for submitting your feedback')).toBeVisible();
  await button(wallet, 'Close').tap();
  await expect(wallet.getByText('Thank you')).toBeHidden();

  // The first restart meets the same failure.
  for (const attempts of [2, 3]) {
    // The request that was held for 10 seconds and cut off by the first reload counts as one. The
    // second fails at once, and the third meets no prepared failure.
    await wallet.page.reload();
    await expect.poll(async () => (await wallet.requests('feedback.json')).length, SLOW).toBe(attempts);
  }
  const text = { body: 'More jars, please', is_positive: false };
  await expect.poll(read).toEqual([text]);
  await wallet.page.reload();
  await expectNone(wallet);
  // Still one entry after a further start: what was delivered is not sent again.
  expect(await read()).toEqual([text]);
});

test('a reminder that was refused stays away, and that of another poll comes at home alone', async ({
  wallet,
}) => {
  await wallet.signIn({ flags: { feature_cta_poll_id: '8' } });
  await button(wallet, REMINDER).tap(SLOW);
  await expect(wallet.getByText(REMINDER)).toBeHidden();
  await wallet.page.reload();
  await expectNone(wallet);

  const { expires_at } = await wallet.control<{ expires_at: number }>('PATCH polls/8', {});
  // The other poll takes over the first one's end, so both are open equally long. The empty patch
  // serves to read that time.
  await wallet.control('PATCH polls/7', { expires_at });
  await wallet.control('PATCH flags', { feature_cta_poll_id: '7' });
  await wallet.page.reload();
  await expect(wallet.getByText('Beyond walking').last()).toBeVisible(SLOW);
  await expectOnly(wallet, REMINDER);
  await wallet.navigate('Portfolio');
  await expect(wallet.getByText(REMINDER)).toBeHidden();
  await wallet.navigate('Home');
  await button(wallet, 'Vote now').tap(SLOW);
  await expectRoute(wallet, 'Vote');
});

test('a jar is offered to those who may have it, once for each link', async ({ wallet }) => {
  await wallet.signIn({
    flags: { feature_jars_promo_popup: true },
    prepare: ({ accountId }) =>
      wallet.control(`POST jars/${accountId}`, { productId: '365d_24apy_premium', amount: '200' }),
  });
  await expectNone(wallet);
  const feature_jars_promo_popup_deeplink = '/grow/product/365d_16apy_loyal';
  await wallet.control('PATCH flags', { feature_jars_promo_popup_deeplink });
  await wallet.page.reload();
  await expectOnly(wallet, PREMIUM_JAR);
  await button(wallet, 'Close').tap();
  await expect(wallet.getByText(PREMIUM_JAR)).toBeHidden();
  await wallet.page.reload();
  await expectNone(wallet);
  const deeplink = feature_jars_promo_popup_deeplink;
  // The whole list is compared, so each event came once and in this order. The last reload must
  // not have added another has_seen.
  expect(await wallet.events('grow_promo_popup_')).toEqual(
    ['has_seen', 'close_button_clicked', 'closed'].map((name) => [name, { deeplink }]),
  );
});

test('a link from Telegram waits behind the lock, and a second try links the accounts', async ({
  wallet,
}) => {
  await wallet.signIn({ account: 'demo', flags: { feature_claim_all_cards: ['TG_GAME', 'STEPS'] } });
  // With no answer given the lock stays shut, and the link has to be kept until success comes.
  await wallet.around('setDeviceAuthentication', { level: 3, answer: 'none' });
  await wallet.page.reload();
  const lock = wallet.getByTestId('screenLock');
  await expect(lock).toBeVisible(SLOW);
  await wallet.around('openLink', 'roziv://telegram-connect?token=abc&redirect_url=javascript:alert(1)');
  await wallet.page.waitForTimeout(1500);
  await expect(wallet.getByText('Connect Telegram with')).toHaveCount(0);
  await wallet.around('setDeviceAuthentication', { answer: 'success' });
  await expect(lock).toBeHidden(SLOW);

  // A 200 with empty data doesn't count as linked: a notice appears, and the sheet stays open for
  // another try.
  await wallet.control('POST answers', { match: 'complete.json', status: 200, body: { data: {} } });
  await button(wallet, 'Connect').tap(SLOW);
  await expect(wallet.getByTestId('notificationTitle')).toBeVisible();
  await wallet.control('POST answers', { match: 'complete.json', delayMs: 1500 });
  await button(wallet, 'Connect').tap();
  await button(wallet, 'Connect').tap();
  await expect(wallet.getByText('Connect Telegram with')).toBeHidden(SLOW);
  await expectRoute(wallet, 'ClaimAll');
  await expect.poll(() => wallet.events('telegram_connect_'), SLOW).toContainEqual(['success', {}]);
  const presses = (await wallet.events('telegram_connect_')).filter(([name]) => /button_pressed/.test(name));
  // Three taps, but two presses: the last tap falls while the second request is held for 1.5
  // seconds, and must not count.
  expect(presses).toHaveLength(2);
  await wallet.getByText('ROZIV LITE').first().tap(SLOW);
  await expect.poll(() => wallet.events('telegram_game_')).toHaveLength(1);
  expect(await wallet.requests('initiate.json')).toEqual([]);
});
