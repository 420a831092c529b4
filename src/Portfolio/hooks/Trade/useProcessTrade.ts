import { useAppSelector } from 'src/shared/store/hooks';
import { getStrandedAmounts } from '../../trade/exchangeBalance';
import { TradeProcessingState } from '../../store/trade/tradeRunState';

/** How the trade stands that was started last. */
export function useProcessTrade() {
  const run = useAppSelector(({ trade }) => trade.run);
  const stranded = useAppSelector(getStrandedAmounts);
  return {
    state: run?.state ?? TradeProcessingState.IDLE,
    outcome: run?.outcome,
    /** Of the payment, when it was moved for a trade that didn't come about. The next one uses it. */
    leftOnExchange: run && stranded[run.payment],
  };
}
