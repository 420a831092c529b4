import type { Breakdown } from '../../../hooks/useTokenDetails';
import { NearUSDCBalanceBreakdownCard } from './NearUSDCBalanceBreakdownCard';
import { RozivBalanceBreakdownCard } from './RozivBalanceBreakdownCard';

/** Where a balance sits. */
export const BalanceBreakdown = ({ value }: { value: Breakdown }) =>
  'type' in value ? <NearUSDCBalanceBreakdownCard /> : <RozivBalanceBreakdownCard value={value} />;
