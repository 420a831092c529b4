/*
 * Tries single components on gallery pages, which `?gallery=` selects, without signing in. Where
 * the layout matters, the tests compare bounding boxes, because the markup doesn't tell where
 * things are drawn.
 */
import { sendSummary } from '../src/shared/testIds/sendSummary';
import { expect, test } from './fixtures';

test('toasts stack, last their time, go at a tap and stay in the layer of their screen', async ({
  wallet,
}) => {
  await wallet.open('?gallery=Toasts');
  const toasts = wallet.getByRole('alert');
  const [app, sheet] = [wallet.getByTestId('app'), wallet.getByTestId('sheet')];

  for (const name of ['Notification', 'Error']) await app.getByRole('button', { name }).tap();
  await expect(toasts).toHaveText([/^Claim failed/, 'Something went wrong']);
  const gap = async () => {
    const [upper, lower] = await Promise.all((await toasts.all()).map((toast) => toast.boundingBox()));
    // The distance from the lower edge of the upper toast to the top of the lower one, rounded
    // because boxes can have fractions of pixels.
    return Math.round(lower!.y - upper!.y - upper!.height);
  };
  await expect.poll(gap).toBe(4);
  await toasts.last().tap();
  await expect(toasts).toHaveText([/^Claim failed/]);

  await app.getByRole('button', { name: 'Success' }).tap();
  await expect(toasts).toHaveText([/^Claim failed/, 'Copied 1']);
  // The older one has more time.
  await expect(toasts).toHaveText([/^Claim failed/]);
  await expect(toasts).toHaveCount(0);

  await sheet.getByRole('button', { name: 'Success' }).tap();
  await expect(sheet.getByRole('alert')).toHaveText('Copied 1');
  // One toast in the sheet and one in all means that the app's layer shows none.
  await expect(toasts).toHaveCount(1);
});

test('a right-to-left screen is mirrored, and its amounts are not', async ({ wallet }) => {
  // An init script runs before the page's own scripts, so the direction is already stored when the
  // app starts.
  await wallet.page.addInitScript(() => localStorage.setItem('roziv/layout_direction', 'rtl'));
  const middle = wallet.page.viewportSize()!.width / 2;

  await wallet.open('?gallery=NavigationBar');
  const [back, close] = await Promise.all(
    ['Back', 'Close'].map((name) => wallet.getByRole('button', { name }).last().boundingBox()),
  );
  expect(back!.x).toBeGreaterThan(middle);
  expect(close!.x).toBeLessThan(middle);

  await wallet.open('?gallery=AmountInput');
  const amount = wallet.getByTestId('live');
  const [mark, digits] = await Promise.all(
    [sendSummary.rozivSymbol, sendSummary.digitsContainer].map((id) => amount.getByTestId(id).boundingBox()),
  );
  // The mark stays left of the digits, as in a left-to-right layout.
  expect(mark!.x).toBeLessThan(digits!.x);
});
