import { expect, type Wallet } from './fixtures';
import { SLOW } from './steps';

/** Screens beneath the one in front stay in the page. */
export const byId = (wallet: Wallet, id: string) => wallet.getByTestId(id).filter({ visible: true }).last();
export const byText = (wallet: Wallet, text: string | RegExp) =>
  wallet.getByText(text, { exact: true }).filter({ visible: true }).last();
export const press = (wallet: Wallet, name: string | RegExp) =>
  wallet.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click(SLOW);

export async function passOnboarding(wallet: Wallet, middleSlides: number) {
  await press(wallet, 'Let’s start');
  for (let slide = 0; slide < middleSlides; slide++) await press(wallet, 'Next');
  await press(wallet, 'Open your wallet');
  await expect(byId(wallet, 'homeTab')).toBeInViewport({ ratio: 1, ...SLOW });
}

/** The tab bar is away while a screen lies over a tab's first. */
export const goBackToTabs = (wallet: Wallet) =>
  expect(async () => {
    const tab = byId(wallet, 'homeTab');
    const out = wallet
      .getByRole('button', { name: /^(Back|Back to PlayHub|Close)$/, disabled: false })
      .filter({ visible: true });
    if (!(await tab.isVisible())) await out.last().click({ timeout: 2000 });
    await expect(tab).toBeInViewport({ ratio: 1, timeout: 1500 });
  }).toPass(SLOW);

/** What rows of the history have brought and taken. */
export const addUp = (rows: string): number =>
  (rows.match(/[+-][\d,]+(\.\d+)?/g) ?? []).reduce(
    (sum, amount) => sum + Number(amount.replaceAll(',', '')),
    0,
  );

/** The figure that a place in front shows, once it is the expected one. */
export const expectFigure = (
  wallet: Wallet,
  id: string,
  figure: number,
  scope = wallet.page.locator('body'),
) =>
  expect
    .poll(async () => {
      const text = await scope.getByTestId(id).filter({ visible: true }).last().textContent();
      return Number(text?.replace(/[^\d.]/g, ''));
    }, SLOW)
    .toBe(figure);
