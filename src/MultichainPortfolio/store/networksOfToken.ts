import { createSelector } from '@reduxjs/toolkit';
import { getHumanAmount } from 'src/utils/amounts';
import { BN, cut } from 'src/utils/decimal';
import { getMultichainTokenBalanceSelector, getNetworks, toSixPlaces } from './multichainSelectors';
import { DEFAULT_CURRENCY, type NetworkRecord, type TokenBalanceRecord } from './records';

/** Each kind has addresses of its own form. */
export type ChainInterface = NetworkRecord['interface'];

/** What the user has of a token on one network. */
export interface Distribution extends TokenBalanceRecord {
  network: NetworkRecord;
}

/** The networks on which a token exists, all or those of one kind. */
export const makeGetNetworksOfToken = (symbol: string, chainInterface?: ChainInterface) =>
  createSelector([getMultichainTokenBalanceSelector(symbol), getNetworks], (entry, { entities }) =>
    Object.values(entities).filter(
      (network) =>
        entry &&
        Object.hasOwn(entry.multichain_token.tokens.entities, network.id) &&
        (!chainInterface || network.interface === chainInterface),
    ),
  );

/** The networks of a token for which the portfolio has a balance. */
export const makeGetDistributions = (symbol: string, chainInterface?: ChainInterface) =>
  createSelector(
    [getMultichainTokenBalanceSelector(symbol), makeGetNetworksOfToken(symbol, chainInterface)],
    (entry, networks) =>
      networks.flatMap((network): Distribution[] => {
        const held = entry?.token_balances.entities[network.id];
        return held ? [{ ...held, network }] : [];
      }),
  );

/** A balance that isn't there counts as 0. */
export const makeGetBalanceOnNetwork = (symbol: string, networkId: string) =>
  createSelector([getMultichainTokenBalanceSelector(symbol)], (entry) => {
    const held = entry?.token_balances.entities[networkId];
    const amount = held ? getHumanAmount(held.balance, held.token.decimals) : new BN(0);
    return {
      /** The balance to the last digit. */
      exact: amount.toString(),
      /** Cut, as it stands beside the amount to send: a rounded one could be more than there is. */
      tokenBalance: toSixPlaces(cut(amount, 6)),
      fiatBalance: toSixPlaces(amount.times(entry?.fiat_price.price ?? 0)),
      fiatCurrency: entry?.fiat_price.currency ?? DEFAULT_CURRENCY,
    };
  });
