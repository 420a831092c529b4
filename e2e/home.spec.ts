import { homeScreen } from 'src/shared/testIds';
import { addJar } from '../sandbox/features/grow/jars';
import { expect, test, type Wallet } from './fixtures';
import { allCardFlags, allCardKinds, listCards, pauseMinting, scrollHome } from './homeCards';
import { SLOW, button, expectRoute } from './steps';

const told = (wallet: Wallet) =>
  expect.poll(async () => JSON.stringify(await wallet.journal('engagement')), SLOW);
const card = (wallet: Wallet, kind: string) => wallet.getByTestId(`homeCard-${kind}`);
const shownKinds = (wallet: Wallet) =>
  wallet
    .getByTestId(/^homeCard-/)
    .evaluateAll((items) => items.map(({ dataset }) => dataset.testid!.slice(9)));

test('the balance shows its two parts, hides them for good, and can be reloaded after a failure', async ({
  wallet,
}) => {
  const { accountId } = await wallet.signIn({
    balances: { ROZIV: '234.56', NEAR: '1' },
    prepare: (account) =>
      addJar(wallet.sandbox.world, account.accountId, { productId: '365d_12apy', amount: '999.94' }),
  });
  const [total, available] = [wallet.getByTestId('total'), wallet.getByTestId('availableLabel')];
  await expect(total).toHaveText(/^\W1,234\.5$/);
  await expect(available).toHaveText(/^\W234\.56$/);

  await wallet.getByText('Total balance').tap();
  await expect(total).toContainText('✱ ✱ ✱');
  await scrollHome(wallet, 300);
  await expect(wallet.getByTestId('nonTapableBalance')).toContainText('✱ ✱ ✱ ✱ ✱ ✱');
  await wallet.page.reload();
  await expect(available).toContainText('✱ ✱ ✱');
  await expect(wallet.getByTestId('homeScreenContainer')).not.toContainText('234');
  await wallet.getByText('Total balance').tap();
  await expect(total).toContainText('1,234.5');

  await wallet.control('POST answers', { match: 'tokens_metadata.json', times: 100, status: 500 });
  await wallet.fling({ y: 250 }, { x: 180, y: 100 });
  const reload = total.getByRole('button', { name: 'Reload balance' });
  await expect(reload).toBeVisible();
  await wallet.control('DELETE answers');
  await wallet.control(`PATCH balances/${accountId}`, { ROZIV: '0.069' });
  await reload.tap();
  // What can be spent is never shown as more than it is.
  await expect(available).toHaveText(/^\W0\.06$/);
  await expect(total).toHaveText(/^\W1,000$/);
});

test('a restart shows the saved balance until all of the new one is read', async ({ wallet }) => {
  const { accountId } = await wallet.signIn({ balances: { ROZIV: '100', NEAR: '1' } });
  const total = wallet.getByTestId('total');
  await expect(total).toHaveText(/^\W100$/);

  await wallet.control(`PATCH balances/${accountId}`, { ROZIV: '40' });
  let answerNearBalance = () => {};
  const isAsked = new Promise<void>((asked) => {
    void wallet.page.route('**/near/**', async (route) => {
      if (!route.request().postData()?.includes('"view_account"')) return route.continue();
      answerNearBalance = () => void route.continue();
      asked();
    });
  });
  await wallet.page.reload();
  await isAsked;
  await expect(total).toHaveText(/^\W100$/);
  answerNearBalance();
  await expect(total).toHaveText(/^\W40$/);

  await wallet.control('POST answers', { match: 'tokens_metadata.json', times: 100, status: 500 });
  await wallet.page.reload();
  await expect(total.getByRole('button', { name: 'Reload balance' })).toBeVisible();
});

test('the cards stand in the server’s order, also before it has answered', async ({ wallet }) => {
  const listed = [
    'vote_main',
    'constructor',
    'faq',
    'trivia',
    'grow_promo',
    'about',
    'vote_main',
    'minting_rate',
    'trade',
  ];
  const shown = ['vote_main', 'about', 'minting_rate', 'trade'];
  // The server may switch off a link like any other flag.
  const flags = { feature_grow_promo_deeplink: false, feature_trivia_api_access: false };
  await wallet.signIn({ flags, prepare: () => listCards(wallet, listed) });
  await expect.poll(() => shownKinds(wallet)).toEqual(shown);

  await scrollHome(wallet, 400);
  const tops = () => Promise.all(shown.map(async (kind) => (await card(wallet, kind).boundingBox())!.y));
  await expect
    .poll(async () => (await tops()).every((top, index, all) => top > (all[index - 1] ?? -1000) + 140))
    .toBe(true);

  await wallet.control('POST answers', { match: '/wallet/', times: 1000, drop: true });
  await wallet.page.reload();
  await expect.poll(() => shownKinds(wallet)).toEqual(shown);
});

