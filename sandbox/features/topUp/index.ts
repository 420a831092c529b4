/*
 * Puts the top-up feature together. The wallet's own endpoints stand apart from those that the
 * payment pages call, which form a service under /payments/ with the bare format. The flags give
 * the booster contract's account, the same for both networks.
 */
import { bare } from '../../server/service';
import type { Feature } from '../../world/Feature';
import { boosterContract } from './boosterContract';
import { boosters, boostersControl, cardOrders } from './boosters';
import { providerLinks, providerShop } from './providers';

const { accountId } = boosterContract;

export const topUp: Feature = {
  endpoints: [...providerLinks, ...boosters],
  control: boostersControl,
  services: [{ base: '/payments/', format: bare, endpoints: [...providerShop, ...cardOrders] }],
  contracts: [boosterContract],
  flags: {
    feature_top_up_enabled: true,
    feature_multiple_top_up_providers: true,
    feature_balance_boosters_offer: true,
    feature_booster_contract: { mainnet: accountId, testnet: accountId },
  },
};
