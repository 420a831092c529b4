import { feature_portfolio_l1_v2 } from 'src/Portfolio/hooks/usePortfolioConfig';
import { warm, type WarmUp } from 'src/shared/startUp';
import { portfolioApi } from './store/portfolioApi';

const { getPortfolio, getNetworks, getChainKeyTokens } = portfolioApi.endpoints;
const ifInUse = { when: feature_portfolio_l1_v2.select };

export const warmUp: WarmUp[] = [
  warm(getPortfolio, undefined, ifInUse),
  warm(getNetworks, undefined, ifInUse),
  warm(getChainKeyTokens, undefined, ifInUse),
];
