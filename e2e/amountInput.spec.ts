import { sendSummary } from '../src/shared/testIds/sendSummary';
import { expect, test } from './fixtures';

test('an amount is typed after a tap, and a pasted decimal comma never multiplies it', async ({ wallet }) => {
  await wallet.open('?gallery=AmountInput');
  const field = wallet.getByTestId('field ROZIV');
  const digits = field.getByTestId(sendSummary.digitsContainer);
  await field.tap();
  await expect(field.getByTestId(sendSummary.input)).toBeFocused();

  await wallet.page.keyboard.insertText('1,5');
  await expect(digits).toHaveText('1.5');
  await field.getByTestId(sendSummary.input).clear();
  await wallet.page.keyboard.insertText('1,234');
  await expect(digits).toHaveText('1,234');
  await wallet.page.keyboard.type(',567');
  await expect(digits).toHaveText('1,234.56');
});

test('an amount fits the narrowest phone', async ({ wallet }) => {
  await wallet.page.setViewportSize({ width: 320, height: 640 });
  await wallet.open('?gallery=AmountInput');
  const field = wallet.getByTestId('field ROZIV');
  await field.tap();
  await expect(field.getByTestId(sendSummary.input)).toBeFocused();
  await wallet.page.keyboard.insertText('8888.88');
  await expect(field.getByTestId(sendSummary.digitsContainer)).toHaveText('8,888.88');
  await expect(field).toBeInViewport({ ratio: 1 });
});
