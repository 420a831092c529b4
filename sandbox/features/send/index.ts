/*
 * Registers the sending endpoints and furnishes the world with two accounts to send to, both
 * opened with the service key.
 */
import { setBalances } from '../../chain/balances';
import { serviceKey } from '../../chain/serviceAccounts';
import type { Feature } from '../../world/Feature';
import { addresses, recipients } from './recipients';
import { transfers } from './transfers';

export const send: Feature = {
  endpoints: [...recipients, ...transfers],
  flags: { feature_send_meta: true },
  furnish(world) {
    const key = serviceKey.getPublicKey().toString();
    world.chain.openAccount(addresses.exchange, key);
    // Naming ROZIV with a zero sets this account apart from the named one, which is given NEAR
    // alone.
    setBalances(world, addresses.exchange, { NEAR: '1', ROZIV: '0' });
    world.chain.openAccount(addresses.named, key);
    setBalances(world, addresses.named, { NEAR: '1' });
  },
};
