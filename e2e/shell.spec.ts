/*
 * Tests the frame around the screens: tabs, links, push messages, notices, the lock and what a
 * restart brings back. The tests reach the app through window.rozivWorld, which stands in for the
 * device and also reports the current route and a journal of calls. Because that object exists
 * only once the page has loaded, a restart has to wait for it before the next step. Server changes
 * go through control and take effect at a restart or after a long enough absence.
 */
import type { World } from '../platform/control/types';
import { expect, test, type Wallet } from './fixtures';
import { expectRoute } from './steps';

/**
 * The part after the colon is 87 characters long and repeats one short piece, so a search for that
 * piece finds even a fragment of the key.
 */
const KEY = `ed25519:${'4Zx'.repeat(29)}`;
const MINUTE = 60_000;

async function follow(wallet: Wallet, path: string, route: string) {
  await wallet.around('openLink', `roziv://${path}`);
  await expectRoute(wallet, route);
}

/**
 * Takes entries whose call has this name, and logged events that contain the name anywhere in
 * their JSON. A name that is part of another event's name or parameters would match as well.
 */
const calls = async (wallet: Wallet, name: string) =>
  ((await wallet.around('readJournal')) as ReturnType<World['readJournal']>)
    .filter(
      (entry) => entry.call === name || (entry.call === 'logEvent' && JSON.stringify(entry).includes(name)),
    )
    .map(({ details }) => details);

/** Starts the app anew, as a link or a push message would. */
async function launchWith(wallet: Wallet, world: Partial<World>) {
  // The script runs before the page's own code, so the app finds these values at its very start.
  // It stays registered and runs again at later loads of the same page.
  await wallet.page.addInitScript((given) => void (window.rozivWorld = given), world);
  await restart(wallet);
}

async function restart(wallet: Wallet) {
  await wallet.page.reload();
  // Calls made through around need the app's side of the world, which a fresh page doesn't have at
  // once.
  await wallet.page.waitForFunction(() => window.rozivWorld?.getRoute);
}

/** Flags are read anew at a return after half a minute. */
async function stayAway(wallet: Wallet, time: number) {
  // The order matters: the clock must move between leaving and returning, or the app would measure
  // no absence.
  await wallet.around('setAppState', 'background');
  await wallet.moveDate(time);
  await wallet.around('setAppState', 'active');
}

test('tabs keep their screens, sheets lie over them, and the bar makes way', async ({ wallet }) => {
  await wallet.signIn({
    flags: { feature_nft_battle: true, feature_hero_access: true, feature_play_hub: false },
    // The game leads a newcomer on by itself.
    prepare: ({ accountId }) =>
      wallet.control(`PATCH players/${accountId}`, {
        onboarding_step: 'completed',
        onboarding_challenges_played: 1,
      }),
  });
  const heroTab = wallet.getByTestId('nftTab');
  await wallet.navigate('Leagues');
  await expect(heroTab).toBeHidden();

  await wallet.navigate('AddMagicKey');
  await expectRoute(wallet, 'AddMagicKey');
  // A click that comes while the sheet is still moving may do nothing, so click and check are
  // repeated together.
  await expect(async () => {
    await wallet.page.mouse.click(180, 8);
    expect(await wallet.around('getRoute')).toBe('DailyTab');
  }).toPass();

  await wallet.navigate('Home');
  await heroTab.click();
  await expectRoute(wallet, 'DailyTab');
  // The second click of the pair must not close another screen: the route has to settle on Nft.
  await wallet.getByRole('button', { name: 'Close' }).dblclick();
  await expectRoute(wallet, 'Nft');
  await expect(heroTab).toHaveAttribute('aria-selected', 'true');
  // The list must match in length, so only the one real press on the tab was logged, not the
  // changes of tab made by navigate.
  expect(await calls(wallet, 'tab_bar_clicked')).toMatchObject([
    { params: { button: 'NftTab', source_screen: 'HomeTab' } },
  ]);
});

