import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { getTradeEnd, type TradeEnd } from '../../store/trade/tradeRunState';
import { tradeActions } from '../../store/trade/tradeSlice';
import { getStrandedAmounts } from '../../trade/strandedAmounts';

export const messages = {
  completedTitle: {
    id: 'Portfolio.hooks.Trade.useTradeNotice.completedTitle',
    defaultMessage: 'Trade completed',
  },
  completed: {
    id: 'Portfolio.hooks.Trade.useTradeNotice.completed',
    defaultMessage: 'Your tokens arrive in a moment.',
  },
  failedTitle: { id: 'Portfolio.hooks.Trade.useTradeNotice.failedTitle', defaultMessage: 'Trade failed' },
  refunded: {
    id: 'Portfolio.hooks.Trade.useTradeNotice.refunded',
    defaultMessage: 'What you paid is on its way back to you.',
  },
  failed: { id: 'Portfolio.hooks.Trade.useTradeNotice.failed', defaultMessage: 'Nothing was bought.' },
  left: {
    id: 'Portfolio.hooks.Trade.useTradeNotice.left',
    defaultMessage:
      '{amount, number, ::.######} {symbol} that you have paid lie on the exchange. Your next trade with {symbol} uses them.',
  },
};

/** Tells how a trade has ended whose screen the user has left, or that the end of the app has cut off. */
export function useTradeNotice(): void {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const ended = useAppSelector(({ trade: { run, endedTrade } }) => {
    const end = run?.isLeft && getTradeEnd(run);
    return end || endedTrade;
  });
  const symbol = useAppSelector(({ trade }) => trade.run?.payment ?? '');
  const left = useAppSelector(getStrandedAmounts)[symbol];
  const tell = useEffectEvent((end: TradeEnd) => {
    const isDone = end === 'completed';
    const text =
      end === 'failed' && left
        ? formatMessage(messages.left, { amount: Number(left), symbol })
        : formatMessage(messages[end]);
    toast.show(
      ToastFabric.notification(
        formatMessage(isDone ? messages.completedTitle : messages.failedTitle),
        text,
        isDone ? {} : { eventType: NotificationEventType.FAILURE },
      ),
    );
    dispatch(tradeActions.setRunLeft(false));
    dispatch(tradeActions.setEndedTrade());
  });
  useEffect(() => {
    if (ended) tell(ended);
  }, [ended]);
}
