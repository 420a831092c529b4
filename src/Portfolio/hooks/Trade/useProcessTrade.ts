import { useAppSelector } from 'src/shared/store/hooks';
import { getTokenMetadataBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { getTradeEnd, TradeProcessingState } from '../../store/trade/tradeRunState';
import { getLyingAmounts } from '../../trade/cover';

/** How the trade stands that was started last. */
export function useProcessTrade() {
  const run = useAppSelector(({ trade }) => trade.run);
  const { purchase = '', payment = '', fiatRemaining = 0 } = run ?? {};
  const lying = useAppSelector(getLyingAmounts)[payment];
  const iconUrl = useAppSelector(getTokenMetadataBySymbol(purchase))?.icon_url;
  return {
    state: run?.state ?? TradeProcessingState.IDLE,
    end: run && getTradeEnd(run),
    startedAt: run?.startedAt,
    purchase: { symbol: purchase, iconUrl },
    fiatRemaining,
    payment,
    /** How much of the payment was moved for a trade that didn't come about. The next one uses it. */
    lying,
  };
}