test('a press on a tab counts though its icon changed under the finger', async ({ wallet }) => {
  await wallet.signIn({ flags: { feature_bottom_bar_items_animatable: true } });
  const { page } = wallet;
  const tab = wallet.getByRole('tab', { name: 'Home' });
  const other = wallet.getByRole('tab', { name: 'Portfolio' });
  await other.click();
  await expect(tab).toHaveAttribute('aria-selected', 'false');

  // The first press brings the animation, which takes the place of the icon once it has come.
  const stillIcon = await tab.locator('svg').elementHandle();
  // The promise runs its function at once, so release already holds the real resolver when the
  // route handler is set.
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  // Scripts requested from here on wait for release, which lets the test choose the moment at
  // which the animation arrives.
  await page.route('**/*.js', (route) => held.then(() => route.continue()));
  await tab.click();
  await other.click();
  await expect(tab).toHaveAttribute('aria-selected', 'false');

  await tab.hover();
  await page.mouse.down();
  release();
  // The state counts as reached when the element has left the page too. Only then is the button
  // let go, so the press begins on one icon and ends on another.
  await stillIcon!.waitForElementState('hidden');
  await page.mouse.up();
  await expect(tab).toHaveAttribute('aria-selected', 'true');
});

test('links open their screens, in a running app and at its start', async ({ wallet }) => {
  await wallet.signIn({
    flags: {
      feature_play_hub: true,
      feature_nft_battle: true,
      feature_hero_access: true,
      feature_portfolio_l1_v2: true,
    },
  });
  await follow(wallet, 'hero/invite/abc', 'ChallengeAccept');
  await follow(wallet, 'drawers/logout', 'LogOut');
  await follow(wallet, 'learn/lesson/44', 'Lesson');
  await follow(wallet, 'modals/balance-boosters-offer', 'BoostersPaymentWidget');
  await follow(wallet, 'send/token/near', 'WalletSearch');
  // The expected route is the one the link before it opened: a login link must not move a wallet
  // that is signed in.
  await follow(wallet, `login/${KEY}`, 'WalletSearch');
  await follow(wallet, 'grow', 'Grow');
  await follow(wallet, 'home', 'Home');
  await expect(wallet.getByTestId('homeTab')).toBeVisible();

  await launchWith(wallet, { initialLink: 'roziv://home/claim-all' });
  await expectRoute(wallet, 'ClaimAll');
  await launchWith(wallet, {
    initialLink: 'https://app.roziv.example/portfolio/xchain-transfer/address/ETH',
  });
  // The link lays several screens on top of one another. Back first uncovers InputToken under
  // InputAddress, then Portfolio.
  for (const route of ['InputAddress', 'InputToken']) {
    await expectRoute(wallet, route);
    // Covered screens may keep a Back button of their own, hence the last visible one.
    await wallet.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();
  }
  await expectRoute(wallet, 'Portfolio');
  // The path of the link must not end up in the address of the page.
  expect(new URL(wallet.page.url()).pathname).toBe('/');
});

test('a push message shows as a toast, and the one that launched the app opens once', async ({ wallet }) => {
  const { phrase, accountId } = await wallet.signIn();
  await wallet.around('setNotificationPermission', 1, true);
  await launchWith(wallet, { initialMessage: { data: { push_id: '1', deeplink: '/learn' } } });
  await expectRoute(wallet, 'Learn');

  // The page isn't loaded anew between here and the second sign-in, so the app still has its
  // launch message. Arriving at Home and not at Learn shows that the message was used up.
  await wallet.control(`DELETE sessions/${accountId}`);
  await wallet.leaveAndReturn();
  await expectRoute(wallet, 'Login');
  await wallet.around('signIn', phrase);
  await expectRoute(wallet, 'Home');

  const deeplink = `https://app.roziv.example/votes?pk=${KEY}`;
  const data = { push_id: '2', title: 'New poll', alert: 'Have your say', deeplink };
  // A toast may be gone before the click reaches it, so every attempt sends the message again.
  await expect(async () => {
    await wallet.around('receiveMessage', { data });
    await wallet.getByText('Have your say').first().click({ timeout: 2000 });
  }).toPass();
  await expectRoute(wallet, 'Votes');
  // One click is logged for each of the two messages. The second deeplink has lost its query, and
  // with it the key.
  expect(await calls(wallet, 'push_notification_clicked')).toMatchObject([
    { params: { push_id: '1' } },
    { params: { push_id: '2', deeplink: 'https://app.roziv.example/votes' } },
  ]);
});

