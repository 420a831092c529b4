/*
 * Shows one line with the time of a trade and its status, such as "2:05 PM - Completed" in an
 * English locale. The status is looked up in a table of messages, and the message found also
 * decides the colour.
 */
import { useIntl } from 'react-intl';
import { Colors, TextStyles } from 'src/shared/design';
import { getMoment } from '../../../store/feed/daySections';
import type { TradeHistoryItem } from '../../../store/feed/types';

const messages = {
  statusCompleted: {
    id: 'Portfolio.components.Trade.History.TradeItemStatus.statusCompleted',
    defaultMessage: 'Completed',
  },
  statusProcessing: {
    id: 'Portfolio.components.Trade.History.TradeItemStatus.statusProcessing',
    defaultMessage: 'Processing...',
  },
  statusFailed: {
    id: 'Portfolio.components.Trade.History.TradeItemStatus.statusFailed',
    defaultMessage: 'Failed trade',
  },
  timeWithStatus: {
    id: 'Portfolio.components.Trade.History.TradeItemStatus.timeWithStatus',
    defaultMessage: '{time} - {status}',
  },
};

/**
 * A refunded trade reads as a failed one here, and so takes the red colour too.
 */
const texts = {
  completed: messages.statusCompleted,
  pending: messages.statusProcessing,
  failed: messages.statusFailed,
  refund: messages.statusFailed,
};

/** When a trade was made, and how it stands. */
export function TradeItemStatus({ item }: { item: TradeHistoryItem }) {
  const intl = useIntl();
  const { status } = item.resource;
  const time = intl.formatTime(getMoment(item));
  // A status that is not in the table gives undefined, and then the time stands alone.
  const text = texts[status];
  // The message objects are compared by identity, which covers failed and refund in one test.
  const hasFailed = text === messages.statusFailed;
  return (
    <TextStyles.Footnote style={{ color: hasFailed ? Colors.red : Colors.white60 }}>
      {text ? intl.formatMessage(messages.timeWithStatus, { time, status: intl.formatMessage(text) }) : time}
    </TextStyles.Footnote>
  );
}
