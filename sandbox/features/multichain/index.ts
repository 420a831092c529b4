import type { Feature } from '../../world/Feature';
import { chainKeyContract, chainKeyControl, chainKeyEndpoints, testnetChainKeyContract } from './chainKeys';
import { evmControl } from './evmLedger';
import { operations } from './operations';
import { portfolioEndpoints } from './portfolio';

/** Two EVM networks beside NEAR, on which users have addresses through their chain keys. */
export const multichain: Feature = {
  endpoints: [...portfolioEndpoints, ...chainKeyEndpoints],
  control: [...chainKeyControl, ...evmControl],
  contracts: [chainKeyContract, testnetChainKeyContract],
  operations,
};
