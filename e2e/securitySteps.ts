import type { Wallet } from './wallet';

export const RELAYED = { feature_magic_keys_migration_metatx: true };

/** Taps each of the texts in turn. */
export async function tap(wallet: Wallet, ...texts: string[]): Promise<void> {
  for (const text of texts) await wallet.getByText(text, { exact: true }).last().click();
}

export async function readWords(wallet: Wallet): Promise<string[]> {
  await wallet.getByTestId('word').nth(11).waitFor();
  return wallet.getByTestId('word').allTextContents();
}

/** The choices of the check that are the missing word, or that are not. */
export async function findChoice(wallet: Wallet, words: string[], isRight = true) {
  const number = parseInt((await wallet.getByTestId(/^\d+-true$/).textContent())!);
  const word = new RegExp(`^${words[number - 1]}$`);
  return wallet
    .getByTestId(/^missingWord-/)
    .filter(isRight ? { hasText: word } : { hasNotText: word })
    .first();
}

/** Goes from the explainer to the check. Gives the new words. */
export async function writeDownReplacement(wallet: Wallet): Promise<string[]> {
  await wallet.getByTestId('secureYourAccountButton').getByRole('button').click();
  await tap(wallet, 'Create a new phrase', 'View secret phrase');
  const words = await readWords(wallet);
  await tap(wallet, 'I’ve saved it');
  return words;
}

/** Goes from the intro to the fee widget. Gives the new words. */
export async function writeDownAddition(wallet: Wallet): Promise<string[]> {
  await wallet.getByText('has a cost of').waitFor();
  await tap(wallet, 'I understand, proceed', 'Reveal secret phrase');
  const words = await readWords(wallet);
  await tap(wallet, 'Continue');
  await (await findChoice(wallet, words)).click();
  return words;
}

/** Starts on the security screen, and returns there. */
export async function addGoogle(wallet: Wallet): Promise<void> {
  await tap(wallet, 'Add a Magic Key', 'Secure with Google');
  await wallet.getByText('Magic Key enabled!').waitFor();
  await wallet.getByText('Magic Key enabled!').waitFor({ state: 'detached' });
}
