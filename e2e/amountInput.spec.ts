import { sendSummary } from '../src/shared/testIds/sendSummary';
import { expect, test } from './fixtures';

test('an amount is typed after a tap, and a pasted decimal comma never multiplies it', async ({ wallet }) => {
  await wallet.open('?gallery=AmountInput');
  const field = wallet.getByTestId('field ROZIV');
  const digits = field.getByTestId(sendSummary.digitsContainer);
  await field.tap();
  await expect(field.getByTestId(sendSummary.input)).toBeFocused();

  await wallet.page.keyboard.insertText('1,5');
  await expect(digits).toHaveText('0');
  await wallet.page.keyboard.insertText('1,234');
  await expect(digits).toHaveText('1,234');
  await wallet.page.keyboard.type(',567');
  await expect(digits).toHaveText('1,234.56');
});
