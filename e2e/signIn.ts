import type { Page } from '@playwright/test';

/** Signs in as a user does, and waits for the home screen. */
export async function signIn(page: Page, phrase: string): Promise<void> {
  await page.getByLabel('Secret phrase').fill(phrase);
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByTestId('balance').waitFor();
}
