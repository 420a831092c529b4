import { useEffect, useMemo } from 'react';
import { useStakedBalance } from 'src/Grow/hooks/useStakedBalance';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import {
  getCurrentRozivBalance,
  getFormattedAvailableRozivBalance,
} from 'src/shared/chain/balances/balancesSelectors';
import { getTokenMetadataList } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPrices } from 'src/shared/store/prices/pricesSelectors';
import type { Tokens } from 'src/utils/decimal';
import { isDrawn } from '../store/feed/describeItem';
import { useFeed } from './useFeed';
import { useRozivUnlockingBalanceProgress } from './useUnlockPeriod';

const RECENT_TRANSACTIONS = 3;

export interface RozivBreakdown extends ReturnType<typeof useRozivUnlockingBalanceProgress> {
  total: Tokens;
  available: Tokens;
  inJars: Tokens;
}

/** The card of the two USDC tokens reads its figures itself. */
export type Breakdown = RozivBreakdown | { type: 'USDC' };

function useBreakdown(symbol: string): Breakdown | undefined {
  const roziv = {
    total: useAppSelector(getTotalRozivBalance),
    available: useAppSelector(getFormattedAvailableRozivBalance),
    inJars: useStakedBalance().human,
    ...useRozivUnlockingBalanceProgress(),
  };
  if (symbol === TokenSymbol.ROZIV) return roziv;
  return symbol === TokenSymbol.NUSDC ? { type: 'USDC' } : undefined;
}

/** What the sections of a token's screen show. Asks for the feed's first page, so one caller a screen is enough. */
export function useTokenDetails(symbol: string) {
  const metadata = useAppSelector((state) => getTokenMetadataList(state)[symbol]);
  const price = useAppSelector((state) => getPrices(state)[symbol.toLowerCase()]);
  const account = useAccount();
  const { items, refresh } = useFeed();
  // What moves the balance while the screen is open, or lies beneath another, is in the history too.
  const liquid = useAppSelector((state) => getCurrentRozivBalance(state).toString());
  useEffect(() => void refresh(), [liquid, refresh]);
  const transactions = useMemo(
    () =>
      symbol === TokenSymbol.ROZIV
        ? items.filter((item) => isDrawn(item, account)).slice(0, RECENT_TRANSACTIONS)
        : [],
    [account, items, symbol],
  );

  return {
    name: metadata?.name ?? '',
    description: metadata?.description ?? '',
    price: { usd: price?.usd ?? 0, usd_24h_change: price?.usd_24h_change ?? 0 },
    balanceBreakdown: useBreakdown(symbol),
    transactions,
  };
}
