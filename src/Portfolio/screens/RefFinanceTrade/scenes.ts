/*
 * Describes the swap screens' states for the end-to-end run, from the introduction to a swap
 * request.
 */
import type { Scene, Setting } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';

/**
 * Spread first in each entry, so a `waitMs` of 4000 written after it wins over 2500. The spread is
 * shallow: an entry with its own `flags` must spread these in again, as the maintenance one does,
 * or lose the version.
 */
const swaps: Setting = { flags: { feature_trade_version: '3' }, waitMs: 2500 };
const start = (wallet: Wallet) => wallet.getByText('Start trading').click();

async function swap(wallet: Wallet) {
  await start(wallet);
  // The form lives in an iframe, which lookups on the outer page don't reach into.
  const page = wallet.page.frameLocator('iframe');
  await page.getByLabel('You pay').fill('20');
  await page.getByRole('button', { name: 'Swap' }).click();
}

export const scenes: Scene[] = [
  { route: 'TradeNavigator', name: 'swaps, intro', ...swaps },
  { route: 'TradeNavigator', name: 'swaps, intro, small', ...swaps, narrow: true },
  { route: 'TradeNavigator', name: 'swaps', ...swaps, act: start },
  { route: 'TradeNavigator', name: 'swaps, request', ...swaps, waitMs: 4000, act: swap },
  {
    route: 'TradeNavigator',
    name: 'swaps, fee too high',
    ...swaps,
    user: 'empty',
    balances: { USDT: '50', NEAR: '1' },
    waitMs: 3000,
    async act(wallet) {
      await swap(wallet);
      await wallet.getByText('Top up to pay gas fee').click();
    },
  },
  {
    route: 'TradeNavigator',
    name: 'swaps, maintenance',
    ...swaps,
    flags: { ...swaps.flags, feature_trade_maintenance: true },
  },
];
