import { useEffect } from 'react';
import { engagement } from 'platform/analyticsServices';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import { analytics } from 'src/shared/analytics/analytics';
import {
  getAreBalancesLoaded,
  getFormattedAvailableRozivBalance,
} from 'src/shared/chain/balances/balancesSelectors';
import { useTgeTokens } from 'src/shared/hooks/useTgeTokens';
import { useAppSelector } from 'src/shared/store/hooks';
import type { Tokens } from 'src/utils/decimal';

/** Keeps the user's Roziv known to the analytics receivers. */
export function useTrackUserBalance(): void {
  // The sums are 0 before the chain has been read and after a log-out, which is not what the user has.
  const isKnown = useAppSelector(getAreBalancesLoaded);
  const total = useAppSelector(getTotalRozivBalance);
  const available = useAppSelector(getFormattedAvailableRozivBalance);
  useAmountProperty('ROZIV_balance', isKnown ? total : undefined);
  useAmountProperty('ROZIV_available', isKnown ? available : undefined);
  useAmountProperty('ROZIV_locked', useTgeTokens());
}

function useAmountProperty(name: string, amount: Tokens | undefined): void {
  useEffect(() => {
    if (!amount || Number.isNaN(Number(amount))) return;
    analytics.setUserProperty(name, amount);
    engagement.setUserAttribute(name, Number(amount));
  }, [amount, name]);
}
