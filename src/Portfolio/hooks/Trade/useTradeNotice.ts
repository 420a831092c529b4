/*
 * Watches two places in the trade state: the current run, once it is marked as left, and a trade
 * that was cut off. Each has its own effect, which shows a toast and then dispatches the action
 * that settles the matter, so that it is not told twice. The toast is built in an effect event,
 * which sees the latest lying amounts without a change in them setting off a notice.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { getTradeEnd, type TradeEnd } from '../../store/trade/tradeRunState';
import { tradeActions } from '../../store/trade/tradeSlice';
import { getLyingAmounts } from '../../trade/cover';

/**
 * The ends of a trade are used as keys here, so the entries for them must keep the names of the
 * TradeEnd values.
 */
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
  stuck: {
    id: 'Portfolio.hooks.Trade.useTradeNotice.stuck',
    defaultMessage:
      'Your payment could not be brought back yet. It is tried again whenever you open the app.',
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
  const run = useAppSelector(({ trade }) => trade.run);
  const cutOff = useAppSelector(({ trade }) => trade.endedTrade);
  const lying = useAppSelector(getLyingAmounts);
  // A failed trade has two texts. If some of the payment lies on the exchange, say 2.5 NEAR, the
  // notice names that amount; otherwise it says that nothing was bought. Other ends have one text
  // each.
  const tell = useEffectEvent((end: TradeEnd, symbol = '') => {
    const isDone = end === 'completed';
    const left = lying[symbol];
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
  });

  // Stays undefined while the user is still on the trade's screen or the run has no end yet, so
  // the effect waits for both.
  const endOfLeft = run?.isLeft ? getTradeEnd(run) : undefined;
  useEffect(() => {
    if (!endOfLeft) return;
    tell(endOfLeft, run?.payment);
    // Taking the mark off makes endOfLeft undefined, and the effect's next run stops at its first
    // line.
    dispatch(tradeActions.setRunLeft(false));
  }, [dispatch, endOfLeft, run?.payment]);
  // A cut-off trade brings its own end and payment, so this doesn't depend on the current run.
  useEffect(() => {
    if (!cutOff) return;
    tell(cutOff.end, cutOff.payment);
    dispatch(tradeActions.setEndedTrade());
  }, [cutOff, dispatch]);
}