test('maintenance leaves only its screen for a while, a refused build for good', async ({ wallet }) => {
  await wallet.signIn();
  // A screen is opened first, so that maintenance has to take the place of something other than
  // Home.
  await follow(wallet, 'drawers/logout', 'LogOut');
  await wallet.control('PATCH flags', { feature_crypto_maintenance_screen: { title: 'Back soon' } });
  await stayAway(wallet, MINUTE);
  await expect(wallet.getByRole('heading', { name: 'Back soon' })).toBeVisible();
  // While maintenance lasts, a link that worked a moment ago changes nothing.
  await follow(wallet, 'drawers/logout', 'Maintenance');

  await wallet.control('PATCH flags', { feature_crypto_maintenance_screen: null });
  await stayAway(wallet, MINUTE);
  await expect(wallet.getByTestId('homeTab')).toBeVisible();

  await follow(wallet, 'modals/balance-boosters-offer', 'BoostersPaymentWidget');
  await wallet.control('PUT update_required', true);
  await stayAway(wallet, MINUTE);
  await expectRoute(wallet, 'HardUpdate');
  // The server takes the refusal back, yet even a return after a minute and a link home leave
  // HardUpdate in front. Only the button leads out.
  await wallet.control('PUT update_required', false);
  await stayAway(wallet, MINUTE);
  await follow(wallet, 'home', 'HardUpdate');
  await wallet.getByRole('button', { name: 'Update the app' }).click();
  await expect(wallet.getByTestId('homeTab')).toBeVisible();
});

test('an offered update is downloaded and installed, or flung away for good', async ({ wallet }) => {
  await wallet.signIn({ flags: { soft_update_if_older_than: 2 } });
  await restart(wallet);
  await wallet.getByRole('button', { name: 'Update the app' }).click();
  // The wait for the load starts before the click, since the page could otherwise be loaded before
  // anyone listens.
  await Promise.all([
    wallet.page.waitForEvent('load'),
    wallet.getByRole('button', { name: 'Install update' }).click(),
  ]);
  await wallet.getByTestId('homeTab').waitFor();

  await wallet.around('setStoreUpdate', { build: 3 });
  await restart(wallet);
  const notice = wallet.getByText('Update your app to access new features');
  await notice.hover();
  await wallet.page.mouse.down();
  // The pointer goes up to the edge of the window in eight steps, so the app sees a movement and
  // not a jump.
  await wallet.page.mouse.move(150, 1, { steps: 8 });
  await wallet.page.mouse.up();
  await expect(notice).toBeHidden();
  await restart(wallet);
  // The app must be up before the absence of the notice means anything, as an empty page would
  // pass the next check.
  await wallet.getByTestId('homeTab').waitFor();
  await expect(wallet.getByText('New version available')).toHaveCount(0);
});

test('a banner tells of a lost connection until it is back, and reads are made again', async ({ wallet }) => {
  await wallet.signIn({
    flags: { feature_crypto_maintenance_toast: { routes: ['votes'], title: 'Polls rest' } },
  });
  const banner = wallet.getByTestId('noInternetToast');
  await wallet.around('setNetwork', { isConnected: false, isInternetReachable: false });
  await expect(banner).toBeInViewport();
  // Forgets the reads made so far, so that a request for accounts/me found below can only come
  // from after this point.
  await wallet.control('DELETE requests');
  await wallet.around('setNetwork', { isConnected: true, isInternetReachable: true });
  await expect(banner).toHaveCount(0);
  await expect.poll(() => wallet.requests('accounts/me')).not.toEqual([]);

  // The notice is bound to the votes route, so it must be missing here and appear only after the
  // link.
  await expect(wallet.getByText('Polls rest')).toHaveCount(0);
  await follow(wallet, 'votes', 'Votes');
  await expect(wallet.getByText('Polls rest')).toBeVisible();
});

