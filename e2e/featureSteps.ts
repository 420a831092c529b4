import { expect, type Wallet } from './fixtures';
import { button, SLOW, swipe } from './steps';

/** Opens trading on the exchange, which a user does once, at the first swipe for a trade. */
export async function enableTrading(wallet: Wallet) {
  await swipe(wallet, 'Swipe to confirm');
  await expect(wallet.getByText('Enabling Trade Feature')).toBeVisible();
  await expect(wallet.getByText('Trade enabled')).toBeVisible(SLOW);
  await button(wallet, 'Close').last().click();
  await expect(wallet.getByText('Trade enabled')).toHaveCount(0);
}

/** Somebody sends a token to an address on an EVM network. */
export const giveOnNetwork = (
  wallet: Wallet,
  address: string,
  network: string,
  symbol: string,
  amount: string,
) => wallet.control(`POST evm/${address}`, { network, symbol, amount });
