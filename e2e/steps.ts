import { sendSummary } from '../src/shared/testIds/sendSummary';
import { expect, type Wallet } from './fixtures';

/** For what follows a payment or a sign-in. */
export const SLOW = { timeout: 30_000 };

export const button = (wallet: Wallet, name: string) => wallet.getByRole('button', { name, exact: true });

/** Waits until the route is the one in front. */
export const expectRoute = (wallet: Wallet, name: string | RegExp) =>
  expect
    .poll(() => wallet.around('getRoute'), SLOW)
    .toEqual(typeof name === 'string' ? name : expect.stringMatching(name));

/** Confirms on the screen in front once that has come to rest, and with a label once the control shows it. */
export async function swipe(wallet: Wallet, label?: string): Promise<void> {
  if (label) await expect(wallet.getByText(label).filter({ visible: true }).last()).toBeVisible(SLOW);
  await wallet.getByTestId(sendSummary.animatedView).filter({ visible: true }).last().hover();
  await wallet.swipeToConfirm();
}