test('a folded card takes no taps, and shows at any height of the window', async ({ wallet }) => {
  const kinds = ['vote_main', 'minting_rate', 'earn_more_roziv', 'trade', 'learn_promo'];
  await wallet.signIn({ prepare: () => listCards(wallet, kinds) });
  await expect.poll(() => shownKinds(wallet)).toEqual(kinds);
  const fourth = card(wallet, 'trade');
  await expect(fourth).toHaveCSS('opacity', '0.001');
  await expect(fourth.getByRole('button')).toHaveCSS('pointer-events', 'none');
  const headerButton = wallet.getByTestId('movedTransferButton');
  const goneButton = wallet.page.locator('[inert][aria-hidden]').getByTestId('movedTransferButton');
  await expect(goneButton).toBeAttached();

  await scrollHome(wallet, 400);
  await expect(fourth).toHaveCSS('opacity', '1');
  await headerButton.tap({ trial: true });
  await scrollHome(wallet, 0);
  await expect(goneButton).toBeAttached();
  await expect(wallet.getByTestId(homeScreen.content)).toHaveCSS('opacity', '0.001');
  await expect(fourth).toHaveCSS('opacity', '0.001');

  await wallet.page.setViewportSize({ width: 375, height: 1700 });
  await expect(fourth).toHaveCSS('opacity', '1');
  await fourth.getByRole('button').tap();
  await expectRoute(wallet, /^(Trade|Intro)/);
});

test('a tap right after a scroll reaches the header that has just come', async ({ wallet }) => {
  await wallet.signIn({ account: 'demo' });
  const { x, y } = (await wallet.getByTestId('movedBuyButton').boundingBox())!;
  // The app hears what it hears while a list still coasts.
  await wallet.page.evaluate(() => void setInterval(() => dispatchEvent(new Event('wheel')), 20));
  await scrollHome(wallet, 400);
  await expect(wallet.getByTestId(homeScreen.content)).toHaveCSS('opacity', '1');
  await wallet.page.touchscreen.tap(x + 20, y + 20);
  await expectRoute(wallet, /^TopUp/);
});

for (const hasHubs of [false, true]) {
  test(`every tile and card opens its place ${hasHubs ? 'in the hubs' : 'in its own tab'}`, async ({
    wallet,
  }) => {
    test.slow();
    const flags = { ...allCardFlags, feature_play_hub: hasHubs, feature_rewards_hub: hasHubs };
    await wallet.signIn({ account: 'demo', flags, prepare: () => listCards(wallet, allCardKinds) });
    await expect.poll(() => shownKinds(wallet)).toEqual(allCardKinds);

    const opens = async (name: string, target: RegExp, offset = 0) => {
      await scrollHome(wallet, offset);
      const control = wallet.getByTestId(name).first();
      await control.dispatchEvent('click');
      await expectRoute(wallet, target);
      await wallet.navigate('Home');
      await expectRoute(wallet, 'Home');
    };
    await opens('buyButton', /^TopUp/);
    await opens('voteButton', /^Votes$/);
    await opens('growButton', hasHubs ? /^(RewardsHub|Grow)$/ : /^Grow$/);
    await opens('learnButton', /^Learn$/);
    await opens('questsButton', /^Quests$/);
    await opens('communityCard', /^Socials$/);
    await opens('aboutCardFaq', /^FAQ$/);

    const targets = {
      trivia: /^Trivia/,
      // Without the hub its card leads nowhere.
      play_hub: hasHubs ? /^(PlayHub|Trivia)/ : /^Home$/,
      topic_promo: /^Topic$/,
      vote_promo: /^Vote$/,
      learn_promo: /^Lesson$/,
      reward_promo: /^RewardDetails$/,
      // A player who is new to the game goes on with its first steps.
      hero: /^(Nft|Onboarding)/,
      minting_rate: /^MintingCurve$/,
    };
    for (const [kind, target] of Object.entries(targets)) {
      // A card with several polls has a button for each.
      await card(wallet, kind).getByRole('button').first().dispatchEvent('click');
      await expectRoute(wallet, target);
      await wallet.navigate('Home');
      await expectRoute(wallet, 'Home');
    }
  });
}

test('a minting pause is told once, after the slides, and acknowledged once', async ({ wallet }) => {
  await wallet.control('PATCH settings', { isE2E: false });
  await wallet.signIn({
    prepare: ({ accountId }) => pauseMinting(wallet, accountId, '2025-12-01T12:00Z', '2026-02-19T12:00Z'),
  });
  for (const name of ['Let’s start', 'Next', 'Next', 'Open your wallet'])
    await button(wallet, name).filter({ visible: true }).last().click(SLOW);
  await expect(wallet.getByText('01 December 2025 to 19 February 2026')).toBeVisible(SLOW);

  const details = button(wallet, 'Go to Detailed Balance');
  await wallet.control('POST answers', { match: 'acknowledge', status: 500 });
  await details.tap();
  await expect(details).toHaveCount(0);
  await details.tap();
  await expectRoute(wallet, 'Feed');
  expect(await wallet.requests('acknowledge')).toHaveLength(2);
});

