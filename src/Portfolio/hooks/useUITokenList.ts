import { useMemo } from 'react';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { sum } from 'src/utils/lists';
import { sortTokensByFiatValue, type TokenRow } from '../store/tokenRows';
import { useToken, useTokensData } from './useTokensData';

/** Families of tokens that lists show as one row. */
export enum TokenName {
  USDC = 'USDC',
}

const BOTH_USDC: readonly string[] = [TokenSymbol.NUSDC, TokenSymbol.USDC];
const BRIDGED_USDC: readonly string[] = [TokenSymbol.USDC];
const NO_SYMBOLS: readonly string[] = [];

/** The symbols of a family. The first stands for them all. */
export function useTokenListingFeature(name: TokenName): readonly string[] {
  const hasNative = useToken(TokenSymbol.NUSDC) !== undefined;
  if (name !== TokenName.USDC) return NO_SYMBOLS;
  return hasNative ? BOTH_USDC : BRIDGED_USDC;
}

/** Native and bridged USDC as one row. Its amount is of no one token: never pay from it. */
export function useUSDCData(): TokenRow | undefined {
  const listing = useTokenListingFeature(TokenName.USDC);
  const rows = useTokensData(listing);
  return useMemo(() => {
    const base = rows.find(({ symbol }) => symbol === listing[0]);
    if (!base) return undefined;
    const amount = sum(rows, (row) => row.exactAmount);
    const fiatValue = sum(rows, (row) => row.fiatValue);
    return {
      ...base,
      amount: amount.toNumber(),
      exactAmount: amount.toString(),
      fiatValue: fiatValue.toNumber(),
      fiatPrice: amount.isZero() ? base.fiatPrice : fiatValue.div(amount).toNumber(),
    };
  }, [listing, rows]);
}

/** The tokens as the user sees them listed. */
export function useUITokenList(): TokenRow[] {
  const others = useTokensData(undefined, BOTH_USDC, false);
  const usdc = useUSDCData();
  return useMemo(() => sortTokensByFiatValue(usdc ? [...others, usdc] : [...others]), [others, usdc]);
}
