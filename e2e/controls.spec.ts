/*
 * Checks single controls as a user meets them, mostly on gallery screens that the `gallery` query
 * picks. The tests share no state: each opens what it needs and then works with real touch, mouse
 * or network timing. Where something must not even flash up, the page is read once, since a
 * retrying assertion would wait until the wrong thing had gone.
 */
import { expect, test } from './fixtures';

test('a list refreshes when a finger or the mouse pulls it far enough from its top', async ({ wallet }) => {
  const { page } = wallet;
  await wallet.open('?gallery=Lists');
  const counts = wallet.getByText(/refreshed/);
  const button = (await wallet.getByRole('button', { name: 'Top up' }).boundingBox())!;
  // Each pull starts on the button, so it also proves that a pull isn't counted as a press.
  const [x, y] = [button.x + 20, button.y + 4];

  const pullByMouse = async (distance: number) => {
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x, y + distance, { steps: 6 });
    await page.mouse.up();
  };
  // Playwright's touchscreen can only tap, so a drag goes through raw DevTools events, which ties
  // this test to Chromium.
  const screen = await page.context().newCDPSession(page);
  const dragByFinger = async (distance: number) => {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
    for (let step = 1; step <= 8; step++) {
      const touchPoints = [{ x, y: y + (distance * step) / 8 }];
      await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
    }
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  const indicator = wallet.getByRole('progressbar');

  // This pull is too short for a refresh, and no press either, although it ends on the button.
  await pullByMouse(30);
  await expect(indicator).toHaveCount(0);
  await pullByMouse(150);
  await expect(counts).toHaveText('1 refreshed, 0 pressed');
  await expect(indicator).toHaveCount(0);
  await dragByFinger(150);
  await expect(counts).toHaveText('2 refreshed, 0 pressed');
  await expect(indicator).toHaveCount(0);

  // Scrolls the list away from its top. From there the same 150 that refreshed before must no
  // longer do so.
  await dragByFinger(-280);
  await expect(wallet.getByText('No transactions yet')).not.toBeInViewport();
  await pullByMouse(150);
  expect(await indicator.count()).toBe(0);
});

test('a tap behind a modal sheet that should collapse closes it', async ({ wallet }) => {
  await wallet.open('?gallery=Sheets');
  await wallet.getByRole('button', { name: 'Has no stop to collapse to' }).tap();
  const close = wallet.getByRole('button', { name: 'Close', exact: true });
  await expect(close).toBeInViewport();
  // Hovering waits until the button has stopped moving, so the tap comes after the sheet has
  // settled.
  await close.hover();
  await wallet.page.touchscreen.tap(180, 20);
  await expect(close).toHaveCount(0);
});

test('the balance is a placeholder until all its parts have come, and never a part of itself', async ({
  wallet,
}) => {
  let release = () => {};
  // A promise runs its executor at once, so `release` is the real resolver before any request can
  // wait for it.
  const held = new Promise<void>((resolve) => (release = resolve));
  await wallet.page.route('**/*', async (route) => {
    if (route.request().postData()?.includes('ft_balance_of')) await held;
    await route.continue();
  });
  await wallet.signIn({ balances: { ROZIV: '1250.75', NEAR: '1' } });
  await expect(wallet.getByTestId('balancePlaceholder')).toBeVisible();
  release();
  // Read once on purpose: the first number shown must already be the whole, and a retry would hide
  // a partial sum.
  expect(await wallet.getByTestId('balance').textContent()).toContain('1,250.75');
});

test('a screen that opens without an animation still hears the end of its transition', async ({ wallet }) => {
  await wallet.open('?gallery=Transitions');
  await expect(wallet.getByTestId('moments')).toHaveText('focus, start, end');
});

test('a label that its button has no room for shrinks, even for want of a fraction of a point', async ({
  wallet,
}) => {
  await wallet.open('?gallery=Buttons');
  const label = wallet.getByText('Maybe later');
  const measure = () =>
    label.evaluate((element) => {
      const text = document.createRange();
      text.selectNodeContents(element);
      const { width } = text.getBoundingClientRect();
      const isWhole = width <= element.getBoundingClientRect().width + 0.01;
      return { width, isWhole, size: parseFloat(getComputedStyle(element).fontSize) };
    });
  // A width measured with a fallback font would make the room computed below wrong.
  await wallet.page.evaluate(() => document.fonts.ready);
  const { width, size } = await measure();
  expect(size).toBe(16);

  for (const missing of [0.3, 20]) {
    await label.evaluate((element, room) => {
      const plate = element.parentElement!;
      // With `content-box` the padding doesn't count, so the width is exactly the room the label
      // gets.
      Object.assign(plate.style, { boxSizing: 'content-box', minWidth: '0', width: `${room}px` });
    }, width - missing);
    await expect.poll(measure).toMatchObject({ isWhole: true });
    expect((await measure()).size).toBeLessThan(size);
  }
});
