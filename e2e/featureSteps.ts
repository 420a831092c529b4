import { expect, type Wallet } from './fixtures';
import { button, expectRoute, SLOW, swipe } from './steps';

/** Opens trading on the exchange, which a user does once, at the first swipe for a trade. */
export async function enableTrading(wallet: Wallet) {
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('Enabling Trade Feature')).toBeVisible();
  await expect(wallet.getByText('Trade enabled')).toBeVisible(SLOW);
  await button(wallet, 'Close').last().click();
  await expect(wallet.getByText('Trade enabled')).toHaveCount(0);
}

export async function readToQuiz(wallet: Wallet, pages: number) {
  for (let page = 1; page < pages; page++) {
    await expect(wallet.getByText(`Page ${page} / ${pages}`)).toBeVisible(SLOW);
    await wallet.getByTestId('nextButton').click();
  }
  await expect(wallet.getByText(`Page ${pages} / ${pages}`)).toBeVisible(SLOW);
  await wallet.getByTestId('nextButton').click();
  await expectRoute(wallet, 'Quiz');
}

export const quizAnswer = (wallet: Wallet, text: string) => wallet.getByTestId(`answer-${text}`).last();

export async function answerQuiz(wallet: Wallet, text: string) {
  await quizAnswer(wallet, text).click();
  await button(wallet, 'Check and continue').click();
}

export async function answerTrivia(wallet: Wallet, text: string) {
  await wallet.getByText(text, { exact: true }).last().click({ timeout: 20_000 });
  await button(wallet, 'Submit my answer').click();
}

/** Goes from the assistant's card in the play hub to the question's price. */
export async function askAssistant(wallet: Wallet, question: string) {
  await wallet.getByText('Roziv AI Chat').filter({ visible: true }).last().tap();
  await expectRoute(wallet, 'Onboarding');
  await button(wallet, 'Get started').last().tap();
  await button(wallet, 'Ask anything here').tap();
  await wallet.getByRole('textbox', { name: 'Ask anything here' }).fill(question);
  await button(wallet, 'Next').tap();
  await expectRoute(wallet, 'QuestionSubmit');
}

/** Somebody sends a token to an address on an EVM network. */
export const giveOnNetwork = (
  wallet: Wallet,
  address: string,
  network: string,
  symbol: string,
  amount: string,
) => wallet.control(`POST evm/${address}`, { network, symbol, amount });