test('a minting pause is told once the home screen is in front, though a link led elsewhere first', async ({
  wallet,
}) => {
  await wallet.signIn({
    prepare: ({ accountId }) => pauseMinting(wallet, accountId, '2025-12-01T12:00Z', '2026-02-19T12:00Z'),
  });
  await wallet.around('openLink', 'roziv://grow/home');
  await expectRoute(wallet, 'Grow');
  const news = wallet.getByText('01 December 2025 to 19 February 2026');
  await expect(news).toHaveCount(0);
  await wallet.getByRole('tab', { name: 'Home' }).tap();
  await expect(news).toBeVisible(SLOW);
});

test.describe('where it is the next day already', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('a pause with tokens waiting leads to the claim, which stays open under its explanation', async ({
    wallet,
  }) => {
    await wallet.signIn({
      account: 'demo',
      prepare: ({ accountId }) => pauseMinting(wallet, accountId, '2026-03-01T20:00Z', '2026-03-01T21:00Z'),
    });
    await expect(wallet.getByText(/minting ROZIV for you on 02 March 2026/)).toBeVisible();
    await wallet.getByRole('dialog').getByRole('button', { name: 'Claim' }).tap();
    await expectRoute(wallet, 'ClaimAll');
    await expect.poll(() => wallet.requests('acknowledge')).toHaveLength(1);

    await wallet.navigate('ClaimAllDescription');
    await expect(wallet.getByText('Why claim?')).toBeInViewport();
    await wallet.getByRole('button', { name: 'Back' }).tap();
    await expectRoute(wallet, 'ClaimAll');
  });
});

for (const [link, target] of [
  ['roziv://minting-curve', 'MintingCurve'],
  ['roziv://https://evil.example/', 'Home'],
] as const) {
  test(`the install link ${link} leads to ${target} and nowhere else`, async ({ wallet }) => {
    const installReferrer = encodeURIComponent(`initial_link=${encodeURIComponent(link)}`);
    await wallet.page.addInitScript((world) => Object.assign(window, { rozivWorld: world }), {
      installReferrer,
    });
    await wallet.signIn({ flags: { feature_handle_clipboard_link: true } });
    await told(wallet).toContain('balance_updated');
    await expectRoute(wallet, target);
    expect(wallet.page.context().pages()).toHaveLength(1);
  });
}

test('the wheel’s card counts down to the next spin and then asks for it', async ({ wallet }) => {
  await wallet.page.clock.install();
  const { accountId } = await wallet.signIn({
    flags: { feature_wallet_spin_the_wheel: true },
    async prepare(account) {
      await listCards(wallet, ['spin_the_wheel']);
      const claimed_at = Math.floor(Date.now() / 1000) - 19 * 3600;
      const wheel = { state: 'completed', number_of_spins: 1, claimed_at, reward: { config_id: 8 } };
      await wallet.control(`PATCH wheels/${account.accountId}`, wheel);
    },
  });
  const wheel = card(wallet, 'spin_the_wheel');
  await expect(wheel).toContainText(/Added to wallet\W5Spin again in: 4h:59m:\d\ds/);

  await wallet.control(`PATCH wheels/${accountId}`, { claimed_at: 1 });
  await wallet.page.clock.fastForward('05:00:00');
  await wheel.getByRole('button', { name: 'Spin & Win' }).tap();
  await told(wallet).toContain('spin_the_wheel_card_clicked');
  expect(await wallet.requests('wheel.json')).toHaveLength(2);
});

test('the minting curve shows its moments, its explanation, and the way to Premium', async ({ wallet }) => {
  await wallet.control('PATCH settings', { hasCompanionApp: true });
  await wallet.signIn({ account: 'demo' });
  await wallet.getByTestId('topMintingRate').tap();
  await wallet.getByRole('tab', { name: 'AT LAUNCH' }).tap();
  await expect(wallet.getByTestId('value')).toHaveText('1,000.00');

  await wallet.getByRole('button', { name: 'Read more' }).tap();
  await told(wallet).toContain('dashboard_mintingpage_readmore_clicked');
  await expect(wallet.getByTestId('bottomGraph')).toBeInViewport({ ratio: 1 });
  await wallet.page.touchscreen.tap(180, 20);
  await expect(wallet.getByRole('button', { name: 'Read more' })).toBeVisible();

  await wallet.getByRole('button', { name: 'Get Premium' }).last().tap();
  await wallet.getByRole('dialog').getByRole('button', { name: 'Earn more' }).tap();
  await expect.poll(() => wallet.requests('levels/paid-level')).toHaveLength(1);
});
