import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { hasEnded } from '../../store/trade/tradeRunState';
import { tradeActions } from '../../store/trade/tradeSlice';

const messages = {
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
  failed: {
    id: 'Portfolio.hooks.Trade.useTradeNotice.failed',
    defaultMessage: 'Nothing was bought. What was moved for it is used by your next trade.',
  },
};

/** Tells how a trade has ended whose screen the user has left, or that the end of the app has cut off. */
export function useTradeNotice(): void {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const ended = useAppSelector(({ trade: { run, endedTrade } }) => {
    if (run?.isLeft && hasEnded(run))
      return run.outcome ?? (run.state === 'completed' ? 'completed' : 'failed');
    return endedTrade;
  });
  const tell = useEffectEvent((end: 'completed' | 'refunded' | 'failed') => {
    const isDone = end === 'completed';
    toast.show(
      ToastFabric.notification(
        formatMessage(isDone ? messages.completedTitle : messages.failedTitle),
        formatMessage(messages[end]),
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
