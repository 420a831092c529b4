import { expect, test } from './fixtures';

test('a swipe to the end confirms, once', async ({ wallet }) => {
  await wallet.open('?gallery=Swipe');
  const control = wallet.getByTestId('pink');
  await wallet.swipeToConfirm(control);
  await expect(wallet.getByTestId('pink-count')).toHaveText('1 confirmed, 0 refused');
  await wallet.getByTestId('pink-reset').click();
  await wallet.swipeToConfirm(control);
  await expect(wallet.getByTestId('pink-count')).toHaveText('2 confirmed, 0 refused');
});