test('the lock covers everything at the start and after ten minutes away', async ({ wallet }) => {
  await wallet.signIn();
  await wallet.around('setNotificationPermission', 1, true);
  // With the answer 'none' the question stays open and the lock stays up, which gives the steps
  // below time to act behind it.
  await wallet.around('setDeviceAuthentication', { level: 3, answer: 'none' });
  await restart(wallet);
  const lock = wallet.getByTestId('screenLock');
  // The route changes beneath the lock, although nothing of the screen may be reached yet.
  await follow(wallet, 'drawers/logout', 'LogOut');
  await wallet.around('receiveMessage', { data: { title: 'You won' } });
  await lock.click({ position: { x: 180, y: 780 } });
  // Even for a search by role, the screens behind the lock offer no button.
  await expect(wallet.getByRole('button')).toHaveCount(0);
  await expect(wallet.getByText('You won')).toHaveCount(0);

  await wallet.around('setDeviceAuthentication', { answer: 'success' });
  await expect(lock).toBeHidden();
  // The message that came during the lock was held back and not lost.
  await expect(wallet.getByText('You won')).toBeVisible();

  await wallet.around('setDeviceAuthentication', { answer: 'none' });
  // Five minutes are below the limit, so the app must not even ask.
  await stayAway(wallet, 5 * MINUTE);
  await expect(lock).toBeHidden();
  await stayAway(wallet, 10 * MINUTE + 1000);
  // The start asked once and the long absence once. A third entry would mean that the five minutes
  // had asked too.
  await expect.poll(() => calls(wallet, 'authenticate')).toHaveLength(2);
  await expect(lock).toBeVisible();

  // A clock that is set back doesn't answer the question.
  await stayAway(wallet, -8 * MINUTE);
  // The time away now comes out negative, far below ten minutes, but the question from before is
  // still unanswered.
  await expect(lock).toBeVisible();
});

test('a restart returns to where the app was left, but not to a payment or a key', async ({ wallet }) => {
  await wallet.signIn({ flags: { feature_navigation_state_restoration: true } });
  // Four screens follow one another: Lesson, Quests, Votes with a key in its link, and
  // JarSelectAmount. The restart must drop the last two and keep the order of the others, so
  // Quests is in front and Back leads to Lesson.
  await follow(wallet, 'learn/lesson/44', 'Lesson');
  await wallet.navigate('Quests');
  await expect(wallet.getByText('All Quests')).toBeInViewport();
  await follow(wallet, `votes?note=${KEY}`, 'Votes');
  await follow(wallet, 'grow/product/365d_12apy', 'JarSelectAmount');
  expect(wallet.page.url()).not.toContain('4Zx');

  await restart(wallet);
  await expectRoute(wallet, 'Quests');
  await wallet.getByRole('button', { name: 'Back' }).last().click();
  await expectRoute(wallet, 'Lesson');
});

test('the developer menu exists only in builds that have it', async ({ wallet }) => {
  await wallet.signIn();
  // In this build the name leads nowhere and the route stays as it was.
  await wallet.navigate('DevMenu');
  await expectRoute(wallet, 'Home');

  await wallet.control('PATCH settings', { hasDevMenu: true });
  await restart(wallet);
  // Three quick clicks on the balance open the menu, each held for 30 milliseconds.
  await wallet.getByTestId('balance').click({ clickCount: 3, delay: 30 });
  await wallet.getByRole('switch', { name: 'Use staging API' }).click();
  await expect(wallet.getByLabel('Staging number')).toHaveValue('1');
  await wallet.getByRole('button', { name: 'Logout and reset settings' }).click();
  await expectRoute(wallet, 'Login');
  await wallet.navigate('DevMenu');
  // The menu opens without a session too, and the reset has put the switch back.
  await expect(wallet.getByRole('switch', { name: 'Use staging API' })).not.toBeChecked();
});
