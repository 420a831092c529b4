import type { Feature } from '../../world/Feature';
import { boosterContract } from './boosterContract';
import { boosters, boostersControl } from './boosters';

const { accountId } = boosterContract;

export const topUp: Feature = {
  endpoints: boosters,
  control: boostersControl,
  contracts: [boosterContract],
  flags: { feature_booster_contract: { mainnet: accountId, testnet: accountId } },
};
