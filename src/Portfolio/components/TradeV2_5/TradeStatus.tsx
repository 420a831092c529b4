/*
 * Shows a trade's state on a gradient card: an icon, a heading with a description, and a progress
 * bar below. The status alone drives all three, as it picks the pair of texts and is passed on to
 * the icon and the bar. Currency and amount only fill the gaps in the texts.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { TradeHistoryItem } from '../../store/feed/types';
import { TradeItemIcon } from '../Trade/TradeItemIcon';
import { ProgressBar } from './ProgressBar';

/**
 * The `Bold` tag in the completed description must have the same name as the function in the
 * values given to the message, or that part can't be rendered.
 */
const messages = {
  sendingHeading: {
    id: 'Portfolio.components.TradeV2_5.TradeStatus.sendingHeading',
    defaultMessage: 'Submitting trade',
  },
  sendingDescription: {
    id: 'Portfolio.components.TradeV2_5.TradeStatus.sendingDescription',
    defaultMessage: 'We’ll update you once it’s gone through',
  },
  completedHeading: {
    id: 'Portfolio.components.TradeV2_5.TradeStatus.completedHeading',
    defaultMessage: 'Trade is successful',
  },
  completedDescription: {
    id: 'Portfolio.components.TradeV2_5.TradeStatus.completedDescription',
    defaultMessage: 'You received <Bold>{amount, number, ::.######} {currency}</Bold>!',
  },
  processingHeading: {
    id: 'Portfolio.components.TradeV2_5.TradeStatus.processingHeading',
    defaultMessage: '{currency} trade processing',
  },
  processingDescription: {
    id: 'Portfolio.components.TradeV2_5.TradeStatus.processingDescription',
    defaultMessage: 'It might take a few minutes to complete. We will let you know when it is done!',
  },
};

/**
 * Called by the message formatter with what stands between the tags. The key is there because the
 * element ends up in a list of text pieces, where React wants one.
 */
const Bold = (text: ReactNode) => <TextStyles.CalloutM key="amount">{text}</TextStyles.CalloutM>;

type Status = TradeHistoryItem['resource']['status'];

const processing = [messages.processingHeading, messages.processingDescription] as const;
/**
 * The record type demands an entry for each status, so a status added to the store's type fails to
 * compile until it has texts here. The order within a pair matters, as it is taken apart by
 * position.
 */
const texts: Record<Status, readonly [heading: MessageDescriptor, description: MessageDescriptor]> = {
  pending: [messages.sendingHeading, messages.sendingDescription],
  completed: [messages.completedHeading, messages.completedDescription],
  refund: processing,
  failed: processing,
};

interface Props {
  purchaseCurrency: string;
  status: Status;
  /** What a completed trade has brought. */
  purchaseAmount?: number;
}

/** How a trade stands. */
export function TradeStatus({ purchaseCurrency, status, purchaseAmount }: Props) {
  const [heading, description] = texts[status];
  // One object serves both messages, and each takes only what it names. The amount is read by the
  // completed description alone, so it can stay undefined for the other statuses.
  const values = { currency: purchaseCurrency, amount: purchaseAmount, Bold };
  return (
    <LinearGradient colors={['#A51294', '#4A1690']} style={styles.card}>
      <View style={styles.row}>
        <TradeItemIcon purchaseCurrency={purchaseCurrency} status={status} />
        <View style={styles.texts}>
          <TextStyles.CalloutL>
            <FormattedMessage {...heading} values={values} />
          </TextStyles.CalloutL>
          <TextStyles.Footnote style={styles.faint}>
            <FormattedMessage {...description} values={values} />
          </TextStyles.Footnote>
        </View>
      </View>
      <ProgressBar status={status} />
    </LinearGradient>
  );
}

/**
 * The texts take the width left by the icon, so a long description wraps inside the card.
 */
const styles = StyleSheet.create({
  card: { gap: rem(16), padding: rem(16), borderRadius: rem(20) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  texts: { flex: 1, gap: rem(2) },
  faint: { color: Colors.white80 },
});
