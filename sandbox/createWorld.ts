import { setBalances } from './chain/balances';
import { serviceAccounts, serviceKey } from './chain/serviceAccounts';
import { features } from './features';
import { addWallet, type Wallet } from './wallet/wallets';
import type { Clock } from './world/Clock';
import { World } from './world/World';

/** Known to everybody who reads this: never send anything of value to what it opens on a real network. */
export const demoWallet: Wallet = {
  phrase: 'sand box only never use real cash practice toy coin play safe',
  accountId: 'sandy.roziv.near',
  username: 'sandy',
};

/** A world with the maker's accounts, the demo wallet, two people to deal with, and what each feature brings. */
export function createWorld(clock?: Clock): World {
  const world = new World({ clock, features });
  for (const accountId of Object.values(serviceAccounts)) {
    world.chain.openAccount(accountId, serviceKey.getPublicKey().toString());
    setBalances(world, accountId, { NEAR: '1000', ROZIV: '1000000' });
  }
  addWallet(
    world,
    demoWallet.username,
    { ROZIV: '1250.75', NEAR: '3.2', USDT: '84.5', ETH: '0.042' },
    demoWallet.phrase,
  );
  addWallet(world, 'maya', { ROZIV: '310', NEAR: '0.4' });
  // Has never held a Roziv: whoever sends him some registers him first.
  addWallet(world, 'noah', { NEAR: '1' });
  for (const feature of features) feature.furnish?.(world, demoWallet.accountId);
  return world;
}
