import { createSelector } from '@reduxjs/toolkit';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import { getAvailableNearBalance, getCurrentBalances } from 'src/shared/chain/balances/balancesSelectors';
import { getTokenMetadataList } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol, type TokenMetadata } from 'src/shared/chain/tokens/tokensSlice';
import { getPrices } from 'src/shared/store/prices/pricesSelectors';
import { formatBalance } from 'src/utils/amounts';
import { BN, type Tokens, type Units } from 'src/utils/decimal';

/** A token that the wallet lists, with what the user holds of it. Its numbers are for showing, never for paying. */
export interface TokenRow {
  symbol: string;
  name: string;
  iconUrl: string;
  amount: number;
  /** The same with all its digits. Roziv's counts lock-ups and jars too. */
  exactAmount: Tokens;
  /** Dollars for one token; 0 without a price. */
  fiatPrice: number;
  fiatValue: number;
  /** The token's amount is unknown without them. */
  decimals?: number;
  contractAddress?: string;
  chain?: string;
  multichainDescription?: string;
}

/** Shows more places than other balances have, as a tiny part of such a coin is worth something. */
export const formatMainCoinBalance = (raw: Units, decimals: number): Tokens =>
  formatBalance(raw, decimals, 10);

/** The number 0 where it cannot be known. */
export function getHumanTokenAmount(
  symbol: string,
  metadataList: Record<string, TokenMetadata>,
  balances: Record<string, Units | undefined>,
  availableNear: Units,
  totalRoziv: Tokens,
): Tokens | 0 {
  if (symbol === TokenSymbol.ROZIV) return totalRoziv;
  const token = metadataList[symbol];
  if (token?.decimals === undefined) return 0;
  if (symbol === TokenSymbol.NEAR) return formatBalance(availableNear, token.decimals);
  if (!token.contract_address) return 0;

  const isMainCoin = symbol === TokenSymbol.WBTC || symbol === TokenSymbol.ETH;
  const format = isMainCoin ? formatMainCoinBalance : formatBalance;
  return format(balances[token.contract_address] ?? '0', token.decimals);
}

const isRoziv = ({ symbol }: TokenRow) => Number(symbol === TokenSymbol.ROZIV);

/** Roziv first, then by worth. Sorts in place. */
export const sortTokensByFiatValue = (rows: TokenRow[]): TokenRow[] =>
  rows.sort((one, other) => isRoziv(other) - isRoziv(one) || other.fiatValue - one.fiatValue);

/** The tokens that the wallet lists, in the server's order. */
export const getTokenRows = createSelector(
  [getTokenMetadataList, getCurrentBalances, getAvailableNearBalance, getTotalRozivBalance, getPrices],
  (metadataList, balances, availableNear, totalRoziv, prices): TokenRow[] =>
    Object.entries(metadataList).map(([symbol, token]) => {
      const held = new BN(getHumanTokenAmount(symbol, metadataList, balances, availableNear, totalRoziv));
      const amount = held.isFinite() ? held : new BN(0);
      const fiatPrice = prices[symbol.toLowerCase()]?.usd ?? 0;
      return {
        symbol,
        name: token.name,
        iconUrl: token.icon_url,
        amount: amount.toNumber(),
        exactAmount: amount.toString(),
        fiatPrice,
        fiatValue: amount.times(fiatPrice).toNumber(),
        decimals: token.decimals,
        contractAddress: token.contract_address,
        chain: token.chain,
        multichainDescription: token.multichain_description,
      };
    }),
);

/** The dollars by which a price has moved, from what it is now and the percentage of yesterday's price. */
export function getDailyPriceChange(price: number, percent: number): number {
  const change = price - price / (1 + percent / 100);
  return Number.isFinite(change) ? change : 0;
}
