import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getHumanAmount } from 'src/utils/amounts';
import { BN } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { portfolioApi } from './portfolioApi';
import {
  DEFAULT_CURRENCY,
  type ByNetwork,
  type MultichainTokenBalanceRecord,
  type NetworkRecord,
  type PortfolioRecord,
} from './records';

/** The maker's own token. Totals and chart set it apart from all others. */
export const ROZIV = 'ROZIV';

const PLACES = 6;
export const toSixPlaces = (amount: BN): string => amount.toFixed(PLACES, BN.ROUND_HALF_UP);

const NO_PORTFOLIO: PortfolioRecord = {
  total_fiat_balance: '0',
  total_fiat_currency: DEFAULT_CURRENCY,
  entities: {},
  symbols: [],
};
const NO_NETWORKS: ByNetwork<NetworkRecord> = { entities: {}, networkIds: [] };

const getPortfolioSelector = portfolioApi.endpoints.getPortfolio.select();
const getNetworksSelector = portfolioApi.endpoints.getNetworks.select();

// The cache keeps what an answer has not changed, so that equal answers draw nothing again.
export const getPortfolio = (state: RootState) => getPortfolioSelector(state).data ?? NO_PORTFOLIO;
export const getNetworks = (state: RootState) => getNetworksSelector(state).data ?? NO_NETWORKS;

/** By the symbol of the portfolio, or by one that the token has on a network where some of it lies. */
export const getMultichainTokenBalanceSelector = (symbol: string) => (state: RootState) => {
  const { entities } = getPortfolio(state);
  return (
    (Object.hasOwn(entities, symbol) ? entities[symbol] : undefined) ??
    Object.values(entities).find(({ token_balances }) =>
      Object.values(token_balances.entities).some(({ token }) => token.symbol === symbol),
    )
  );
};

const getTokenBalanceOf = ({ total_balance, multichain_token }: MultichainTokenBalanceRecord) =>
  getHumanAmount(total_balance, multichain_token.decimals);
const getFiatBalanceOf = (entry: MultichainTokenBalanceRecord) =>
  getTokenBalanceOf(entry).times(entry.fiat_price.price);

const ofEntry = (measure: (entry: MultichainTokenBalanceRecord) => BN) => (symbol: string) =>
  function select(state: RootState): string {
    const entry = getPortfolio(state).entities[symbol];
    return toSixPlaces(entry ? measure(entry) : new BN(0));
  };

/** Over all networks. */
export const getTokenBalanceOfTokenSelector = ofEntry(getTokenBalanceOf);
export const getFiatBalanceOfTokenSelector = ofEntry(getFiatBalanceOf);

/** In the map's order. */
export const getOtherTokens = createSelector([getPortfolio], ({ entities }) =>
  Object.values(entities).filter(({ multichain_token }) => multichain_token.symbol !== ROZIV),
);

export const getFiatBalancesOfOtherTokens = createSelector([getOtherTokens], (entries) =>
  entries.map((entry) => toSixPlaces(getFiatBalanceOf(entry))),
);

export const getFiatBalanceOfOtherTokensSelector = createSelector([getFiatBalancesOfOtherTokens], (amounts) =>
  toSixPlaces(sum(amounts, (amount) => amount)),
);

export const getNetworkById = (id: string) => (state: RootState) => getNetworks(state).entities[id];

/** What the user has on one network, token by token. */
export const getTokenBalancesOnNetwork = (networkId: string) =>
  createSelector([getPortfolio], ({ entities }) =>
    Object.values(entities).flatMap((entry) => {
      const balance = entry.token_balances.entities[networkId];
      return balance ? [{ ...balance, symbol: entry.multichain_token.symbol }] : [];
    }),
  );

export const getEvmNetworks = createSelector([getNetworks], ({ entities }) =>
  Object.values(entities).filter((network) => network.interface === 'evm'),
);

export const getNearNetwork = (state: RootState) =>
  Object.values(getNetworks(state).entities).find((network) => network.interface === 'near');

export const getEvmAddress = ({ multichain }: RootState) => multichain.evmChainKeyToken?.evm_address;
export const getEvmTokenId = ({ multichain }: RootState) => multichain.evmChainKeyToken?.token_id;

/** How long an address may still come after a restart, or when nobody knows how the set-up ended. */
const PATIENCE = 10 * 60_000;

export const getIsAddingChainKeyToken = ({ multichain }: RootState) =>
  multichain.chainKeyTokenState === 'adding';

/** The set-up is done, or may be, and the address isn't known yet. */
export function getIsFetchingChainKeyToken({ multichain }: RootState): boolean {
  const { chainKeyTokenState, activatedAt } = multichain;
  if (chainKeyTokenState) return chainKeyTokenState === 'added';
  return activatedAt !== undefined && Math.abs(Date.now() - activatedAt) < PATIENCE;
}

export const getCanActivateNetworks = (state: RootState) =>
  !getEvmAddress(state) && !getIsFetchingChainKeyToken(state);

/** What would be lost together with the user's EVM address. */
export const getBalancesOnEvm = createSelector([getPortfolio, getEvmNetworks], ({ entities }, networks) =>
  networks.flatMap((network) =>
    Object.values(entities).flatMap(({ token_balances }) => {
      const held = token_balances.entities[network.id];
      return held && new BN(held.balance).gt(0) ? [{ ...held, network }] : [];
    }),
  ),
);
