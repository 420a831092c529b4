import type { Locator } from '@playwright/test';
import { sendSummary } from '../src/shared/testIds/sendSummary';
import { expect, type Wallet } from './fixtures';

/** Enough for what follows a payment or a sign-in. */
export const SLOW = { timeout: 30_000 };

export const button = (wallet: Wallet, name: string) => wallet.getByRole('button', { name, exact: true });

/** Waits until the route is the one in front. A page that has just been loaded anew can't tell yet. */
export const expectRoute = (wallet: Wallet, name: string | RegExp) =>
  expect
    .poll(() => wallet.page.evaluate(() => window.rozivWorld?.getRoute?.()), SLOW)
    .toEqual(typeof name === 'string' ? name : expect.stringMatching(name));

/**
 * Presses a button that has something read again, and ends the planned answers at that very moment: the app also reads
 * by itself, which would take the button away before it is pressed.
 */
export async function readAgain(
  wallet: Wallet,
  reload: Locator = button(wallet, 'Try again').filter({ visible: true }).last(),
): Promise<void> {
  await reload.tap({ trial: true, ...SLOW });
  const press = (element: HTMLElement) => {
    if (element.ariaBusy === 'true') return false;
    const request = new XMLHttpRequest();
    request.open('DELETE', '/control/answers', false);
    request.send();
    element.click();
    return true;
  };
  await expect.poll(() => reload.evaluate(press), SLOW).toBe(true);
}

/** Waits until the app has stopped asking for it by itself, as each part of a screen does after a failure. */
export async function expectNoMoreReads(wallet: Wallet, match: string): Promise<void> {
  const count = async () => (await wallet.requests(match)).length;
  let before = -1;
  await expect.poll(async () => before === (before = await count()), { intervals: [700] }).toBe(true);
}

/** Confirms on the screen in front once that has come to rest, and with a label once the control shows it. */
export async function swipe(wallet: Wallet, label?: string): Promise<void> {
  if (label) await expect(wallet.getByText(label).filter({ visible: true }).last()).toBeVisible(SLOW);
  await wallet.getByTestId(sendSummary.animatedView).filter({ visible: true }).last().hover(SLOW);
  await wallet.swipeToConfirm();
}

/** The button of a battle's summary, once all is revealed. */
export async function findWayOut(wallet: Wallet, name: string) {
  const wayOut = button(wallet, name);
  await expect(wayOut.locator('..')).toHaveCSS('opacity', '1', SLOW);
  return wayOut;
}
