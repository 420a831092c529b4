import { setBalances } from './chain/balances';
import { addLockup, mintForSteps } from './chain/holdings';
import { serviceAccounts, serviceKey } from './chain/serviceAccounts';
import { addWallet, type Wallet } from './wallet/wallets';
import type { Clock } from './world/Clock';
import { World } from './world/World';

/** Known to everybody who reads this: never send anything of value to what it opens on a real network. */
export const demoWallet: Wallet = {
  phrase: 'sand box only never use real cash practice toy coin play safe',
  accountId: 'sandy.roziv.near',
  username: 'sandy',
};

/** A world with the maker's accounts, the demo wallet and two people to deal with. */
export function createWorld(clock?: Clock): World {
  const world = new World({ clock });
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
  addLockup(world, demoWallet.accountId, '600', 0.25);
  mintForSteps(world, demoWallet.accountId, '18.4');
  addWallet(world, 'maya', { ROZIV: '310', NEAR: '0.4' });
  // Has never held a Roziv: whoever sends him some registers him first.
  addWallet(world, 'noah', { NEAR: '1' });
  return world;
}
