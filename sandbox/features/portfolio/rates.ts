import type { PortfolioState } from '../../../src/Portfolio/store/portfolioSlice';
import { forEveryone } from '../../wallet/endpoints';

const prices: PortfolioState['data'] = {
  roziv: { usd: 0.0482, usd_24h_change: 3.1 },
  near: { usd: 2.61, usd_24h_change: -1.4 },
  usdt: { usd: 1, usd_24h_change: 0 },
  usdc: { usd: 1, usd_24h_change: 0 },
  wbtc: { usd: 97_450, usd_24h_change: 0.8 },
  eth: { usd: 3420, usd_24h_change: -0.6 },
};

/** What a whole token costs, in dollars. */
export const rates = [forEveryone('GET rates.json', () => prices)];
