/*
 * Follows a question to the assistant from the play hub through payment to its answers and the
 * history. The sandbox can hold back the answers, or hold or fail a chosen transaction, which lets
 * a test stop the flow between the price and the fee. Balances and the number of questions posted
 * then show that nothing is paid or asked twice.
 */
import { askAssistant } from './featureSteps';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, swipe } from './steps';

const QUESTION = 'How far do I walk for one Roziv?';

const made = async (wallet: Wallet) => (await wallet.requests('POST /wallet/api/v1/ai/questions')).length;

/** A question costs 2, and the fee is 0.05. */
const signIn = (wallet: Wallet, { isHeld = false } = {}) =>
  wallet.signIn({
    balances: { ROZIV: '10', NEAR: '1' },
    async prepare() {
      await wallet.control('PATCH relayer', { fee: '0.05', delayMs: 0 });
      // With isHeld the answers stay away until a test sets it to false, however long the payment
      // takes.
      await wallet.control('PATCH ai', { answerAfterMs: 1000, isHeld });
    },
  });

/** Goes from the play hub to the question's price. */
async function ask(wallet: Wallet, settings = {}) {
  await signIn(wallet, settings);
  await wallet.around('openLink', 'roziv://play-hub');
  // The blanks and the line break around the question have to be trimmed: the editing test expects
  // the bare text in the field.
  await askAssistant(wallet, `  ${QUESTION}\n`);
}

test('a question is paid for once, and each engine answers it', async ({ wallet }) => {
  await ask(wallet);
  await swipe(wallet, 'Swipe to Ask');
  await expectRoute(wallet, 'Answers');
  for (const engine of ['ChatGPT', 'Meta', 'Gemini']) {
    await expect(wallet.getByRole('tab', { name: engine })).toBeVisible();
  }
  // 10 - 2 for the question - 0.05 for the fee = 7.95.
  await expect.poll(() => wallet.chain.balance()).toBe('7.95');
  expect(await made(wallet)).toBe(1);
});

test('who need not wait any more finds the answers in the history', async ({ wallet }) => {
  await ask(wallet, { isHeld: true });
  // Transaction 0, the price, goes through and number 1, the fee, hangs. The user can't go back
  // while the payment is in this state.
  await wallet.control('PATCH relayer', { holdAt: 1 });
  await swipe(wallet, 'Swipe to Ask');
  await expect(wallet.getByText('Getting answers from leading AI providers')).toBeVisible(SLOW);
  await expect(button(wallet, 'Back').filter({ visible: true })).toBeHidden();
  // Releases the fee and lets it fail in one call, after which the user may leave although the
  // answers are still held.
  await wallet.control('PATCH relayer', { holdAt: null, failAt: 1 });
  await expect(wallet.getByText(/the answers will be in your history/)).toBeVisible(SLOW);
  await button(wallet, 'Back').last().tap();
  await expectRoute(wallet, 'QuestionInput');

  await wallet.getByText('History').last().tap();
  await wallet.getByText(QUESTION).last().tap();
  await expectRoute(wallet, 'PastAnswers');
  await expect(wallet.getByText('Your question').last()).toBeVisible();
  // Released while the past question is open, so the screen has to take up the answers without
  // being opened again.
  await wallet.control('PATCH ai', { isHeld: false });
  await expect(wallet.getByRole('tab', { name: 'Gemini' })).toBeVisible(SLOW);

  await wallet.getByText('Full answer').first().tap();
  await wallet.getByRole('checkbox', { name: 'Like' }).tap();
  await expect(wallet.getByRole('checkbox', { name: 'Like', checked: true })).toBeVisible();
  await wallet.page.reload();
  await expect(wallet.getByTestId('balance')).toBeVisible(SLOW);
  await wallet.around('openLink', 'roziv://roziv-ai');
  await wallet.getByText('History').last().tap();
  // The like was given before the reload, so the filter finds the question only if the like was
  // kept.
  await wallet.getByRole('switch', { name: 'Only liked answers' }).tap();
  await expect(wallet.getByText(QUESTION).last()).toBeVisible();
});

test('a payment that is cut short lets the user go, and a restart asks and pays for nothing', async ({
  wallet,
}) => {
  await ask(wallet, { isHeld: true });
  await wallet.control('PATCH relayer', { failAt: 1 });
  await swipe(wallet, 'Swipe to Ask');
  await expect(wallet.getByText(/the answers will be in your history/)).toBeVisible(SLOW);
  // 10 - 2 = 8: the price is paid, the fee of 0.05 is not.
  expect(await wallet.chain.balance()).toBe('8');

  await wallet.page.reload();
  await wallet.getByText(/the answers will be in your history/).tap(SLOW);
  await wallet.around('openLink', 'roziv://roziv-ai');
  await expectRoute(wallet, 'QuestionInput');
  // Still the one question from before the restart; the app must not post it again to resume.
  expect(await made(wallet)).toBe(1);
  await wallet.control('PATCH ai', { isHeld: false });
  await wallet.getByText('History').last().tap();
  await expect(wallet.getByText(QUESTION).last()).toBeVisible();
  expect(await wallet.chain.balance()).toBe('8');

  // Leaving and coming back has to open the input again, not the wait that was already dismissed.
  await wallet.around('openLink', 'roziv://home');
  await expectRoute(wallet, 'Home');
  await wallet.around('openLink', 'roziv://roziv-ai');
  await expectRoute(wallet, 'QuestionInput');
});

test('editing opens one sheet, with the keyboard in it', async ({ wallet }) => {
  await ask(wallet);
  // Used for both edits below, since a locator looks the field up afresh each time.
  const field = wallet.getByRole('textbox', { name: 'Ask anything here' });
  await button(wallet, 'Edit').tap();
  await expect(field).toBeFocused(SLOW);
  await expect(field).toHaveValue(QUESTION);
  await button(wallet, 'Next').tap();
  await swipe(wallet, 'Swipe to Ask');

  await expectRoute(wallet, 'Answers');
  await wallet.getByText('Your question').last().tap();
  await expectRoute(wallet, 'QuestionInput');
  await expect(field).toBeFocused(SLOW);
  // A second text field would mean that another sheet is still open beneath this one.
  await expect(wallet.getByRole('textbox')).toHaveCount(1);
});
