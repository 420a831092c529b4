import { allOf, toReading, type Reading } from 'src/shared/store/reading';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN, type DecimalValue } from 'src/utils/decimal';
import {
  ROZIV,
  getFiatBalanceOfOtherTokensSelector,
  getFiatBalanceOfTokenSelector,
  getMultichainTokenBalanceSelector,
  getOtherTokens,
  getTokenBalanceOfTokenSelector,
  toSixPlaces,
} from '../store/multichainSelectors';
import { portfolioApi } from '../store/portfolioApi';
import { DEFAULT_CURRENCY } from '../store/records';

const { useGetPortfolioQuery, useGetNetworksQuery } = portfolioApi;

/** Until it is known the selectors give zeros and empty lists, which mean nothing. */
export const usePortfolioReading = (): Reading =>
  allOf(toReading(useGetPortfolioQuery()), toReading(useGetNetworksQuery()));

export const useMultichainTokenBalance = (symbol: string) =>
  useAppSelector(getMultichainTokenBalanceSelector(symbol));

export const useMultichainToken = (symbol: string) => useMultichainTokenBalance(symbol)?.multichain_token;

/** What the user has of a token over all networks. */
export const useMultichainTokenBalanceHuman = (symbol: string) => ({
  tokenBalance: useAppSelector(getTokenBalanceOfTokenSelector(symbol)),
  fiatBalance: useAppSelector(getFiatBalanceOfTokenSelector(symbol)),
  fiatCurrency: useMultichainTokenBalance(symbol)?.fiat_price.currency ?? DEFAULT_CURRENCY,
});

/** All tokens but Roziv. */
export const useOtherTokensBalance = () => ({
  count: useAppSelector(getOtherTokens).length,
  fiat: useAppSelector(getFiatBalanceOfOtherTokensSelector),
});

/** What so many tokens are worth. A text that is no number counts as 0. */
export function useMultichainTokenFiatPriceOf(amount: DecimalValue, symbol: string) {
  const price = useMultichainTokenBalance(symbol)?.fiat_price;
  const worth = new BN(amount === '' ? 0 : amount).times(price?.price ?? 0);
  return {
    fiatPrice: toSixPlaces(worth.isFinite() ? worth : new BN(0)),
    fiatCurrency: price?.currency ?? DEFAULT_CURRENCY,
  };
}

export const isRoziv = (symbol: string) => symbol === ROZIV;
